/*
 * Draws one category as a pressable tile, and placeholders that reuse the tile's own styles so
 * that the layout holds still when the real ones arrive. The tile keeps no state: it hands its
 * category back to the callbacks and takes the name and the number format from the current
 * language. It is memoised, so it renders again only when a prop or the language context changes.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { AgeBadge } from '@/core/chrome/AgeBadge';
import type { BusinessCategory } from '@/core/records/business';
import { useLocale, useText } from '@/i18n/LocaleProvider';
import { formatNumber } from '@/i18n/numbers';
import { Icon } from '@/kit/Icon';
import { Row } from '@/kit/Row';
import { Skeleton } from '@/kit/Skeleton';
import { Text } from '@/kit/Text';
import { config, ZEZ_COLORS } from '@/kit/theme';
import { Touchable } from '@/kit/Touchable';

import { RetriedPicture } from '../pictures/RetriedPicture';

interface Props {
  category: BusinessCategory;
  /**
   * Receives the category itself, so one function can serve a whole list of tiles without being
   * wrapped for each.
   */
  onPress: (category: BusinessCategory) => void;
  /**
   * Can be left out where nothing is prepared ahead of the press.
   */
  onPressIn?: (category: BusinessCategory) => void;
}

/** A category with its picture and the number of its businesses; two stand beside each other. */
export const CategoryTile = memo(function CategoryTile({ category, onPress, onPressIn }: Props) {
  const text = useText();
  const { locale } = useLocale();
  // The count is shown as a lower bound: 12 is formatted for the language and followed by a plus
  // sign.
  const { name, icon, business_count: count, is_for_adults } = category;
  return (
    <Touchable
      onPressIn={() => onPressIn?.(category)}
      onPress={() => onPress(category)}
      style={styles.tile}
    >
      <RetriedPicture
        source={icon}
        icon="solar:compass-linear"
        fit="contain"
        style={styles.picture}
      />
      <View style={styles.name}>
        <Text size={13} weight="bold" align="center" numberOfLines={2} style={styles.words}>
          {name[locale]}
        </Text>
      </View>
      <Row gap={4}>
        <Icon icon="solar:verified-check-linear" width={14} color={ZEZ_COLORS.purple} />
        <Text preset="caption" size={11} numberOfLines={1}>
          {text('categories.businesses', undefined, { count: `${formatNumber(count)}+` })}
        </Text>
      </Row>
      {is_for_adults ? <AgeBadge style={styles.age} /> : null}
    </Touchable>
  );
});

/** Stands in for some tiles while they are loading. */
export const CategoryTileSkeletons = ({ count }: { count: number }) =>
  Array.from({ length: count }, (_, i) => (
    <View key={i} style={styles.tile} aria-hidden>
      <View style={styles.picture} />
      <View style={[styles.name, { gap: 6 }]}>
        <Skeleton width={80} height={10} />
        <Skeleton width={56} height={8} />
      </View>
    </View>
  ));

/**
 * The name's minimum height of 36 is two lines of 18, so it has to change together with lineHeight
 * or the number of lines. The age badge is positioned absolutely and takes no room from the
 * content; "end" puts it on the side where the text direction ends.
 */
const styles = StyleSheet.create({
  tile: {
    width: '48%',
    alignItems: 'center',
    gap: 4,
    padding: 8,
    paddingBottom: 10,
    borderRadius: config.radius.medium,
    borderWidth: 1,
    borderColor: ZEZ_COLORS.border,
    backgroundColor: ZEZ_COLORS.background,
  },
  picture: {
    width: '100%',
    aspectRatio: 16 / 9,
    borderRadius: config.radius.small,
    backgroundColor: ZEZ_COLORS.softPurple,
  },
  // Names of one line and of two take the same room.
  name: { minHeight: 36, alignItems: 'center', justifyContent: 'center' },
  words: { lineHeight: 18 },
  age: { position: 'absolute', top: 6, end: 6 },
});
