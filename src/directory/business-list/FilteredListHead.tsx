/*
 * Draws the controls above a list of businesses: what was searched for, the active filters, the
 * choice of sort order and two buttons. It keeps no state of its own. The current filters come in
 * as a prop, and changes go out through onChange as a FilterChange, the form that changeFilters
 * merges into the filters. The two buttons only call back, so the parent decides what they open.
 */
import type { Dispatch } from 'react';
import { StyleSheet, View } from 'react-native';

import { useText } from '@/i18n/LocaleProvider';
import { Button } from '@/kit/Button';
import { Icon } from '@/kit/Icon';
import { Row } from '@/kit/Row';
import { Segments } from '@/kit/Segments';
import { Text } from '@/kit/Text';
import { ZEZ_COLORS } from '@/kit/theme';

import { ActiveFilters } from './ActiveFilters';
import type { BusinessFilters, FilterChange } from './businessFilters';

interface Props {
  filters: BusinessFilters;
  /**
   * Takes a change and not the whole new filters. Choosing a sort order sends { sort: 'newest' }
   * alone; merged by changeFilters, that leads back to page 1 and leaves categories and cities as
   * they are.
   */
  onChange: Dispatch<FilterChange>;
  /** What the customer came here for, as long as that is still what the list shows. */
  searchedFor?: string;
  onFilter: () => void;
  onMap: () => void;
}

/** How the list below is narrowed and sorted, and the ways to its filters and its map. */
export function FilteredListHead({ filters, onChange, searchedFor, onFilter, onMap }: Props) {
  const text = useText();
  return (
    <View style={{ gap: 12 }}>
      {searchedFor ? (
        <Text color={ZEZ_COLORS.muted}>
          {text('businesses.searchResultsFor', undefined, { query: searchedFor })}
        </Text>
      ) : null}
      <ActiveFilters filters={filters} onChange={onChange} />
      <Row gap={8}>
        <Icon icon="solar:sort-from-bottom-to-top-linear" width={18} color={ZEZ_COLORS.purple} />
        <Text size={13} weight="semiBold">
          {text('businesses.sortBy')}
        </Text>
        <View style={{ flex: 1 }}>
          <Segments
            label={text('businesses.sortBy')}
            choices={[
              { value: 'newest', text: text('businesses.newest') },
              { value: 'popular', text: text('businesses.popular') },
            ]}
            value={filters.sort}
            onChange={(sort) => onChange({ sort })}
          />
        </View>
      </Row>
      <Row gap={12} align="stretch">
        <Button
          kind="soft"
          icon="solar:filter-linear"
          text={text('businesses.mobileFilters')}
          onPress={onFilter}
          style={styles.half}
        />
        <Button
          kind="soft"
          icon="solar:map-point-linear"
          text={text('businesses.mobileMap')}
          onPress={onMap}
          style={styles.half}
        />
      </Row>
    </View>
  );
}

/**
 * With flex: 1 on both, the two buttons share the row's width equally, however long their words
 * are.
 */
const styles = StyleSheet.create({
  half: { flex: 1, paddingHorizontal: 8 },
});
