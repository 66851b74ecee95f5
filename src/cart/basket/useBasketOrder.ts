import { CommonActions, useNavigation, type NavigationState } from '@react-navigation/native';

import { addressesQuery } from '@/addresses/useAddresses';
import { queryClient } from '@/core/api/queryClient';
import type { SavedAddress } from '@/core/records/savedAddress';
import { useUserKey, watchUser } from '@/core/session/userKey';
import { useLocale, useText } from '@/i18n/LocaleProvider';
import { formatWholeMoney } from '@/i18n/money';
import { useOneAtATime } from '@/kit/useOneAtATime';
import { showDialog } from '@/platform/dialogs';

import { findAddress } from '../address/addressChoice';
import { useOrderDialogs } from '../checkout/useOrderDialogs';
import { useMultiBusinessCartStore } from '../stores/useMultiBusinessCartStore';
import { orderGroupAttempts, placeOrderGroup, type OrderGroupOutcome } from './placeOrderGroup';
import { refreshBasketCosts } from './refreshBasketCosts';
import { getBasketTotals } from './useBasketTotals';

/**
 * Sends the basket to an address, and says what became of it. The address can turn out to have been
 * deleted on another phone.
 */
export function useBasketOrder(address: SavedAddress | null, onAddressGone: () => void) {
  const { locale } = useLocale();
  const text = useText();
  const navigation = useNavigation();
  const userKey = useUserKey();
  const dialogs = useOrderDialogs(() => undefined, orderGroupAttempts);

  function explain(outcome: OrderGroupOutcome) {
    switch (outcome.kind) {
      case 'placed':
        return sayItIsPlaced(outcome);
      case 'unknown':
        return void dialogs.sayOrderIsInDoubt();
      case 'signedOut':
        return navigation.navigate('Auth');
      case 'refused':
        void lookForAddress();
        return dialogs.say(outcome.message);
    }
  }

  async function lookForAddress() {
    const query = { ...addressesQuery(userKey), staleTime: 0 };
    const addresses = await queryClient.fetchQuery(query).catch(() => null);
    if (addresses && !findAddress(addresses, address?.id)) onAddressGone();
  }

  function sayItIsPlaced(order: Extract<OrderGroupOutcome, { kind: 'placed' }>) {
    // Whatever the answer doesn't tell, the list of orders will.
    const amount = (label: string, value?: number) =>
      value === undefined ? [] : [`${label}: \u200e${formatWholeMoney(value, 'IQD')}`];
    const lines = [
      ...(order.publicCode ? [order.publicCode] : []),
      ...amount(text('multiBusiness.companyFee'), order.companyFee),
      ...amount(text('multiBusiness.actualTotal'), order.total),
    ];
    showDialog({
      title: text('multiBusiness.orderCreated'),
      text: lines.join('\n'),
      buttons: [{ text: 'OK', onPress: () => navigation.dispatch(toOrders) }],
    });
  }

  const sending = useOneAtATime(async () => {
    if (!userKey) return navigation.navigate('Auth');
    const shown = getBasketTotals();
    const hasChangedHands = watchUser();
    if (!(await dialogs.mayOrder())) return;
    await refreshBasketCosts();
    const isOff = useMultiBusinessCartStore.getState().featureEnabled === false;
    if (isOff || hasChangedHands()) return;
    const { total } = getBasketTotals();
    if (total !== null && total !== shown.total) {
      return dialogs.sayCostsChanged(formatWholeMoney(total, 'IQD'));
    }
    const outcome = await placeOrderGroup({ addressId: address?.id, language: locale });
    if (!hasChangedHands()) explain(outcome);
  });

  return { sending: sending.busy, send: sending.run };
}

/** They take the checkout's place, also when a tapped message has opened another screen above it. */
function toOrders(state: NavigationState) {
  const others = state.routes.filter(({ name }) => name !== 'MultiBusinessCheckout');
  const routes = [...others, { name: 'MyOrders' }];
  return CommonActions.reset({ ...state, routes, index: others.length });
}
