/*
 * Draws the price of an item, with the earlier one struck through beside it when there is a
 * discount.
 */
import { formatMoney } from '@/i18n/money';
import { Row } from '@/kit/Row';
import { Text } from '@/kit/Text';
import { ZEZ_COLORS } from '@/kit/theme';

import { getDirectAddPrice } from '../cart/cartRules';
import type { AssistantItemPreview } from '../protocol/records';

interface Props {
  item: AssistantItemPreview;
  size: number;
}

/** What it costs now, and what it did before its discount. */
export function ItemPrice({ item, size }: Props) {
  // Null means that there is no price to show, and then the whole row is left out, the earlier
  // price too.
  const now = getDirectAddPrice(item);
  const { price, finalPrice, currency } = item;
  if (now === null) return null;
  // The earlier price needs both amounts and a real drop: 10 against 8 shows it, 10 against 10
  // does not. Its size is rounded: 21 gives 17, and 15 gives 12.
  return (
    <Row gap={8} style={{ flexWrap: 'wrap' }}>
      <Text latin size={size} weight="bold" color={ZEZ_COLORS.purple}>
        {formatMoney(now, currency)}
      </Text>
      {price !== null && finalPrice !== null && finalPrice < price ? (
        <Text
          latin
          size={Math.round(size * 0.8)}
          color={ZEZ_COLORS.muted}
          style={{ textDecorationLine: 'line-through' }}
        >
          {formatMoney(price, currency)}
        </Text>
      ) : null}
    </Row>
  );
}
