import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { refusalMessage } from '@/core/api/refusalMessage';
import { useText } from '@/i18n/LocaleProvider';
import { EmptyPart } from '@/kit/EmptyPart';
import { FailureNote } from '@/kit/FailureNote';
import { PullToRefresh, ReloadButton } from '@/kit/Refresh';
import { SectionHead } from '@/kit/SectionHead';
import { Skeleton } from '@/kit/Skeleton';
import { config } from '@/kit/theme';

import { PanelFailure } from '../PanelFailure';
import { PanelHead } from '../PanelHead';
import { AccountingProfile } from './AccountingProfile';
import type { Settlement } from './accountingRecords';
import { Metrics } from './Metric';
import { SettlementCard } from './SettlementCard';
import { SettlementDetailsSheet } from './SettlementDetailsSheet';
import { StatementSection } from './StatementSection';
import { SummaryCards } from './SummaryCards';
import { useAccounting } from './useAccounting';

/** What the business has sold, what it is owed for it, and what it was paid. */
export function BusinessAccountingScreen() {
  const text = useText();
  const { bottom } = useSafeAreaInsets();
  const { data, error, isRefetching, refetch } = useAccounting();
  const [opened, setOpened] = useState<Settlement>();
  const reload = () => refetch();
  const refresh = { refreshing: isRefetching, onRefresh: reload };
  const failure = error && (refusalMessage(error) || text('accounting.loadError'));

  return (
    <>
      <PanelHead title={text('accounting.title')} subtitle={text('accounting.subtitle')}>
        {data ? <ReloadButton {...refresh} /> : null}
      </PanelHead>
      {data ? (
        <ScrollView
          refreshControl={<PullToRefresh {...refresh} />}
          contentContainerStyle={[styles.content, { paddingBottom: bottom + 24 }]}
        >
          {failure ? (
            <FailureNote text={failure} button={{ text: text('common.retry'), onPress: reload }} />
          ) : null}
          <SummaryCards account={data.account} />
          <AccountingProfile account={data.account} />
          <SectionHead
            title={text('accounting.latestSettlements')}
            subtitle={text('accounting.latestSettlementsDesc')}
          />
          {data.settlements.length ? (
            data.settlements.map((settlement, i) => (
              <SettlementCard
                key={settlement.id || i}
                settlement={settlement}
                onDetails={setOpened}
              />
            ))
          ) : (
            <EmptyPart icon="solar:document-text-linear" text={text('accounting.noSettlements')} />
          )}
          <StatementSection statement={data.statement} currency={data.account.currency} />
        </ScrollView>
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

const styles = StyleSheet.create({
  metric: { flexGrow: 1, flexBasis: '46%' },
  content: { gap: 16, paddingHorizontal: 16, paddingTop: 4 },
});
