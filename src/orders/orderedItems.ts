/*
 * Picks the lines of a raw order and works out quantity, price, total and picture for each. The
 * two filters choose a list by its possible names, fall back on the whole list of items, and
 * decide line by line with the flags and quantities below. They need the server's own field names,
 * so they must run before readOrderLine turns the lines into records that no longer hold the
 * removal flags.
 */
import { resolveMediaUrl } from '@/core/api/backendAddresses';
import { firstOf, firstText, isRecord, readEach, safeNumber, valueAt } from '@/core/api/values';
import { isExplicitFalse, isExplicitTrue } from '@/core/records/explicitFlags';
import type { ServerRecord } from '@/core/records/serverRecord';

/** The lines that the customer pays for. */
export function getOrderItems(order: ServerRecord) {
  // An empty list counts like an absent one: the items are then used and filtered, so an order
  // with payable_items [] can still show lines.
  const payable = linesAt(order, ['payable_items', 'payableItems', 'active_items', 'activeItems']);
  return (payable.length ? payable : getRawOrderItems(order)).filter(
    (line) => getLineEffectiveQty(line) > 0,
  );
}

/** The lines that the business took off the invoice. */
export function getRemovedOrderItems(order: ServerRecord) {
  // A separate list is filtered too, so a line in it without a mark of removal is left out.
  const removed = linesAt(order, ['removed_items', 'removedItems']);
  return (removed.length ? removed : getRawOrderItems(order)).filter(isLineRemovedFromInvoice);
}

/** All lines, as they were ordered and added. */
export const getRawOrderItems = (order: ServerRecord) =>
  linesAt(order, ['orderItems', 'order_items', 'items', 'line_items']);

/**
 * Anything but an array gives no lines, and entries that aren't records are dropped, so callers
 * can read fields without checking.
 */
function linesAt(order: ServerRecord, names: string[]): ServerRecord[] {
  const lines = firstOf(order, names, Boolean);
  return Array.isArray(lines) ? lines.filter(isRecord) : [];
}

/**
 * Only an explicit flag removes a line. One that says nothing about the invoice stays on it.
 */
export const isLineRemovedFromInvoice = (line: ServerRecord) =>
  isExplicitTrue(line.is_removed_from_invoice) || isExplicitFalse(line.invoice_payable);

export const isLineAddedToInvoice = (line: ServerRecord) =>
  isExplicitTrue(line.is_added_to_invoice);

const QUANTITIES = ['qty', 'quantity', 'count'];

export function getLineOriginalQty(line: ServerRecord) {
  // Zero or less can't have been ordered, so it becomes 1.
  const quantity = quantityAt(line, ['original_qty', 'original_quantity', ...QUANTITIES]);
  return quantity > 0 ? quantity : 1;
}

/** How many are left on the invoice. */
export function getLineEffectiveQty(line: ServerRecord) {
  // The mark of removal comes first, as the line may still carry the quantity that was ordered.
  if (isLineRemovedFromInvoice(line)) return 0;
  // The adjusted quantities go before the ordered ones. A 0 among them is an answer:
  // effective_quantity 0 with qty 3 leaves 0.
  const names = ['effective_quantity', 'effective_qty', 'adjusted_quantity', ...QUANTITIES];
  return Math.max(0, quantityAt(line, names));
}

/**
 * The price on the line itself goes before that of the product, and without either the line costs
 * 0.
 */
export const getLineUnitPrice = (line: ServerRecord) =>
  safeNumber(
    firstOf(line, ['price', 'unit_price']) ??
      valueAt(line, 'menu_item.final_price') ??
      valueAt(line, 'item.final_price'),
    0,
  );

/** The server's own amount where it gives one. */
export function getLineTotal(line: ServerRecord) {
  // Without such an amount, the unit price is multiplied by what is left, not by what was ordered:
  // 2 left of 3 at 500 give 1000.
  const total = firstOf(line, [
    'effective_line_subtotal',
    'effective_total',
    'total',
    'line_total',
  ]);
  return safeNumber(total ?? getLineUnitPrice(line) * getLineEffectiveQty(line));
}

/**
 * A quantity that is absent or unreadable, such as "two", counts as 1.
 */
const quantityAt = (line: ServerRecord, names: string[]) => safeNumber(firstOf(line, names), 1);

/** The complete address of the picture that is nearest to what was ordered. */
export function getOrderItemImage(line: ServerRecord) {
  // Pictures of combo choices are the last resort, after those of the line, the product and the
  // variant, and only the first one is offered.
  const [choice] = readEach(line.combo_selections, ({ choice_image }) => choice_image);
  return resolveMediaUrl(
    firstText(
      line.image_url,
      line.image,
      line.item_image,
      line.menu_item_image,
      line.product_image,
      line.thumbnail,
      line.photo,
    ),
    ...[line.menu_item, line.menuItem, line.item, line.product].map(getItemImage),
    valueAt(line.variant, 'image'),
    choice,
  );
}

const getItemImage = (item: unknown) =>
  isRecord(item) && firstText(item.image_url, item.image, item.thumbnail, item.photo);
