/*
 * Shows earlier ordered items as a sideways rail in a framed block, or two grey placeholders while
 * they load. Both go through BuyAgainBlock, which gives them the same heading and frame, so one
 * can replace the other without a jump. Presses pass straight from the cards to the caller's
 * handlers.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import type { BuyAgainItem } from '@/catalogue/buy-again/buyAgainItems';
import type { MenuItem } from '@/core/records/menuItem';
import { useText } from '@/i18n/LocaleProvider';
import type { Currency } from '@/i18n/money';
import { Rail } from '@/kit/Rail';
import { Row } from '@/kit/Row';
import { SectionHead } from '@/kit/SectionHead';
import { Skeleton } from '@/kit/Skeleton';
import { config } from '@/kit/theme';

import { CountPill } from '../cards/CountPill';
import { BUY_AGAIN_CARD, BuyAgainCard } from './BuyAgainCard';

interface Props {
  /**
   * An empty list still draws the heading and frame, so whoever has no items has to leave the
   * section out.
   */
  items: readonly BuyAgainItem[];
  currency: Currency;
  onItemPress: (item: MenuItem) => void;
  onAdd: (item: MenuItem) => void;
}

/** What the customer ordered here before, to be added with one tap. */
export const BuyAgainSection = ({ items, currency, onItemPress, onAdd }: Props) => (
  <BuyAgainBlock count={items.length}>
    <Rail
      items={items}
      keyOf={({ id }) => String(id)}
      itemWidth={BUY_AGAIN_CARD.width}
      gap={10}
      inset={12}
      renderItem={(item) => (
        <BuyAgainCard item={item} currency={currency} onItemPress={onItemPress} onAdd={onAdd} />
      )}
    />
  </BuyAgainBlock>
);

/**
 * Each placeholder's bars take 130 + 11 + 10 and two gaps of 10, 171 in all, and the minHeight of
 * BUY_AGAIN_CARD stretches that to 220. The picture bar is as high as the picture of the real
 * card.
 */
export const BuyAgainSkeleton = () => (
  <BuyAgainBlock>
    <Row gap={10} align="flex-start" style={styles.skeleton}>
      {[1, 2].map((card) => (
        <View key={card} style={[BUY_AGAIN_CARD, styles.card]}>
          <Skeleton width="100%" height={130} radius={12} />
          <Skeleton width="86%" height={11} />
          <Skeleton width="56%" height={10} />
        </View>
      ))}
    </Row>
  </BuyAgainBlock>
);

/** It has its full height from the start, so that nothing below it moves when the items come. */
function BuyAgainBlock({ count, children }: { count?: number; children: ReactNode }) {
  // count is undefined for the skeleton and 0 for an empty list, and neither draws a pill.
  const text = useText();
  return (
    <View style={styles.block}>
      <SectionHead
        title={text('menuItems.buyAgain')}
        subtitle={text('menuItems.buyAgainHint')}
        style={styles.head}
      >
        {count ? <CountPill count={count} /> : null}
      </SectionHead>
      {children}
    </View>
  );
}

/**
 * The skeleton's padding of 12 and gap of 10 match the rail's inset and gap, so the cards land
 * where the placeholders stood. borderRadius follows the spread so that it wins over one in
 * config.framed.
 */
const styles = StyleSheet.create({
  block: {
    paddingVertical: 12,
    gap: 12,
    ...config.framed,
    borderRadius: config.radius.large,
    overflow: 'hidden',
  },
  head: { paddingHorizontal: 12 },
  skeleton: { paddingHorizontal: 12, overflow: 'hidden' },
  card: { gap: 10 },
});
