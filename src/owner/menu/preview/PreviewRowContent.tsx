/*
 * Draws a row made by listPreviewRows, choosing the layout by its kind. A category's card reports
 * its key through onOpen, while products, alone or two abreast, report themselves with their
 * category through onShow. It keeps no state, so the parent decides what a press leads to.
 */
import { StyleSheet, View } from 'react-native';

import { useLocale, useText } from '@/i18n/LocaleProvider';
import type { Currency } from '@/i18n/money';
import { Notice } from '@/kit/Notice';
import { SectionHead } from '@/kit/SectionHead';
import { Text } from '@/kit/Text';
import { ZEZ_COLORS } from '@/kit/theme';

import { countItems, NavCard } from '../items/MenuNavCards';
import type { OwnCategory, OwnItem } from '../records/ownMenu';
import { MenuPreviewCard } from './MenuPreviewCard';
import type { PreviewRow } from './previewRows';

interface Props {
  row: PreviewRow;
  currency: Currency;
  isFashion: boolean;
  /** Opens a category. */
  onOpen: (key: string) => void;
  onShow: (item: OwnItem, category: OwnCategory) => void;
}

/** A row of the menu's preview, whatever it holds. */
export function PreviewRowContent({ row, currency, isFashion, onOpen, onShow }: Props) {
  const text = useText();
  const { locale } = useLocale();
  // Shared by the single and the paired products. The press handler is new at each render, but the
  // card's comparison passes over it, so unchanged cards are not drawn again.
  const card = (item: OwnItem, category: OwnCategory) => (
    <MenuPreviewCard
      item={item}
      categoryName={category.name[locale]}
      currency={currency}
      isFashion={isFashion}
      onPress={() => onShow(item, category)}
    />
  );
  // There is no default, so a new kind of row needs a case here to be drawn.
  switch (row.kind) {
    case 'category-card':
      return (
        <NavCard
          name={row.category.name[locale]}
          about={countItems(text, row.category.items.length)}
          emoji={row.category.icon}
          icon="solar:folder-with-files-linear"
          color={ZEZ_COLORS.purple}
          ground={ZEZ_COLORS.softPurple}
          onPress={() => onOpen(row.category.key)}
        />
      );
    // The count covers visible items only, as toPreview has already taken out the hidden ones.
    case 'category':
      return (
        <SectionHead title={row.category.name[locale]}>
          <Text preset="caption">{countItems(text, row.category.items.length)}</Text>
        </SectionHead>
      );
    // Comes up only for a chosen category, since the view of all leaves out those without items.
    case 'empty-category':
      return (
        <Notice icon="solar:bag-4-linear" title={text('menuManagement.noVisibleItemsInCategory')} />
      );
    // Five products make rows of two, two and one. The empty view beside the last keeps it at half
    // the width instead of stretching across.
    case 'fashion-row':
      return (
        <View style={styles.pair}>
          {row.items.map((item) => (
            <View key={item.id} style={{ flex: 1 }}>
              {card(item, row.category)}
            </View>
          ))}
          {row.items.length === 1 ? <View style={{ flex: 1 }} /> : null}
        </View>
      );
    case 'item':
      return card(row.item, row.category);
  }
}

const styles = StyleSheet.create({
  pair: { flexDirection: 'row', gap: 12 },
});
