/*
 * Draws the cards that lead one level down in the menu, to a category or to a part of one. Both
 * kinds wrap NavCard, which knows nothing of menus and lays out a name, a line about the contents,
 * a sign and an arrow. The wrappers choose words and colours, count through the two helpers, and
 * turn a press into onOpen with the key.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { useLocale, useText } from '@/i18n/LocaleProvider';
import type { TextLookup } from '@/i18n/i18n';
import { ForwardArrow } from '@/kit/Arrows';
import { Icon } from '@/kit/Icon';
import { Text } from '@/kit/Text';
import { config, ZEZ_COLORS } from '@/kit/theme';
import { Touchable } from '@/kit/Touchable';

import type { OwnCategory, OwnSubCategory } from '../records/ownMenu';

interface CategoryProps {
  category: OwnCategory;
  /**
   * Gets the key and not the record, because ItemsTab keeps the open place as keys.
   */
  onOpen: (key: string) => void;
}

/** Leads to the items of a category. */
export const MenuCategoryNavCard = memo(function MenuCategoryNavCard({
  category,
  onOpen,
}: CategoryProps) {
  const text = useText();
  const { locale } = useLocale();
  const { name, icon, items, sub_categories } = category;
  // The empty text for no parts is filtered out before joining, so that no dot is left over: 12
  // items and 2 parts give two texts with a dot between, 12 items and no parts just the first.
  return (
    <NavCard
      name={name[locale] || text('menuManagement.itemCategory')}
      about={[countItems(text, items.length), countSubCategories(text, sub_categories.length)]
        .filter(Boolean)
        .join(' · ')}
      emoji={icon}
      icon="solar:folder-with-files-linear"
      color={ZEZ_COLORS.purple}
      ground={ZEZ_COLORS.softPurple}
      onPress={() => onOpen(category.key)}
    />
  );
});

interface SubCategoryProps {
  subCategory: OwnSubCategory;
  /**
   * Comes from listMenuEntries and counts what is in the part, whether or not the search finds it.
   */
  itemCount: number;
  onOpen: (key: string) => void;
}

/** Leads to the items of a part of a category. */
export const MenuSubCategoryNavCard = memo(function MenuSubCategoryNavCard({
  subCategory: { key, name, icon },
  itemCount,
  onOpen,
}: SubCategoryProps) {
  const text = useText();
  const { locale } = useLocale();
  return (
    <NavCard
      name={name[locale] || text('menuManagement.subCategory')}
      about={countItems(text, itemCount)}
      emoji={icon}
      icon="solar:tag-price-linear"
      color={config.colors.warning}
      ground={ZEZ_COLORS.softYellow}
      onPress={() => onOpen(key)}
    />
  );
});

/**
 * One has a text of its own; any other count, 0 too, is put into the general one.
 */
export const countItems = (text: TextLookup, count: number) =>
  count === 1 ? text('menuManagement.oneItem') : text('menuManagement.itemCount', '', { count });

/** Nothing without any. */
export function countSubCategories(text: TextLookup, count = 0) {
  // Catches 0 as well as a count that was left out.
  if (!count) return '';
  return count === 1
    ? text('menuManagement.oneSubCategory')
    : text('menuManagement.subCategoryCount', '', { count });
}

interface Props {
  name: string;
  about: string;
  /** Takes the icon's place. */
  emoji: string;
  /**
   * Drawn only when `emoji` is empty. `color` tints this icon and has no effect on an emoji.
   */
  icon: string;
  color: string;
  ground: string;
  onPress: () => void;
}

/** A card that leads to what it names. */
export const NavCard = ({ name, about, emoji, icon, color, ground, onPress }: Props) => (
  <Touchable onPress={onPress} style={styles.card}>
    <View style={[styles.sign, { backgroundColor: ground }]}>
      {emoji ? <Text size={22}>{emoji}</Text> : <Icon icon={icon} width={22} color={color} />}
    </View>
    <View style={{ flex: 1 }}>
      <Text anyLanguage weight="semiBold" numberOfLines={1}>
        {name}
      </Text>
      <Text preset="caption">{about}</Text>
    </View>
    <ForwardArrow color={ZEZ_COLORS.muted} />
  </Touchable>
);

/**
 * A least height, not a fixed one: the cards stand in the grid's footer and may grow with larger
 * letters. The sign is round because 23 is half of 46.
 */
const styles = StyleSheet.create({
  card: {
    ...config.row,
    gap: 12,
    minHeight: 72,
    paddingHorizontal: 14,
    borderWidth: 1,
    borderRadius: config.radius.medium,
    borderColor: ZEZ_COLORS.border,
    backgroundColor: ZEZ_COLORS.card,
  },
  sign: { width: 46, height: 46, borderRadius: 23, alignItems: 'center', justifyContent: 'center' },
});
