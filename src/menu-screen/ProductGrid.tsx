import { useState, type ReactElement, type Ref } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { prefetchMenuImagesNearViewport } from '@/catalogue/pictures/imagePrefetch';
import type { MenuItem } from '@/core/records/menuItem';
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

interface Props {
  ref?: Ref<VirtualGridHandle>;
  items: MenuItem[];
  /** The same one for as long as nothing changes in it, or all cards are drawn anew. */
  menu: CardMenu;
  header: ReactElement;
  footer: ReactElement | null;
  onEndReached: () => void;
}

/** The products of a menu, three beside each other, below all else that the screen shows. */
export function ProductGrid({ items, menu, ...grid }: Props) {
  const inset = menu.isFashion ? 12 : 16;
  const { width, imageHeight, height } = getCardSize(useFrameSize().width, inset);
  const { bottom } = useSafeAreaInsets();
  const [prefetchedUris] = useState(() => new Set<string>());
  return (
    <VirtualGrid
      {...grid}
      items={items}
      // Who scrolls on quickly finds the next pictures there before their cards are drawn.
      onDrawn={(index) =>
        prefetchMenuImagesNearViewport({ items, viewableItems: [{ index }], prefetchedUris })
      }
      columns={PRODUCT_GRID_COLUMNS}
      rowHeight={height + CARD_DISTANCE}
      background={ZEZ_COLORS.background}
      endSpace={bottom + 120 + (menu.isFashion ? PATTERNED_COLUMN_OFFSETS.at(-1)! : 0)}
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
