import { useEffect, useId, useRef, useState } from 'react';

import { useZezPoints } from '@/account/points/ZezPointsProvider';
import { getMenuItemUnavailableText } from '@/catalogue/hours/availabilityTexts';
import { useServerChange } from '@/core/api/useServerChange';
import type { MenuSettings } from '@/core/records/menuOverview';
import type { SavedAddress } from '@/core/records/savedAddress';
import type { Id } from '@/core/records/serverRecord';
import { hasStoredToken } from '@/core/session/sessionToken';
import { useLocale, useText } from '@/i18n/LocaleProvider';
import { formatMoney } from '@/i18n/money';
import { useOneAtATime } from '@/kit/useOneAtATime';
import { openWebPage } from '@/platform/links';

import { countCosts, isSameCost } from '../checkout/checkoutTotals';
import {
  getBackendRestrictionSource,
  getOrderingBlockedReason,
  getOrderRestrictionDetails,
  type OrderRestriction,
} from '../checkout/orderRestrictions';
import { listOrdersBefore, sayItIsPlaced } from '../checkout/ordersInDoubt';
import { useOrderDialogs } from '../checkout/useOrderDialogs';
import { refreshCartCosts } from '../prices/refreshCosts';
import { inspectCartBusinessScope } from '../stores/cartScope';
import { useCartStore } from '../stores/useCartStore';
import type { PlacedOrder } from './menuOrderApi';
import type { MenuTerms } from './menuTerms';
import { placeMenuOrder, type OrderOutcome } from './placeMenuOrder';
import { useOrderReview } from './useOrderReview';

const WHATSAPP_DELAY_MS = 800;

/** It stands on the menu whose cart it is. */
interface Checkout extends MenuTerms {
  /** The customer can see it. */
  isInFront: boolean;
  address: SavedAddress | null;
  /** Asked when the order is sent, so that nothing here follows what is typed. */
  readNote: () => string;
  usePoints: boolean;
  /** The address can have been deleted on another phone. */
  reloadAddresses: () => void;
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
  const { points, spendPoints, refreshWallet } = useZezPoints();
  const dialogs = useOrderDialogs(checkout.onClose);
  const askToSignIn = () => dialogs.askToSignIn(businessId);
  const review = useOrderReview();
  const [placed, setPlaced] = useState<PlacedOrder | null>(null);
  const [restriction, setRestriction] = useState<OrderRestriction | null>(null);
  useWhatsAppChat(placed);
  const isSeen = useRef(false);
  useEffect(() => {
    isSeen.current = checkout.isInFront;
    return () => void (isSeen.current = false);
  }, [checkout.isInFront]);

  function restrict(reason: string, terms: MenuSettings | null | undefined) {
    const subtotal = useCartStore.getState().getSubtotal();
    setRestriction(getOrderRestrictionDetails(reason, terms, subtotal, currency, text, locale));
  }

  function explain(outcome: Exclude<OrderOutcome, { kind: 'placed' }>) {
    review.leave();
    const { items } = useCartStore.getState();
    const gone = items.find((line) => line.is_available_now === false);
    if (gone && (outcome.kind === 'refused' || outcome.kind === 'mismatch')) {
      const reason = getMenuItemUnavailableText(gone, locale);
      return dialogs.say(text('menuPage.itemUnavailable', undefined, { item: gone.name!, reason }));
    }
    switch (outcome.kind) {
      case 'restricted':
        return restrict(outcome.code, getBackendRestrictionSource(outcome.refusal, settings));
      case 'mismatch':
        return dialogs.sayCartNeedsRefresh();
      case 'signedOut':
        return askToSignIn();
      case 'unknown':
      case 'busy':
      case 'found':
        return dialogs.explainSilence(outcome.kind);
      case 'refused':
        checkout.reloadAddresses();
        return dialogs.say(outcome.message || text('menuPage.orderError'));
    }
  }

