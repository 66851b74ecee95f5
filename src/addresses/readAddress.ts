/*
 * Turns a loose record into a SavedAddress, field by field, so that the rest of the code meets one
 * shape. The position is looked for on the record itself, then under location, then under
 * position, and the first that can be read wins; without one it is undefined.
 */
import { firstText, readId, readRecord, readWord, valueAt } from '@/core/api/values';
import { isExplicitTrue } from '@/core/records/explicitFlags';
import { readPlace } from '@/core/records/readPlace';
import type { SavedAddress } from '@/core/records/savedAddress';
import type { ServerRecord } from '@/core/records/serverRecord';

/** Reads an address of the server, or one that this device has kept. */
export const readAddress = (address: ServerRecord): SavedAddress => ({
  id: readId(address.id),
  label: firstText(address.label, address.title),
  address: firstText(address.address),
  detected_address: firstText(address.detected_address),
  detailed_address: firstText(address.detailed_address),
  street_name: readWord(address.street_name),
  street_no: readWord(address.street_no),
  floor: readWord(address.floor),
  flat_no: readWord(address.flat_no),
  mobile: readWord(address.mobile),
  province_id: readId(address.province_id),
  city_id: readId(address.city_id),
  province: readNameOf(address.province),
  city: readNameOf(address.city),
  position: [address, address.location, address.position]
    .map((place) => readPlace(readRecord(place)))
    .find(Boolean),
  is_default: isExplicitTrue(address.is_default),
});

/**
 * A province or city may come as a record with a name or as the bare name itself, so both are
 * tried in that order.
 */
const readNameOf = (place: unknown) => firstText(valueAt(place, 'name'), place);
