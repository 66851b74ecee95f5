import { FlatList, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { refusalMessage } from '@/core/api/refusalMessage';
import { useText } from '@/i18n/LocaleProvider';
import { FailureNote } from '@/kit/FailureNote';
import { LoadFailure } from '@/kit/LoadFailure';
import { Notice } from '@/kit/Notice';
import { Skeleton } from '@/kit/Skeleton';
import { config } from '@/kit/theme';

import { useOwnBusinesses } from '../../useOwnBusinesses';
import { PanelHead } from '../PanelHead';
import { usePanelNavigation } from '../usePanelNavigation';
import { BusinessCard } from './BusinessCard';

/** The owner's businesses, each with the way to its editor. */
export function AllBusinessesScreen() {
  const text = useText();
  const navigation = usePanelNavigation();
  const { bottom } = useSafeAreaInsets();
  const { data, error, refetch } = useOwnBusinesses();
  const reload = () => void refetch();
  const failure = error && (refusalMessage(error) || text('businessManagement.errors.fetchData'));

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
          ListHeaderComponent={
            failure ? (
              <FailureNote
                text={failure}
                button={{ text: text('common.retry'), onPress: reload }}
              />
            ) : null
          }
          ListEmptyComponent={
            <Notice
              icon="solar:buildings-2-linear"
              title={text('businessManagement.allBusinesses.noBusinesses')}
              text={text('dashboard.noBusinessesDescription')}
              button={{
                text: text('dashboard.registerYourBusiness'),
                onPress: () => navigation.navigate('NewBusiness'),
              }}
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
          <Skeleton width="100%" height={420} radius={config.radius.large} />
          <Skeleton width="100%" height={420} radius={config.radius.large} />
        </View>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  content: { gap: 16, paddingHorizontal: 16, paddingTop: 4 },
});
