/*
 * Writes an amount struck through and muted, in the currency given.
 */
import { type Currency, formatMoney } from '@/i18n/money';
import { Text } from '@/kit/Text';
import { ZEZ_COLORS } from '@/kit/theme';

interface Props {
  amount: number;
  currency: Currency;
  /**
   * Left out, it is 13; ItemHeader asks for 14 beside its large price.
   */
  size?: number;
}

/** What something cost before its discount. */
export const OldPrice = ({ amount, currency, size = 13 }: Props) => (
  <Text
    latin
    anyLanguage
    size={size}
    color={ZEZ_COLORS.muted}
    style={{ textDecorationLine: 'line-through' }}
  >
    {formatMoney(amount, currency)}
  </Text>
);
