import { toAmount } from '@/core/api/values';
import type { MenuCartLine } from '@/core/records/cartLine';
import { normalizeBusinessId } from '@/core/records/positiveId';

import { getCartItemBusinessId, getCartItemId, getCartLineKey } from '../lines/cartLine';
import { findCartLine, toQuantity } from '../lines/cartLines';

/** What the cart of one business holds, in the app and on the device. */
export interface CartSnapshot {
  items: MenuCartLine[];
  /** Nothing exactly when the cart is empty. */
  businessId: string | null;
}

type CartScopeCode =
  | 'cart_business_missing'
  | 'cart_route_business_mismatch'
  | 'cart_item_id_missing'
  | 'cart_item_business_missing'
  | 'cart_item_business_mismatch';

export interface CartScopeInspection {
  valid: boolean;
  code: CartScopeCode | null;
  businessId: string | null;
}

type CartAddCode =
  | CartScopeCode
  | 'cart_item_scope_invalid'
  | 'cart_business_changed'
  | 'cart_business_conflict'
  | 'cart_business_scope_invalid';

export interface CartAddResult {
  added: boolean;
  code: CartAddCode | null;
  businessId: string | null;
  /** A cart of another business made room. */
  replaced: boolean;
  snapshot: CartSnapshot | null;
}

interface Cart {
  items: unknown;
  businessId: unknown;
  /** Whose cart the caller takes it to be. */
  expectedBusinessId?: unknown;
}

/** Whether all lines belong to one business, and that is the expected one. */
export function inspectCartBusinessScope(cart: Cart): CartScopeInspection {
  const items = Array.isArray(cart.items) ? (cart.items as (MenuCartLine | null)[]) : [];
  if (!items.length) return { valid: true, code: null, businessId: null };

  const businessId = normalizeBusinessId(cart.businessId);
  const expected = normalizeBusinessId(cart.expectedBusinessId);
  const code = !businessId
    ? 'cart_business_missing'
    : expected && expected !== businessId
      ? 'cart_route_business_mismatch'
      : firstLineFault(items, businessId);
  return { valid: !code, code, businessId };
}

function firstLineFault(items: (MenuCartLine | null)[], businessId: string): CartScopeCode | null {
  for (const line of items) {
    if (!getCartItemId(line)) return 'cart_item_id_missing';
    const lineBusinessId = getCartItemBusinessId(line);
    if (!lineBusinessId) return 'cart_item_business_missing';
    if (lineBusinessId !== businessId) return 'cart_item_business_mismatch';
  }
  return null;
}

/** A cart with a fault is given up as a whole, never mended line by line. */
export function sanitizeCartSnapshot(
  items: unknown,
  businessId: unknown,
): CartSnapshot & Pick<CartScopeInspection, 'valid' | 'code'> {
  const scope = inspectCartBusinessScope({ items, businessId });
  const kept = scope.valid && scope.businessId ? (items as MenuCartLine[]) : [];
  return {
    items: kept.map((line) => ofBusiness(line, scope.businessId!)),
    businessId: scope.valid ? scope.businessId : null,
    valid: scope.valid,
    code: scope.code,
  };
}

/** A line that says so already stays the same record, so that its row isn't drawn again. */
const ofBusiness = (line: MenuCartLine, businessId: string): MenuCartLine =>
  line.businessId === businessId ? line : { ...line, businessId };

interface CartAddition extends Cart {
  item: MenuCartLine;
  allowBusinessReplacement?: boolean;
}

/** What the cart becomes with one more line, or why it can't be added. */
export function buildCartAddSnapshot(addition: CartAddition): CartAddResult {
  const { item, allowBusinessReplacement = true } = addition;
  const businessId = getCartItemBusinessId(item);
  if (!businessId || !getCartItemId(item)) return refusal('cart_item_scope_invalid');

  let cart: CartSnapshot = sanitizeCartSnapshot(addition.items, addition.businessId);
  const expected = normalizeBusinessId(addition.expectedBusinessId);
  if (expected && expected !== cart.businessId) {
    return refusal('cart_business_changed', cart.businessId);
  }
  const replaced = !!cart.businessId && cart.businessId !== businessId;
  if (replaced) {
    if (!allowBusinessReplacement) return refusal('cart_business_conflict', cart.businessId);
    cart = { items: [], businessId: null };
  }

  const line = { ...item, businessId, qty: toQuantity(item.qty) };
  const next = sanitizeCartSnapshot(addLine(cart.items, line), businessId);
  if (!next.valid) return refusal(next.code ?? 'cart_business_scope_invalid');
  const snapshot = { items: next.items, businessId };
  return { added: true, code: null, businessId, replaced, snapshot };
}

const refusal = (code: CartAddCode, businessId: string | null = null): CartAddResult => ({
  added: false,
  code,
  businessId,
  replaced: false,
  snapshot: null,
});

/** The same line grows; it keeps its name and price. */
function addLine(lines: MenuCartLine[], added: MenuCartLine & { qty: number }) {
  const same = findCartLine(lines, getCartLineKey(added));
  if (!same) return [...lines, added];
  const grown = { ...same, qty: toAmount(same.qty) + added.qty };
  return lines.map((line) => (line === same ? grown : line));
}

type SyncReminder = (items: MenuCartLine[], businessId: string | null) => unknown;

/** Tells the reminder what the cart holds now. Its failures are nobody's concern. */
export function syncAbandonedCartReminderForSnapshot(
  snapshot: CartSnapshot | null | undefined,
  sync: SyncReminder,
) {
  if (!Array.isArray(snapshot?.items) || typeof sync !== 'function') return false;
  const { items, businessId } = snapshot;
  new Promise((done) => done(sync(items, normalizeBusinessId(businessId)))).catch(() => undefined);
  return true;
}

export const syncAbandonedCartReminderForAddResult = (
  result: Pick<CartAddResult, 'added' | 'snapshot'>,
  sync: SyncReminder,
) => result.added === true && syncAbandonedCartReminderForSnapshot(result.snapshot, sync);
