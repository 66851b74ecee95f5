/*
 * Shows an item's pictures as pages to swipe, with a counter and a strip of thumbnails. The rail
 * owns the position: a swipe reports its index, and a thumbnail only asks the rail to scroll, so
 * counter and strip follow the same number. All pages share one height, worked out from the
 * current picture and the width of the frame. When the full record replaces the item, the pages
 * are matched by key to those of the opening, so that pictures already on screen don't flicker.
 */
import { useRef, useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import type { ProductPresentationType } from '@/catalogue/items/productPresentation';
import { getDetailPictures, type MenuGalleryImage } from '@/catalogue/pictures/galleries';
import type { MenuItem } from '@/core/records/menuItem';
import { useText } from '@/i18n/LocaleProvider';
import { Rail, type RailHandle } from '@/kit/Rail';
import { Text } from '@/kit/Text';
import { config, ZEZ_COLORS } from '@/kit/theme';
import { useFrameSize } from '@/platform/useFrameSize';

import { ProgressiveDetailImage } from '../pictures/ProgressiveDetailImage';
import { ThumbnailStrip } from './ThumbnailStrip';
import { useHeroHeight } from './useHeroHeight';

interface Props {
  item: MenuItem;
  /** More pictures may come with the full record. */
  isPending: boolean;
  presentationType: ProductPresentationType;
  /** How far the card below reaches over the pictures. */
  overlap: number;
  /** Drawn over the pictures. */
  children: ReactNode;
}

/** The pictures of an item to turn over, the large one in the shape of its picture. */
export function ItemHero({ item, isPending, presentationType, overlap, children }: Props) {
  const text = useText();
  const { width } = useFrameSize();
  const rail = useRef<RailHandle>(null);
  const [index, setIndex] = useState(0);
  const images = getDetailPictures(item);
  // Keeps the pictures of the first render for as long as this component lives, and has no setter
  // on purpose of use: nothing may replace them. ItemSheetContent is keyed by the item's id, so
  // another item starts with its own.
  const [atOpening] = useState(images);
  // A page that was there at the opening keeps its old cardUri under its new detailUri. One that
  // came later finds no match and uses its own.
  const pages = images.map((image, position) => ({
    ...image,
    key: keyOf(image, position),
    // When the full record names other addresses, a page goes on showing what it shows.
    first: (atOpening.find((old, i) => keyOf(old, i) === keyOf(image, position)) ?? image).cardUri,
  }));
  // Has to stand above the early return, as hooks must run in the same order on each render. If
  // the list gets shorter than index, the first page gives the shape; with no pages at all the
  // hook is given undefined.
  const { height, isSettled, learnRatio } = useHeroHeight(pages[index] ?? pages[0], width);

  if (!pages.length) return null;
  return (
    <View>
      <Rail
        ref={rail}
        items={pages}
        keyOf={(page) => page.key}
        itemWidth={width}
        gap={0}
        inset={0}
        snap="page"
        onIndexChange={setIndex}
        renderItem={(page, position) => (
          <View
            role="img"
            aria-label={`${text('menuPage.picture')} ${position + 1}`}
            tabIndex={0}
            style={{ height }}
          >
            <ProgressiveDetailImage
              fallbackUri={page.first}
              detailUri={page.detailUri}
              enableDetail={isSettled}
              presentationType={presentationType}
              onImageLoad={learnRatio}
            />
          </View>
        )}
      />
      {children}
      {pages.length > 1 ? (
        <View style={[styles.counter, { top: height - overlap - 38 }]}>
          <Text latin size={12} weight="semiBold" color={ZEZ_COLORS.card}>
            {`${index + 1}/${pages.length}`}
          </Text>
        </View>
      ) : null}
      <ThumbnailStrip
        item={item}
        pages={pages}
        index={index}
        isPending={isPending}
        presentationType={presentationType}
        onPress={(page) => rail.current?.scrollTo(page)}
        style={{ paddingBottom: 10 + overlap }}
      />
    </View>
  );
}

/**
 * The main picture keeps its key even if the full record gives it another id. Others go by id, and
 * without one by place: the third picture becomes 'gallery-2'.
 */
const keyOf = (image: MenuGalleryImage, position: number) =>
  image.is_primary ? 'primary' : String(image.id || `gallery-${position}`);

/**
 * The counter's top is set where it is drawn, as it depends on the height: at 300 with an overlap
 * of 24 it is 300 - 24 - 38 = 238, clear of the card.
 */
const styles = StyleSheet.create({
  counter: {
    position: 'absolute',
    end: 16,
    paddingHorizontal: 10,
    paddingVertical: 4,
    borderRadius: config.radius.round,
    backgroundColor: config.colors.veil,
  },
});
