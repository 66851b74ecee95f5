import type { ReactNode } from 'react';
import { View } from 'react-native';

import { formatMenuPrice } from '@/catalogue/items/prices';
import { useText } from '@/i18n/LocaleProvider';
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
      <Amount
        label={text('menuPage.subtotal')}
        amount={formatMenuPrice(subtotal, costs.currency)}
      />
      <DeliveryRow fee={deliveryFee} currency={costs.currency} />
      {children}
      <PointsRow points={pointsUsed} />
    </View>
  );
}

/** The fee is null while nobody knows it. */
export function DeliveryRow({ fee, currency }: { fee: number | null; currency: string }) {
  const text = useText();
  const amount =
    fee === null ? '-' : fee === 0 ? text('menuPage.free') : formatMenuPrice(fee, currency);
  return <Amount label={text('menuPage.delivery')} amount={amount} />;
}

/** A point pays a dinar, whatever the currency of the menu. */
export function PointsRow({ points }: { points: number }) {
  const text = useText();
  if (!(points > 0)) return null;
  const amount = `-${formatMenuPrice(points, 'IQD')}`;
  return (
    <Amount
      color={config.colors.success}
      label={text('menuPage.zezPointsDiscount')}
      amount={amount}
    />
  );
}
