/*
 * Closes the basket screen with the total, a button to choose an address while a signed-in
 * customer has none, and the button that sends the order.
 */
import { useUserKey } from '@/core/session/userKey';
import { useText } from '@/i18n/LocaleProvider';
import { formatWholeMoney } from '@/i18n/money';
import { Button } from '@/kit/Button';
import { Foot } from '@/kit/Foot';
import { Amount } from '@/orders/Amounts';

import { useBasketTotals } from './useBasketTotals';

interface Props {
  /** Whether it is known where the order goes. */
  addressed: boolean;
  onChooseAddress: () => void;
  /**
   * When false, the amount is formatted from null instead of the total.
   */
  summable: boolean;
  busy: boolean;
  /** Whether the server is being asked about such orders. What it said before can be used. */
  checking: boolean;
  onSend: () => void;
}

export function BasketFoot({
  addressed,
  onChooseAddress,
  summable,
  busy,
  checking,
  onSend,
}: Props) {
  const text = useText();
  // For a guest the order button isn't disabled for want of an address or a fee, so onSend has to
  // expect both to be missing.
  const isGuest = !useUserKey();
  // A companyFee of null means that it isn't known, unlike 0. The order button then shows as busy
  // during the check, and is disabled for a signed-in customer.
  const { companyFee, delivery, total } = useBasketTotals();
  return (
    <Foot>
      <Amount
        bold
        size={17}
        label={
          delivery === null
            ? text('menuPage.totalWithoutDelivery')
            : text('multiBusiness.estimatedTotal')
        }
        amount={formatWholeMoney(summable ? total : null, 'IQD')}
      />
      {addressed || isGuest ? null : (
        <Button
          icon="solar:map-point-linear"
          text={text('multiBusiness.chooseAddress')}
          onPress={onChooseAddress}
        />
      )}
      <Button
        final
        icon="solar:bag-check-bold"
        text={text('multiBusiness.placeOrder')}
        busy={busy || (checking && companyFee === null)}
        disabled={!isGuest && (!addressed || companyFee === null)}
        onPress={onSend}
      />
    </Foot>
  );
}
