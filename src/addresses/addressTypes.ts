import type { TextLookup } from '@/i18n/i18n';

/**
 * The kinds of place that an address can be. An address is stored with the label of its kind in
 * the language of whoever saved it; by the aliases it is known again in any other.
 */
export const ADDRESS_TYPES = [
  { key: 'home', labelKey: 'addresses.labelHome', aliases: ['home', 'المنزل', 'ماڵ'] },
  { key: 'apartment', labelKey: 'addresses.labelApartment', aliases: ['apartment', 'شقة', 'شوقە'] },
  { key: 'work', labelKey: 'addresses.labelWork', aliases: ['work', 'العمل', 'کار'] },
  { key: 'office', labelKey: 'addresses.labelOffice', aliases: ['office', 'مكتب', 'ئۆفیس'] },
  { key: 'company', labelKey: 'addresses.labelCompany', aliases: ['company', 'شركة', 'کۆمپانیا'] },
  { key: 'shop', labelKey: 'addresses.labelShop', aliases: ['shop', 'متجر', 'دوکان'] },
  { key: 'other', labelKey: 'addresses.labelOther', aliases: ['other', 'أخرى', 'تر', 'هیتر'] },
] as const;

export type AddressType = (typeof ADDRESS_TYPES)[number]['key'];

export function getAddressTypeLabel(type: AddressType, text: TextLookup) {
  return text(ADDRESS_TYPES.find(({ key }) => key === type)!.labelKey);
}

/** The kind that a label names; nothing when it is the customer's own name for the place. */
export function getAddressTypeOptionFromLabel(label?: string | null) {
  const name = label?.trim().toLowerCase();
  return ADDRESS_TYPES.find(({ aliases }) => aliases.some((alias) => alias === name));
}

export const getAddressTypeKeyFromLabel = (label?: string | null): AddressType =>
  getAddressTypeOptionFromLabel(label)?.key ?? 'other';
