/*
 * Follows raw order lines from the server's fields to what the customer reads. The first tests
 * call the functions on raw orders and lines, as readOrder does before it converts them. The last
 * one sends lines through readOrderLine first, because the text functions take the converted
 * record.
 */
import {
  getLineEffectiveQty,
  getLineOriginalQty,
  getLineTotal,
  getOrderItems,
  getRemovedOrderItems,
} from './orderedItems';
import {
  getLineAdjustmentBadge,
  getLineVariantParts,
  getLocalizedItemName,
} from './orderLineTexts';
import { getInvoiceRevision, getOrderCurrency } from './readOrder';
import { readOrderLine } from './readOrderLine';

const ids = (lines: object[]) => lines.map((line) => 'id' in line && line.id);

test('an order that the business changed is read from whatever the server gives', () => {
  const order = {
    currency: ' usd ',
    payable_items: [],
    items: [
      { id: 1, qty: '2', price: '1000' },
      { id: 2, qty: 1, price: 500, invoice_payable: '0' },
      { id: 3, qty: 3, price: 250, effective_quantity: 0 },
    ],
  };
  expect(getOrderCurrency(order)).toBe('USD');
  expect(ids(getOrderItems(order))).toEqual([1]);
  expect(ids(getRemovedOrderItems(order))).toEqual([2]);
  expect(getLineTotal(order.items[0]!)).toBe(2000);

  const apart = { ...order, payable_items: [{ id: 4 }], removed_items: [{ id: 5 }] };
  expect(ids(getOrderItems(apart))).toEqual([4]);
  expect(getRemovedOrderItems(apart)).toEqual([]);
  expect(getOrderItems({ items: 'none' } as never)).toEqual([]);
});

// An ordered quantity is at least 1, while what is left may be 0. A negative rest becomes 0,
// unreadable text counts as 1, and a removed line has 0 left although 4 were ordered.
test.each([
  [{ original_qty: 0, effective_quantity: -2 }, 1, 0],
  [{ qty: 'two' }, 1, 1],
  [{ original_qty: 3, effective_quantity: 2, qty: 9 }, 3, 2],
  [{ quantity: 4, is_removed_from_invoice: 'true' }, 4, 0],
])('%j was ordered %d times, and %d are left', (line, ordered, left) => {
  expect([getLineOriginalQty(line), getLineEffectiveQty(line)]).toEqual([ordered, left]);
});

// Fractions are cut off, and whatever is below 1 or no number gives the first revision.
test.each([
  ['3', 3],
  [2.7, 2],
  [0, 1],
  ['new', 1],
  [undefined, 1],
])('invoice revision %j is number %d', (invoice_revision, number) => {
  expect(getInvoiceRevision({ invoice_revision })).toBe(number);
});

test('a line says in the language of the reader what it is, as far as it can', () => {
  // "Fries" is both a combo choice and an option but is listed once, and the option with a blank
  // value adds nothing. Without an English name, the Kurdish one comes before the Arabic.
  const line = readOrderLine({
    menu_item: { name_ku: 'کراس', name_ar: 'قميص' },
    combo_selections: [{ choice_name: 'Fries', choice_name_ar: 'بطاطا' }, {}],
    option_selections: [{ options: [{ label: 'Fries', label_ar: 'بطاطا' }, { label: 'Large' }] }],
    size: 'free_size',
    color: 'Red',
    options: [{ type: 'Cloth', value: 'Cotton' }, { value: ' ' }],
    is_added_to_invoice: 1,
    replacement_for_item_id: 7,
  });
  const unnamed = readOrderLine({});
  expect(getLocalizedItemName(line, 'en')).toBe('کراس');
  expect(getLocalizedItemName(line, 'ar')).toBe('قميص');
  expect(getLocalizedItemName(unnamed, 'en')).toBe('Item');
  expect(getLineVariantParts(line, 'en')).toEqual([
    'Fries',
    'Large',
    'Size: Free size',
    'Color: Red',
    'Cloth: Cotton',
  ]);
  expect(getLineVariantParts(line, 'ar').slice(0, 2)).toEqual(['بطاطا', 'Large']);
  // The option of type "size" keeps the variant's own size from being listed a second time, and
  // "custom" is left off, so "Spicy" stands alone.
  const options = [
    { type: 'size', value: 'Family', unit: null },
    { type: 'weight', value: '500', unit: 'g' },
    { type: 'custom', value: 'Spicy' },
  ];
  const portion = readOrderLine({ size: 'Family', variant: { size: 'Family', options } });
  expect(getLineVariantParts(portion, 'en')).toEqual(['Size: Family', 'Weight: 500 g', 'Spicy']);
  expect(getLineAdjustmentBadge(line)).toBe('myOrders.replacement');
  expect(getLineAdjustmentBadge(readOrderLine({ is_added_to_invoice: '1' }))).toBe(
    'myOrders.addedToInvoice',
  );
  expect(getLineAdjustmentBadge(unnamed)).toBeNull();
});
