import type { ReactElement, Ref } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import type { MenuCurrency } from '@/catalogue/prices';
import { getItemIdentity } from '@/catalogue/renderableItems';
import type { MenuItem } from '@/core/records/menuItem';
import { ZEZ_COLORS } from '@/kit/theme';
import { useFrameSize } from '@/platform/useFrameSize';

import {
  CARD_DISTANCE,
  getCardSize,
  PATTERNED_COLUMN_OFFSETS,
  PRODUCT_GRID_COLUMNS,
  PRODUCT_GRID_GAP,
} from './cards/cardSize';
import { MenuItemCard } from './cards/MenuItemCard';
import { VirtualGrid, type VirtualGridHandle } from './VirtualGrid';

interface Props {
  ref?: Ref<VirtualGridHandle>;
  items: MenuItem[];
  businessId: string;
  currency: MenuCurrency;
  isFashion: boolean;
  discounted: boolean;
  header: ReactElement;
  footer: ReactElement | null;
  onEndReached: () => void;
  onAdd: (item: MenuItem) => void;
  onItemClick: (item: MenuItem) => void;
}

/** The products of a menu, three beside each other, below all else that the screen shows. */
export function ProductGrid({
  items,
  businessId,
  currency,
  isFashion,
  discounted,
  onAdd,
  onItemClick,
  ...grid
}: Props) {
  const inset = isFashion ? 12 : 16;
  const { width, imageHeight, height } = getCardSize(useFrameSize().width, inset);
  const { bottom } = useSafeAreaInsets();
  return (
    <VirtualGrid
      {...grid}
      items={items}
      keyOf={getItemIdentity}
      columns={PRODUCT_GRID_COLUMNS}
      rowHeight={height + CARD_DISTANCE}
      background={ZEZ_COLORS.background}
      endSpace={bottom + 120 + (isFashion ? PATTERNED_COLUMN_OFFSETS.at(-1)! : 0)}
      renderItem={(item, column) => (
        <View
          style={[
            { width, height, start: inset + column * (width + PRODUCT_GRID_GAP) },
            isFashion && { top: PATTERNED_COLUMN_OFFSETS[column] },
          ]}
        >
          <MenuItemCard
            item={item}
            businessId={businessId}
            currency={currency}
            isFashion={isFashion}
            forceDiscountVisual={discounted}
            imageHeight={imageHeight}
            onAdd={onAdd}
            onItemClick={onItemClick}
          />
        </View>
      )}
    />
  );
}
