/*
 * Leads an order from the tap to the message about it. What the customer saw is noted first, then
 * the costs are refreshed and compared, and the order goes out only if they still agree. The
 * sending step doesn't show its result itself but returns a function, which onDone calls. After a
 * placed order the checkout is replaced by the list of orders.
 */
import { CommonActions, useNavigation, type NavigationState } from '@react-navigation/native';

import { useServerChange } from '@/core/api/useServerChange';
import type { SavedAddress } from '@/core/records/savedAddress';
import { useUserKey } from '@/core/session/userKey';
import { useLocale, useText } from '@/i18n/LocaleProvider';
import { asAmount, formatWholeMoney } from '@/i18n/money';
import { showDialog } from '@/platform/dialogs';

import { listOrdersBefore } from '../checkout/ordersInDoubt';
import { useOrderDialogs } from '../checkout/useOrderDialogs';
import { useMultiBusinessCartStore } from '../stores/useMultiBusinessCartStore';
import { isBasketSummable } from './basketMenus';
import { placeOrderGroup, type OrderGroupOutcome } from './placeOrderGroup';
import { refreshBasketCosts } from './refreshBasketCosts';
import { getBasketTotals } from './useBasketTotals';

/** Sends the basket to an address, and says what became of it. */
export function useBasketOrder(address: SavedAddress | null) {
  const { locale } = useLocale();
  const text = useText();
  const navigation = useNavigation();
  const userKey = useUserKey();
  const dialogs = useOrderDialogs(() => undefined);
  const signIn = () => navigation.navigate('Auth', { returnToRoute: 'MultiBusinessCheckout' });

  /** `shown` is what the customer took the order to cost; null when nobody knew. */
  function explain(outcome: OrderGroupOutcome, shown: number | null) {
    // 'disabled' has no case and opens no dialog; placeOrderGroup has already put it into the
    // store.
    switch (outcome.kind) {
      case 'placed':
        return sayItIsPlaced(outcome, shown);
      case 'unknown':
      case 'busy':
      case 'found':
        return dialogs.explainSilence(outcome.kind);
      case 'signedOut':
        return signIn();
      case 'refused':
        return dialogs.say(outcome.message);
    }
  }

  function sayItIsPlaced(
    order: Extract<OrderGroupOutcome, { kind: 'placed' }>,
    shown: number | null,
  ) {
    // Whatever the answer doesn't tell, the list of orders will.
    const amount = (label: string, value?: number) =>
      value === undefined ? [] : [`${label}: ${asAmount(formatWholeMoney(value, 'IQD'))}`];
    const lines = [
      ...(order.publicCode ? [order.publicCode] : []),
      ...amount(text('multiBusiness.companyFee'), order.companyFee),
      ...amount(text('multiBusiness.actualTotal'), order.total),
    ];
    // Differences below 1 are ignored. With 20500 shown and 21000 charged, a blank line and a text
    // with the shown 20500 follow.
    if (order.total !== undefined && shown !== null && Math.abs(order.total - shown) >= 1) {
      const total = formatWholeMoney(shown, 'IQD');
      lines.push('', text('menuPage.pricesChangedOnTheWay', undefined, { total }));
    }
    showDialog({
      title: text('multiBusiness.orderCreated'),
      text: lines.join('\n'),
      buttons: [{ text: 'OK', onPress: () => navigation.dispatch(toOrders) }],
    });
  }

  const { run, busy } = useServerChange({
    of: ['order group'],
    async send(by) {
      // Must be read before the first await, as the refresh below overwrites what these totals are
      // counted from.
      const shown = countShown();
      if (!(await dialogs.mayOrder())) return null;
      // Started before the order is sent, so that it lists only earlier ones, but not awaited
      // here: placeOrderGroup takes the promise.
      const before = listOrdersBefore('group');
      await refreshBasketCosts();
      const isOff = useMultiBusinessCartStore.getState().featureEnabled === false;
      // Returning null ends it without a message.
      if (isOff || by.hasLeft()) return null;
      const now = countShown();
      if (now.isSummable !== shown.isSummable) return dialogs.sayCurrencyChanged;
      // Going from 20000 to 21000 stops the order and tells the new total; the customer has to
      // send again. A total that is null now goes on, and placeOrderGroup refuses it for want of a
      // fee.
      if (now.total !== null && now.total !== shown.total) {
        const total = now.isSummable ? formatWholeMoney(now.total, 'IQD') : undefined;
        return () => dialogs.sayCostsChanged(total);
      }
      const order = { addressId: address?.id, before, language: locale };
      const outcome = await placeOrderGroup(by, order);
      // While the delivery is null the total leaves it out, so comparing it with the charged one
      // would report a change that never was.
      return () => explain(outcome, now.isSummable && now.delivery !== null ? now.total : null);
    },
    onDone: (tell) => tell?.(),
  });

  // A guest is sent to sign in, and nothing is run.
  return { sending: busy, send: () => (userKey ? run() : signIn()) };
}

const countShown = () => ({ ...getBasketTotals(), isSummable: isBasketSummable() });

/** They take the checkout's place, also when a tapped message has opened another screen above it. */
function toOrders(state: NavigationState) {
  // The state is that of the moment when OK is pressed. Routes A, MultiBusinessCheckout, B become
  // A, B, MyOrders, and index 2 points at the last.
  const others = state.routes.filter(({ name }) => name !== 'MultiBusinessCheckout');
  const routes = [...others, { name: 'MyOrders' }];
  return CommonActions.reset({ ...state, routes, index: others.length });
}
