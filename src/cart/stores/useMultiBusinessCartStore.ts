import { create } from 'zustand';

import { valueAt } from '@/core/api/values';
import type { MenuCartLine } from '@/core/records/cartLine';
import type { DeliveryRule } from '@/core/records/menuOverview';
import type { Id } from '@/core/records/serverRecord';
import { keepOnDevice } from '@/platform/keepOnDevice';

import type { MultiBusinessCheckoutAvailability } from '../basket/orderGroupApi';
import type { CartLineLike } from '../lines/cartLine';
import { applyLineNews, type LineNews } from '../lines/lineNews';
import {
  addItemToGroups,
  findGroup,
  readNote,
  sanitizeGroups,
  startMultiBusinessCart,
  updateLineQuantity,
  type MultiBusinessCartAddResult,
  type MultiBusinessCartGroup,
} from './basketGroups';

interface SingleCart {
  singleItems: MenuCartLine[];
  singleBusinessId: Id | null;
  newItem: MenuCartLine;
  /** Whose cart the user was asked about. */
  expectedBusinessId: Id | null;
}

type Activation = MultiBusinessCartAddResult | { added: false; code: 'single_cart_changed' };

interface MultiBusinessCartStore {
  groups: MultiBusinessCartGroup[];
  /** Whether the basket of the last run was looked for. */
  loaded: boolean;
  /** Whether one order can go to several businesses; null until somebody asked. */
  featureEnabled: boolean | null;
  /** Only while it is enabled. Its limits hold for the basket. */
  availability: MultiBusinessCheckoutAvailability | null;
  /** Reads the basket that the device kept, at the first call in a run. Never rejects. */
  loadCart: () => Promise<void>;
  setAvailability: (availability: MultiBusinessCheckoutAvailability) => void;
  /** Takes over the cart of one business, which its caller empties then. */
  activateFromSingleCart: (cart: SingleCart) => Activation;
  addItem: (line: MenuCartLine) => MultiBusinessCartAddResult;
  updateQty: (identity: CartLineLike, qty: number) => void;
  setBusinessNote: (businessId: Id, note: string | null | undefined) => void;
  /** The notes are their writer's, and the basket may become somebody else's. */
  forgetNotes: () => void;
  updateBusinessMetadata: (businessId: Id, metadata: BusinessMetadata) => void;
  /** Brings the lines of one business up to date with its menu. */
  updateLines: (businessId: Id, news: LineNews) => void;
  clearCart: () => void;
}

interface BusinessMetadata {
  businessName?: string | null;
  deliveryRules?: DeliveryRule[] | null;
}

const SAVE_DELAY_MS = 250;

/** The basket that becomes one order with several businesses. */
export const useMultiBusinessCartStore = create<MultiBusinessCartStore>((set, get) => {
  const device = keepOnDevice('@multi_business_cart_v1', SAVE_DELAY_MS, () => get().clearCart());
  let loading: Promise<void> | undefined;

  async function load() {
    const restored = await device.restore();
    if (!restored) return set({ loaded: true });
    const groups = sanitizeGroups(valueAt(restored.content, 'groups'));
    set({ groups, loaded: true });
    if (restored.content !== undefined && !groups.length) device.saveNow();
  }

  function commit(groups: MultiBusinessCartGroup[]) {
    set({ groups });
    device.saveSoon({ groups });
  }

  function commitAdd(result: MultiBusinessCartAddResult) {
    if (result.added) commit(result.groups);
    return result;
  }

  const changeGroup = (businessId: Id, change: Partial<MultiBusinessCartGroup>) =>
    commit(
      get().groups.map((group) =>
        group.businessId === String(businessId) ? { ...group, ...change } : group,
      ),
    );

  const limits = () => get().availability?.limits;

  return {
    groups: [],
    loaded: false,
    featureEnabled: null,
    availability: null,
    loadCart: () => (loading ??= load()),

    setAvailability(availability) {
      const featureEnabled = availability.enabled === true;
      set({ featureEnabled, availability: featureEnabled ? availability : null });
    },

    activateFromSingleCart({ expectedBusinessId, ...cart }) {
      if (String(cart.singleBusinessId ?? '') !== String(expectedBusinessId ?? '')) {
        return { added: false, code: 'single_cart_changed' };
      }
      const result = commitAdd(startMultiBusinessCart({ ...cart, limits: limits() }));
      // The cart that it came from is emptied on the device at once, so this can't wait.
      if (result.added) device.saveNow({ groups: result.groups });
      return result;
    },

    addItem: (line) => commitAdd(addItemToGroups(get().groups, line, limits())),
    updateQty: (identity, qty) => commit(updateLineQuantity(get().groups, identity, qty, limits())),

    setBusinessNote: (businessId, note) => changeGroup(businessId, { note: readNote(note) }),
    forgetNotes() {
      if (!get().groups.some(({ note }) => note)) return;
      const groups = get().groups.map((group) => ({ ...group, note: '' }));
      set({ groups });
      device.saveNow({ groups });
    },
    updateBusinessMetadata: (businessId, { businessName, deliveryRules }) =>
      changeGroup(businessId, {
        ...(businessName && { businessName }),
        ...(Array.isArray(deliveryRules) && { deliveryRules }),
      }),
    updateLines(businessId, news) {
      const items = findGroup(get().groups, businessId)?.items ?? [];
      const updated = applyLineNews(items, news);
      if (updated !== items) changeGroup(businessId, { items: updated });
    },

    clearCart() {
      set({ groups: [] });
      device.saveNow();
    },
  };
});
