import { textsIn } from '@/catalogue/items/languageTexts';
import { getLocalizedVariantOptionLabel } from '@/catalogue/options/variants';
import type { Localized } from '@/core/records/localized';
import type { OrderLine } from '@/core/records/order';
import { textIn } from '@/i18n/i18n';
import type { AppLanguage } from '@/i18n/languages';

/** The languages in which a name is looked for, in this order. */
const ORDERS: Record<AppLanguage, readonly AppLanguage[]> = {
  en: ['en', 'ku', 'ar'],
  ar: ['ar', 'ku', 'en'],
  ku: ['ku', 'ar', 'en'],
};

const firstIn = (lang: AppLanguage, texts: Localized) =>
  ORDERS[lang].map((language) => texts[language]).find(Boolean) ?? '';

export const getLocalizedItemName = ({ name }: OrderLine, lang: AppLanguage = 'en') =>
  firstIn(lang, name) || textIn(lang)('myOrders.item');

/** What was chosen for a line: parts of a combo, options, variant, size, colour. Each text once. */
export function getLineVariantParts(line: OrderLine, lang: AppLanguage = 'en') {
  const text = textIn(lang);
  const size = getLocalizedVariantOptionLabel(line.size, lang);
  const parts = [
    ...getComboSelectionParts(line, lang),
    ...getOptionSelectionParts(line, lang),
    line.variant[lang],
    size && `${text('myOrders.size')}: ${size}`,
    line.color && `${text('myOrders.color')}: ${line.color}`,
    ...line.options.map((option) => option[lang]),
  ];
  return [...new Set(parts.filter(Boolean))];
}

export const getComboSelectionParts = (line: OrderLine, lang: AppLanguage = 'en') =>
  line.combo_selections.map((choice) => firstIn(lang, choice)).filter(Boolean);

export const getOptionSelectionParts = (line: OrderLine, lang: AppLanguage = 'en') =>
  line.option_selections.map((option) => firstIn(lang, option)).filter(Boolean);

const INVOICE_ADJUSTMENT_COPY = {
  en: {
    removedFromInvoice: 'Removed from invoice',
    added: 'Added',
    replacement: 'Replacement',
    invoiceRevision: (revision: number) => `Invoice rev #${revision}`,
  },
  ar: {
    removedFromInvoice: 'تمت إزالته من الفاتورة',
    added: 'مضاف',
    replacement: 'بديل',
    invoiceRevision: (revision: number) => `نسخة الفاتورة #${revision}`,
  },
  ku: {
    removedFromInvoice: 'لە فاکتورەکە لابراوە',
    added: 'زیادکراو',
    replacement: 'جێگرەوە',
    invoiceRevision: (revision: number) => `وەشانی فاکتورە #${revision}`,
  },
};

type AdjustmentCopy = typeof INVOICE_ADJUSTMENT_COPY.en;

/** A text about what the business changed on an invoice. */
export const getAdjustmentCopy = <Key extends keyof AdjustmentCopy>(lang: string, key: Key) =>
  textsIn<AdjustmentCopy>(INVOICE_ADJUSTMENT_COPY, lang)[key];

export const formatInvoiceRevision = (lang: string, revision: number) =>
  getAdjustmentCopy(lang, 'invoiceRevision')(revision);

/** What stands beside a line that the business added; nothing for others. */
export function getLineAdjustmentBadge(line: OrderLine, lang: string) {
  if (!line.is_added_to_invoice) return null;
  return getAdjustmentCopy(lang, line.is_replacement ? 'replacement' : 'added');
}
