import { useIsFocused } from '@react-navigation/native';
import { useQuery, useQueryClient } from '@tanstack/react-query';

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
  /** What is asked before; without it, only drivers on shift are asked. */
  question?: string;
  /** Whether to ask the server for a shift, or to go by what is known of one. */
  isDriver?: boolean;
}

/**
 * Signs out. Nobody follows a driver who has, so a shift would run on unseen: it ends before, if the
 * driver agrees.
 */
export function useSignOut({ leave, question, isDriver = false }: Options) {
  const text = useText();
  const client = useQueryClient();
  const queryKey = driverShiftKey(useUserKey());
  const { data: shift } = useQuery({
    queryKey,
    queryFn: ({ signal }) => fetchDriverShift(signal),
    enabled: isDriver,
    subscribed: useIsFocused(),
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
    if (shift?.onShift) ask(text('delivery.logoutEndsShift'), endShiftAndLeave);
    else if (question) ask(question, leave);
    else leave();
  }
  return { signOut, busy };
}
