import { useEffect, useRef, useState } from 'react';

import type { SavedAddress } from '@/core/records/savedAddress';
import type { ServerRecord } from '@/core/records/serverRecord';

import type { CheckoutTotals } from '../checkout/checkoutTotals';

/** The seconds to think, a last look at the prices, and then the order goes out, or can't. */
type Step = 'counting' | 'checking' | 'over';

interface Review {
  step: Step | null;
  address: SavedAddress | null;
  costs: CheckoutTotals | null;
  /** The orders that there were before; see `listOrdersBefore`. */
  before: Promise<ServerRecord[] | null> | null;
}

const NO_REVIEW: Review = { step: null, address: null, costs: null, before: null };

/**
 * One review sends one order at most, whatever is tapped and counted, to the address and for the
 * price that the customer saw when it began.
 */
export function useOrderReview() {
  const [review, setReview] = useState<Review>(NO_REVIEW);
  const latest = useRef(review);

  function change(next: Review) {
    latest.current = next;
    setReview(next);
  }
  // Whoever signs out or closes the checkout no longer sees what is about to be sent.
  useEffect(() => () => void (latest.current = NO_REVIEW), []);

  return {
    ...review,
    start(address: SavedAddress, costs: CheckoutTotals, before: Review['before']) {
      if (!latest.current.step) change({ step: 'counting', address, costs, before });
    },
    leave: () => change(NO_REVIEW),
    /** Goes from one step to the next; false when the review is at another one by now. */
    advance(from: Step, to: Step) {
      if (latest.current.step !== from) return false;
      change({ ...latest.current, step: to });
      return true;
    },
  };
}
