import { View } from 'react-native';

import { useLocale } from '@/i18n/LocaleProvider';
import { formatWholeMoney } from '@/i18n/money';
import { Section } from '@/kit/Section';
import { Text } from '@/kit/Text';
import { Amount } from '@/orders/Amounts';
import { getMultiBusinessCopy } from '@/orders/multiBusinessCopy';

import { useBasketTotals } from './useBasketTotals';

/** How the order is paid, and what makes up its total. */
export function Payment({ summable }: { summable: boolean }) {
  const copy = getMultiBusinessCopy(useLocale().locale);
  const { subtotal, delivery, companyFee } = useBasketTotals();
  return (
    <Section icon="solar:wallet-money-bold" title={copy.cashOnly}>
      <Text preset="caption">{copy.serverFinal}</Text>
      <View style={{ gap: 8 }}>
        <Amount
          label={copy.itemSubtotal}
          amount={formatWholeMoney(summable ? subtotal : null, 'IQD')}
        />
        <Amount
          label={copy.delivery}
          amount={formatWholeMoney(summable ? delivery : null, 'IQD')}
        />
        <Amount label={copy.companyFee} amount={formatWholeMoney(companyFee, 'IQD')} />
      </View>
    </Section>
  );
}
