/*
 * Lays a badge over an item's picture that gives the reduction as a percentage when there is one,
 * and a general word otherwise.
 */
import { StyleSheet, View } from 'react-native';

import type { MenuItem } from '@/core/records/menuItem';
import { useText } from '@/i18n/LocaleProvider';
import { Icon } from '@/kit/Icon';
import { Text } from '@/kit/Text';
import { config, ZEZ_COLORS } from '@/kit/theme';

/** What an item is reduced by, on its picture. */
export function DiscountBadge({ item }: { item: MenuItem }) {
  const text = useText();
  // Falls back only when discount_percent is null or undefined; a 0 is kept and leads to the word.
  const percent = item.discount_percent ?? item.discount_value;
  // A missing percent compares as false. So 20 gives "-20%", while a fixed discount gives the
  // word, whatever its number.
  const isPercent = item.discount_type !== 'fixed' && percent! > 0;
  return (
    <View style={styles.badge}>
      <Icon icon="solar:fire-bold" width={16} color={ZEZ_COLORS.deepPurple} />
      <Text size={14} weight="bold" color={ZEZ_COLORS.deepPurple} latin={isPercent}>
        {isPercent ? `-${percent}%` : text('menuPage.discount')}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  badge: {
    position: 'absolute',
    top: 12,
    start: 16,
    ...config.row,
    gap: 4,
    paddingHorizontal: 12,
    paddingVertical: 5,
    borderRadius: config.radius.round,
    backgroundColor: ZEZ_COLORS.yellow,
  },
});
