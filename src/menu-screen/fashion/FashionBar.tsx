import { Chip } from '@/kit/Chip';
import { ScrollRow } from '@/kit/ScrollRow';

import type { FashionControls } from './useFashionControls';

interface Props {
  controls: FashionControls;
  onFilter: () => void;
}

/** How clothes are sorted, and the way to their filters. */
export function FashionBar({ controls, onFilter }: Props) {
  const { sort, priceDir, sortBy, sortByPrice } = controls;
  const arrow = priceDir === 'desc' ? ' ↓' : ' ↑';
  return (
    <ScrollRow>
      <Chip text="Recommend" selected={sort === 'recommend'} onPress={() => sortBy('recommend')} />
      <Chip text="Most Popular" selected={sort === 'popular'} onPress={() => sortBy('popular')} />
      <Chip
        text={sort === 'price' ? `Price${arrow}` : 'Price'}
        selected={sort === 'price'}
        onPress={sortByPrice}
      />
      <FilterChip controls={controls} onFilter={onFilter} />
    </ScrollRow>
  );
}

/** Among offers nothing is sorted, but a filter that acts there shows, and can be lifted. */
export const OffersFilter = (props: Props) =>
  props.controls.filterCount ? (
    <ScrollRow>
      <FilterChip {...props} />
    </ScrollRow>
  ) : null;

const FilterChip = ({ controls: { filterCount }, onFilter }: Props) => (
  <Chip
    many
    text={filterCount ? `Filter (${filterCount})` : 'Filter'}
    selected={filterCount > 0}
    onPress={onFilter}
  />
);
