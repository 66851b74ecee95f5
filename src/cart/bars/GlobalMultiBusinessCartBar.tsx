import { useEffect } from 'react';

import type { CartBarProps } from '@/core/chrome/cartBars';
import { useUserKey } from '@/core/session/userKey';
import { useText } from '@/i18n/LocaleProvider';

import { getMultiBusinessCheckoutAvailability } from '../basket/orderGroupApi';
import { useBasketTotals } from '../basket/useBasketTotals';
import { useMultiBusinessCartStore } from '../stores/useMultiBusinessCartStore';
import { CartBar } from './CartBar';

/** Leads back to the basket that spans several businesses while it holds something. */
export function GlobalMultiBusinessCartBar({ navigation, hidden }: CartBarProps) {
  const text = useText();
  const { businessCount, itemCount } = useBasketTotals();
  const isOffered = useMultiBusinessCartStore(({ featureEnabled }) => featureEnabled === true);
  useAvailability(businessCount);
  if (hidden || !isOffered || itemCount <= 0) return null;
  return (
    <CartBar
      icon="solar:bag-check-bold"
      title={text('multiBusiness.multiCart')}
      summary={[
        text('multiBusiness.oneOrder'),
        text('multiBusiness.restaurants', undefined, { count: businessCount }),
        text('globalCart.countedItems', undefined, { count: itemCount }),
      ]
        // A line doesn't end between a number and what it counts.
        .map((part) => part.replace(/ /g, '\u00A0'))
        .join(' · ')}
      action={text('multiBusiness.review')}
      onPress={() => navigation.navigate('MultiBusinessCheckout')}
    />
  );
}

/** Nobody is led to a checkout that can't take the basket. All bars share one question. */
function useAvailability(businessCount: number) {
  const userKey = useUserKey();
  const setAvailability = useMultiBusinessCartStore((basket) => basket.setAvailability);
  useEffect(() => {
    if (!businessCount || !userKey) return;
    // Without an answer, the last one holds.
    getMultiBusinessCheckoutAvailability().then(setAvailability, () => undefined);
  }, [businessCount, userKey, setAvailability]);
}
