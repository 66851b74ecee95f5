/*
 * Lists the owner's businesses from useOwnBusinesses as cards, and a press on a card opens
 * NewBusiness with that card's id and editMode set. Data is looked at first, then failure, and
 * with neither the screen shows two skeleton cards. So a failure takes over the whole screen only
 * while there is no data; otherwise it becomes a note above the list, which stays usable. Both
 * forms of failure retry through the same reload.
 */
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { refusalMessage } from '@/core/api/refusalMessage';
import { useText } from '@/i18n/LocaleProvider';
import { Card } from '@/kit/Card';
import { FailureNote } from '@/kit/FailureNote';
import { LoadFailure } from '@/kit/LoadFailure';
import { FlatList } from '@/kit/scrolling';
import { Skeleton } from '@/kit/Skeleton';

import { useOwnBusinesses } from '../../useOwnBusinesses';
import { NoBusiness } from '../NoBusiness';
import { PanelHead } from '../PanelHead';
import { usePanelNavigation } from '../usePanelNavigation';
import { BusinessCard } from './BusinessCard';

/** The owner's businesses, each with the way to its editor. */
export function AllBusinessesScreen() {
  const text = useText();
  const navigation = usePanelNavigation();
  const { bottom } = useSafeAreaInsets();
  const { data, error, refetch } = useOwnBusinesses();
  const reload = () => refetch();
  // Stays empty while there is no error. Otherwise the message that refusalMessage finds in the
  // error goes first, and the general text stands in when it finds none.
  const failure = error && (refusalMessage(error) || text('businessManagement.errors.fetchData'));

  // An empty array counts as data, so an owner without businesses gets the list with NoBusiness
  // inside it and not the skeleton. A business without an id takes its index as key.
  return (
    <>
      <PanelHead title={text('businessManagement.allBusinesses.title')} />
      {data ? (
        <FlatList
          data={data}
          keyExtractor={({ id }, i) => String(id ?? i)}
          renderItem={({ item }) => (
            <BusinessCard
              business={item}
              onPress={() =>
                navigation.navigate('NewBusiness', { businessId: item.id, editMode: true })
              }
            />
          )}
          ListHeaderComponent={failure ? <FailureNote text={failure} onRetry={reload} /> : null}
          ListEmptyComponent={
            <NoBusiness
              icon="solar:buildings-2-linear"
              title={text('businessManagement.allBusinesses.noBusinesses')}
            />
          }
          showsVerticalScrollIndicator={false}
          contentContainerStyle={[styles.content, { paddingBottom: bottom + 24 }]}
        />
      ) : failure ? (
        <LoadFailure
          title={failure}
          text={text('businessManagement.common.tryAgainOrContact')}
          onRetry={reload}
        />
      ) : (
        <View style={styles.content}>
          <CardSkeleton />
          <CardSkeleton />
        </View>
      )}
    </>
  );
}

const CardSkeleton = () => (
  <Card style={styles.skeleton}>
    <Skeleton width="100%" height={200} radius={0} />
    <View style={styles.lines}>
      <Skeleton width="80%" height={22} radius={11} />
      <Skeleton width="60%" height={20} />
      <Skeleton width="90%" height={14} />
      <Skeleton width="70%" height={14} />
      <Skeleton width="75%" height={14} />
    </View>
  </Card>
);

/**
 * The 64 below the skeleton's lines matches BusinessCard: 16 of padding plus its bottom row of at
 * least 48.
 */
const styles = StyleSheet.create({
  skeleton: { padding: 0, overflow: 'hidden' },
  lines: { gap: 12, padding: 16, paddingBottom: 64 },
  content: { gap: 16, paddingHorizontal: 16, paddingTop: 4 },
});
