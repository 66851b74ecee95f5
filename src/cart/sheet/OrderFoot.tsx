import { useUserKey } from '@/core/session/userKey';
import { useText } from '@/i18n/LocaleProvider';
import { formatMoney } from '@/i18n/money';
import { Button } from '@/kit/Button';
import { Foot } from '@/kit/Foot';
import { Text } from '@/kit/Text';
import { ZEZ_COLORS } from '@/kit/theme';
import { Amount } from '@/orders/Amounts';

import type { useCheckoutAddress } from '../address/useCheckoutAddress';
import { useCheckoutTotals, type Costs } from '../checkout/checkoutTotals';
import type { OrderRestriction } from '../checkout/orderRestrictions';
import { Remark } from '../checkout/Remark';
import { useOrderingBlock } from '../checkout/useOrderingBlock';
import type { MenuTerms } from './menuTerms';

interface Props extends Costs, Pick<MenuTerms, 'settings' | 'currency'> {
  delivery: ReturnType<typeof useCheckoutAddress>;
  onOrder: () => void;
}

/** The total stays in sight, with what still stands in the way of the order. */
export function OrderFoot({ settings, delivery, onOrder, ...costs }: Props) {
  const text = useText();
  const isGuest = !useUserKey();
  const block = useOrderingBlock(settings, costs.currency);
  const { total, deliveryFee } = useCheckoutTotals(costs);
  // A guest is asked to sign in first, and has no address before.
  const isAddressed = isGuest || !!delivery.address;
  return (
    <Foot>
      <Amount
        bold
        size={17}
        label={text(deliveryFee === null ? 'menuPage.totalWithoutDelivery' : 'menuPage.total')}
        amount={formatMoney(total, costs.currency)}
      />
      {block ? <BlockNote {...block} /> : null}
      <Button
        text={text('menuPage.placeOrder')}
        disabled={!!block || !isAddressed}
        onPress={onOrder}
      />
    </Foot>
  );
}

function BlockNote({ type, body, infoRows }: OrderRestriction) {
  const isClosed = type === 'closed';
  return (
    <Remark text={body} isSerious={isClosed}>
      {/* What is missing to the minimum stands in the sentence. */}
      {(isClosed ? infoRows : []).map(({ label, value }) => (
        <Text key={label} size={13} weight="semiBold" color={ZEZ_COLORS.danger}>
          {label}: {value}
        </Text>
      ))}
    </Remark>
  );
}
