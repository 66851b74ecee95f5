import { isExplicitFalse, isExplicitTrue } from '@/catalogue/items/explicitFlags';
import { firstOf } from '@/catalogue/items/fields';
import { resolveMediaUrl } from '@/core/api/backendAddresses';
import { isRecord, valueAt } from '@/core/api/records';
import type { MenuOrder, OrderLine } from '@/core/records/order';
import type { ServerRecord } from '@/core/records/serverRecord';

/** The lines that the customer pays for. */
export function getOrderItems(order: MenuOrder) {
  const payable = linesAt(order, ['payable_items', 'payableItems', 'active_items', 'activeItems']);
  return (payable.length ? payable : getRawOrderItems(order)).filter(
    (line) => getLineEffectiveQty(line) > 0,
  );
}

/** The lines that the business took off the invoice. */
export function getRemovedOrderItems(order: MenuOrder) {
  const removed = linesAt(order, ['removed_items', 'removedItems']);
  return (removed.length ? removed : getRawOrderItems(order)).filter(isLineRemovedFromInvoice);
}

/** All lines, as they were ordered and added. */
export const getRawOrderItems = (order: MenuOrder) =>
  linesAt(order, ['orderItems', 'order_items', 'items', 'line_items']);

function linesAt(order: MenuOrder, names: string[]): OrderLine[] {
  const lines = firstOf(order, names, Boolean);
  return Array.isArray(lines) ? lines.filter(isRecord) : [];
}

export const isLineRemovedFromInvoice = (line: OrderLine) =>
  isExplicitTrue(line.is_removed_from_invoice) || isExplicitFalse(line.invoice_payable);

export const isLineAddedToInvoice = (line: OrderLine) => isExplicitTrue(line.is_added_to_invoice);

const QUANTITIES = ['qty', 'quantity', 'count'];

export function getLineOriginalQty(line: OrderLine) {
  const quantity = numberAt(line, ['original_qty', 'original_quantity', ...QUANTITIES], 1);
  return quantity > 0 ? quantity : 1;
}

/** How many are left on the invoice. */
export function getLineEffectiveQty(line: OrderLine) {
  if (isLineRemovedFromInvoice(line)) return 0;
  const names = ['effective_quantity', 'effective_qty', 'adjusted_quantity', ...QUANTITIES];
  return Math.max(0, numberAt(line, names, 1));
}

export const getLineUnitPrice = (line: OrderLine) =>
  toNumber(
    firstOf(line, ['price', 'unit_price']) ??
      valueAt(line, 'menu_item.final_price') ??
      valueAt(line, 'item.final_price'),
    0,
  );

/** The server's own amount where it gives one. */
export function getLineTotal(line: OrderLine) {
  const total = firstOf(line, [
    'effective_line_subtotal',
    'effective_total',
    'total',
    'line_total',
  ]);
  return toNumber(total ?? getLineUnitPrice(line) * getLineEffectiveQty(line), 0);
}

const numberAt = (line: OrderLine, names: string[], otherwise: number) =>
  toNumber(firstOf(line, names) ?? otherwise, otherwise);

function toNumber(value: unknown, otherwise: number) {
  const number = Number(value ?? otherwise);
  return Number.isFinite(number) ? number : otherwise;
}

/** The item behind a line. */
export const getLineItem = (line: OrderLine) =>
  firstOf(line, ['item', 'menu_item', 'menuItem', 'product'], isRecord) as ServerRecord | undefined;

export const getOrderItemImage = (line: OrderLine) =>
  resolveMediaUrl(...LINE_IMAGES.map((path) => valueAt(line, path)), firstChoiceImage(line));

const LINE_IMAGES = [
  ...['image_url', 'image', 'item_image', 'menu_item_image', 'product_image'],
  ...['menu_item', 'menuItem', 'item', 'product'].flatMap((item) =>
    ['image_url', 'image', 'thumbnail', 'photo'].map((name) => `${item}.${name}`),
  ),
  'variant.image',
];

const firstChoiceImage = ({ combo_selections: choices }: OrderLine) =>
  Array.isArray(choices) ? choices[0]?.choice_image : undefined;
