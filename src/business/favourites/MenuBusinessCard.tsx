/*
 * Draws a saved business as a card with its picture on one side and its words on the other, plus a
 * placeholder of the same build. readMenuBusiness turns the record into what is shown, and its
 * hasMenu decides the target of a press, the icon and the label together. Both shapes share the
 * styles and sizes at the end, so the list hardly moves when cards replace placeholders.
 */
import { useNavigation } from '@react-navigation/native';
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { RatingAndPlace } from '@/directory/businesses/RatingAndPlace';
import { useMenuOpening } from '@/directory/businesses/useMenuOpening';
import { RetriedPicture } from '@/directory/pictures/RetriedPicture';
import type { FavouriteBusiness } from '@/favourites/favouriteBusiness';
import { FavoriteHeartButton } from '@/favourites/FavoriteHeartButton';
import { toContentLanguage } from '@/i18n/languages';
import { useLocale, useText } from '@/i18n/LocaleProvider';
import { Icon } from '@/kit/Icon';
import { Pill } from '@/kit/Pill';
import { Row } from '@/kit/Row';
import { Skeleton } from '@/kit/Skeleton';
import { Text } from '@/kit/Text';
import { config, ZEZ_COLORS } from '@/kit/theme';
import { Touchable } from '@/kit/Touchable';

import { readMenuBusiness } from './readMenuBusiness';

interface Props {
  business: FavouriteBusiness;
}

/** A favourite business. It leads to the menu at once; to its page, if it has none. */
export const MenuBusinessCard = memo(function MenuBusinessCard({ business }: Props) {
  const text = useText();
  const navigation = useNavigation();
  const { locale } = useLocale();
  // Told of the touch as soon as it begins and again when it becomes a press, both with the menu's
  // id.
  const menu = useMenuOpening();
  // Names come in a content language, which is derived from the locale of the app.
  const { menuId, hasMenu, name, picture, rating, city, isOpen, categories } = readMenuBusiness(
    business,
    toContentLanguage(locale),
  );
  // Stands after the hooks, since React needs the same hooks in each render. Even a business
  // without a menu needs this id to be drawn, though its page opens by business.id.
  if (!menuId) return null;
  // The whole card is the touch target, and the yellow row in it only looks like a button. The
  // outer View is what the heart is placed against. Categories serve as keys, so they must differ
  // within one business.
  return (
    <View>
      <Touchable
        onPressIn={() => hasMenu && menu.onPressIn(menuId)}
        onPress={() =>
          hasMenu
            ? menu.onPress(menuId)
            : navigation.navigate('BusinessDetail', { id: business.id })
        }
        style={styles.card}
      >
        <RetriedPicture source={picture} icon="solar:shop-2-linear" style={styles.picture}>
          {isOpen ? null : (
            <Text size={11} weight="semiBold" color={ZEZ_COLORS.card} style={styles.closed}>
              {text('menuPage.closed')}
            </Text>
          )}
        </RetriedPicture>
        <View style={styles.words}>
          <Text anyLanguage preset="label" weight="bold" numberOfLines={2}>
            {name}
          </Text>
          <RatingAndPlace rating={rating} place={city} />
          <Row gap={4}>
            {categories.map((category) => (
              <Pill key={category} text={category} />
            ))}
          </Row>
          <Row gap={6} justify="center" style={styles.button}>
            <Icon
              icon={hasMenu ? 'solar:document-text-linear' : 'solar:shop-2-linear'}
              width={16}
              color={ZEZ_COLORS.deepPurple}
            />
            <Text size={13} weight="semiBold" color={ZEZ_COLORS.deepPurple}>
              {text(hasMenu ? 'menus.viewMenu' : 'explore.viewDetails')}
            </Text>
          </Row>
        </View>
      </Touchable>
      {/* Beside the card and not in it: a button can't hold another. */}
      <FavoriteHeartButton business={business} size={18} style={styles.heart} />
    </View>
  );
});

/** The shape of a card that is still loading. */
export const MenuBusinessSkeleton = () => (
  <View style={styles.card}>
    <Skeleton width={PICTURE_WIDTH} height={CARD_HEIGHT} radius={0} />
    <View style={styles.words}>
      <Skeleton width="80%" height={16} />
      <Skeleton width="50%" height={12} />
      <Skeleton width="60%" height={16} />
      <View style={{ flex: 1 }} />
      <Skeleton width="100%" height={36} radius={config.radius.small} />
    </View>
  </View>
);

/**
 * The skeleton above may use these constants because it reads them when it renders, after the
 * module has run. The styles below read them at once, so they must stay above those.
 */
const PICTURE_WIDTH = 130;
/**
 * The least height, not a fixed one: a long name can make a card taller. In the skeleton, the bars
 * take 80, the gaps 24 and the padding 24, so the flexible View fills the remaining 20 and keeps
 * the button at the bottom.
 */
const CARD_HEIGHT = 148;

/**
 * Positions use start, so they change sides where one reads from the right. The heart begins at
 * 130 - 44 = 86 and is 36 wide, so it ends at 122: 8 from the picture's inner edge, as from the
 * top. The picture has no height of its own and stretches with the row, while the card's hidden
 * overflow cuts it to the round corners. The button's automatic top margin pushes it to the
 * bottom, so buttons line up whatever stands above them.
 */
const styles = StyleSheet.create({
  card: {
    minHeight: CARD_HEIGHT,
    flexDirection: 'row',
    borderRadius: config.radius.large,
    overflow: 'hidden',
    backgroundColor: ZEZ_COLORS.card,
    ...config.shadow.soft,
  },
  picture: { width: PICTURE_WIDTH },
  closed: {
    position: 'absolute',
    top: 8,
    start: 8,
    paddingHorizontal: 8,
    borderRadius: config.radius.round,
    overflow: 'hidden',
    backgroundColor: config.colors.veil,
  },
  heart: {
    position: 'absolute',
    top: 8,
    start: PICTURE_WIDTH - 44,
    width: 36,
    height: 36,
    borderRadius: 18,
    backgroundColor: ZEZ_COLORS.card,
  },
  words: { flex: 1, gap: 6, padding: 12 },
  button: {
    minHeight: 36,
    marginTop: 'auto',
    borderRadius: config.radius.small,
    backgroundColor: ZEZ_COLORS.yellow,
  },
});
