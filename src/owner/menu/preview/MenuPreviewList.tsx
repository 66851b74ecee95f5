/*
 * Shows an owner's menu as one scrolling list that can be narrowed to a category. toPreview drops
 * the hidden items, listPreviewRows turns the rest into flat rows, and PreviewRowContent draws
 * them. A press on a category's card or chip stores its key, from which the next render finds the
 * category and builds the rows anew. A press on a product stores it with its category, which opens
 * the sheet. Adding, editing and refreshing are left to the callbacks in the props.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { getMenuBannerSource, getMenuImageUri } from '@/catalogue/pictures/imageAddresses';
import { sourceOf } from '@/core/api/values';
import { useLocale, useText } from '@/i18n/LocaleProvider';
import { Chip } from '@/kit/Chip';
import { IconButton } from '@/kit/IconButton';
import { Notice } from '@/kit/Notice';
import { Photo } from '@/kit/Photo';
import { FlatList } from '@/kit/scrolling';
import { ScrollRow } from '@/kit/ScrollRow';
import { SectionHead } from '@/kit/SectionHead';
import { Text } from '@/kit/Text';
import { config, ZEZ_COLORS } from '@/kit/theme';

import type { OwnBusiness } from '../../ownBusiness';
import type { OwnCategory, OwnItem, OwnMenu } from '../records/ownMenu';
import { MenuPreviewSheet } from './MenuPreviewSheet';
import { PreviewRowContent } from './PreviewRowContent';
import { listPreviewRows, toPreview, type PreviewRow } from './previewRows';

interface Props {
  menu: OwnMenu;
  business: OwnBusiness;
  isFashion: boolean;
  refreshing: boolean;
  onRefresh: () => void;
  /**
   * Passed on to the sheet, which calls it from its edit button; the list itself offers no
   * editing.
   */
  onEditItem: (item: OwnItem) => void;
  onAddItem: () => void;
}

/**
 * The pair as it was when pressed. A refresh of the menu does not replace it, so an open sheet
 * keeps showing the earlier item until it is closed.
 */
interface Shown {
  item: OwnItem;
  category: OwnCategory;
}

/** The menu as customers see it, to look at only. */
export function MenuPreviewList({
  menu,
  business,
  isFashion,
  refreshing,
  onRefresh,
  onEditItem,
  onAddItem,
}: Props) {
  const text = useText();
  const { locale } = useLocale();
  const list = useRef<FlatList<PreviewRow>>(null);
  // A key and not the category itself, because toPreview builds new category objects at each
  // render and a stored one would go stale. Undefined stands for all categories.
  const [selectedKey, setSelectedKey] = useState<string>();
  const [shown, setShown] = useState<Shown | null>(null);
  // A category whose items are all hidden stays in this list with no items, so it still has a
  // chip.
  const categories = toPreview(menu.categories);
  // When a refresh has removed the chosen category, nothing is found and the list falls back to
  // all of them, with the first chip selected.
  const selected = categories.find(({ key }) => key === selectedKey);

  // Called without a key to show all. The scroll waits for the next frame, which gives the new
  // rows time to render, and by then the list may be gone, hence the question mark.
  function select(key?: string) {
    setSelectedKey(key);
    requestAnimationFrame(() => list.current?.scrollToOffset({ offset: 0, animated: true }));
  }

  // Built before the branch below because both outcomes show it: an empty menu can be refreshed
  // too.
  const head = (
    <SectionHead icon="solar:eye-linear" title={text('menuManagement.menuPreview')}>
      <IconButton
        icon="solar:refresh-linear"
        label={text('menuManagement.refresh')}
        busy={refreshing}
        onPress={onRefresh}
      />
    </SectionHead>
  );
  // Two cases end here. Without categories there is no button to add an item; with two categories
  // of three hidden items each, the notice speaks of hidden items and offers the button. This
  // return has to stay below the hooks, which React needs in the same order at each render.
  if (!categories.some(({ items }) => items.length)) {
    const isEmpty = !categories.length;
    return (
      <View style={{ paddingHorizontal: 16 }}>
        {head}
        <Notice
          icon="solar:bag-4-linear"
          title={text(isEmpty ? 'menuManagement.noCategories' : 'menuManagement.noVisibleItems')}
          text={text(isEmpty ? 'menuManagement.noCategoriesHint' : 'menuManagement.hiddenExcluded')}
          button={
            isEmpty ? undefined : { text: text('menuManagement.addItem'), onPress: onAddItem }
          }
        />
      </View>
    );
  }

  // The header belongs to the list and scrolls away with the rows. The negative margin around the
  // chips undoes the list's side padding of 16, so that they run from edge to edge. The sheet
  // stands beside the list and stays mounted while closed.
  return (
    <>
      <FlatList
        ref={list}
        data={listPreviewRows(categories, selected, isFashion)}
        keyExtractor={({ key }) => key}
        renderItem={({ item: row }) => (
          <PreviewRowContent
            row={row}
            currency={menu.currency}
            isFashion={isFashion}
            onOpen={select}
            onShow={(item, category) => setShown({ item, category })}
          />
        )}
        initialNumToRender={10}
        maxToRenderPerBatch={10}
        windowSize={5}
        contentContainerStyle={styles.list}
        ListHeaderComponent={
          <View style={{ gap: 12 }}>
            {head}
            <Banner menu={menu} business={business} />
            <View
              role="radiogroup"
              aria-label={text('menuManagement.categories')}
              style={{ marginHorizontal: -16 }}
            >
              <ScrollRow>
                <Chip
                  text={text('menuManagement.all')}
                  selected={!selected}
                  onPress={() => select()}
                />
                {categories.map(({ key, name }) => (
                  <Chip
                    key={key}
                    text={name[locale]}
                    selected={key === selected?.key}
                    onPress={() => select(key)}
                  />
                ))}
              </ScrollRow>
            </View>
            {selected ? null : (
              <Text preset="label">
                {text(
                  isFashion
                    ? 'menuManagement.allVisibleProducts'
                    : 'menuManagement.browseByCategory',
                )}
              </Text>
            )}
          </View>
        }
      />
      <MenuPreviewSheet
        shown={shown}
        currency={menu.currency}
        isFashion={isFashion}
        onClose={() => setShown(null)}
        onEdit={onEditItem}
      />
    </>
  );
}

/**
 * The menu's own banner comes first, and a picture from the business's record is looked up only
 * when that is null or undefined.
 */
function Banner({ menu, business }: { menu: OwnMenu; business: OwnBusiness }) {
  const text = useText();
  const { locale } = useLocale();
  const banner = menu.banner ?? getMenuImageUri(getMenuBannerSource(sourceOf(business), null));
  return (
    <Photo source={banner} icon="solar:shop-linear" style={styles.banner}>
      <View style={styles.bannerTexts}>
        <Text anyLanguage weight="bold" color={ZEZ_COLORS.card} numberOfLines={1}>
          {business.name[locale] || text('menuManagement.menuPreview')}
        </Text>
        <Text size={12} color={ZEZ_COLORS.card}>
          {text('menuManagement.customerPreview')}
        </Text>
      </View>
    </Photo>
  );
}

/**
 * The texts lie across the foot of the picture, on a veil that sets them off from it.
 */
const styles = StyleSheet.create({
  list: { gap: 10, paddingHorizontal: 16, paddingBottom: 24 },
  banner: { height: 124, borderRadius: config.radius.large },
  bannerTexts: {
    position: 'absolute',
    bottom: 0,
    start: 0,
    end: 0,
    paddingHorizontal: 14,
    paddingVertical: 8,
    backgroundColor: config.colors.veil,
  },
});
