import {
  getLocalizedVariantDisplayText,
  getLocalizedVariantLabel,
  getLocalizedVariantOptionLabel,
} from '@/catalogue/options/variants';
import { isRecord, readEach, readId, readRecord, readWord } from '@/core/api/records';
import { firstOf, firstTextOf } from '@/core/records/fields';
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
  const product = readRecord(line.item, line.menu_item, line.menuItem, line.product);
  const variant = isRecord(line.variant) ? line.variant : undefined;
  return {
    id: readId(line.id, line.item_id),
    name: {
      en:
        firstTextOf(line, ['name_en', 'name', 'menu_item_name', 'item_name']) ||
        firstTextOf(product, ['name_en', 'name']),
      ar: firstTextOf(line, ['name_ar']) || firstTextOf(product, ['name_ar']),
      ku: firstTextOf(line, ['name_ku']) || firstTextOf(product, ['name_ku']),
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
    adjustment_reason: firstTextOf(line, ['adjustment_reason']),
    notes: firstTextOf(line, ['notes', 'note']),
    variant: readVariantLabel(variant, firstTextOf(line, ['variant_label', 'label'])),
    size: readWord(line.size, variant?.size),
    color: readWord(line.color, variant?.color),
    options: readEach(line.options || variant?.options, describeOption),
    option_selections: readEach(line.option_selections, ({ options }) =>
      readEach(options, (option) => readTexts(option, 'label')),
    ).flat(),
    combo_selections: readEach(line.combo_selections, (choice) => readTexts(choice, 'choice_name')),
  };
}

const readTexts = (record: ServerRecord, name: string): Localized => ({
  en: firstTextOf(record, [name]),
  ar: firstTextOf(record, [`${name}_ar`]),
  ku: firstTextOf(record, [`${name}_ku`]),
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

const NO_VARIANT: Localized = { en: '', ar: '', ku: '' };

const describeOption = (option: ServerRecord) =>
  readLocalized((language) => {
    const label =
      getLocalizedVariantLabel(option, language) ||
      getLocalizedVariantOptionLabel(
        firstOf(option, ['value', 'label', 'name'], Boolean),
        language,
      );
    return label && option.type ? `${option.type}: ${label}` : label;
  });
