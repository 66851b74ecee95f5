/*
 * Draws one business of a category list as a card, with a line on its state, its badges and a
 * heart, and also the placeholders for a loading list. Nearly all of the look follows from the
 * row, above all from `isOpen`, which is true, false or undefined for unknown. The card is
 * memoized, so it skips redrawing only while the row and both handlers stay the same objects.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { FavoriteHeartButton } from '@/favourites/FavoriteHeartButton';
import { useText } from '@/i18n/LocaleProvider';
import { ForwardArrow } from '@/kit/Arrows';
import { Icon } from '@/kit/Icon';
import { Row } from '@/kit/Row';
import { Skeleton } from '@/kit/Skeleton';
import { Text } from '@/kit/Text';
import { config, ZEZ_COLORS } from '@/kit/theme';
import { Touchable } from '@/kit/Touchable';

import type { BusinessRow, MarketingBadge } from '../businesses/businessRow';
import { RetriedPicture } from '../pictures/RetriedPicture';

interface Props {
  row: BusinessRow;
  /**
   * Puts the verified mark before the name and has no say in whether the card opens.
   */
  hasInternalMenu: boolean;
  /**
   * Gets the row's `menuId`, which is not read from `business.id`, and isn't called without one.
   */
  onNavigate: (businessId: number) => void;
  /**
   * Gets the same id as soon as the finger goes down, ahead of `onNavigate`.
   */
  onPressIn: (businessId: number) => void;
}

/**
 * Border colours by the row's `frame`. A closed card gets none of them. The border is 1 wide and
 * transparent otherwise, so a frame doesn't shift the content.
 */
const FRAMES = { discount: ZEZ_COLORS.yellow, special: ZEZ_COLORS.purple };

/** A row of the list. A closed business can't be opened, but saved. */
export const CategoryBusinessCard = memo(function CategoryBusinessCard({
  row,
  hasInternalMenu,
  onNavigate,
  onPressIn,
}: Props) {
  const { business, menuId, frame, isOpen } = row;
  // Only a plain false closes the card. With `isOpen` undefined the hours are unknown, and the
  // card can still be opened if it has a `menuId`; `!isOpen` would lock those cards too.
  const closed = isOpen === false;
  return (
    <View>
      <Touchable
        disabled={closed || !menuId}
        onPressIn={() => menuId && onPressIn(menuId)}
        onPress={() => menuId && onNavigate(menuId)}
        style={[
          styles.card,
          !closed && frame && { borderColor: FRAMES[frame] },
          closed && styles.closed,
        ]}
      >
        <View>
          <RetriedPicture
            source={row.image}
            icon="solar:shop-2-linear"
            style={[styles.picture, closed && styles.pale]}
          />
          <Badges badges={row.badges} />
        </View>
        <View style={styles.words}>
          <Row gap={4}>
            {hasInternalMenu ? (
              <Icon icon="solar:verified-check-bold" width={16} color={ZEZ_COLORS.purple} />
            ) : null}
            <Text
              preset="label"
              weight="bold"
              color={closed ? ZEZ_COLORS.muted : undefined}
              numberOfLines={1}
              style={{ flexShrink: 1 }}
            >
              {row.name}
            </Text>
          </Row>
          <MetaLine row={row} />
          {row.description ? (
            <Text preset="caption" numberOfLines={1}>
              {row.description}
            </Text>
          ) : (
            <Row gap={6}>
              {row.categories.map((category) => (
                <Text key={category} size={11} color={ZEZ_COLORS.purple} style={styles.category}>
                  {category}
                </Text>
              ))}
            </Row>
          )}
        </View>
        {closed ? (
          <Icon icon="solar:lock-linear" width={14} color="#A9B4C4" />
        ) : (
          <ForwardArrow width={14} color="#CBD5E1" />
        )}
      </Touchable>
      {/* Beside the card and not in it: a button can't hold another. */}
      <FavoriteHeartButton business={business} size={18} style={styles.heart} />
    </View>
  );
});

