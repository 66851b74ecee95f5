/*
 * Shows up to twelve businesses in a rail, each with its picture, rating, place or opening time,
 * and a heart. The list comes from the parent and passes through pickShown and readBusinessRow
 * before it reaches the cards. What is drawn depends on its state: a failure gives a note with a
 * retry, no list yet gives placeholders, and an empty list gives a notice or nothing. The handlers
 * that open a menu are taken once and spread into every card.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';

import type { Business } from '@/core/records/business';
import type { City } from '@/core/records/city';
import { readBusinessRow, type BusinessRow } from '@/directory/businesses/businessRow';
import { useMenuOpening } from '@/directory/businesses/useMenuOpening';
import { RetriedPicture } from '@/directory/pictures/RetriedPicture';
import { FavoriteHeartButton } from '@/favourites/FavoriteHeartButton';
import { useFavourites } from '@/favourites/useFavourites';
import { useLocale, useText } from '@/i18n/LocaleProvider';
import { FailureNote } from '@/kit/FailureNote';
import { Icon } from '@/kit/Icon';
import { Notice } from '@/kit/Notice';
import { Rail } from '@/kit/Rail';
import { Row } from '@/kit/Row';
import { SectionHead } from '@/kit/SectionHead';
import { Skeleton } from '@/kit/Skeleton';
import { Text } from '@/kit/Text';
import { config, ZEZ_COLORS } from '@/kit/theme';
import { Touchable } from '@/kit/Touchable';

import { useFirstMenus } from './useFirstMenus';

/**
 * The placeholders use both measures, so that little moves when the rail takes their place. A real
 * card gets its height from its content, so a change to its styles may call for a new height here.
 */
const CARD_WIDTH = 232;
const CARD_HEIGHT = 196;
const MOST = 12;

interface Props {
  /**
   * Null when no city is chosen. An empty list then shows nothing, as there is no city to tell the
   * customer about.
   */
  city: City | null;
  /** Nothing while they are loading. */
  businesses?: Business[];
  businessesFailed: boolean;
  retry: () => void;
  onChooseCity: () => void;
}

/** Where the customer can order now; at night, what opens next. */
export function NearbyBusinesses({
  city,
  businesses,
  businessesFailed,
  retry,
  onChooseCity,
}: Props) {
  const text = useText();
  const navigation = useNavigation();
  const { locale } = useLocale();
  const opening = useMenuOpening();
  // Stays undefined while the businesses load, which is not the same as an empty list: the first
  // leads to placeholders, the second to the notice.
  const shown = businesses && pickShown(businesses).map((one) => readBusinessRow(one, locale));
  useFavourites();
  // Hooks must run in the same order on every render, so this one stands above the early returns
  // and gets an empty list while there are no rows.
  useFirstMenus(shown?.map(({ menuId }) => menuId) ?? []);

  if (businessesFailed) {
    return (
      <View style={styles.head}>
        <FailureNote text={text('errors.networkError')} onRetry={retry} />
      </View>
    );
  }
  if (shown?.length === 0) {
    return city ? (
      <Notice
        icon="solar:shop-2-linear"
        title={text('menus.cityNotAvailableTitle')}
        text={text('menus.cityNotAvailableDescription')}
        button={{ text: text('menus.changeCity'), onPress: onChooseCity }}
      />
    ) : null;
  }
  // The picked rows can include some whose opening is unknown, or only closed ones, so the title
  // says "open now" only if at least one row is open. While the list loads, it says so too.
  const isKnownOpen = !shown || shown.some(({ isOpen }) => isOpen);
  return (
    <View style={{ gap: 12 }}>
      <SectionHead
        title={text(isKnownOpen ? 'menus.openNow' : 'menus.businessesTitle')}
        link={{
          text: text('menus.viewAll'),
          onPress: () =>
            navigation.navigate('CategoryBusinesses', { selectedCity: city ?? undefined }),
        }}
        style={styles.head}
      />
      {shown ? (
        <Rail
          items={shown}
          keyOf={({ key }, i) => key || String(i)}
          renderItem={(row) => <NearbyCard row={row} {...opening} />}
          itemWidth={CARD_WIDTH}
          snap="item"
        />
      ) : (
        <Row gap={12} style={styles.head}>
          <Skeleton width={CARD_WIDTH} height={CARD_HEIGHT} radius={config.radius.large} />
          <Skeleton width={CARD_WIDTH} height={CARD_HEIGHT} radius={config.radius.large} />
        </Row>
      )}
    </View>
  );
}

