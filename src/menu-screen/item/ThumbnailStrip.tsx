/*
 * Shows the pictures of an item as a row of small buttons, with the current one framed. It keeps
 * no position itself: a press reports an index to ItemHero, whose rail scrolls and sends the new
 * index back down. With fewer than two pictures there is nothing to pick, so it draws either
 * placeholders for those still expected or nothing.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { getFashionVariantSummary } from '@/catalogue/fashion/fashionVariants';
import type { ProductPresentationType } from '@/catalogue/items/productPresentation';
import type { MenuGalleryImage } from '@/catalogue/pictures/galleries';
import type { MenuItem } from '@/core/records/menuItem';
import { useText } from '@/i18n/LocaleProvider';
import { ScrollRow } from '@/kit/ScrollRow';
import { Skeleton } from '@/kit/Skeleton';
import { config, ZEZ_COLORS } from '@/kit/theme';
import { Touchable } from '@/kit/Touchable';

import { SmartProductImage } from '../pictures/SmartProductImage';

interface Props {
  item: MenuItem;
  pages: MenuGalleryImage[];
  index: number;
  isPending: boolean;
  presentationType: ProductPresentationType;
  onPress: (index: number) => void;
  style: StyleProp<ViewStyle>;
}

/**
 * Shared by thumbnails and placeholders, so that the row keeps its height when the real pictures
 * come.
 */
const SIZE = 56;

/** All pictures of an item, small. */
export function ThumbnailStrip({
  item,
  pages,
  index,
  isPending,
  presentationType,
  onPress,
  style,
}: Props) {
  const text = useText();
  if (pages.length < 2) {
    // A list shows one picture of a garment; its record brings one of each colour. Their place is
    // kept, so that nothing moves then.
    const expected = isPending ? getFashionVariantSummary(item).colors.length : 0;
    // Also covers a finished load, for which expected is 0. Otherwise at most five places are
    // drawn: three colours give three, seven give five.
    if (expected < 2) return null;
    return (
      <View style={[styles.strip, styles.expected, style]}>
        {Array.from({ length: Math.min(expected, 5) }, (_, i) => (
          <Skeleton key={i} width={SIZE} height={SIZE} radius={config.radius.small} />
        ))}
      </View>
    );
  }
  return (
    <View style={[styles.strip, style]}>
      <ScrollRow shown={index}>
        {pages.map((page, i) => (
          <Touchable
            key={`${page.id}-${page.uri}`}
            label={`${text('menuPage.picture')} ${i + 1}`}
            role="radio"
            aria-checked={i === index}
            onPress={() => onPress(i)}
            style={[styles.thumbnail, i === index && styles.current]}
          >
            <SmartProductImage
              uri={page.thumbnailUri}
              mode="thumbnail"
              presentationType={presentationType}
            />
          </Touchable>
        ))}
      </ScrollRow>
    </View>
  );
}

/**
 * Each thumbnail has a transparent border of 3, and the current one only changes its colour. A
 * border added just there would shrink the picture inside it at each turn of the page.
 */
const styles = StyleSheet.create({
  strip: { paddingTop: 10 },
  expected: { flexDirection: 'row', gap: 8, paddingHorizontal: 16, overflow: 'hidden' },
  thumbnail: {
    width: SIZE,
    height: SIZE,
    overflow: 'hidden',
    borderRadius: config.radius.small,
    borderWidth: 3,
    borderColor: 'transparent',
  },
  current: { borderColor: ZEZ_COLORS.yellow },
});
