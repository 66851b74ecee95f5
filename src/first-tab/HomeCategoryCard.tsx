/*
 * Draws one category as a wide card that can be pressed, with the picture at its lower end over a
 * round glow, the words at the top and a delivery pill in the lower corner. It keeps no state: the
 * category comes in as a prop, gives the label, the picture, its size and the age badge, and goes
 * back as it is through onPress. The layers lie in the order they are written, so the picture
 * covers the glow, and the pill and the badge cover the picture.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { AgeBadge } from '@/core/chrome/AgeBadge';
import { getDisplayCategoryLabel } from '@/directory/categories/categoryLabels';
import { isVipSmokersCategory } from '@/directory/categories/categoryOpening';
import { getHomeCategoryImageBoost } from '@/directory/categories/categoryPictureSize';
import type { HomeCategory } from '@/directory/categories/homeCategories';
import { getCategoryIconUri } from '@/directory/pictures/pictures';
import { RetriedPicture } from '@/directory/pictures/RetriedPicture';
import { useLocale, useText } from '@/i18n/LocaleProvider';
import { Icon } from '@/kit/Icon';
import { Row } from '@/kit/Row';
import { Text } from '@/kit/Text';
import { config, ZEZ_COLORS } from '@/kit/theme';
import { Touchable } from '@/kit/Touchable';

interface Props {
  category: HomeCategory;
  /**
   * Gets the category back, so one function can serve a whole list of cards. The memo below skips
   * a redraw only while this function and the category are the same objects as before.
   */
  onPress: (category: HomeCategory) => void;
}

/** One of the most important categories, on a card of its own. */
export const HomeCategoryCard = memo(function HomeCategoryCard({ category, onPress }: Props) {
  const text = useText();
  const { locale } = useLocale();
  // Here bottom is taken apart from the size because it is used with its sign turned: a bottom of
  // 10 becomes -10 and pushes the picture 10 below the card's edge, where overflow cuts it off.
  // The size is spread after styles.picture and so wins over it.
  const { bottom, ...size } = getHomeCategoryImageBoost(category);
  return (
    <Touchable onPress={() => onPress(category)} style={styles.card}>
      <View style={styles.glow} />
      <RetriedPicture
        source={getCategoryIconUri(category)}
        icon="solar:shop-linear"
        fit="contain"
        style={{ ...styles.picture, ...size, bottom: -bottom }}
      />
      <View style={styles.words}>
        <Text fixed size={16} weight="bold" numberOfLines={2} style={styles.name}>
          {getDisplayCategoryLabel(category, locale)}
        </Text>
        <Text fixed preset="caption" numberOfLines={1}>
          {text('menus.browseAndOrder')}
        </Text>
      </View>
      <Row gap={4} style={styles.delivery}>
        <Icon icon="solar:scooter-linear" width={14} color={ZEZ_COLORS.deepPurple} />
        <Text fixed size={10} weight="bold" color={ZEZ_COLORS.deepPurple} numberOfLines={1}>
          {text('menus.freeDelivery')}
        </Text>
      </Row>
      {isVipSmokersCategory(category) ? <AgeBadge style={styles.age} /> : null}
    </Touchable>
  );
});

/**
 * Places are given with start and end, so they change sides in a right-to-left language.
 */
const styles = StyleSheet.create({
  card: {
    // Two in a row: on less room, their names would break.
    flexGrow: 1,
    flexBasis: '40%',
    height: 128,
    borderRadius: config.radius.large,
    borderWidth: 1,
    borderColor: '#FBE08A',
    backgroundColor: ZEZ_COLORS.card,
    overflow: 'hidden',
  },
  glow: {
    position: 'absolute',
    end: -28,
    bottom: -36,
    width: 148,
    height: 148,
    borderRadius: 74,
    backgroundColor: ZEZ_COLORS.softYellow,
  },
  picture: { position: 'absolute', end: -8, backgroundColor: 'transparent' },
  words: { paddingTop: 12, paddingHorizontal: 12 },
  name: { lineHeight: 21 },
  delivery: {
    position: 'absolute',
    start: 8,
    bottom: 8,
    maxWidth: '80%',
    paddingHorizontal: 8,
    paddingVertical: 2,
    borderRadius: config.radius.round,
    borderWidth: 2,
    borderColor: ZEZ_COLORS.card,
    backgroundColor: ZEZ_COLORS.yellow,
  },
  age: { position: 'absolute', top: 10, end: 10 },
});
