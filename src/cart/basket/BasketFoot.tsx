import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useUserKey } from '@/core/session/userKey';
import { useLocale } from '@/i18n/LocaleProvider';
import { Button } from '@/kit/Button';
import { Amount } from '@/orders/Amounts';
import { getMultiBusinessCopy } from '@/orders/multiBusinessCopy';

import { Foot } from '../checkout/Foot';
import { formatKnown } from './Payment';
import { useBasketTotals } from './useBasketTotals';

interface Props {
  /** Whether it is known where the order goes. */
  addressed: boolean;
  summable: boolean;
  busy: boolean;
  onSend: () => void;
}

export function BasketFoot({ addressed, summable, busy, onSend }: Props) {
  const copy = getMultiBusinessCopy(useLocale().locale);
  const isGuest = !useUserKey();
  const { bottom } = useSafeAreaInsets();
  const { companyFee, total } = useBasketTotals();
  return (
    <Foot style={{ paddingBottom: bottom + 12 }}>
      <Amount
        bold
        size={17}
        label={copy.estimatedTotal}
        amount={formatKnown(summable ? total : null)}
      />
      <Button
        icon="solar:bag-check-bold"
        text={copy.placeOrder}
        busy={busy}
        disabled={!isGuest && (!addressed || companyFee === null)}
        onPress={onSend}
      />
    </Foot>
  );
}
