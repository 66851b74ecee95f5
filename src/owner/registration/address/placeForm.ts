/*
 * Holds the values of a place and turns them into other shapes: what the form shows, the errors of
 * its fields and the bodies for the server. The names that the map gives travel apart from the
 * values that the owner fills in.
 */
import type { TextLookup } from '@/i18n/i18n';
import type { Position } from '@/platform/position';

import type { MapAddress, StoredPlace } from '../registration';

export type PlaceValues = Pick<StoredPlace, 'position' | 'province' | 'city' | 'address'>;

/** In the middle of Erbil: where the map begins, and where a business is that says nothing else. */
export const DEFAULT_POINT: Position = { latitude: 36.191113, longitude: 44.009167 };

/**
 * Has no position, which tells a place without a point from one that was put on the default point.
 */
export const NO_PLACE: StoredPlace = {
  province: '',
  city: '',
  address: '',
  map: { detected: '', en: '', ckb: '', ar: '' },
};

/** What of a place the form shows. */
export const storedPlace = ({
  position,
  province,
  city,
  address,
}: StoredPlace = NO_PLACE): PlaceValues => ({ position, province, city, address });

/**
 * An address of nothing but spaces counts as missing. A missing position is no error, because the
 * body falls back to the default point.
 */
export const checkPlace =
  (text: TextLookup) =>
  ({ province, city, address }: PlaceValues) => ({
    province: province
      ? undefined
      : text('registerBusinessForm.address.fields.province.errors.required'),
    city: city ? undefined : text('registerBusinessForm.address.fields.city.errors.required'),
    address: address.trim()
      ? undefined
      : text('registerBusinessForm.address.fields.address.errors.required'),
  });

/**
 * Without a position the body carries lat 36.191113 and lon 44.009167.
 */
export function placeBody({ province, city, address, position = DEFAULT_POINT }: PlaceValues) {
  return { province, city, address, lat: position.latitude, lon: position.longitude };
}

/**
 * Only the translations fall back: with `en` empty and `detected` "Ankawa", `map_address_en` stays
 * empty while the translation for `en` becomes "Ankawa".
 */
export const mapAddressBody = ({ detected, en, ckb, ar }: MapAddress) => ({
  detected_address: detected,
  map_address: detected,
  map_address_en: en,
  map_address_ckb: ckb,
  map_address_ar: ar,
  map_address_translations: { en: en || detected, ckb: ckb || detected, ar: ar || detected },
});