/**
 * Only false counts as closed; null or undefined stays in. Of 20 businesses with 5 closed, 15 are
 * left and the first 12 show. If all 20 are closed, the first 12 of them show, so the rail is
 * empty only when the list is. The order of the list is kept.
 */
function pickShown(businesses: Business[]) {
  const open = businesses.filter(({ is_open_now }) => is_open_now !== false);
  return (open.length ? open : businesses).slice(0, MOST);
}

interface CardProps extends ReturnType<typeof useMenuOpening> {
  row: BusinessRow;
}

/**
 * Without a menuId there is nothing to open: the card is disabled, and the checks in the handlers
 * also tell TypeScript that the id is there. The heart works all the same, as it stands outside
 * the touchable.
 */
function NearbyCard({ row, onPressIn, onPress }: CardProps) {
  const text = useText();
  const { business, menuId, name, photo, badges, rating, category, city, opensAt } = row;
  // There is one corner for a discount, so only the first is shown, and badges of other types are
  // passed over.
  const discount = badges.find(({ type }) => type === 'discount');
  // Leaves out what is missing, so no dot stands alone: "Pizza" and "Erbil" give "Pizza · Erbil",
  // and the city by itself gives "Erbil". An opening time takes the place of this text.
  const place = [category, city].filter(Boolean).join(' · ');
  return (
    <View>
      <Touchable
        disabled={!menuId}
        onPressIn={() => menuId && onPressIn(menuId)}
        onPress={() => menuId && onPress(menuId)}
        style={styles.card}
      >
        <RetriedPicture source={photo} icon="solar:shop-2-bold" style={styles.picture} />
        <View style={styles.words}>
          <Text preset="label" weight="bold" numberOfLines={1}>
            {name}
          </Text>
          <Row gap={6}>
            {rating ? (
              <Row gap={3}>
                <Icon icon="solar:star-bold" width={13} color={config.colors.star} />
                <Text latin size={12} weight="semiBold">
                  {rating}
                </Text>
              </Row>
            ) : null}
            <Text preset="caption" numberOfLines={1} style={{ flex: 1 }}>
              {opensAt ? `${text('menus.opensAtPrefix')} ${opensAt}` : place}
            </Text>
          </Row>
        </View>
        {discount ? (
          <Text anyLanguage size={11} weight="bold" style={styles.discount}>
            {discount.label}
          </Text>
        ) : null}
      </Touchable>
      {/* Beside the card and not in it: a button can't hold another. */}
      <FavoriteHeartButton business={business} size={18} style={styles.heart} />
    </View>
  );
}

/**
 * The heart comes after the card in the tree and so lies on top of it.
 */
const styles = StyleSheet.create({
  head: { paddingHorizontal: 16 },
  card: { borderRadius: config.radius.large, ...config.framed, overflow: 'hidden' },
  picture: { width: '100%', height: 128 },
  discount: {
    position: 'absolute',
    top: 10,
    start: 10,
    paddingHorizontal: 8,
    borderRadius: config.radius.round,
    overflow: 'hidden',
    backgroundColor: ZEZ_COLORS.yellow,
  },
  heart: {
    position: 'absolute',
    top: 8,
    end: 8,
    width: 36,
    height: 36,
    borderRadius: 18,
    backgroundColor: ZEZ_COLORS.card,
  },
  words: { gap: 2, paddingHorizontal: 12, paddingVertical: 10 },
});
