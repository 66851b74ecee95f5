/*
 * Loads the account and chooses what stands below the head: the account if there is one, otherwise
 * the failure, otherwise a skeleton. Data comes before the error, so a failed refresh leaves the
 * amounts in view with a note above them. The reload button, pulling down and both retries share
 * one `reload`. A settlement picked in the list is kept here and handed to the sheet, which stays
 * mounted beside all three states.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { refusalMessage } from '@/core/api/refusalMessage';
import { useText } from '@/i18n/LocaleProvider';
import { FailureNote } from '@/kit/FailureNote';
import { ReloadButton } from '@/kit/Refresh';
import { ScrollView } from '@/kit/scrolling';
import { Skeleton } from '@/kit/Skeleton';
import { config } from '@/kit/theme';

import { PanelFailure } from '../PanelFailure';
import { PanelHead } from '../PanelHead';
import { AccountList } from './AccountList';
import type { Settlement } from './accountingRecords';
import { Metrics } from './Metric';
import { SettlementDetailsSheet } from './SettlementDetailsSheet';
import { useAccounting } from './useAccounting';

/** What the business has sold, what it is owed for it, and what it was paid. */
export function BusinessAccountingScreen() {
  const text = useText();
  const { data, error, isRefetching, refetch } = useAccounting();
  // Holds the settlement as it was when picked; `undefined` means that none is open.
  const [opened, setOpened] = useState<Settlement>();
  // Wrapped so that a press event or other argument isn't handed to `refetch`, which takes
  // options.
  const reload = () => refetch();
  const refresh = { refreshing: isRefetching, onRefresh: reload };
  // The server's own message goes first; where there is none, the general text is used. Without an
  // error this stays falsy, and no note is drawn.
  const failure = error && (refusalMessage(error) || text('accounting.loadError'));

  return (
    <>
      <PanelHead title={text('accounting.title')} subtitle={text('accounting.subtitle')}>
        {data ? <ReloadButton {...refresh} /> : null}
      </PanelHead>
      {data ? (
        <AccountList
          accounting={data}
          refresh={refresh}
          failure={failure ? <FailureNote text={failure} onRetry={reload} /> : null}
          onDetails={setOpened}
        />
      ) : error ? (
        <PanelFailure error={error} title={text('accounting.loadError')} onRetry={reload} />
      ) : (
        <AccountSkeleton />
      )}
      <SettlementDetailsSheet
        settlement={opened}
        onClose={() => setOpened(undefined)}
        businessName={data?.account.businessName ?? ''}
      />
    </>
  );
}

/**
 * Blocks in place of the summary and the sections below it. Scrolling is off, as there is nothing
 * to reach yet.
 */
const AccountSkeleton = () => (
  <ScrollView scrollEnabled={false} contentContainerStyle={styles.content}>
    <Metrics>
      {Array.from({ length: 6 }, (_, i) => (
        <View key={i} style={styles.metric}>
          <Skeleton width="100%" height={76} radius={config.radius.small} />
        </View>
      ))}
    </Metrics>
    <Skeleton width="100%" height={180} radius={config.radius.medium} />
    <Skeleton width="100%" height={280} radius={config.radius.large} />
  </ScrollView>
);

/**
 * `content` has the same gap and paddings as the loaded list, so the content starts at the same
 * place when it replaces the skeleton.
 */
const styles = StyleSheet.create({
  metric: { flexGrow: 1, flexBasis: '46%' },
  content: { gap: 16, paddingHorizontal: 16, paddingTop: 4 },
});
