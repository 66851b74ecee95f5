/*
 * Shows a rail of other items below the one that is open, or nothing if there are none. It takes
 * the props of the whole sheet and passes on what the cards need. Presses and quick adds go
 * straight to the sheet's callbacks, so this part keeps no state and doesn't touch the current
 * order.
 */
import { StyleSheet, View } from 'react-native';

import { useText } from '@/i18n/LocaleProvider';
import { Icon } from '@/kit/Icon';
import { Rail } from '@/kit/Rail';
import { SectionHead } from '@/kit/SectionHead';
import { ZEZ_COLORS } from '@/kit/theme';

import { SIMILAR_CARD_WIDTH, SimilarItemCard } from '../cards/SimilarItemCard';
import type { MenuItemSheetProps } from './itemSheetProps';

/** What else may please, below an item. */
export function SimilarItems(sheet: MenuItemSheetProps) {
  const text = useText();
  // Returning here also drops the heading, which would otherwise stand above an empty rail.
  if (!sheet.similarItems.length) return null;
  return (
    <View style={styles.section}>
      <SectionHead
        icon={<Icon icon="solar:star-bold" width={20} color={ZEZ_COLORS.yellow} />}
        title={text('menuPage.youMayAlsoLike')}
        style={styles.head}
      />
      <Rail
        items={sheet.similarItems}
        keyOf={({ id }) => String(id)}
        itemWidth={SIMILAR_CARD_WIDTH}
        renderItem={(item) => (
          <SimilarItemCard
            item={item}
            businessId={sheet.businessId}
            currency={sheet.currency}
            isFashion={sheet.isFashion}
            onPress={sheet.onSimilarItemPress}
            onQuickAdd={sheet.onQuickAdd}
          />
        )}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  section: { gap: 14, paddingTop: 12 },
  head: { paddingHorizontal: 16 },
});
