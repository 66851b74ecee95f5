/*
 * Draws one product of a grid from the content that getCardContent keeps for the item and
 * language. A press on the card opens the item, while the button over the picture either opens it
 * too or adds it to the cart, depending on whether something must be chosen first. The size comes
 * from outside, so that cards of one grid stay alike.
 */
import { memo } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import type { MenuItem } from '@/core/records/menuItem';
import { useLocale } from '@/i18n/LocaleProvider';
import type { Currency } from '@/i18n/money';
import { Touchable } from '@/kit/Touchable';

import { SmartProductImage } from '../pictures/SmartProductImage';
import { CardButton } from './CardButton';
import { getCardContent } from './cardContent';
import { CardTexts } from './CardTexts';
import { PictureBadges } from './PictureBadges';
import { PictureVeil } from './PictureVeil';

/**
 * What is the same for each card of a menu. Rows pass it on whole and the feed spreads it into its
 * cards, so a new field here reaches them without changes in between.
 */
export interface CardMenu {
  businessId: string;
  currency: Currency;
  isFashion: boolean;
  /** Among offers, each card looks like one. */
  forceDiscountVisual?: boolean;
  /** Puts one of an item into the cart. */
  onAdd: (item: MenuItem) => void;
  onItemClick: (item: MenuItem) => void;
}

interface Props extends CardMenu {
  item: MenuItem;
  /**
   * Has to belong to the height in style, as the button is placed by it: with 144, its top is at
   * 100.
   */
  imageHeight: number;
  /** Its place and size, out of which nothing reaches. */
  style: StyleProp<ViewStyle>;
}

/** A product in a grid. No text makes it grow. */
export const MenuItemCard = memo(function MenuItemCard({
  item,
  businessId,
  currency,
  isFashion,
  forceDiscountVisual = false,
  onAdd,
  onItemClick,
  imageHeight,
  style,
}: Props) {
  const { locale } = useLocale();
  const content = getCardContent(item, locale);
  // Either reason is enough, and the border, the badge and the texts all follow this one value.
  const isDiscounted = forceDiscountVisual || content.discount.isDiscounted;
  // A garment counts as having choices whatever its record says, so its button opens the item
  // instead of calling onAdd.
  const hasChoices = isFashion || content.hasChoices;
  return (
    <View style={style}>
      <Touchable
        onPress={() => onItemClick(item)}
        style={[styles.card, isDiscounted && styles.discounted]}
      >
        <SmartProductImage
          uri={content.picture}
          presentationType={isFashion ? 'fashion' : 'default'}
          placeholderIcon="solar:bag-4-linear"
          radius={12}
          style={{ height: imageHeight }}
        >
          {content.isAvailable ? null : <PictureVeil radius={12} />}
          <PictureBadges content={content} isDiscounted={isDiscounted} isFashion={isFashion} />
        </SmartProductImage>
        <CardTexts content={content} currency={currency} isDiscounted={isDiscounted} />
      </Touchable>
      <CardButton
        businessId={businessId}
        itemId={String(item.id)}
        name={content.name}
        hasChoices={hasChoices}
        isAvailable={content.isAvailable}
        top={imageHeight - 44}
        onPress={() => (hasChoices ? onItemClick(item) : onAdd(item))}
      />
    </View>
  );
});

/**
 * Each card has the border, transparent unless discounted, so an offer changes only the colour and
 * its contents don't shift by 1.5.
 */
const styles = StyleSheet.create({
  card: { flex: 1, borderRadius: 14, borderWidth: 1.5, borderColor: 'transparent' },
  discounted: { borderColor: 'rgba(254, 211, 4, 0.9)' },
});
