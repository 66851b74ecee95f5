/*
 * Draws one category as a square picture with its name centred below, both in one touchable that
 * hands the category to onPress. Without a picture address of its own to manage, it asks the
 * shared helpers for picture, label and age limit, and keeps no state.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { AgeBadge } from '@/core/chrome/AgeBadge';
import { getDisplayCategoryLabel } from '@/directory/categories/categoryLabels';
import { isVipSmokersCategory } from '@/directory/categories/categoryOpening';
import type { HomeCategory } from '@/directory/categories/homeCategories';
import { getCategoryIconUri } from '@/directory/pictures/pictures';
import { RetriedPicture } from '@/directory/pictures/RetriedPicture';
import { useLocale } from '@/i18n/LocaleProvider';
import { Text } from '@/kit/Text';
import { config, ZEZ_COLORS } from '@/kit/theme';
import { Touchable } from '@/kit/Touchable';

interface Props {
  category: HomeCategory;
  onPress: (category: HomeCategory) => void;
}

/** A category as a tile with its name below. */
export const HomeCategoryChip = memo(function HomeCategoryChip({ category, onPress }: Props) {
  // The locale comes from context, so a change of language redraws the chip even though memo sees
  // the same props.
  const { locale } = useLocale();
  return (
    <Touchable onPress={() => onPress(category)} style={styles.chip}>
      <View style={styles.box}>
        <RetriedPicture
          source={getCategoryIconUri(category)}
          icon="solar:shop-linear"
          style={styles.picture}
        />
        {isVipSmokersCategory(category) ? <AgeBadge style={styles.age} /> : null}
      </View>
      <Text
        size={12}
        weight="semiBold"
        color={ZEZ_COLORS.deepPurple}
        align="center"
        numberOfLines={2}
      >
        {getDisplayCategoryLabel(category, locale)}
      </Text>
    </Touchable>
  );
});

/**
 * Three chips take 93% of a row, which leaves 7% for the two gaps between them. The box gets its
 * height from its width through aspectRatio, so the picture's 100% has something to measure by,
 * and overflow cuts the picture to the round corners.
 */
const styles = StyleSheet.create({
  chip: { width: '31%', gap: 6 },
  box: {
    aspectRatio: 1,
    borderRadius: config.radius.large,
    overflow: 'hidden',
    backgroundColor: '#EFEAFA',
  },
  picture: { width: '100%', height: '100%' },
  // On this side in every language.
  age: { position: 'absolute', top: 6, right: 6 },
});
