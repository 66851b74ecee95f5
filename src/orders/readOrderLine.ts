/*
 * Turns one raw order line into the record that the screens show. Quantities, price, total and
 * picture are worked out by orderedItems from the raw line, while names, variant, options and
 * combo choices are gathered here in three languages. Texts that aren't told stay empty, and
 * orderLineTexts later chooses a language or leaves the part out.
 */
import {
  getLocalizedVariantDisplayText,
  getLocalizedVariantLabel,
  getLocalizedVariantOptionLabel,
} from '@/catalogue/options/variants';
import {
  firstOf,
  firstText,
  isRecord,
  readEach,
  readId,
  readRecord,
  readWord,
} from '@/core/api/values';
import type { Localized } from '@/core/records/localized';
import type { OrderLine } from '@/core/records/order';
import { readLocalized } from '@/core/records/readLocalized';
import type { ServerRecord } from '@/core/records/serverRecord';

import {
  getLineEffectiveQty,
  getLineOriginalQty,
  getLineTotal,
  getLineUnitPrice,
  getOrderItemImage,
  isLineAddedToInvoice,
} from './orderedItems';

export function readOrderLine(line: ServerRecord): OrderLine {
  // Answers name the product's record differently. It only fills in what the line itself doesn't
  // say.
  const product = readRecord(line.item, line.menu_item, line.menuItem, line.product);
  // A variant that is only a text or an id is ignored; the label then comes from the line.
  const variant = isRecord(line.variant) ? line.variant : undefined;
  // Arabic and Kurdish names stay empty when absent instead of copying the English one, since
  // getLocalizedItemName has its own order of languages to fall back on. Size, colour and options
  // are taken from the line before the variant. The options of all selections end up in one flat
  // list.
  return {
    id: readId(line.id, line.item_id),
    name: {
      en: firstText(
        line.name_en,
        line.name,
        line.menu_item_name,
        line.item_name,
        product.name_en,
        product.name,
      ),
      ar: firstText(line.name_ar, product.name_ar),
      ku: firstText(line.name_ku, product.name_ku),
    },
    image: getOrderItemImage(line),
    barcode: readWord(
      ...['barcode', 'item_barcode', 'product_barcode', 'sku'].map((name) => line[name]),
      product.barcode,
    ),
    original_qty: getLineOriginalQty(line),
    effective_quantity: getLineEffectiveQty(line),
    price: getLineUnitPrice(line),
    total: getLineTotal(line),
    is_added_to_invoice: isLineAddedToInvoice(line),
    is_replacement: !!line.replacement_for_item_id,
    adjustment_reason: firstText(line.adjustment_reason),
    notes: firstText(line.notes, line.note),
    variant: readVariantLabel(variant, firstText(line.variant_label, line.label)),
    size: readWord(line.size, variant?.size),
    color: readWord(line.color, variant?.color),
    options: readEach(line.options || variant?.options, readOption),
    option_selections: readEach(line.option_selections, ({ options }) =>
      readEach(options, (option) => readTexts(option, 'label')),
    ).flat(),
    combo_selections: readEach(line.combo_selections, (choice) => readTexts(choice, 'choice_name')),
  };
}

/**
 * The field without a suffix counts as English: "choice_name" beside "choice_name_ar" and
 * "choice_name_ku".
 */
const readTexts = (record: ServerRecord, name: string): Localized => ({
  en: firstText(record[name]),
  ar: firstText(record[`${name}_ar`]),
  ku: firstText(record[`${name}_ku`]),
});

/** Most lines have none, and customers have years of orders. */
const readVariantLabel = (variant: ServerRecord | undefined, label: string): Localized =>
  variant || label
    ? readLocalized(
        (language) =>
          getLocalizedVariantLabel(variant, language) ||
          getLocalizedVariantDisplayText(label, language),
      )
    : NO_VARIANT;

/**
 * All lines without a variant share this one object, so it must not be changed.
 */
const NO_VARIANT: Localized = { en: '', ar: '', ku: '' };

/**
 * With an empty type, getLineVariantParts shows the value alone, "Spicy" rather than "custom:
 * Spicy".
 */
const readOption = (option: ServerRecord) => ({
  // "Custom" tells nobody anything.
  type: readWord(option.type).replace(/^custom$/i, ''),
  label: readLocalized((language) => {
    // A label made for the language goes first. Without one, the first filled field of value,
    // label and name is put into words.
    const label =
      getLocalizedVariantLabel(option, language) ||
      getLocalizedVariantOptionLabel(
        firstOf(option, ['value', 'label', 'name'], Boolean),
        language,
      );
    // The unit follows only where there is a label, so "500" and "g" give "500 g", and a unit
    // without a value gives "", which is dropped from the parts later.
    return [label, label && readWord(option.unit)].filter(Boolean).join(' ');
  }),
});
