/*
 * Lays out a wrapping grid of pills: one for everything, one for the discounted products, then one
 * for each category. Nothing is stored here: which pill is marked follows from the selection
 * handed in, and a press only reports a partial selection to the parent. Touching a pill reports
 * that same partial selection to onPrefetch first, so the parent can start on it before the press
 * is complete.
 */
import { StyleSheet, View } from 'react-native';

import { getMenuCategoryThumbImageUris } from '@/catalogue/categories/menuCategories';
import { stripEmoji } from '@/catalogue/items/itemNames';
import type { MenuCategory, MenuItem } from '@/core/records/menuItem';
import { useLocale, useText } from '@/i18n/LocaleProvider';
import { Icon } from '@/kit/Icon';
import { Text } from '@/kit/Text';
import { config, ZEZ_COLORS } from '@/kit/theme';
import { Touchable } from '@/kit/Touchable';
import { useFrameSize } from '@/platform/useFrameSize';

import { StickyCategoryThumb } from './cards/StickyCategoryThumb';
import { isSameId, type Selection } from './useMenuBrowsing';

interface Props {
  categories: readonly MenuCategory[];
  /** They lend their picture to a category without one. */
  items: readonly MenuItem[];
  selection: Selection;
  onSelect: (selection: Partial<Selection>) => void;
  /** A finger is on it, and the press may follow. */
  onPrefetch: (selection: Partial<Selection>) => void;
}

/** The ways into the menu, three beside each other. */
export function CategoryGrid({ categories, items, selection, onSelect, onPrefetch }: Props) {
  const text = useText();
  const { locale } = useLocale();
  // The 52 is two gaps of 10 between three pills, and 16 of margin on either side. A frame of 412
  // gives (412 - 52) / 3 = 120 for each pill. MenuSkeleton does the same sum, so change both
  // together, or the pills change size when the menu arrives.
  const width = (useFrameSize().width - 52) / 3;
  const { categoryId, discounted } = selection;

  // Both handlers are built from one target, so a press can't ask for something other than what
  // was prefetched.
  const pill = (to: Partial<Selection>) => ({
    width,
    onPress: () => onSelect(to),
    onPressIn: () => onPrefetch(to),
  });
  return (
    <View role="radiogroup" aria-label={text('menuPage.categories')} style={styles.grid}>
      <Pill {...pill({})} label={text('menuPage.all')} active={!categoryId && !discounted}>
        <View style={styles.sign}>
          <Icon icon="material-symbols:apps-rounded" width={34} color={ZEZ_COLORS.purple} />
        </View>
      </Pill>
      <Pill
        {...pill({ discounted: true })}
        label={text('menuPage.discounts')}
        color={ZEZ_COLORS.danger}
        active={discounted}
      >
        <View style={[styles.sign, styles.offers]}>
          <Icon icon="material-symbols:sell-rounded" width={32} color={config.colors.red} />
        </View>
      </Pill>
      {categories.map((category) => {
        const label = stripEmoji(category.name[locale]);
        // Discounts go before the category: while they are shown no category is marked, even if
        // categoryId still holds one. Otherwise the radio group could show two choices at once.
        const active = !discounted && isSameId(category.id, categoryId);
        return (
          <Pill
            key={category.id}
            {...pill({ categoryId: category.id ?? null })}
            label={label}
            active={active}
          >
            <StickyCategoryThumb
              imageUris={getMenuCategoryThumbImageUris(category, items, locale)}
              icon={category.icon}
              label={label}
              active={active}
            />
          </Pill>
        );
      })}
    </View>
  );
}

interface PillProps {
  label: string;
  width: number;
  active: boolean;
  color?: string;
  onPress: () => void;
  onPressIn: () => void;
  children: React.ReactNode;
}

/**
 * An active pill has a purple label whatever color it was given. The color only replaces the
 * default while the pill isn't active, so the discounts label has the danger color until it is
 * chosen.
 */
function Pill({ label, width, active, color, onPress, onPressIn, children }: PillProps) {
  return (
    <Touchable
      role="radio"
      aria-checked={active}
      onPress={onPress}
      onPressIn={onPressIn}
      style={[styles.pill, { width }, active && styles.active]}
    >
      <Text
        anyLanguage
        fixed
        size={13}
        weight="semiBold"
        color={active ? ZEZ_COLORS.purple : (color ?? ZEZ_COLORS.text)}
        numberOfLines={2}
        style={styles.label}
      >
        {label}
      </Text>
      <View style={styles.thumb}>{children}</View>
    </Touchable>
  );
}

/**
 * A label keeps room for two lines of 18, hence 36, so that pictures start at the same height
 * below short and long names. Of the 134, that leaves 134 - 16 padding - 3 border - 6 gap - 36 =
 * 73 for the thumb.
 */
const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap: 10 },
  pill: {
    height: 134,
    padding: 8,
    gap: 6,
    borderWidth: 1.5,
    borderColor: ZEZ_COLORS.border,
    borderRadius: config.radius.medium,
    backgroundColor: ZEZ_COLORS.card,
  },
  active: { borderColor: ZEZ_COLORS.purple },
  label: { lineHeight: 18, minHeight: 36 },
  thumb: { flex: 1 },
  sign: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 12,
    backgroundColor: ZEZ_COLORS.softPurple,
  },
  offers: { backgroundColor: config.colors.dangerSoft },
});