/** Whether it is open, how it is rated, and where it is. */
function MetaLine({ row: { isOpen, opensAt, rating, city } }: Pick<Props, 'row'>) {
  const text = useText();
  // Shown only when `isOpen` is false. With `opensAt` "09:00" it joins the closed text, a dot, the
  // prefix and 09:00; without an hour the closed text stands alone.
  const closed = opensAt
    ? `${text('menus.closedNow')} · ${text('menus.opensAtPrefix')} ${opensAt}`
    : text('menus.closedNow');
  // Each part drops out by itself: an unknown `isOpen` leaves out both dot and words, and an empty
  // rating its star. The city may shrink and is cut to one line, so that a long name doesn't push
  // the others out. Only a closed row may wrap.
  return (
    <Row gap={5} style={isOpen === false && styles.longMeta}>
      {isOpen === undefined ? null : (
        <Row gap={4}>
          <View
            style={[styles.dot, { backgroundColor: isOpen ? '#16A34A' : config.colors.slate }]}
          />
          <Text size={11} weight="medium" color={isOpen ? '#15803D' : ZEZ_COLORS.muted}>
            {isOpen ? text('menus.openNow') : closed}
          </Text>
        </Row>
      )}
      {rating ? (
        <Row gap={3}>
          <Text latin size={11} weight="semiBold">
            {rating}
          </Text>
          <Icon icon="solar:star-bold" width={12} color={config.colors.star} />
        </Row>
      ) : null}
      {city ? (
        <Row gap={3} style={{ flexShrink: 1 }}>
          <Icon icon="solar:map-point-linear" width={12} color={ZEZ_COLORS.muted} />
          <Text preset="caption" size={11} numberOfLines={1} style={{ flexShrink: 1 }}>
            {city}
          </Text>
        </Row>
      ) : null}
    </Row>
  );
}

/**
 * A new badge type needs its icon here, just as a new frame needs its colour in `FRAMES`.
 */
const BADGE_ICONS = { special: 'solar:star-bold', discount: 'solar:tag-price-bold' };

/**
 * The type serves as React's key, so a row should carry no more than one badge of each type.
 */
function Badges({ badges }: { badges: MarketingBadge[] }) {
  // The badges lie over the picture's upper corner and 6 points beyond it. They take no room in
  // the layout, so cards with and without them line up.
  return (
    <View style={styles.badges}>
      {badges.map(({ type, label }) => (
        <Row key={type} gap={3} style={styles.badge}>
          <Icon icon={BADGE_ICONS[type]} width={11} color={ZEZ_COLORS.deepPurple} />
          <Text anyLanguage size={10} weight="bold" color={ZEZ_COLORS.deepPurple} numberOfLines={1}>
            {label}
          </Text>
        </Row>
      ))}
    </View>
  );
}

/** Stands in while the list is loading. */
export function CategoryBusinessSkeleton() {
  // Six rows in the real card's style, with a picture block of the same 64 by 64, so that little
  // moves when the businesses arrive. They are hidden from screen readers, having nothing to say.
  return (
    <View style={{ gap: 12 }} aria-hidden>
      {Array.from({ length: 6 }, (_, i) => (
        <View key={i} style={styles.card}>
          <Skeleton width={64} height={64} radius={config.radius.small} />
          <View style={[styles.words, { gap: 8 }]}>
            <Skeleton width="60%" height={14} />
            <Skeleton width="80%" height={10} />
            <Skeleton width="40%" height={10} />
          </View>
        </View>
      ))}
    </View>
  );
}

/**
 * Badges and heart are placed by `end`, not by left or right, so they change sides in
 * right-to-left languages. The heart's box is 44 by 44 around an icon of 18, which leaves room for
 * a finger. Order counts where styles are combined: `closed` comes after `card` and replaces its
 * background.
 */
const styles = StyleSheet.create({
  card: {
    minHeight: 96,
    ...config.row,
    gap: 10,
    padding: 12,
    borderRadius: config.radius.large,
    borderWidth: 1,
    borderColor: 'transparent',
    backgroundColor: ZEZ_COLORS.card,
    ...config.shadow.soft,
  },
  // Its words stay readable, for they say when it opens.
  closed: { backgroundColor: '#FBFAFC', boxShadow: 'none' },
  pale: { opacity: 0.55 },
  picture: { width: 64, height: 64, borderRadius: config.radius.small },
  badges: { position: 'absolute', top: -6, end: -6, gap: 2, alignItems: 'flex-end' },
  badge: {
    maxWidth: 78,
    paddingHorizontal: 6,
    borderRadius: config.radius.round,
    backgroundColor: ZEZ_COLORS.yellow,
  },
  words: { flex: 1, gap: 2 },
  // Beside the hour of opening there is no room for a city.
  longMeta: { flexWrap: 'wrap', rowGap: 0 },
  dot: { width: 7, height: 7, borderRadius: 4 },
  category: {
    paddingHorizontal: 8,
    borderRadius: config.radius.round,
    backgroundColor: ZEZ_COLORS.softPurple,
  },
  heart: { position: 'absolute', top: 4, end: -2, width: 44, height: 44 },
});
