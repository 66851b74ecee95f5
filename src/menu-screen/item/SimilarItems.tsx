import { StyleSheet, View } from 'react-native';

import { getItemIdentity } from '@/catalogue/items/renderableItems';
import { useText } from '@/i18n/LocaleProvider';
import { Icon } from '@/kit/Icon';
import { Rail } from '@/kit/Rail';
import { Row } from '@/kit/Row';
import { Text } from '@/kit/Text';
import { ZEZ_COLORS } from '@/kit/theme';

import { SIMILAR_CARD_WIDTH, SimilarItemCard } from '../cards/SimilarItemCard';
import type { MenuItemSheetProps } from './itemSheetProps';

/** What else may please, below an item. */
export function SimilarItems(sheet: MenuItemSheetProps) {
  const text = useText();
  if (!sheet.similarItems.length) return null;
  return (
    <View style={styles.section}>
      <View style={styles.head}>
        <Row>
          <Icon icon="solar:star-bold" width={20} color={ZEZ_COLORS.yellow} />
          <Text preset="heading" role="heading">
            {text('menuPage.youMayAlsoLike')}
          </Text>
        </Row>
        <View style={styles.accent} />
      </View>
      <Rail
        items={sheet.similarItems}
        keyOf={(item) => getItemIdentity(item)}
        itemWidth={SIMILAR_CARD_WIDTH}
        inset={24}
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
  head: { gap: 6, paddingHorizontal: 24 },
  accent: { width: 36, height: 3, borderRadius: 2, backgroundColor: ZEZ_COLORS.yellow },
});
