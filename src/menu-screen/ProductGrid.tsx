import { useImperativeHandle, useRef, useState, type ReactElement, type Ref } from 'react';

import { prefetchMenuImagesNearViewport } from '@/catalogue/pictures/imagePrefetch';
import type { MenuItem } from '@/core/records/menuItem';
import type { Id } from '@/core/records/serverRecord';
import { ZEZ_COLORS } from '@/kit/theme';
import { closedBox } from '@/platform/closedBox';
import { useFrameSize } from '@/platform/useFrameSize';

import {
  CARD_DISTANCE,
  getCardSize,
  PATTERNED_COLUMN_OFFSETS,
  PRODUCT_GRID_COLUMNS,
  PRODUCT_GRID_GAP,
} from './cards/cardSize';
import { MenuItemCard, type CardMenu } from './cards/MenuItemCard';
import { VirtualGrid, type VirtualGridHandle } from './VirtualGrid';

export interface ProductGridHandle {
  scrollToTop: () => void;
  /** Keeps the button of a product free, and the finger that is on it from what appears there. */
  keepInReach: (itemId?: Id) => void;
}

/** Of the message that something was added, which lies above all else at the foot for a moment. */
const MESSAGE_HEIGHT = 68;

interface Props {
  ref?: Ref<ProductGridHandle>;
  items: MenuItem[];
  /** The same one for as long as nothing changes in it, or all cards are drawn anew. */
  menu: CardMenu;
  header: ReactElement;
  footer: ReactElement | null;
  footRoom: number;
  onEndReached: () => void;
}

/** The products of a menu, three beside each other, below all else that the screen shows. */
export function ProductGrid({ ref, items, menu, footRoom, ...rest }: Props) {
  const inset = menu.isFashion ? 12 : 16;
  const { width, imageHeight, height } = getCardSize(useFrameSize().width, inset);
  const [prefetchedUris] = useState(() => new Set<string>());
  const grid = useRef<VirtualGridHandle>(null);
  useImperativeHandle(ref, () => ({
    scrollToTop: () => grid.current?.scrollToTop(),
    keepInReach(itemId) {
      const index = items.findIndex(({ id }) => id === itemId);
      if (index >= 0) grid.current?.raise(index, imageHeight + MESSAGE_HEIGHT);
    },
  }));
  return (
    <VirtualGrid
      {...rest}
      ref={grid}
      items={items}
      // Who scrolls on quickly finds the next pictures there before their cards are drawn.
      onDrawn={(index) =>
        prefetchMenuImagesNearViewport({ items, viewableItems: [{ index }], prefetchedUris })
      }
      columns={PRODUCT_GRID_COLUMNS}
      rowHeight={height + CARD_DISTANCE}
      background={ZEZ_COLORS.background}
      footRoom={footRoom + (menu.isFashion ? PATTERNED_COLUMN_OFFSETS.at(-1)! : 0)}
      renderItem={(item, column, place) => (
        <MenuItemCard
          item={item}
          {...menu}
          imageHeight={imageHeight}
          style={[
            place,
            closedBox,
            { width, height, start: inset + column * (width + PRODUCT_GRID_GAP) },
            menu.isFashion && { marginTop: PATTERNED_COLUMN_OFFSETS[column] },
          ]}
        />
      )}
    />
  );
}
