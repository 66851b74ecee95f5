/*
 * Tells the customer by a dialog when the order they follow on the map has ended. An effect holds
 * the followed id while the screen is focused, and its cleanup looks that id up in the cached list
 * of orders once it is no longer followed. The cache is read because the followed order comes from
 * a list of active orders, which an ended one has left.
 */
import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useQueryClient } from '@tanstack/react-query';
import { useEffect, useEffectEvent } from 'react';

import { myOrdersQuery } from '@/core/api/myOrders';
import type { MenuOrder } from '@/core/records/order';
import { isActiveMenuOrder, isOrderDelivered } from '@/core/records/orderFacts';
import type { ServerRecord } from '@/core/records/serverRecord';
import { useUserKey } from '@/core/session/userKey';
import { useLocale, useText } from '@/i18n/LocaleProvider';
import { readOrder } from '@/orders/readOrder';
import { showDialog } from '@/platform/dialogs';

import { getFullOrderName } from './orderNames';

/** An order that ends leaves the map. Whoever looks at it there is told how it ended, and led to it. */
export function useOrderEnd(followed?: MenuOrder) {
  const text = useText();
  const { locale } = useLocale();
  const navigation = useNavigation();
  const client = useQueryClient();
  const { queryKey } = myOrdersQuery(useUserKey());
  const isFocused = useIsFocused();

  // As an effect event it sees the latest texts and locale without being a dependency, so a change
  // of language doesn't run the cleanup.
  const tellOfEnd = useEffectEvent((name: string) => {
    const order = client
      .getQueryData<ServerRecord[]>(queryKey)
      ?.map(readOrder)
      .find(({ id }) => String(id) === name);
    // Still active means that the customer chose another order or left the map, which is no news.
    if (!order || isActiveMenuOrder(order)) return;
    const isDelivered = isOrderDelivered(order);
    const { rejection_reason: reason } = order;
    showDialog({
      title: text(isDelivered ? 'explore.orderDelivered' : 'explore.orderRejected'),
      text: [
        getFullOrderName(order, locale),
        ...(reason && !isDelivered ? [`${text('myOrders.rejectionReason')}: ${reason}`] : []),
      ].join('\n'),
      buttons: [
        { text: text('common.close'), style: 'cancel' },
        {
          text: text('explore.viewOrderDetails'),
          onPress: () => navigation.navigate('MyOrders'),
        },
      ],
    });
  });

  // The id as a string stays equal when a poll brings a new object for the same order. When 57 is
  // rejected and 58 takes its place, the cleanup runs with "57".
  const name = followed && String(followed.id);
  useEffect(() => {
    if (!isFocused || !name) return;
    // Another one is followed, or none: by the customer's choice, or because this one has ended.
    return () => tellOfEnd(name);
  }, [isFocused, name]);
}
