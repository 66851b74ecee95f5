import { StackActions, useNavigation } from '@react-navigation/native';
import { useState } from 'react';

import { safeGoBack } from '@/core/navigation/safeGoBack';
import type { SavedAddress } from '@/core/records/savedAddress';
import { useUserKey } from '@/core/session/userKey';
import { useLocale, useText } from '@/i18n/LocaleProvider';
import { getMultiBusinessCopy } from '@/orders/multiBusinessCopy';
import { showDialog } from '@/platform/dialogs';

import { formatWholePrice } from '../checkout/wholeAmounts';
import { placeOrderGroup, type OrderGroupOutcome } from './placeOrderGroup';

/** Sends the basket to an address, and says what became of it. */
export function useBasketOrder(address: SavedAddress | null) {
  const text = useText();
  const { locale } = useLocale();
  const copy = getMultiBusinessCopy(locale);
  const navigation = useNavigation();
  const isGuest = !useUserKey();
  const [sending, setSending] = useState(false);

  async function send(sure = false) {
    if (isGuest) return navigation.navigate('Auth');
    setSending(true);
    const outcome = await placeOrderGroup({ addressId: address?.id, language: locale, sure });
    setSending(false);
    explain(outcome);
  }

  function explain(outcome: OrderGroupOutcome) {
    switch (outcome.kind) {
      case 'placed':
        return sayItIsPlaced(outcome);
      case 'inDoubt':
        return showDialog({
          title: text('menuPage.orderInDoubtTitle'),
          text: text('menuPage.orderInDoubt'),
          buttons: [
            { text: text('menus.orderAgainTitle'), onPress: () => void send(true) },
            { text: text('user.myOrders'), onPress: () => navigation.navigate('MyOrders') },
          ],
        });
      case 'signedOut':
        return navigation.navigate('Auth');
      case 'disabled':
        return showDialog({
          title: '',
          text: outcome.message,
          buttons: [{ text: 'OK', onPress: () => safeGoBack(navigation) }],
        });
      case 'refused':
        return showDialog({
          title: '',
          text: outcome.message,
          buttons: [{ text: text('common.ok') }],
        });
    }
  }

  function sayItIsPlaced(order: Extract<OrderGroupOutcome, { kind: 'placed' }>) {
    // Whatever the answer doesn't tell, the list of orders will.
    const amount = (label: string, value: unknown) =>
      value == null ? [] : [`${label}: \u200e${formatWholePrice(Number(value))}`];
    const lines = [
      ...(order.publicCode ? [String(order.publicCode)] : []),
      ...amount(copy.companyFee, order.companyFee),
      ...amount(copy.actualTotal, order.total),
    ];
    const toOrders = () => navigation.dispatch(StackActions.replace('MyOrders'));
    showDialog({
      title: copy.orderCreated,
      text: lines.join('\n'),
      buttons: [{ text: 'OK', onPress: toOrders }],
    });
  }

  return { sending, send: () => void send() };
}
