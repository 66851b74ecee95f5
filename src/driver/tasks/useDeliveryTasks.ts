import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';

import { usePolledQuery } from '@/core/api/usePolledQuery';
import { useUserKey } from '@/core/session/userKey';
import { useText } from '@/i18n/LocaleProvider';
import { showToast } from '@/platform/toast';
import { vibrate } from '@/platform/vibration';

import { loadDeliveryTasks } from './tasksApi';
import { showDriverAlert } from '../driverAlert';
import type { DeliveryTab, DeliveryTask } from './deliveryTasks';
import { watchOffers } from './watchOffers';

export const DELIVERY_POLL_INTERVAL_MS = 5000;

/** The key of all lists of a driver's tasks. */
export const deliveryTasksKey = (userKey: string | null) => ['delivery-tasks', userKey];

/** The lists of the three tabs, each as its last answer told it. The past is loaded when it is shown. */
export function useDeliveryTasks(shown: DeliveryTab) {
  const text = useText();
  const [hasNewOffers] = useState(watchOffers);
  function announce(offers: DeliveryTask[]) {
    if (!hasNewOffers(offers)) return;
    vibrate(500);
    showToast({
      kind: 'info',
      title: text('delivery.newDeliveryOrderAvailable'),
      text: text('delivery.availableDeliveries'),
    });
  }

  const lists = {
    available: useTaskList('available', true, announce),
    active: useTaskList('active', true),
    history: useTaskList('history', shown === 'history'),
  };
  useFailureAlert(shown, lists[shown].refetch);
  return lists;
}

function useTaskList(tab: DeliveryTab, enabled: boolean, onLoad?: (tasks: DeliveryTask[]) => void) {
  const userKey = useUserKey();
  return usePolledQuery({
    queryKey: [...deliveryTasksKey(userKey), tab],
    async queryFn({ signal }) {
      const tasks = await loadDeliveryTasks(tab, signal);
      onLoad?.(tasks);
      return tasks;
    },
    interval: DELIVERY_POLL_INTERVAL_MS,
    staleTime: 0,
    // Behind other screens the driver's position is shared on, for the tasks that are known.
    gcTime: Infinity,
    enabled: enabled && !!userKey,
    // What is past stays as it is, until the driver opens it again.
    restsAfter: () => tab === 'history',
  });
}

/**
 * Who opens a tab is told when its list couldn't be brought up to date. That nothing came at all is
 * said in the place of the list, and the polls that follow fail in silence.
 */
function useFailureAlert(shown: DeliveryTab, refetch: ReturnType<typeof useTaskList>['refetch']) {
  const text = useText();
  const focused = useIsFocused();
  const userKey = useUserKey();
  const load = useEffectEvent(async (isShown: () => boolean) => {
    const { isError, data } = await refetch({ cancelRefetch: false });
    if (isError && data && isShown()) {
      showDriverAlert(text, text('delivery.couldNotLoadOrders'));
    }
  });
  useEffect(() => {
    if (!focused || !userKey) return;
    let isShown = true;
    void load(() => isShown);
    return () => {
      isShown = false;
    };
  }, [shown, focused, userKey]);
}
