import type { Sender } from '@/core/api/sender';
import { getJson } from '@/core/api/getJson';
import { apiPath } from '@/core/api/http';
import { firstListAt, isRecord, readEach, valueAt } from '@/core/api/values';
import { normalizePositiveId } from '@/core/records/positiveId';
import type { Id } from '@/core/records/serverRecord';

import { readAddress } from './readAddress';

/** What the server is told of an address. */
export interface AddressPayload {
  label: string;
  address: string;
  detected_address: string;
  detailed_address: string;
  mobile: string;
  province_id: number;
  city_id: number;
  lat: string;
  lon: string;
}

/**
 * An answer without a list is how the server says that there are none. Nothing can be done with an
 * address that has no id.
 */
export async function fetchAddresses(signal?: AbortSignal) {
  const reply = await getJson('/user/addresses', undefined, { signal });
  return readEach(firstListAt(reply, ['', 'data']).filter(hasId), readAddress);
}

/** Gives the saved record, or the server's answer that has it. */
export const saveAddress = (by: Sender, payload: AddressPayload, id?: Id) =>
  id === undefined
    ? by.post('/user/addresses', payload, { ifLost: () => findAddress(payload) })
    : by.put(pathOf(id), payload);

export const deleteAddress = (by: Sender, id: Id) => by.delete(pathOf(id));

export const setDefaultAddress = (by: Sender, id: Id) => by.patch(`${pathOf(id)}/default`);

/** The record in the answer to a save. Without an id it's of no use to an order. */
export function readSavedAddress(reply: unknown) {
  const saved = ['', 'data', 'address'].map((place) => valueAt(reply, place)).find(hasId);
  return isRecord(saved) ? readAddress(saved) : undefined;
}

/** The server may write the texts of the place in its own way. */
const findAddress = async (payload: AddressPayload) =>
  (await fetchAddresses()).find(
    ({ position, mobile, detailed_address }) =>
      position?.latitude === Number(payload.lat) &&
      position.longitude === Number(payload.lon) &&
      mobile === payload.mobile &&
      detailed_address === payload.detailed_address,
  );

const hasId = (record: unknown) => !!normalizePositiveId(valueAt(record, 'id'));

function pathOf(id: Id) {
  const known = normalizePositiveId(id);
  if (!known) throw new Error('The address has no id.');
  return apiPath`/user/addresses/${known}`;
}
