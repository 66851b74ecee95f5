/*
 * Draws one product as a picture with its name and price below, and reports a press with the item
 * itself.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { getMenuItemCardImageUri } from '@/catalogue/imageAddresses';
import { getName, stripEmoji } from '@/catalogue/itemNames';
import { formatMenuPrice, type MenuCurrency } from '@/catalogue/prices';
import type { MenuItem } from '@/core/records/menuItem';
import { useLocale } from '@/i18n/LocaleProvider';
import { Photo } from '@/kit/Photo';
import { Text } from '@/kit/Text';
import { Touchable } from '@/kit/Touchable';

interface Props {
  item: MenuItem;
  currency: MenuCurrency;
  onItemClick: (item: MenuItem) => void;
}

/**
 * Because of memo, a card is drawn anew only when a prop or the locale changes. The item goes
 * along with the press, so one stable onItemClick can serve many cards; a new function on each
 * render would undo this.
 */
export const MenuItemCard = memo(function MenuItemCard({ item, currency, onItemClick }: Props) {
  const { locale } = useLocale();
  return (
    <Touchable onPress={() => onItemClick(item)} style={styles.card}>
      <Photo source={getMenuItemCardImageUri(item)} style={styles.picture} />
      <View style={styles.texts}>
        <Text anyLanguage size={13} numberOfLines={2}>
          {stripEmoji(getName(item, locale))}
        </Text>
        <Text latin size={13} weight="bold">
          {formatMenuPrice(item.final_price ?? item.price, currency)}
        </Text>
      </View>
    </Touchable>
  );
});

/**
 * Both heights are fixed, 140 + 92 = 232, so a short name makes no shorter card.
 */
const styles = StyleSheet.create({
  card: { flex: 1 },
  picture: { height: 140, borderRadius: 12 },
  texts: { height: 92, paddingTop: 8 },
});
