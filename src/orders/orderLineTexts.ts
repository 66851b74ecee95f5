import { firstOf } from '@/catalogue/items/fields';
import { textsIn } from '@/catalogue/items/languageTexts';
import {
  getLocalizedVariantDisplayText,
  getLocalizedVariantLabel,
  getLocalizedVariantOptionLabel,
} from '@/catalogue/options/variants';
import { firstText, isRecord } from '@/core/api/records';
import type { MenuOrder, OrderLine } from '@/core/records/order';
import type { ServerRecord } from '@/core/records/serverRecord';
import { textIn } from '@/i18n/i18n';

import { getLineItem, isLineAddedToInvoice } from './orderedItems';

/** The languages in which a name is looked for, in this order. */
const ORDERS: Record<string, readonly ('en' | 'ar' | 'ku')[]> = {
  ku: ['ku', 'ar', 'en'],
  ar: ['ar', 'ku', 'en'],
};
const ENGLISH_FIRST = ['en', 'ku', 'ar'] as const;

const firstIn = (lang: string, texts: Record<'en' | 'ar' | 'ku', unknown>) =>
  firstText(...(ORDERS[lang] ?? ENGLISH_FIRST).map((language) => texts[language]));

export function getLocalizedItemName(line: OrderLine, lang = 'en') {
  const item = getLineItem(line);
  const name = firstIn(lang, {
    en: firstText(
      ...[line.name_en, line.name, line.menu_item_name, line.item_name],
      ...[item?.name_en, item?.name],
    ),
    ar: firstText(line.name_ar, item?.name_ar),
    ku: firstText(line.name_ku, item?.name_ku),
  });
  return name || textIn(lang)('myOrders.item');
}

/** What was chosen for a line: parts of a combo, options, variant, size, colour. Each text once. */
export function getLineVariantParts(line: OrderLine, lang = 'en') {
  const text = textIn(lang);
  const { variant } = line;
  const size =
    getLocalizedVariantOptionLabel(line.size, lang) ||
    getLocalizedVariantOptionLabel(variant?.size, lang);
  const color = line.color || variant?.color;
  const parts = [
    ...getComboSelectionParts(line, lang),
    ...getOptionSelectionParts(line, lang),
    getLocalizedVariantLabel(variant, lang) ||
      getLocalizedVariantDisplayText(line.variant_label, lang) ||
      getLocalizedVariantDisplayText(line.label, lang),
    size && `${text('myOrders.size')}: ${size}`,
    color ? `${text('myOrders.color')}: ${color}` : '',
    ...listOf(line.options || variant?.options).map((option) => describeOption(option, lang)),
  ];
  return [...new Set(parts.filter(Boolean))];
}

export const getComboSelectionParts = (line: OrderLine, lang = 'en') =>
  listOf(line.combo_selections)
    .map((choice) =>
      firstIn(lang, {
        en: choice.choice_name,
        ar: choice.choice_name_ar,
        ku: choice.choice_name_ku,
      }),
    )
    .filter(Boolean);

export const getOptionSelectionParts = (line: OrderLine, lang = 'en') =>
  listOf(line.option_selections)
    .flatMap(({ options }) => listOf(options))
    .map(({ label, label_ar, label_ku }) =>
      firstIn(lang, { en: label, ar: label_ar, ku: label_ku }),
    )
    .filter(Boolean);

function describeOption(option: ServerRecord, lang: string) {
  const label =
    getLocalizedVariantLabel(option, lang) ||
    getLocalizedVariantOptionLabel(firstOf(option, ['value', 'label', 'name'], Boolean), lang);
  return label && option.type ? `${option.type}: ${label}` : label;
}

const listOf = (value: unknown): ServerRecord[] =>
  Array.isArray(value) ? value.filter(isRecord) : [];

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

/** How many times the invoice was issued, at least once. */
export function getInvoiceRevision(order: MenuOrder) {
  const revision = Number(firstOf(order, ['invoice_revision', 'invoiceRevision']) ?? 1);
  return revision > 1 && Number.isFinite(revision) ? Math.floor(revision) : 1;
}

/** What stands beside a line that the business added; nothing for others. */
export function getLineAdjustmentBadge(line: OrderLine, lang: string) {
  if (!isLineAddedToInvoice(line)) return null;
  return getAdjustmentCopy(lang, line.replacement_for_item_id ? 'replacement' : 'added');
}
