import type { ComponentProps } from 'react';

import { formatMoney, type Currency } from '@/i18n/money';
import { Text } from '@/kit/Text';
import { ZEZ_COLORS } from '@/kit/theme';

interface Props extends Pick<ComponentProps<typeof Text>, 'color' | 'style'> {
  /** Nothing where it can't be read. */
  amount?: number;
  currency: Currency;
}

/** What an item costs now. With a larger font it keeps its size, or a card would cut it. */
export const CardPrice = ({ amount, currency, color = ZEZ_COLORS.purple, style }: Props) => (
  <Text
    latin
    anyLanguage
    fixed
    size={13}
    weight="bold"
    color={color}
    numberOfLines={1}
    style={style}
  >
    {formatMoney(amount, currency)}
  </Text>
);
