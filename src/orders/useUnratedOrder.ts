import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { fetchPendingOrderFeedback } from '@/core/api/orderApi';
import type { MenuOrder } from '@/core/records/order';
import { getAppState, onForeground } from '@/platform/appState';

import { onFeedbackCheck } from './feedbackCheck';
import { isPostponed, PENDING_LIMIT } from './orderFeedback';
import { readOrder } from './readOrder';

const FIRST_CHECK_MS = 600;
const POLL_MS = 75000;
/** The least time between two checks, and between the last one and one that is forced. */
const THROTTLE_MS = 60000;
const FORCED_THROTTLE_MS = 12000;

/**
 * A delivered order that the user may rate now. It looks for one a moment after the user is ready,
 * at each return to the app, when a screen asks for it, and now and then; never while one is shown.
 */
export function useUnratedOrder(ready: boolean) {
  const [order, setOrder] = useState<MenuOrder | null>(null);
  const checking = useRef(false);
  const lastCheck = useRef(-Infinity);

  const check = useEffectEvent(async ({ force }: { force: boolean }) => {
    const rest = force ? FORCED_THROTTLE_MS : THROTTLE_MS;
    if (!ready || order || checking.current || Date.now() - lastCheck.current < rest) return;
    lastCheck.current = Date.now();
    checking.current = true;
    setOrder(await findUnratedOrder());
    checking.current = false;
  });

  useEffect(() => {
    if (!ready) return;
    const first = setTimeout(() => check({ force: true }), FIRST_CHECK_MS);
    const poll = setInterval(() => {
      if (getAppState() === 'active') check({ force: false });
    }, POLL_MS);
    return () => {
      clearTimeout(first);
      clearInterval(poll);
    };
  }, [ready]);

  useEffect(() => {
    const stopWatching = onForeground(() => check({ force: false }));
    const stopListening = onFeedbackCheck((wish) => check(wish));
    return () => {
      stopWatching();
      stopListening();
    };
  }, []);

  return {
    order,
    /** A late answer to its rating closes no later one. */
    close: () => setOrder((shown) => (shown === order ? null : shown)),
  };
}

/** Nothing when there is none, or nobody knows: a later check will tell. */
async function findUnratedOrder() {
  const orders = await fetchPendingOrderFeedback({ limit: PENDING_LIMIT }).catch(() => []);
  for (const order of orders.map(readOrder)) {
    if (order.id && !(await isPostponed(order.id))) return order;
  }
  return null;
}
