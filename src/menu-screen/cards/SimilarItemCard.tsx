/*
 * Draws a smaller product card for a row of suggestions: picture, name, price and, if need be,
 * when it can be ordered again. It shares the kept content, the veil, the colour dots and the
 * button with the grid's card, but sets its own picture height. A press on the card calls onPress,
 * and the button calls onPress or onQuickAdd.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import type { MenuItem } from '@/core/records/menuItem';
import { useLocale } from '@/i18n/LocaleProvider';
import { type Currency, formatMoney } from '@/i18n/money';
import { Text } from '@/kit/Text';
import { config, ZEZ_COLORS } from '@/kit/theme';
import { Touchable } from '@/kit/Touchable';

import { SmartProductImage } from '../pictures/SmartProductImage';
import { CardButton } from './CardButton';
import { getCardContent } from './cardContent';
import { ColorDots } from './PictureBadges';
import { PictureVeil } from './PictureVeil';

interface Props {
  item: MenuItem;
  businessId: string;
  currency: Currency;
  isFashion: boolean;
  /**
   * Called by the button as well, when something must be chosen before the item can go into the
   * cart.
   */
  onPress: (item: MenuItem) => void;
  /** Puts one of it into the cart. */
  onQuickAdd: (item: MenuItem) => void;
}

/**
 * The card sets no width itself; whoever lays it out has to give it this one.
 */
export const SIMILAR_CARD_WIDTH = 142;

/** What else may please, in the sheet of another item. */
export const SimilarItemCard = memo(function SimilarItemCard({
  item,
  businessId,
  currency,
  isFashion,
  onPress,
  onQuickAdd,
}: Props) {
  const { locale } = useLocale();
  const content = getCardContent(item, locale);
  // The whole unavailableText stands below the price here, not on the picture, so the colour dots
  // can stay even while the item can't be ordered.
  const { name, isAvailable, unavailableText, colors } = content;
  const hasChoices = isFashion || content.hasChoices;
  // The button hangs from this too: its top is at 72 for fashion and at 60 otherwise.
  const height = isFashion ? 116 : 104;
  return (
    <View>
      <Touchable onPress={() => onPress(item)} style={styles.card}>
        <View style={[styles.picture, { height }]}>
          <SmartProductImage
            uri={content.picture}
            mode="similar"
            presentationType={isFashion ? 'fashion' : 'default'}
          />
          {isAvailable ? null : <PictureVeil />}
          {isFashion && colors.length ? <ColorDots colors={colors} most={4} /> : null}
        </View>
        <Text
          anyLanguage
          size={13}
          weight="medium"
          numberOfLines={2}
          color={isAvailable ? undefined : ZEZ_COLORS.muted}
          style={styles.name}
        >
          {name}
        </Text>
        <Text latin anyLanguage size={13} weight="bold" color={ZEZ_COLORS.purple}>
          {formatMoney(item.final_price, currency)}
        </Text>
        {unavailableText ? (
          <Text size={11} color={config.colors.warning} numberOfLines={1}>
            {unavailableText}
          </Text>
        ) : null}
      </Touchable>
      <CardButton
        businessId={businessId}
        itemId={String(item.id)}
        name={name}
        hasChoices={hasChoices}
        isAvailable={isAvailable}
        top={height - 44}
        onPress={() => (hasChoices ? onPress(item) : onQuickAdd(item))}
      />
    </View>
  );
});

/**
 * A name keeps room for two lines of 18 even when it fills one, so prices in neighbouring cards
 * stand at the same height.
 */
const styles = StyleSheet.create({
  card: { gap: 4 },
  picture: { overflow: 'hidden', borderRadius: config.radius.medium },
  name: { lineHeight: 18, minHeight: 36, marginTop: 4 },
});
