import { useNavigation } from '@react-navigation/native';

import { ScreenHead } from '@/core/chrome/ScreenHead';
import { safeGoBack } from '@/core/navigation/safeGoBack';
import { useLocale } from '@/i18n/LocaleProvider';
import { getMultiBusinessCopy } from '@/orders/multiBusinessCopy';
import { useBackPress } from '@/platform/useBackPress';

import { useBasketTotals } from './useBasketTotals';

/** While it is locked, the screen can't be left. */
export function BasketHead({ locked }: { locked: boolean }) {
  const copy = getMultiBusinessCopy(useLocale().locale);
  const navigation = useNavigation();
  const { businessCount } = useBasketTotals();
  useBackPress(locked, () => undefined);
  return (
    <ScreenHead
      title={copy.checkout}
      subtitle={businessCount ? `${copy.oneOrder} · ${copy.restaurants(businessCount)}` : undefined}
      onBack={() => {
        if (!locked) safeGoBack(navigation);
      }}
    />
  );
}
