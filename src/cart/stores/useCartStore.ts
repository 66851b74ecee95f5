/*
 * Holds the lines of one business's cart in a zustand store and keeps a copy of them on the
 * device. Additions run through add, quantity changes and removals through updateQty, and each
 * change sets the new state before the same snapshot goes to the device. All of them but
 * updateLines also bring the abandoned-cart reminder in line. loadCart fills the store from the
 * device, and an edit is saved with a delay while an emptied cart is saved at once.
 */
import { create } from 'zustand';

import { readEach, toAmount, valueAt } from '@/core/api/values';
import type { MenuCartLine } from '@/core/records/cartLine';
import type { Id } from '@/core/records/serverRecord';
import { keepOnDevice } from '@/platform/keepOnDevice';

import { getCartLineKey, type CartLineLike } from '../lines/cartLine';
import { countUnits, sumPrices } from '../lines/cartLines';
import { applyLineNews, type LineNews } from '../lines/lineNews';
import { readCartLine } from '../lines/readCartLine';
import { askToRemind, syncAbandonedCartReminder } from '../reminder/abandonedCartReminder';
import {
  buildCartAddSnapshot,
  sanitizeCartSnapshot,
  syncAbandonedCartReminderForAddResult,
  syncAbandonedCartReminderForSnapshot,
  type CartAddResult,
  type CartSnapshot,
} from './cartScope';

/** The cart itself is in the store. */
type CartAddition = Omit<CartAddResult, 'snapshot'> & { snapshot?: null };

interface CartStore extends CartSnapshot {
  /** Reads the cart that the device kept, at the first call in a run. Never rejects. */
  loadCart: () => Promise<void>;
  /** Replaces a cart of another business. Throws the code of a refusal. */
  addItem: (line: MenuCartLine) => CartAddition;
  /** Refuses while the cart is another business's. */
  tryAddItemForBusiness: (line: MenuCartLine) => CartAddition;
  /** Refuses when the cart has become another one than the user was asked about. */
  replaceCartWithItem: (
    line: MenuCartLine,
    options?: { expectedBusinessId?: Id | null },
  ) => CartAddition;
  /** A line of which none is left goes. */
  updateQty: (identity: CartLineLike, qty: number) => void;
  removeItem: (identity: CartLineLike) => void;
  clearCart: () => void;
  /** Brings the lines up to date with their menu. */
  updateLines: (news: LineNews) => void;
  getSubtotal: () => number;
  getTotalCount: () => number;
}

const SAVE_DELAY_MS = 600;
const EMPTY: CartSnapshot = { items: [], businessId: null };

/** The cart that holds lines of one business. */
export const useCartStore = create<CartStore>((set, get) => {
  const device = keepOnDevice('@cart_items', SAVE_DELAY_MS, () => clearCart());
  let loading: Promise<void> | undefined;

  // Sets the cart and its reminder together but saves nothing, because the callers differ there:
  // updateQty saves with a delay, clearCart at once, and load only when the kept copy was bad.
  function hold(snapshot: CartSnapshot) {
    set(snapshot);
    syncAbandonedCartReminderForSnapshot(snapshot, syncAbandonedCartReminder);
  }

  async function load() {
    const restored = await device.restore();
    // With nothing restored the state stays untouched, including lines that were added while the
    // read was pending.
    if (!restored) return;
    const { valid, items, businessId } = sanitizeCartSnapshot(
      valueAt(restored.content, 'items'),
      valueAt(restored.content, 'businessId'),
    );
    hold({ items: readEach(items, readCartLine), businessId });
    if (!valid || restored.broken) device.saveNow(EMPTY);
  }

  // Leaves the decision to buildCartAddSnapshot. A result without a snapshot is a refusal: it goes
  // back to the caller with its code, and neither the state, the device nor the reminder is
  // touched.
  function add(
    item: MenuCartLine,
    options?: { allowBusinessReplacement?: boolean; expectedBusinessId?: Id | null },
  ): CartAddition {
    const { items, businessId } = get();
    const result = buildCartAddSnapshot({ items, businessId, item, ...options });
    const { snapshot, ...outcome } = result;
    if (!snapshot) return { ...outcome, snapshot };
    set(snapshot);
    device.saveSoon(snapshot);
    syncAbandonedCartReminderForAddResult(result, syncAbandonedCartReminder);
    // These items are the ones from before the addition, so the question comes only with the first
    // line of an empty cart. It isn't awaited, which keeps adding synchronous.
    if (!items.length) void askToRemind();
    return outcome;
  }

  // Checks the whole cart first and clears it if it is no longer valid. With A at 2 and B at 1,
  // setting B to 0 rewrites B's line, the filter drops it, and A stays with its business.
  function updateQty(identity: CartLineLike, qty: number) {
    const key = getCartLineKey(identity);
    const cart = sanitizeCartSnapshot(get().items, get().businessId);
    if (!cart.valid) return clearCart();
    const items = cart.items
      .map((line) => (getCartLineKey(line) === key ? { ...line, qty } : line))
      .filter((line) => toAmount(line.qty) > 0);
    // The business goes with its last line, so an empty cart belongs to nobody.
    const snapshot = { items, businessId: items.length ? cart.businessId : null };
    hold(snapshot);
    device.saveSoon(snapshot);
  }

  function clearCart() {
    hold(EMPTY);
    device.saveNow(EMPTY);
  }

  return {
    ...EMPTY,
    // The first call's promise is kept, so later calls wait for the same read and can't restore
    // the old cart over newer edits.
    loadCart: () => (loading ??= load()),

    addItem(line) {
      const result = add(line);
      if (!result.added) throw new Error(result.code ?? 'cart_business_scope_invalid');
      return result;
    },
    tryAddItemForBusiness: (line) => add(line, { allowBusinessReplacement: false }),
    replaceCartWithItem: (line, { expectedBusinessId } = {}) => add(line, { expectedBusinessId }),

    updateQty,
    // A quantity of 0 is what the filter in updateQty drops.
    removeItem: (identity) => updateQty(identity, 0),
    clearCart,

    updateLines(news) {
      const { items, businessId } = get();
      const updated = applyLineNews(items, news);
      // Getting the same array back means that no line changed, so nothing is set or written.
      if (updated === items) return;
      set({ items: updated });
      device.saveSoon({ items: updated, businessId });
    },

    // Computed from the current lines at each call, so a selector that calls it, as in
    // useOrderingBlock, gives a new value when the sum changes.
    getSubtotal: () => sumPrices(get().items),
    getTotalCount: () => countUnits(get().items),
  };
});
