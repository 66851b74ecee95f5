/*
 * Draws the nearby businesses as one scrolling list, whose header holds the title with the count,
 * the button for the customer's own place, the search field, the filter chips and the note of a
 * failure. It keeps no data itself: rows, filter and search text come in as props, and what the
 * customer types or taps goes back through the callbacks. Nor does it sort: `nearby` has to arrive
 * with the chosen business at its front, or the jump to the top would show another one.
 */
import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { useText } from '@/i18n/LocaleProvider';
import { formatNumber } from '@/i18n/numbers';
import { Chip } from '@/kit/Chip';
import { EmptyPart } from '@/kit/EmptyPart';
import { FailureNote } from '@/kit/FailureNote';
import { IconButton } from '@/kit/IconButton';
import { FlatList } from '@/kit/scrolling';
import { ScrollRow } from '@/kit/ScrollRow';
import { SectionHead } from '@/kit/SectionHead';

import { NearbyCard, NearbySkeleton } from './NearbyCard';
import { NearbySearch } from './NearbySearch';
import type { Discovery } from './useDiscovery';

interface Props extends Discovery {
  locating: boolean;
  onLocate: () => void;
}

/** Below the map: the same businesses, the nearest first. */
export function NearbyPanel({
  nearby,
  filters,
  filter,
  setFilter,
  search,
  setSearch,
  selectedKey,
  loading,
  failed,
  retry,
  locating,
  onLocate,
}: Props) {
  const text = useText();
  // Null until the list is mounted, hence the optional call in the effect.
  const list = useRef<FlatList<(typeof nearby)[number]>>(null);
  // Depends on the key alone, so new rows or a new filter don't move the list. Clearing the choice
  // leaves it where it is.
  useEffect(() => {
    // The chosen business comes first, wherever the customer has scrolled to.
    if (selectedKey) list.current?.scrollToOffset({ offset: 0 });
  }, [selectedKey]);
  // Zero takes the message for several, with a count of 0; only exactly one has a message without
  // a number.
  function countPlaces() {
    const count = nearby.length;
    if (count === 1) return text('explore.onePlace');
    return text('explore.places', undefined, { count: formatNumber(count) });
  }
  // The empty part is drawn only while there are no rows, so a reload leaves the old ones in view.
  // Without rows, loading shows two skeletons. A failure shows nothing there, because "no
  // businesses" would be untrue when the lists couldn't be read; the note in the header speaks for
  // it.
  return (
    <FlatList
      ref={list}
      data={nearby}
      keyExtractor={({ business }) => business.key}
      renderItem={({ item }) => (
        <NearbyCard {...item} selected={item.business.key === selectedKey} />
      )}
      // The panel is low, and the map waits for what is drawn of it.
      initialNumToRender={4}
      maxToRenderPerBatch={4}
      windowSize={3}
      contentContainerStyle={styles.list}
      ListHeaderComponent={
        <View style={styles.head}>
          <SectionHead
            title={text('explore.nearbyToYou')}
            subtitle={loading ? text('common.loading') : countPlaces()}
            style={styles.inset}
          >
            <IconButton
              icon="solar:target-linear"
              label={text('addresses.myLocation')}
              busy={locating}
              onPress={onLocate}
            />
          </SectionHead>
          <View style={styles.inset}>
            <NearbySearch search={search} onSearch={setSearch} />
          </View>
          <ScrollRow inset={12}>
            {filters.map(({ id, label, icon }) => (
              <Chip
                key={id}
                icon={icon}
                text={text(label)}
                selected={id === filter}
                accent={id === 'free_delivery'}
                onPress={() => setFilter(id)}
              />
            ))}
          </ScrollRow>
          {failed ? (
            <View style={styles.inset}>
              <FailureNote text={text('errors.networkError')} onRetry={retry} />
            </View>
          ) : null}
        </View>
      }
      ListEmptyComponent={
        loading ? (
          <View style={{ gap: 8 }}>
            <NearbySkeleton />
            <NearbySkeleton />
          </View>
        ) : failed ? null : (
          <View style={styles.inset}>
            <EmptyPart
              icon="solar:shop-2-linear"
              text={text('explore.noNearbyBusinesses')}
              hint={text('explore.tryAnotherCategory')}
            />
          </View>
        )
      }
    />
  );
}

/**
 * The inset is set on the single parts of the header and not on the whole, so that the row of
 * chips can scroll up to the edges. Its own inset of 12 has to match the one here.
 */
const styles = StyleSheet.create({
  list: { gap: 8, paddingBottom: 12 },
  head: { gap: 10, paddingTop: 4, paddingBottom: 4 },
  inset: { paddingHorizontal: 12 },
});
