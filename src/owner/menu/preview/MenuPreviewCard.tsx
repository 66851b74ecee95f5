/*
 * Draws one product of the preview in either of two layouts: a row with a thumbnail, or for
 * clothes a tall card with colour dots over its picture. Both share the name and price worked out
 * before the choice, and the whole card takes the press. It is memoised with a comparison of its
 * own, so it draws again only for a change in the compared props, the language or the texts.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { getItemPictures } from '@/catalogue/pictures/galleries';
import { useLocale, useText } from '@/i18n/LocaleProvider';
import { type Currency, formatMoney } from '@/i18n/money';
import { Photo } from '@/kit/Photo';
import { Row } from '@/kit/Row';
import { Text } from '@/kit/Text';
import { config, ZEZ_COLORS } from '@/kit/theme';
import { Touchable } from '@/kit/Touchable';

import type { OwnItem } from '../records/ownMenu';
import { ColorDot } from '../variants/ColorDot';
import { getPreviewVariantColors } from './previewTexts';

interface Props {
  item: OwnItem;
  categoryName: string;
  currency: Currency;
  isFashion: boolean;
  /**
   * Left out of the comparison at the end, because a list passes a new function at each render.
   * The card keeps the one from its last draw, so what the function captures should change only
   * together with the compared props.
   */
  onPress: () => void;
}

/** A product, as customers see it in a list; clothes with a large picture and their colours. */
export const MenuPreviewCard = memo(
  function MenuPreviewCard({ item, categoryName, currency, isFashion, onPress }: Props) {
    const text = useText();
    const { locale } = useLocale();
    // An empty name falls back as well as a missing one, hence || here.
    const name = item.name[locale] || text('menuManagement.product');
    const { card, thumbnail } = getItemPictures(item);
    // A final price of 0 is shown as 0, since ?? passes over only null and undefined.
    const price = (
      <Row>
        <Text latin size={14} weight="bold" color={ZEZ_COLORS.purple}>
          {formatMoney(item.final_price ?? item.price, currency)}
        </Text>
      </Row>
    );
    if (!isFashion) {
      return (
        <Touchable onPress={onPress} style={[styles.card, styles.row]}>
          <Photo source={thumbnail} icon="solar:bag-4-linear" style={styles.thumbnail} />
          <View style={{ flex: 1 }}>
            <Text anyLanguage weight="semiBold" numberOfLines={1}>
              {name}
            </Text>
            <Text anyLanguage preset="caption" numberOfLines={1}>
              {categoryName}
            </Text>
            {price}
          </View>
        </Touchable>
      );
    }
    // Of the up to eight colours that come back, five get a dot: with seven, the last two are not
    // drawn. The colours are unique, so each can be the key of its dot.
    return (
      <Touchable onPress={onPress} style={styles.card}>
        <Photo source={card} icon="solar:bag-4-linear" style={styles.portrait}>
          <View style={styles.colors}>
            {getPreviewVariantColors(item)
              .slice(0, 5)
              .map((color) => (
                <ColorDot key={color} color={color} />
              ))}
          </View>
        </Photo>
        <View style={{ padding: 10 }}>
          <Text anyLanguage size={14} weight="semiBold" numberOfLines={2}>
            {name}
          </Text>
          {price}
        </View>
      </Touchable>
    );
  },
  (before, after) =>
    before.item === after.item &&
    before.categoryName === after.categoryName &&
    before.currency === after.currency &&
    before.isFashion === after.isFashion,
);

/**
 * The hidden overflow cuts the picture to the card's round corners. An aspect ratio of 0.78 makes
 * a picture 195 wide 250 high.
 */
const styles = StyleSheet.create({
  card: {
    overflow: 'hidden',
    borderWidth: 1,
    borderRadius: config.radius.medium,
    borderColor: ZEZ_COLORS.border,
    backgroundColor: ZEZ_COLORS.card,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 12 },
  thumbnail: { width: 54, height: 54, borderRadius: config.radius.small },
  portrait: { width: '100%', aspectRatio: 0.78 },
  colors: { position: 'absolute', bottom: 8, start: 8, flexDirection: 'row', gap: 4 },
});
