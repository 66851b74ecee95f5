import { useIsFocused } from '@react-navigation/native';
import { useQuery, useQueryClient } from '@tanstack/react-query';

import { hasDeliveryInHand } from '@/core/api/deliveriesInHand';
import {
  driverShiftKey,
  endShift,
  fetchDriverShift,
  type DriverShift,
} from '@/core/api/driverShift';
import { useServerChange } from '@/core/api/useServerChange';
import { askFirst } from '@/core/chrome/askFirst';
import { useUserKey } from '@/core/session/userKey';
import { useText } from '@/i18n/LocaleProvider';

interface Options {
  /** Ends the session. */
  leave: () => void;
  /** What is asked before; without it, only drivers with a shift or a delivery are asked. */
  question?: string;
  /** Whether to ask the server for a shift and deliveries, or to go by what is known of them. */
  isDriver?: boolean;
}

/**
 * Signs out. Nobody follows a driver who has, so a shift would run on unseen: it ends before, if the
 * driver agrees.
 */
export function useSignOut({ leave, question, isDriver = false }: Options) {
  const text = useText();
  const client = useQueryClient();
  const userKey = useUserKey();
  const queryKey = driverShiftKey(userKey);
  const subscribed = useIsFocused();
  const { data: shift } = useQuery({
    queryKey,
    queryFn: ({ signal }) => fetchDriverShift(signal),
    enabled: isDriver,
    subscribed,
    staleTime: 0,
    gcTime: Infinity,
  });
  const { data: hasDelivery } = useQuery({
    queryKey: ['delivery-in-hand', userKey],
    queryFn: ({ signal }) => hasDeliveryInHand(signal),
    enabled: isDriver,
    subscribed,
    staleTime: 0,
    gcTime: Infinity,
  });

  const { run: endShiftAndLeave, busy } = useServerChange({
    of: ['shift of who signs out'],
    send: endShift,
    onDone() {
      client.setQueryData<DriverShift>(
        queryKey,
        (before) => before && { ...before, onShift: false, startedAt: null },
      );
      leave();
    },
    onFailed: () => ask(text('delivery.shiftRunsOn'), leave),
  });

  const ask = (words: string, onYes: () => void) =>
    askFirst(text, {
      title: text('common.confirm'),
      question: words,
      action: text('navigation.logout'),
      isFinal: true,
      onYes,
    });

  function signOut() {
    const words = [
      hasDelivery && text('delivery.orderInHand'),
      shift?.onShift ? text('delivery.logoutEndsShift') : question,
    ].filter(Boolean);
    const goOn = shift?.onShift ? endShiftAndLeave : leave;
    if (words.length) ask(words.join(' '), goOn);
    else goOn();
  }
  return { signOut, busy };
}
