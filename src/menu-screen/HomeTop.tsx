import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import type { MenuCurrency } from '@/catalogue/prices';
import type { MenuItem } from '@/core/records/menuItem';
import type { MenuOverview } from '@/core/records/menuOverview';

import { BuyAgainSection, BuyAgainSkeleton } from './buyAgain/BuyAgainSection';
import { useBuyAgainItems } from './buyAgain/useBuyAgainItems';
import { findFeaturedCombo } from './combo/featuredCombo';
import { FeaturedComboBanner } from './combo/FeaturedComboBanner';

interface Props {
  businessId: string;
  menu: MenuOverview;
  currency: MenuCurrency;
  /** Who searches is done with what they had before. */
  isSearching: boolean;
  onItemPress: (item: MenuItem) => void;
  onAdd: (item: MenuItem) => void;
  onComboPress: (item: MenuItem) => void;
  /** The search box, and the ways into the menu. */
  children: ReactNode;
}

/** What stands above the whole menu. */
export function HomeTop({ menu, isSearching, onComboPress, children, ...buyAgain }: Props) {
  const combo = findFeaturedCombo(menu);
  return (
    <View style={styles.top}>
      {combo ? (
        <View style={styles.inset}>
          <FeaturedComboBanner item={combo} currency={buyAgain.currency} onPress={onComboPress} />
        </View>
      ) : null}
      {isSearching ? null : <BuyAgain {...buyAgain} />}
      {children}
    </View>
  );
}

type BuyAgainProps = Pick<Props, 'businessId' | 'currency' | 'onItemPress' | 'onAdd'>;

function BuyAgain({ businessId, ...section }: BuyAgainProps) {
  const { items, isLoading } = useBuyAgainItems(businessId);
  if (!items.length && !isLoading) return null;
  return (
    <View style={styles.inset}>
      {items.length ? <BuyAgainSection items={items} {...section} /> : <BuyAgainSkeleton />}
    </View>
  );
}

const styles = StyleSheet.create({
  top: { gap: 16, paddingTop: 16 },
  inset: { paddingHorizontal: 16 },
});
