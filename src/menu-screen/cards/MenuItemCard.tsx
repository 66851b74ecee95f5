import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { formatMenuPrice, type MenuCurrency } from '@/catalogue/prices';
import { getItemIdentity } from '@/catalogue/renderableItems';
import type { MenuItem } from '@/core/records/menuItem';
import { useLocale, useText } from '@/i18n/LocaleProvider';
import { Text } from '@/kit/Text';
import { config, ZEZ_COLORS } from '@/kit/theme';
import { Touchable } from '@/kit/Touchable';

import { SmartProductImage } from '../pictures/SmartProductImage';
import { CardButton } from './CardButton';
import { getCardContent, type CardContent } from './cardContent';
import { PictureBadges } from './PictureBadges';
import { SizeChips } from './SizeChips';

interface Props {
  item: MenuItem;
  businessId: string;
  currency: MenuCurrency;
  isFashion: boolean;
  /** Among offers, each card looks like one. */
  forceDiscountVisual?: boolean;
  imageHeight: number;
  /** Puts one of it into the cart. */
  onAdd: (item: MenuItem) => void;
  onItemClick: (item: MenuItem) => void;
}

/** A product in a grid. It fills its cell, and no text makes it grow. */
export const MenuItemCard = memo(function MenuItemCard({
  item,
  businessId,
  currency,
  isFashion,
  forceDiscountVisual = false,
  imageHeight,
  onAdd,
  onItemClick,
}: Props) {
  const { locale } = useLocale();
  const content = getCardContent(item, locale);
  const isDiscounted = forceDiscountVisual || content.discount.isDiscounted;
  const hasChoices = isFashion || content.hasChoices;
  return (
    <View style={!content.isAvailable && styles.unavailable}>
      <Touchable
        onPress={() => onItemClick(item)}
        style={[styles.card, isDiscounted && styles.discounted]}
      >
        <View style={[styles.picture, { height: imageHeight }]}>
          <SmartProductImage
            uri={content.picture}
            presentationType={isFashion ? 'fashion' : 'default'}
            placeholderIcon="solar:bag-4-linear"
          />
          <PictureBadges content={content} isDiscounted={isDiscounted} isFashion={isFashion} />
        </View>
        <CardTexts content={content} currency={currency} isDiscounted={isDiscounted} />
      </Touchable>
      <View style={[styles.button, { top: imageHeight - 44 }]}>
        <CardButton
          businessId={businessId}
          itemId={getItemIdentity(item)}
          name={content.name}
          hasChoices={hasChoices}
          isAvailable={content.isAvailable}
          onPress={() => (hasChoices ? onItemClick(item) : onAdd(item))}
        />
      </View>
    </View>
  );
});

interface TextsProps {
  content: CardContent;
  currency: MenuCurrency;
  isDiscounted: boolean;
}

/** There is room for five lines. What is less needed gives way. */
function CardTexts({ content, currency, isDiscounted }: TextsProps) {
  const { name, description, unavailableText, sizes, discount } = content;
  const oldPrice = isDiscounted ? discount.oldPrice : null;
  const savings = oldPrice === null ? 0 : discount.savings;
  const remark = unavailableText || (oldPrice === null ? description : '');
  return (
    <View style={styles.texts}>
      <Text
        anyLanguage
        size={13}
        weight="medium"
        numberOfLines={sizes.length && oldPrice !== null ? 1 : 2}
        style={styles.name}
      >
        {name}
      </Text>
      {remark ? (
        <Text
          anyLanguage
          size={11}
          numberOfLines={1}
          color={unavailableText ? config.colors.warning : ZEZ_COLORS.muted}
        >
          {remark}
        </Text>
      ) : null}
      {sizes.length ? <SizeChips sizes={sizes} /> : null}
      <View style={styles.prices}>
        <Text
          latin
          size={13}
          weight="bold"
          color={isDiscounted ? '#C4281C' : ZEZ_COLORS.purple}
          numberOfLines={1}
        >
          {formatMenuPrice(discount.finalPrice, currency)}
        </Text>
        {oldPrice === null ? null : (
          <Text latin size={11} color={ZEZ_COLORS.muted} numberOfLines={1} style={styles.oldPrice}>
            {formatMenuPrice(oldPrice, currency)}
          </Text>
        )}
        {savings > 0 ? <Savings amount={formatMenuPrice(savings, currency)} /> : null}
      </View>
    </View>
  );
}

function Savings({ amount }: { amount: string }) {
  const text = useText();
  return (
    <View style={styles.savings}>
      <Text size={10} weight="semiBold" color={config.colors.success} numberOfLines={1}>
        {text('menuPage.youSave', undefined, { amount })}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { borderRadius: 14, borderWidth: 1.5, borderColor: 'transparent', margin: -1.5 },
  discounted: { borderColor: 'rgba(254, 211, 4, 0.9)' },
  unavailable: { opacity: 0.62 },
  picture: { borderRadius: 12, overflow: 'hidden' },
  button: { position: 'absolute', right: 0 },
  texts: { height: 92, paddingTop: 6, paddingBottom: 4, paddingHorizontal: 4 },
  name: { lineHeight: 17 },
  prices: { marginTop: 'auto', alignItems: 'flex-start' },
  oldPrice: { textDecorationLine: 'line-through', lineHeight: 14 },
  savings: {
    maxWidth: '100%',
    paddingHorizontal: 5,
    borderRadius: 6,
    backgroundColor: '#E7F6EC',
  },
});
