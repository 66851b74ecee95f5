import { View } from 'react-native';

import { useLocale } from '@/i18n/LocaleProvider';
import { Section } from '@/kit/Section';
import { Text } from '@/kit/Text';
import { Amount } from '@/orders/Amounts';
import { getMultiBusinessCopy } from '@/orders/multiBusinessCopy';

import { formatWholePrice } from '../checkout/wholeAmounts';
import { useBasketTotals } from './useBasketTotals';

/** How the order is paid, and what makes up its total. */
export function Payment({ summable }: { summable: boolean }) {
  const copy = getMultiBusinessCopy(useLocale().locale);
  const { subtotal, delivery, companyFee } = useBasketTotals();
  return (
    <Section icon="solar:wallet-money-bold" title={copy.cashOnly}>
      <Text preset="caption">{copy.serverFinal}</Text>
      <View style={{ gap: 8 }}>
        <Amount label={copy.itemSubtotal} amount={formatKnown(summable ? subtotal : null)} />
        <Amount label={copy.delivery} amount={formatKnown(summable ? delivery : null)} />
        <Amount label={copy.companyFee} amount={formatKnown(companyFee)} />
      </View>
    </Section>
  );
}

export const formatKnown = (amount: number | null) =>
  amount === null ? '-' : formatWholePrice(amount);
