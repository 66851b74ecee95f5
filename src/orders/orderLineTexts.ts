import { getLocalizedVariantOptionLabel } from '@/catalogue/options/variants';
import type { Localized } from '@/core/records/localized';
import type { OrderLine } from '@/core/records/order';
import { type MessageKey, textIn } from '@/i18n/i18n';
import type { AppLanguage } from '@/i18n/languages';

/** The languages in which a name is looked for, in this order. */
const ORDERS: Record<AppLanguage, readonly AppLanguage[]> = {
  en: ['en', 'ku', 'ar'],
  ar: ['ar', 'ku', 'en'],
  ku: ['ku', 'ar', 'en'],
};

/** Of what kind an option is. Others are called as the server calls them. */
const OPTION_TYPES: Record<string, MessageKey | undefined> = {
  size: 'myOrders.size',
  color: 'myOrders.color',
  weight: 'menuManagement.optionTypeWeight',
  length: 'menuManagement.optionTypeLength',
  volume: 'menuManagement.optionTypeVolume',
  flavor: 'menuManagement.optionTypeFlavor',
  material: 'menuManagement.optionTypeMaterial',
};

const firstIn = (lang: AppLanguage, texts: Localized) =>
  ORDERS[lang].map((language) => texts[language]).find(Boolean) ?? '';

export const getLocalizedItemName = ({ name }: OrderLine, lang: AppLanguage = 'en') =>
  firstIn(lang, name) || textIn(lang)('myOrders.item');

/** What was chosen for a line: parts of a combo, options, variant, size, colour. Each text once. */
export function getLineVariantParts(line: OrderLine, lang: AppLanguage = 'en') {
  const text = textIn(lang);
  const name = (type: string, value: string) => {
    const key = OPTION_TYPES[type.toLowerCase()];
    return value && type ? `${key ? text(key) : type}: ${value}` : value;
  };
  // An option can say more than the variant's own field: that knows no unit.
  const unlessOption = (type: string, value: string) =>
    line.options.some((option) => option.type === type) ? '' : name(type, value);
  const parts = [
    ...getComboSelectionParts(line, lang),
    ...getOptionSelectionParts(line, lang),
    line.variant[lang],
    unlessOption('size', getLocalizedVariantOptionLabel(line.size, lang)),
    unlessOption('color', line.color),
    ...line.options.map(({ type, label }) => name(type, label[lang])),
  ];
  return [...new Set(parts.filter(Boolean))];
}

export const getComboSelectionParts = (line: OrderLine, lang: AppLanguage = 'en') =>
  line.combo_selections.map((choice) => firstIn(lang, choice)).filter(Boolean);

export const getOptionSelectionParts = (line: OrderLine, lang: AppLanguage = 'en') =>
  line.option_selections.map((option) => firstIn(lang, option)).filter(Boolean);

/** What stands beside a line that the business added; nothing for others. */
export function getLineAdjustmentBadge(line: OrderLine): MessageKey | null {
  if (!line.is_added_to_invoice) return null;
  return line.is_replacement ? 'myOrders.replacement' : 'myOrders.addedToInvoice';
}