  const placing = useOneAtATime(async () => {
    if (!fitsMenu(businessId)) return dialogs.sayCartNeedsRefresh();
    if (!(await hasStoredToken())) return askToSignIn();
    if (!useCartStore.getState().items.length) return dialogs.say(text('menuPage.cartEmptyError'));
    if (!checkout.address) return dialogs.say(text('menuPage.selectAddressFirst'));
    const costs = countCosts({ ...checkout, points });
    if (!(await dialogs.mayOrder())) return;
    review.start(checkout.address, costs, listOrdersBefore('single'));
  });

  /** For what the customer mends in the cart. */
  const inCart = (say: () => void) => () => {
    review.leave();
    say();
  };

  /** Why the order can't go out as it was reviewed: what tells the customer. */
  async function findObstacle() {
    const { address, costs } = review;
    // The menu can have closed since, or have other prices.
    const terms = await refreshCartCosts({ ...checkout, points });
    if (!review.advance('checking', 'over')) return () => undefined;
    const { items, getSubtotal } = useCartStore.getState();
    const reason = getOrderingBlockedReason(terms.settings, getSubtotal());
    if (reason) return () => restrict(reason, terms.settings);
    if (!fitsMenu(businessId)) return () => explain({ kind: 'mismatch' });
    if (!items.length) return inCart(() => dialogs.say(text('menuPage.cartEmptyError')));
    if (!address?.id) return inCart(() => dialogs.say(text('menuPage.selectAddressFirst')));
    const costsNow = countCosts(terms);
    if (isSameCost(costs, costsNow)) return null;
    const total = formatMoney(costsNow.total, terms.currency);
    return inCart(() => dialogs.sayCostsChanged(total));
  }

  const sending = useServerChange({
    // Another order can be on its way from a checkout that was left.
    of: ['menu order', useId()],
    async send(by): Promise<OrderOutcome | (() => void)> {
      const obstacle = await findObstacle();
      if (obstacle) return obstacle;
      const { address, costs, before } = review;
      return placeMenuOrder(by, {
        businessId,
        address: { ...address, id: address!.id! },
        note: checkout.readNote(),
        usePoints: checkout.usePoints,
        currency: costs!.currency,
        before: before!,
        onPlaced: setPlaced,
      });
    },
    onDone(outcome) {
      if (typeof outcome === 'function') return outcome();
      if (outcome.kind !== 'placed') return explain(outcome);
      setPlaced(outcome.placed);
      if (!isSeen.current) sayItIsPlaced(checkout.business?.name[locale] ?? '');
      spendPoints(outcome.placed.order.zez_points_discount_iqd);
      void refreshWallet({ silent: true });
    },
  });

  /** The countdown ends, or the customer doesn't wait for that. */
  function sendNow() {
    if (review.advance('counting', 'checking')) sending.run();
  }

  return {
    /** What the checkout shows. */
    stage: placed ? ('placed' as const) : review.step ? ('review' as const) : ('edit' as const),
    /** Whether the review's countdown runs. */
    counting: review.step === 'counting',
    /** Whether the order can still be kept from going out. */
    canStop: review.step === 'counting' || review.step === 'checking',
    /** Where the reviewed order goes. */
    address: review.address,
    /** What the customer took it to cost; null when nobody knew. */
    shownTotal: review.costs?.deliveryFee == null ? null : review.costs.total,
    sending: sending.busy,
    /** The order is on its way: neither the checkout nor the review can be left meanwhile. */
    locked: sending.busy && review.step === 'over',
    placed,
    restriction,
    /** Back in the cart, the reason still stands above the button. */
    dismissRestriction() {
      setRestriction(null);
      review.leave();
    },
    askToSignIn,
    /** An earlier order is being looked for first. */
    preparing: placing.busy,
    placeOrder: placing.run,
    sendNow,
    backToEdit: review.leave,
  };
}

const fitsMenu = (expectedBusinessId: Id) =>
  inspectCartBusinessScope({ ...useCartStore.getState(), expectedBusinessId }).valid;

/** Opens the chat about a placed order, once the customer has seen that it was placed. */
function useWhatsAppChat(placed: PlacedOrder | null) {
  const link = placed?.whatsAppLink;
  useEffect(() => {
    if (!link) return;
    const timer = setTimeout(() => openWebPage(link).catch(() => undefined), WHATSAPP_DELAY_MS);
    return () => clearTimeout(timer);
  }, [link]);
}
