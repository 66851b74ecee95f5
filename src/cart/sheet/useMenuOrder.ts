import { useEffect, useRef, useState } from 'react';

import { useZezPoints } from '@/account/points/ZezPointsProvider';
import type { MenuCurrency } from '@/catalogue/items/prices';
import type { MenuSettings } from '@/core/records/menuOverview';
import type { SavedAddress } from '@/core/records/savedAddress';
import type { Id, ServerRecord } from '@/core/records/serverRecord';
import { hasStoredToken } from '@/core/session/sessionToken';
import { useLocale, useText } from '@/i18n/LocaleProvider';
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
import { isOrderInDoubt } from './orderDoubt';
import { placeMenuOrder, type OrderOutcome, type PlacedOrder } from './placeMenuOrder';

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
  const { businessId, settings, currency, address } = checkout;
  const text = useText();
  const { locale } = useLocale();
  const { refreshWallet } = useZezPoints();
  const dialogs = useOrderDialogs(checkout.onClose);
  const review = useReview();
  const [sending, setSending] = useState(false);
  const [placed, setPlaced] = useState<PlacedOrder | null>(null);
  const [restriction, setRestriction] = useState<OrderRestriction | null>(null);
  useWhatsAppChat(placed);

  function restrict(reason: string, source: ServerRecord | null | undefined) {
    const subtotal = useCartStore.getState().getSubtotal();
    setRestriction(getOrderRestrictionDetails(reason, source, subtotal, currency, text, locale));
  }

  async function placeOrder() {
    if (!fitsMenu(businessId)) return dialogs.sayCartNeedsRefresh();
    if (!(await hasStoredToken())) return dialogs.askToSignIn();
    if (!useCartStore.getState().items.length) return dialogs.say(text('menuPage.cartEmptyError'));
    if (await isOrderInDoubt()) return dialogs.sayOrderIsInDoubt(review.start);
    review.start();
  }

  async function sendNow() {
    if (!review.end()) return;
    const { items, getSubtotal } = useCartStore.getState();
    // The menu can have closed during the review.
    const reason = getOrderingBlockedReason(settings, getSubtotal());
    if (reason) return restrict(reason, settings);
    if (!address?.id) return dialogs.say(text('menuPage.selectAddressFirst'));
    if (!fitsMenu(businessId)) return explain({ kind: 'mismatch' });
    if (!items.length) return dialogs.say(text('menuPage.cartEmptyError'));

    setSending(true);
    const outcome = await placeMenuOrder({
      ...checkout,
      note: checkout.readNote(),
      address: { ...address, id: address.id },
      onPlaced: setPlaced,
    });
    setSending(false);
    if (outcome.kind === 'placed') void refreshWallet();
    else explain(outcome);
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
        return dialogs.sayOrderIsInDoubt();
      case 'refused':
        return dialogs.say(outcome.message || text('menuPage.orderError'));
    }
  }

  return {
    /** What the checkout shows. */
    stage: placed ? ('placed' as const) : review.state ? ('review' as const) : ('edit' as const),
    /** Whether the review's countdown runs. */
    counting: review.state === 'counting',
    /** Neither the checkout nor the review can be left meanwhile. */
    sending,
    placed,
    restriction,
    dismissRestriction: () => setRestriction(null),
    askToSignIn: dialogs.askToSignIn,
    placeOrder,
    sendNow,
    backToEdit: review.leave,
  };
}

const fitsMenu = (expectedBusinessId: Id) =>
  inspectCartBusinessScope({ ...useCartStore.getState(), expectedBusinessId }).valid;

/** One review sends one order at most, whatever is tapped and counted. */
function useReview() {
  const [state, setState] = useState<'counting' | 'ended' | null>(null);
  const ended = useRef(false);

  function change(next: typeof state) {
    ended.current = next === 'ended';
    setState(next);
  }

  return {
    state,
    start: () => change('counting'),
    leave: () => change(null),
    /** False when it has ended before. */
    end() {
      if (ended.current) return false;
      change('ended');
      return true;
    },
  };
}

/** Opens the chat about a placed order, once the customer has seen that it was placed. */
function useWhatsAppChat(placed: PlacedOrder | null) {
  const link = placed?.whatsAppLink;
  useEffect(() => {
    if (!link) return;
    const timer = setTimeout(() => openWebPage(link).catch(() => undefined), WHATSAPP_DELAY_MS);
    return () => clearTimeout(timer);
  }, [link]);
}
