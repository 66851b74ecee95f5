/*
 * Draws one card of a rail: a square picture above a footer with the name and a line of words, the
 * whole of it one button that opens a menu. What it shows comes from two sides, the card's own
 * model and the look that its rail gives; RailSection puts the two together and adds the width.
 * The skeleton is built on the same card and footer styles, so each card takes the room that its
 * skeleton held.
 */
import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { useMenuOpening } from '@/directory/businesses/useMenuOpening';
import { RetriedPicture } from '@/directory/pictures/RetriedPicture';
import { useText } from '@/i18n/LocaleProvider';
import { Skeleton } from '@/kit/Skeleton';
import { Text } from '@/kit/Text';
import { config, ZEZ_COLORS } from '@/kit/theme';
import { Touchable } from '@/kit/Touchable';

import type { RailCardModel } from './railCards';

export interface CardColors {
  border: string;
  footer: string;
  name: string;
  meta: string;
}

/**
 * Used whenever a look names no colours, so a rail without a palette needs to say nothing about
 * them.
 */
const PLAIN: CardColors = {
  border: ZEZ_COLORS.border,
  footer: ZEZ_COLORS.card,
  name: ZEZ_COLORS.deepPurple,
  meta: ZEZ_COLORS.muted,
};

/**
 * Fixed, so that cards of one width are equally high whatever their words: a square picture and
 * then these 48.
 */
const FOOTER_HEIGHT = 48;

/** What all cards of a rail share. */
export interface CardLook {
  /** What stands in for a missing picture. */
  icon: string;
  /** What stands in for a missing line below the name. */
  meta?: string;
  /** Cuts off the edges of the picture, where businesses often have a frame. */
  zoom?: number;
  colors?: CardColors;
  /** On the picture's corner, in place of the card's own words. */
  mark?: ReactNode;
}

interface Props extends CardLook {
  card: RailCardModel;
  width: number;
}

/** A small card that leads to a menu. */
export function RailCard({ card, width, icon, meta, zoom = 1, colors = PLAIN, mark }: Props) {
  const text = useText();
  const { onPressIn, onPress } = useMenuOpening();
  // The card's own mark is called `badge` here, as `mark` is already the one from the look. On the
  // picture the look's mark wins, yet the label reads out the badge: a discount card that shows
  // "-15%" says it too.
  const { businessId, name, image, mark: badge } = card;
  // `||` and not `??`, since a card's `meta` may be an empty string, and that has to give way to
  // the rail's words as well.
  const words = card.meta || meta;
  return (
    <Touchable
      label={[name, words, badge, text('menus.openMenu')].filter(Boolean).join(', ')}
      onPressIn={() => businessId && onPressIn(businessId)}
      onPress={() => businessId && onPress(businessId)}
      style={[styles.card, { width, borderColor: colors.border }]}
    >
      <View style={[styles.picture, { height: width }]}>
        <RetriedPicture
          source={image}
          icon={icon}
          style={{ ...StyleSheet.absoluteFill, transform: image ? [{ scale: zoom }] : undefined }}
        />
        <LinearGradient
          colors={['rgba(27, 18, 53, 0)', 'rgba(27, 18, 53, 0.18)']}
          style={styles.shade}
        />
        {mark ?? (badge ? <Mark>{badge}</Mark> : null)}
      </View>
      <View style={[styles.footer, { backgroundColor: colors.footer }]}>
        <Text anyLanguage size={12} weight="bold" color={colors.name} numberOfLines={1}>
          {name}
        </Text>
        <Text anyLanguage size={11} color={colors.meta} numberOfLines={1}>
          {words}
        </Text>
      </View>
    </Touchable>
  );
}

/** A yellow pill on the corner of the picture. */
export function Mark({ children }: { children: string }) {
  return (
    <View style={styles.mark}>
      <Text
        anyLanguage
        size={10}
        weight="bold"
        color={ZEZ_COLORS.deepPurple}
        numberOfLines={1}
        style={styles.line}
      >
        {children}
      </Text>
    </View>
  );
}

/**
 * The picture's place is as high as it is wide, as in RailCard. Change the one and the other has
 * to follow, or the rail jumps when its cards arrive.
 */
export function RailCardSkeleton({ width }: { width: number }) {
  return (
    <View style={[styles.card, { width, borderColor: ZEZ_COLORS.border }]}>
      <Skeleton width={width} height={width} radius={0} />
      <View style={[styles.footer, { gap: 6 }]}>
        <Skeleton width="70%" height={8} />
        <Skeleton width="52%" height={6} />
      </View>
    </View>
  );
}

/**
 * `overflow` on `picture` cuts a zoomed picture to its square; without it the edges would spill
 * out over the card. `start` follows the reading direction, so a mark sits on the right in a
 * right-to-left language. Words too long for 85% of the picture's width are cut off.
 */
const styles = StyleSheet.create({
  card: {
    borderRadius: 14,
    borderWidth: 1,
    overflow: 'hidden',
    backgroundColor: ZEZ_COLORS.card,
  },
  picture: { overflow: 'hidden' },
  shade: { position: 'absolute', start: 0, end: 0, bottom: 0, height: '40%' },
  footer: { height: FOOTER_HEIGHT, justifyContent: 'center', paddingHorizontal: 8 },
  line: { lineHeight: 15 },
  mark: {
    position: 'absolute',
    top: 5,
    start: 5,
    maxWidth: '85%',
    paddingHorizontal: 6,
    borderRadius: config.radius.round,
    backgroundColor: ZEZ_COLORS.yellow,
  },
});
