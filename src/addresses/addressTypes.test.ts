/*
 * Checks that the kind of an address is recognised from its label in three languages.
 */
import { ar } from '@/i18n/dictionaries/ar';
import { en } from '@/i18n/dictionaries/en';
import { ku } from '@/i18n/dictionaries/ku';

import { ADDRESS_TYPES, getAddressTypeKeyFromLabel } from './addressTypes';

test('knows a stored label again in every language', () => {
  for (const { key, labelKey } of ADDRESS_TYPES) {
    const name = labelKey.replace('addresses.', '') as 'labelHome';
    // Spaces and capitals are added, so that the match has to ignore both.
    const labels = [en, ar, ku].map(({ addresses }) => ` ${addresses[name]} `.toUpperCase());
    expect(labels.map(getAddressTypeKeyFromLabel)).toEqual([key, key, key]);
  }
  expect(getAddressTypeKeyFromLabel("Mother's house")).toBe('other');
});
