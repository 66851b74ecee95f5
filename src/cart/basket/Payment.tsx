/*
 * Shows that payment is in cash and lists subtotal, delivery and company fee, all in dinars.
 */
import { View } from 'react-native';

import { useText } from '@/i18n/LocaleProvider';
import { formatWholeMoney } from '@/i18n/money';
import { Section } from '@/kit/Section';
import { Text } from '@/kit/Text';
import { Amount } from '@/orders/Amounts';

import { useBasketTotals } from './useBasketTotals';

/** How the order is paid, and what makes up its total. */
export function Payment({ summable }: { summable: boolean }) {
  const text = useText();
  // Subtotal and delivery are withheld as null when the menus mix currencies, because their sums
  // would add dollars to dinars. The company fee is set in dinars and doesn't depend on the menus,
  // so it is shown regardless.
  const { subtotal, delivery, companyFee } = useBasketTotals();
  return (
    <Section icon="solar:wallet-money-bold" title={text('multiBusiness.cashOnly')}>
      <Text preset="caption">{text('multiBusiness.serverFinal')}</Text>
      <View style={{ gap: 8 }}>
        <Amount
          label={text('multiBusiness.itemSubtotal')}
          amount={formatWholeMoney(summable ? subtotal : null, 'IQD')}
        />
        <Amount
          label={text('multiBusiness.delivery')}
          amount={formatWholeMoney(summable ? delivery : null, 'IQD')}
        />
        <Amount
          label={text('multiBusiness.companyFee')}
          amount={formatWholeMoney(companyFee, 'IQD')}
        />
      </View>
    </Section>
  );
}
