import { useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import type { MenuItem } from '@/core/records/menuItem';
import type { MenuOverview } from '@/core/records/menuOverview';

import { BuyAgainSection, BuyAgainSkeleton } from './buyAgain/BuyAgainSection';
import { useBuyAgainItems } from './buyAgain/useBuyAgainItems';
import type { CardMenu } from './cards/MenuItemCard';
import { FeaturedComboBanner } from './combo/FeaturedComboBanner';

interface Props {
  menu: MenuOverview;
  cards: CardMenu;
  /** Who searches is done with what they had before. */
  isSearching: boolean;
  onComboPress: (item: MenuItem) => void;
  /** The search box, and the ways into the menu. */
  children: ReactNode;
}

/** What stands above the whole menu. */
export function HomeTop({ menu, cards, isSearching, onComboPress, children }: Props) {
  const { featured_combo: combo } = menu;
  return (
    <View style={styles.top}>
      {combo ? (
        <View style={styles.inset}>
          <FeaturedComboBanner item={combo} currency={cards.currency} onPress={onComboPress} />
        </View>
      ) : null}
      {isSearching ? null : <BuyAgain {...cards} />}
      {children}
    </View>
  );
}

function BuyAgain({ businessId, currency, onAdd, onItemClick }: CardMenu) {
  const { items, isLoading } = useBuyAgainItems(businessId);
  // What turns up later would push the menu away under the finger, so it waits for the next visit.
  const [hasPlace] = useState(items.length > 0 || isLoading);
  if (!hasPlace || (!items.length && !isLoading)) return null;
  return (
    <View style={styles.inset}>
      {items.length ? (
        <BuyAgainSection
          items={items}
          currency={currency}
          onAdd={onAdd}
          onItemPress={onItemClick}
        />
      ) : (
        <BuyAgainSkeleton />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  top: { gap: 16, paddingTop: 16 },
  inset: { paddingHorizontal: 16 },
});
