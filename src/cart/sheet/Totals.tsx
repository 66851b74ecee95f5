import type { ReactNode } from 'react';
import { View } from 'react-native';

import { useText } from '@/i18n/LocaleProvider';
import { asAmount, type Currency, formatMoney } from '@/i18n/money';
import { Text } from '@/kit/Text';
import { config } from '@/kit/theme';
import { Amount } from '@/orders/Amounts';

import { useCheckoutTotals, type Costs } from '../checkout/checkoutTotals';

interface Props extends Costs {
  /** Stands before what the points take off. */
  children?: ReactNode;
}

/** What the total consists of. */
export function Totals({ children, ...costs }: Props) {
  const text = useText();
  const { subtotal, deliveryFee, pointsUsed } = useCheckoutTotals(costs);
  return (
    <View style={{ gap: 8 }}>
      <Amount label={text('menuPage.subtotal')} amount={formatMoney(subtotal, costs.currency)} />
      <DeliveryRow fee={deliveryFee} currency={costs.currency} />
      {children}
      <PointsRow points={pointsUsed} />
    </View>
  );
}

/** Stays in sight when the rest is scrolled away, so it says itself why it is more than the items. */
export function TotalRow(costs: Costs) {
  const text = useText();
  const { total, deliveryFee } = useCheckoutTotals(costs);
  return (
    <View>
      <Amount
        bold
        size={17}
        label={text(deliveryFee === null ? 'menuPage.totalWithoutDelivery' : 'menuPage.total')}
        amount={formatMoney(total, costs.currency)}
      />
      {deliveryFee ? (
        <Text preset="caption">
          {text('menuPage.delivery')}: {asAmount(formatMoney(deliveryFee, costs.currency))}
        </Text>
      ) : null}
    </View>
  );
}

/** The fee is null while nobody knows it. */
export function DeliveryRow({ fee, currency }: { fee: number | null; currency: Currency }) {
  const text = useText();
  const amount = fee === 0 ? text('menuPage.free') : formatMoney(fee, currency);
  return <Amount label={text('menuPage.delivery')} amount={amount} />;
}

/** A point pays a dinar, whatever the currency of the menu. */
export function PointsRow({ points }: { points: number }) {
  const text = useText();
  if (!(points > 0)) return null;
  const amount = `-${formatMoney(points, 'IQD')}`;
  return (
    <Amount
      color={config.colors.success}
      label={text('menuPage.zezPointsDiscount')}
      amount={amount}
    />
  );
}
