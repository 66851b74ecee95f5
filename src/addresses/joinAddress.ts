import { isSame } from '@/core/forms/changedFields';
import type { Versions } from '@/core/forms/joinChanges';
import { joinOrAsk } from '@/core/forms/joinOrAsk';
import type { SavedAddress } from '@/core/records/savedAddress';
import type { TextLookup } from '@/i18n/i18n';
import type { Position } from '@/platform/position';

import type { AddressPayload } from './addressApi';
import {
  buildAddressPayload,
  getDetectedAddress,
  getInitialValues,
  nameOfCity,
  type AddressFormValues,
} from './addressFields';
import { getAddressTypeLabel } from './addressTypes';
import { labelOf } from './detailedAddress';

export interface AddressDraft extends AddressFormValues {
  position?: Position;
}

export interface FilledAddress {
  /** The saved address as the form was opened with it; none for a new one. */
  opened?: AddressDraft;
  typed: AddressDraft & { position: Position };
  /** What the map calls that place. */
  detected: string;
}

export const draftOfAddress = (address: SavedAddress): AddressDraft => ({
  ...getInitialValues(address),
  position: address.position,
});

/**
 * What to save of an address that another phone may have saved since it was opened; see `joinOrAsk`.
 * Nothing when the customer would rather go back to the form.
 */
export async function joinAddress(
  { opened, typed, detected }: FilledAddress,
  now: SavedAddress | undefined,
  text: TextLookup,
): Promise<AddressPayload | null> {
  if (!opened) return buildAddressPayload(typed, typed.position, detected, text);
  // Sent as it was opened, it would undo what nobody has seen.
  if (!now) throw new Error('The addresses came without this one');
  const versions: Versions<AddressDraft> = { opened, typed, now: draftOfAddress(now) };
  const joined = await joinOrAsk(versions, {
    text,
    nameOf: ([field]) => nameField(field, text),
    wordsOf: (field, saved) => describe(field, saved, text),
    together: [
      ['city_id', 'city_name', 'province_id', 'province_name'],
      ['mobile', 'dialCode'],
      ['position'],
    ],
  });
  if (!joined) return null;
  const { position = typed.position } = joined;
  const isHere = isSame(position, typed.position);
  return buildAddressPayload(joined, position, isHere ? detected : getDetectedAddress(now), text);
}

function nameField(field: keyof AddressDraft, text: TextLookup) {
  switch (field) {
    case 'position':
      return text('addresses.selectedLocation');
    case 'mobile':
    case 'dialCode':
      return text('addresses.mobile');
    case 'city_id':
    case 'city_name':
    case 'province_id':
    case 'province_name':
      return text('addresses.city');
    default:
      return labelOf(field, text);
  }
}

function describe(field: keyof AddressDraft, saved: AddressDraft, text: TextLookup) {
  if (field === 'city_id') return nameOfCity(saved);
  if (field === 'mobile') return `\u200e${saved.dialCode} ${saved.mobile}`;
  return field === 'type' ? getAddressTypeLabel(saved.type, text) : undefined;
}
