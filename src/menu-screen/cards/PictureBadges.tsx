/*
 * Lays small marks over a product's picture, each in a corner of its own: the offer, the number of
 * pictures with the trend mark, and at the bottom either the hour of return or the colours. It
 * reads the finished card content and decides only what has room. The colour dots are exported,
 * since other cards draw them without the badges.
 */
import { StyleSheet, View } from 'react-native';

import type { VariantColorEntry } from '@/catalogue/fashion/fashionVariants';
import { useText } from '@/i18n/LocaleProvider';
import { Icon } from '@/kit/Icon';
import { Text } from '@/kit/Text';
import { config, ZEZ_COLORS } from '@/kit/theme';

import type { CardContent } from './cardContent';

interface Props {
  content: CardContent;
  /**
   * Decided by the card, which may force it; the discount in content then may have no label, and
   * the general sale text stands in.
   */
  isDiscounted: boolean;
  isFashion: boolean;
}

/** What a card says on its picture: offers at its end, facts about the item at its start. */
export function PictureBadges({ content, isDiscounted, isFashion }: Props) {
  const text = useText();
  // The hour and the colours share the bottom corner, so an item with unavailableText shows no
  // dots. Of a sentence with "14:30" in it, the badge shows just 14:30; without such a time, only
  // the clock remains.
  const { pictureCount, isTrending, unavailableText, colors, discount } = content;
  // On small phones there is no room for both beside each other and a flame.
  const isTrend = isFashion && isTrending;
  return (
    <>
      {isDiscounted ? (
        <View style={[styles.badge, styles.discount]}>
          {isTrend ? null : (
            <Icon icon="solar:fire-bold" width={11} color={ZEZ_COLORS.deepPurple} />
          )}
          <Text
            fixed
            size={10}
            weight="bold"
            color={ZEZ_COLORS.deepPurple}
            latin={!!discount.badgeLabel}
          >
            {discount.badgeLabel ?? text('menuPage.saleBadge')}
          </Text>
        </View>
      ) : null}
      <View style={styles.facts}>
        {pictureCount > 1 ? (
          <View style={[styles.badge, styles.dark]}>
            <Icon icon="solar:gallery-wide-linear" width={11} color={ZEZ_COLORS.card} />
            <Text latin fixed size={10} weight="semiBold" color={ZEZ_COLORS.card}>
              {pictureCount}
            </Text>
          </View>
        ) : null}
        {isTrend ? (
          <View style={[styles.badge, styles.dark]}>
            <Text latin fixed size={10} weight="bold" color={ZEZ_COLORS.card}>
              TREND
            </Text>
          </View>
        ) : null}
      </View>
      {unavailableText ? (
        <View style={[styles.badge, styles.unavailable]}>
          <Icon icon="solar:clock-circle-bold" width={11} color={ZEZ_COLORS.card} />
          {/* The whole sentence stands below; beside the button there is room for an hour. */}
          <Text latin fixed size={10} weight="semiBold" color={ZEZ_COLORS.card}>
            {/\d+:\d+/.exec(unavailableText)?.[0]}
          </Text>
        </View>
      ) : null}
      {colors.length && !unavailableText ? <ColorDots colors={colors} most={5} /> : null}
    </>
  );
}

interface ColorDotsProps {
  colors: readonly VariantColorEntry[];
  /**
   * How many dots are drawn before the rest becomes a number: 7 colours with most at 5 give five
   * dots and "+2".
   */
  most: number;
}

/** The colours in which an item comes. */
export const ColorDots = ({ colors, most }: ColorDotsProps) => (
  <View style={styles.colors}>
    {colors.slice(0, most).map(({ name, hex }) => (
      <ColorDot key={name + hex} hex={hex} size={10} />
    ))}
    {colors.length > most ? (
      <Text latin fixed size={10} weight="semiBold">
        +{colors.length - most}
      </Text>
    ) : null}
  </View>
);

/** A line around it shows where a pale colour ends. */
export const ColorDot = ({ hex, size }: { hex: string; size: number }) => (
  <View
    style={[
      { width: size, height: size, borderRadius: size / 2, backgroundColor: hex },
      PALE.includes(hex.toUpperCase()) && styles.outlined,
    ]}
  />
);

/**
 * Entries need capital letters, because ColorDot turns hex into capitals before it looks here:
 * "#fffdd0" is found as "#FFFDD0", but an entry in small letters would never match.
 */
const PALE = [ZEZ_COLORS.card, '#FFFDD0'];

/**
 * The dots lie on a nearly white ground of their own, so that they can be told apart from whatever
 * the picture shows beneath them.
 */
const styles = StyleSheet.create({
  badge: {
    height: 20,
    ...config.row,
    gap: 3,
    paddingHorizontal: 6,
    borderRadius: config.radius.round,
  },
  discount: { position: 'absolute', top: 6, end: 6, backgroundColor: ZEZ_COLORS.yellow },
  facts: { position: 'absolute', top: 6, start: 6, gap: 4, alignItems: 'flex-start' },
  dark: { backgroundColor: config.colors.veil },
  unavailable: {
    position: 'absolute',
    left: 6,
    bottom: 6,
    backgroundColor: '#8A3C06',
  },
  colors: {
    position: 'absolute',
    left: 6,
    bottom: 6,
    height: 16,
    ...config.row,
    gap: 3,
    paddingHorizontal: 4,
    borderRadius: config.radius.round,
    backgroundColor: 'rgba(255, 255, 255, 0.92)',
  },
  outlined: { borderWidth: 1, borderColor: '#C9C4D6' },
});
