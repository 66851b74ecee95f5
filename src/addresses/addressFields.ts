/*
 * Carries an address between its saved record, the values of the form and the payload for the
 * server. `getInitialValues` fills the form, and `findErrors` says what still keeps it from being
 * saved. For an edited address, `putOverStored` lays the changes over the latest record before
 * `buildAddressPayload` writes the result. Nothing here keeps state; the steps hand plain values
 * on.
 */
import { changedFields, isSame } from '@/core/forms/changedFields';
import {
  DEFAULT_DIAL_CODE,
  getCountryByDialCode,
  getCountryFromPhone,
  getLocalPhoneForCountry,
  normalizePhoneNumber,
  type DialCode,
} from '@/core/phone/contactPhone';
import type { SavedAddress } from '@/core/records/savedAddress';
import type { MessageKey, TextLookup } from '@/i18n/i18n';
import type { Position } from '@/platform/position';

import type { AddressPayload } from './addressApi';
import {
  getAddressTypeKeyFromLabel,
  getAddressTypeLabel,
  getAddressTypeOptionFromLabel,
  type AddressType,
} from './addressTypes';
import {
  buildAddressFromParts,
  buildCombinedAddressForPayload,
  buildDetailedAddressFromFields,
  cleanAddressPart,
  getFreeDirections,
  parseDetailedAddressFields,
  type DetailedAddressFields,
} from './detailedAddress';

/** What the form holds beside the point on the map. */
interface AddressFormValues {
  /**
   * The ids are held as text, where an empty one means that nothing is chosen; `composePayload`
   * makes numbers of them.
   */
  type: AddressType;
  dialCode: DialCode;
  mobile: string;
  province_id: string;
  province_name: string;
  city_id: string;
  city_name: string;
  street_name: string;
  street_no: string;
  floor: string;
  flat_no: string;
  landmark: string;
  nickname: string;
}

const EMPTY: AddressFormValues = {
  type: 'home',
  dialCode: DEFAULT_DIAL_CODE,
  mobile: '',
  province_id: '',
  province_name: '',
  city_id: '',
  city_name: '',
  street_name: '',
  street_no: '',
  floor: '',
  flat_no: '',
  landmark: '',
  nickname: '',
};

/** What the form begins with: what a saved address says, or only the customer's own number. */
export function getInitialValues(address?: SavedAddress, ownPhone?: string): AddressFormValues {
  if (!address) return { ...EMPTY, ...readPhone(ownPhone) };
  // Without separate details, the lines after the first of the full address serve. 'Gulan
  // Street\nStreet No: 4' gives 'Street No: 4' here, while `getDetectedAddress` takes 'Gulan
  // Street'.
  const details = address.detailed_address || linesOf(address.address).slice(1).join('\n');
  const read = parseDetailedAddressFields(details);
  // The record's own field goes first; the line in the details fills in when that is missing or
  // empty.
  const named = (field: 'street_name' | 'street_no' | 'floor' | 'flat_no') =>
    cleanAddressPart(address[field] || read[field]);
  // A label that names no kind becomes the nickname, unless the details hold one. So "Mother's
  // house" without a type line opens as 'other' with that nickname, while 'Home' leaves the
  // nickname empty.
  return {
    type: getAddressTypeKeyFromLabel(read.type || address.label),
    ...readPhone(address.mobile),
    ...getSavedPlace(address),
    street_name: named('street_name'),
    street_no: named('street_no'),
    floor: named('floor'),
    flat_no: named('flat_no'),
    // Directions that weren't written by this form have no label.
    landmark: [read.landmark, getFreeDirections(details)].filter(Boolean).join(' '),
    nickname:
      read.nickname ??
      (getAddressTypeOptionFromLabel(address.label) ? '' : (address.label ?? '').trim()),
  };
}

export type Place = Pick<
  AddressFormValues,
  'province_id' | 'province_name' | 'city_id' | 'city_name'
>;

/** The province and the city of a saved address; empty for a new one. */
export const getSavedPlace = (address?: SavedAddress): Place => ({
  province_id: String(address?.province_id ?? ''),
  province_name: address?.province ?? '',
  city_id: String(address?.city_id ?? ''),
  city_name: address?.city ?? '',
});

/**
 * The local number is cut by the same country that gives the dial code, so the two halves fit when
 * `composePayload` joins them again.
 */
function readPhone(phone?: string | null) {
  const country = getCountryFromPhone(phone);
  return { dialCode: country.dialCode, mobile: getLocalPhoneForCountry(phone, country) };
}

/** What the map calls the place of a saved address. */
export const getDetectedAddress = (address?: SavedAddress) =>
  address?.detected_address || linesOf(address?.address)[0]!;

/**
 * Gives at least one line, also for a missing text, so taking the first one can't fail.
 */
