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
export interface AddressFormValues {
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

/** What the form begins with: nothing, or what a saved address says. */
export function getInitialValues(address?: SavedAddress): AddressFormValues {
  if (!address) return EMPTY;
  const details = address.detailed_address || linesOf(address.address).slice(1).join('\n');
  const read = parseDetailedAddressFields(details);
  const country = getCountryFromPhone(address.mobile);
  const named = (field: 'street_name' | 'street_no' | 'floor' | 'flat_no') =>
    cleanAddressPart(address[field] || read[field]);
  return {
    type: getAddressTypeKeyFromLabel(read.type || address.label),
    dialCode: country.dialCode,
    mobile: getLocalPhoneForCountry(address.mobile, country),
    province_id: String(address.province_id ?? ''),
    province_name: address.province ?? '',
    city_id: String(address.city_id ?? ''),
    city_name: address.city ?? '',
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

/** What the map calls the place of a saved address. */
export const getDetectedAddress = (address?: SavedAddress) =>
  address?.detected_address || linesOf(address?.address)[0]!;

const linesOf = (text?: string | null) => (text ?? '').split('\n');

/** The fields that can be wrong, from the top of the form to its foot. */
export const CHECKED_FIELDS = [
  'location',
  'mobile',
  'street_name',
  'street_no',
  'province_id',
  'city_id',
] as const;
export type CheckedField = (typeof CHECKED_FIELDS)[number];
export type AddressErrors = Partial<Record<CheckedField, MessageKey>>;

const SHORTEST_IRAQI_NUMBER = 10;

export function findErrors(values: AddressFormValues, hasPoint: boolean): AddressErrors {
  const { mobile, dialCode } = values;
  const errors: AddressErrors = {};
  if (!mobile) errors.mobile = 'addresses.pleaseEnterMobile';
  else if (dialCode === DEFAULT_DIAL_CODE && mobile.length < SHORTEST_IRAQI_NUMBER) {
    errors.mobile = 'addresses.invalidMobileNumber';
  }
  if (!values.province_id) errors.province_id = 'addresses.provinceRequired';
  if (!values.city_id) errors.city_id = 'addresses.cityRequired';
  if (!values.street_name.trim()) errors.street_name = 'addresses.pleaseEnterStreetName';
  if (!values.street_no.trim()) errors.street_no = 'addresses.pleaseEnterStreetNo';
  if (!hasPoint) errors.location = 'addresses.pleaseSelectLocation';
  return errors;
}

/** The city and the province, which stand in for a place that no geocoder could name. */
export const nameOfCity = ({
  city_name,
  province_name,
}: Pick<AddressFormValues, 'city_name' | 'province_name'>) =>
  buildAddressFromParts([city_name, province_name]);

/** `detected` is what the map calls the place, if anything. */
export const buildAddressPayload = (
  values: AddressFormValues,
  position: Position,
  detected: string,
  text: TextLookup,
) => {
  const type = getAddressTypeLabel(values.type, text);
  return composePayload(values, position, {
    label: values.nickname.trim() || type,
    detected,
    detailed: buildDetailedAddressFromFields(values, type),
  });
};

type PhoneAndPlace = Omit<AddressFormValues, 'type' | keyof DetailedAddressFields>;

export function composePayload(
  values: PhoneAndPlace,
  { latitude, longitude }: Position,
  { label, detected, detailed }: Record<'label' | 'detected' | 'detailed', string>,
): AddressPayload {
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
