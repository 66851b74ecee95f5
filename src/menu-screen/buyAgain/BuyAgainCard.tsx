/*
 * Draws one earlier ordered item as a narrow card with picture, name, price and order count.
 * getCardContent turns the item into what is shown in the current locale, and its isAvailable and
 * hasChoices decide how the card looks and what its button does. The button lies beside the
 * touchable card, not inside it, so each has its own press.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import type { BuyAgainItem } from '@/catalogue/buy-again/buyAgainItems';
import { formatBuyAgainCount } from '@/catalogue/buy-again/buyAgainItems';
import type { MenuItem } from '@/core/records/menuItem';
import { useLocale, useText } from '@/i18n/LocaleProvider';
import type { Currency } from '@/i18n/money';
import { Text } from '@/kit/Text';
import { config, ZEZ_COLORS } from '@/kit/theme';
import { Touchable } from '@/kit/Touchable';

import { AddButton } from '../cards/AddButton';
import { getCardContent } from '../cards/cardContent';
import { CardPrice } from '../cards/CardPrice';
import { PictureVeil } from '../cards/PictureVeil';
import { SmartProductImage } from '../pictures/SmartProductImage';

interface Props {
  item: BuyAgainItem;
  currency: Currency;
  onItemPress: (item: MenuItem) => void;
  /**
   * Called only for an item without choices. One with choices goes to onItemPress from the button
   * too, since something must be chosen first.
   */
  onAdd: (item: MenuItem) => void;
}

/**
 * The rail's item width and the skeleton's boxes use this as well, so a change here moves all
 * three together.
 */
export const BUY_AGAIN_CARD = { width: 144, minHeight: 220 };

/**
 * memo skips a redraw only while item, currency and both callbacks stay the same references; a
 * handler made anew at each render of the parent would undo it.
 */
export const BuyAgainCard = memo(function BuyAgainCard({
  item,
  currency,
  onItemPress,
  onAdd,
}: Props) {
  const { locale } = useLocale();
  const { name, picture, isAvailable, unavailableText, hasChoices, discount } = getCardContent(
    item,
    locale,
  );
  const count = formatBuyAgainCount(item.times_ordered, useText());
  return (
    <View style={BUY_AGAIN_CARD}>
      <Touchable onPress={() => onItemPress(item)} style={styles.card}>
        <SmartProductImage mode="buyAgain" uri={picture} radius={12} style={styles.picture}>
          {isAvailable ? null : <PictureVeil radius={12} />}
        </SmartProductImage>
        <Text
          anyLanguage
          size={13}
          weight="medium"
          color={isAvailable ? undefined : ZEZ_COLORS.muted}
          numberOfLines={unavailableText ? 1 : 2}
          style={[styles.name, !unavailableText && styles.twoLines]}
        >
          {name}
        </Text>
        {unavailableText ? (
          <Text size={11} color={config.colors.warning} numberOfLines={1}>
            {unavailableText}
          </Text>
        ) : null}
        <CardPrice amount={discount.finalPrice} currency={currency} />
        {count ? (
          <Text size={10} weight="semiBold" numberOfLines={1} style={styles.count}>
            {count}
          </Text>
        ) : null}
      </Touchable>
      <AddButton
        name={name}
        hasChoices={hasChoices}
        isAvailable={isAvailable}
        style={styles.button}
        onPress={() => (hasChoices ? onItemPress(item) : onAdd(item))}
      />
    </View>
  );
});

/**
 * The button's top of 130 - 44 = 86 puts the lower edge of its 44 high target on the lower edge of
 * the picture. Two name lines of 18 make the 36 of twoLines, so a short name leaves the price at
 * the same height. Change these numbers together.
 */
const styles = StyleSheet.create({
  card: { flex: 1, gap: 4 },
  picture: { height: 130, marginBottom: 4 },
  button: { position: 'absolute', top: 130 - 44, right: 0 },
  name: { lineHeight: 18 },
  twoLines: { minHeight: 36 },
  count: {
    alignSelf: 'flex-start',
    paddingHorizontal: 6,
    borderRadius: 8,
    overflow: 'hidden',
    backgroundColor: ZEZ_COLORS.softYellow,
  },
});
