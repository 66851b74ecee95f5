import { useEffect, useRef, useState } from 'react';

import { useZezPoints } from '@/account/points/ZezPointsProvider';
import type { MenuCurrency } from '@/catalogue/items/prices';
import type { MenuSettings } from '@/core/records/menuOverview';
import type { SavedAddress } from '@/core/records/savedAddress';
import type { Id } from '@/core/records/serverRecord';
import { hasStoredToken } from '@/core/session/sessionToken';
import { useLocale, useText } from '@/i18n/LocaleProvider';
import { useOneAtATime } from '@/kit/useOneAtATime';
import { openWebPage } from '@/platform/links';

import {
  getBackendRestrictionSource,
  getOrderingBlockedReason,
  getOrderRestrictionDetails,
  type OrderRestriction,
} from '../checkout/orderRestrictions';
import { useOrderDialogs } from '../checkout/useOrderDialogs';
import { inspectCartBusinessScope } from '../stores/cartScope';
import { useCartStore } from '../stores/useCartStore';
import type { PlacedOrder } from './menuOrderApi';
import { menuOrderAttempts, placeMenuOrder, type OrderOutcome } from './placeMenuOrder';

const WHATSAPP_DELAY_MS = 800;

interface Checkout {
  /** Whose menu the checkout stands on. */
  businessId: Id;
  settings: MenuSettings | null | undefined;
  currency: MenuCurrency;
  address: SavedAddress | null;
  /** Asked when the order is sent, so that nothing here follows what is typed. */
  readNote: () => string;
  usePoints: boolean;
  onClose: () => void;
}

/**
 * Takes the cart of one business to a placed order: the review, the sending, and what each refusal
 * means. Each opening of the checkout mounts it anew. It doesn't follow the cart, so that a changed
 * quantity draws nothing here.
 */
export function useMenuOrder(checkout: Checkout) {
  const { businessId, settings, currency } = checkout;
  const text = useText();
  const { locale } = useLocale();
  const { spendPoints, refreshWallet } = useZezPoints();
  const dialogs = useOrderDialogs(checkout.onClose, menuOrderAttempts);
  const review = useReview();
  const [placed, setPlaced] = useState<PlacedOrder | null>(null);
  const [restriction, setRestriction] = useState<OrderRestriction | null>(null);
  useWhatsAppChat(placed);

  function restrict(reason: string, terms: MenuSettings | null | undefined) {
    const subtotal = useCartStore.getState().getSubtotal();
    setRestriction(getOrderRestrictionDetails(reason, terms, subtotal, currency, text, locale));
  }

  function explain(outcome: Exclude<OrderOutcome, { kind: 'placed' }>) {
    review.leave();
    switch (outcome.kind) {
      case 'restricted':
        return restrict(outcome.code, getBackendRestrictionSource(outcome.refusal, settings));
      case 'mismatch':
        return dialogs.sayCartNeedsRefresh();
      case 'signedOut':
        return dialogs.askToSignIn();
      case 'unknown':
        return void dialogs.sayOrderIsInDoubt();
      case 'refused':
        return dialogs.say(outcome.message || text('menuPage.orderError'));
    }
  }

  const placing = useOneAtATime(async () => {
    if (!fitsMenu(businessId)) return dialogs.sayCartNeedsRefresh();
    if (!(await hasStoredToken())) return dialogs.askToSignIn();
    if (!useCartStore.getState().items.length) return dialogs.say(text('menuPage.cartEmptyError'));
    if (!checkout.address) return dialogs.say(text('menuPage.selectAddressFirst'));
    if (await dialogs.mayOrder()) review.start(checkout.address);
  });

  const sending = useOneAtATime(async () => {
    if (!review.end()) return;
    const { address } = review;
    const { items, getSubtotal } = useCartStore.getState();
    // The menu can have closed during the review.
    const reason = getOrderingBlockedReason(settings, getSubtotal());
    if (reason) return restrict(reason, settings);
    if (!address?.id) return dialogs.say(text('menuPage.selectAddressFirst'));
    if (!fitsMenu(businessId)) return explain({ kind: 'mismatch' });
    if (!items.length) return dialogs.say(text('menuPage.cartEmptyError'));

    const outcome = await placeMenuOrder({
      ...checkout,
      note: checkout.readNote(),
      address: { ...address, id: address.id },
      onPlaced: setPlaced,
    });
    if (outcome.kind !== 'placed') return explain(outcome);
    setPlaced(outcome.placed);
    spendPoints(outcome.placed.order.zez_points_discount_iqd);
    void refreshWallet({ silent: true });
  });

  return {
    /** What the checkout shows. */
    stage: placed ? ('placed' as const) : review.open ? ('review' as const) : ('edit' as const),
    /** Whether the review's countdown runs. */
    counting: review.counting,
    /** Where the reviewed order goes. */
    address: review.address,
    /** Neither the checkout nor the review can be left meanwhile. */
    sending: sending.busy,
    placed,
    restriction,
    dismissRestriction: () => setRestriction(null),
    askToSignIn: dialogs.askToSignIn,
    placeOrder: placing.run,
    sendNow: sending.run,
    backToEdit: review.leave,
  };
}

const fitsMenu = (expectedBusinessId: Id) =>
  inspectCartBusinessScope({ ...useCartStore.getState(), expectedBusinessId }).valid;

/**
 * One review sends one order at most, whatever is tapped and counted, and to the address that the
 * customer saw when it began.
 */
function useReview() {
  const [review, setReview] = useState(NO_REVIEW);
  const latest = useRef(review);

  function change(next: typeof review) {
    latest.current = next;
    setReview(next);
  }

  return {
    ...review,
    start(address: SavedAddress) {
      if (!latest.current.open) change({ open: true, counting: true, address });
    },
    leave: () => change(NO_REVIEW),
    /** False when it has ended before. */
    end() {
      if (!latest.current.counting) return false;
      change({ ...latest.current, counting: false });
      return true;
    },
  };
}

const NO_REVIEW = { open: false, counting: false, address: null as SavedAddress | null };

/** Opens the chat about a placed order, once the customer has seen that it was placed. */
function useWhatsAppChat(placed: PlacedOrder | null) {
  const link = placed?.whatsAppLink;
  useEffect(() => {
    if (!link) return;
    const timer = setTimeout(() => openWebPage(link).catch(() => undefined), WHATSAPP_DELAY_MS);
    return () => clearTimeout(timer);
  }, [link]);
}