const linesOf = (text?: string | null) => (text ?? '').split('\n');

/**
 * Counted without the dial code: 7501234567 has 10 digits and passes, 750123456 has 9 and doesn't.
 */
const SHORTEST_IRAQI_NUMBER = 10;

/** What keeps the form from being saved, by field. */
export function findErrors(values: AddressFormValues, hasPoint: boolean, text: TextLookup) {
  // Only numbers with the default dial code are measured; for other countries it is enough that
  // something was typed. An empty number gets the request to enter one, since that check comes
  // before the one for length.
  const { mobile, dialCode } = values;
  const isShort = dialCode === DEFAULT_DIAL_CODE && mobile.length < SHORTEST_IRAQI_NUMBER;
  const unless = (fine: unknown, key: MessageKey) => (fine ? undefined : text(key));
  // Each key is there even without an error, with undefined as its value, so look at the values
  // and not at the keys to see whether the form is fine.
  return {
    location: unless(hasPoint, 'addresses.pleaseSelectLocation'),
    mobile:
      unless(mobile, 'addresses.pleaseEnterMobile') ??
      unless(!isShort, 'addresses.invalidMobileNumber'),
    street_name: unless(values.street_name.trim(), 'addresses.pleaseEnterStreetName'),
    street_no: unless(values.street_no.trim(), 'addresses.pleaseEnterStreetNo'),
    province_id: unless(values.province_id, 'addresses.provinceRequired'),
    city_id: unless(values.city_id, 'addresses.cityRequired'),
  };
}

/** The city and the province, which stand in for a place that no geocoder could name. */
export const nameOfCity = ({
  city_name,
  province_name,
}: Pick<AddressFormValues, 'city_name' | 'province_name'>) =>
  buildAddressFromParts([city_name, province_name]);

interface FilledAddress {
  values: AddressFormValues;
  position: Position;
  /** What the map calls that place, if anything. */
  detected: string;
}

/** These say something only together. */
const TOGETHER = [
  ['province_id', 'province_name', 'city_id', 'city_name'],
  ['dialCode', 'mobile'],
] as const;

/** Puts what was changed of an address since the form was opened over what is stored by now. */
export function putOverStored(
  { values, position, detected }: FilledAddress,
  opened: SavedAddress,
  stored: SavedAddress,
): FilledAddress {
  // Compared with what the form showed when it was opened, not with the stored record, or changes
  // from another phone would pass for changes made here.
  const changed = changedFields(values, getInitialValues(opened));
  // One changed name pulls in its whole group. If city 11 became 12 here while another phone moved
  // the address to province 2, sending the city alone would put city 12 into province 2.
  const parts = TOGETHER.filter((names) => names.some((name) => name in changed)).flat();
  const whole = Object.fromEntries(parts.map((name) => [name, values[name]]));
  // An unmoved pin yields to the stored point. When the stored address has no point, the one from
  // the form is used in any case.
  const isMoved = !stored.position || !isSame(position, opened.position);
  // Later spreads win: the stored values lie at the bottom, then the changed fields, then the
  // whole groups. The point and its name come from the same side, so that the text describes the
  // place where the pin is.
  return {
    values: { ...getInitialValues(stored), ...changed, ...whole },
    ...(isMoved
      ? { position, detected }
      : { position: stored.position!, detected: getDetectedAddress(stored) }),
  };
}

export const buildAddressPayload = (
  { values, position, detected }: FilledAddress,
  text: TextLookup,
) => {
  // The label is in the language of `text`. It goes into the details as well, because a nickname
  // takes its place as the address's label and the kind could not be read back otherwise.
  const type = getAddressTypeLabel(values.type, text);
  return composePayload(values, position, {
    label: values.nickname.trim() || type,
    detected,
    detailed: buildDetailedAddressFromFields(values, type),
  });
};

type PhoneAndPlace = Omit<AddressFormValues, 'type' | keyof DetailedAddressFields>;

/**
 * Takes the label and the details ready-made, so it needs no more of the form than the phone and
 * the place. Run `findErrors` first: an empty province or city would become the id 0 here.
 */
export function composePayload(
  values: PhoneAndPlace,
  { latitude, longitude }: Position,
  { label, detected, detailed }: Record<'label' | 'detected' | 'detailed', string>,
): AddressPayload {
  // A name of nothing but spaces counts as missing; with Erbil as both city and province, 'Erbil'
  // stands in, named once.
  const detected_address = detected.trim() || nameOfCity(values);
  return {
    label,
    address: buildCombinedAddressForPayload(detected_address, detailed),
    detected_address,
    detailed_address: detailed,
    mobile: normalizePhoneNumber(values.mobile, getCountryByDialCode(values.dialCode)),
    province_id: Number(values.province_id),
    city_id: Number(values.city_id),
    lat: String(latitude),
    lon: String(longitude),
  };
}
