/*
 * Draws the basket checkout's title and back arrow, with the number of businesses below once there
 * is one, and stops both ways back while locked.
 */
import { useNavigation } from '@react-navigation/native';

import { ScreenHead } from '@/core/chrome/ScreenHead';
import { safeGoBack } from '@/core/navigation/safeGoBack';
import { useText } from '@/i18n/LocaleProvider';
import { useBackPress } from '@/platform/useBackPress';

import { useBasketTotals } from './useBasketTotals';

/** While it is locked, the screen can't be left. */
export function BasketHead({ locked }: { locked: boolean }) {
  const text = useText();
  const navigation = useNavigation();
  const { businessCount } = useBasketTotals();
  // The system's back press doesn't go through onBack, so it gets a handler of its own that does
  // nothing.
  useBackPress(locked, () => undefined);
  return (
    <ScreenHead
      title={text('multiBusiness.checkout')}
      subtitle={
        businessCount
          ? `${text('multiBusiness.oneOrder')} · ${text('multiBusiness.restaurants', undefined, { count: businessCount })}`
          : undefined
      }
      onBack={() => {
        // The arrow stays visible while locked; its press has no effect.
        if (!locked) safeGoBack(navigation);
      }}
    />
  );
}
