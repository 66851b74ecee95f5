/*
 * Shows the wallet as one scrolling list: the transactions are its rows, and the other sections
 * scroll with them as its header. The screen, its header and its empty state each read the points
 * from the shared context, so they follow the same load without passing props. A retry in the
 * header calls the same refresh that the screen uses.
 */
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useRefreshInView } from '@/core/session/useRefreshInView';
import { useText } from '@/i18n/LocaleProvider';
import { EmptyPart } from '@/kit/EmptyPart';
import { FailureNote } from '@/kit/FailureNote';
import { Screen } from '@/kit/Screen';
import { FlatList } from '@/kit/scrolling';

import { HistoryRow, HistoryRowSkeleton } from './HistoryRow';
import { WalletHeader } from './WalletHeader';
import { HowItWorks, MonthlyStatus, RaffleBanner, Section, TierList } from './WalletSections';
import { useZezPoints } from './ZezPointsProvider';

/** One list: the rows of the history, with all the rest as its header. */
export default function WalletScreen() {
  const { transactions, refreshZezPoints } = useZezPoints();
  const { bottom } = useSafeAreaInsets();
  useRefreshInView(() => refreshZezPoints({ silent: true }));
  return (
    <Screen>
      <FlatList
        data={transactions}
        keyExtractor={(row, index) => String(row.id ?? index)}
        renderItem={({ item }) => <HistoryRow row={item} />}
        // Four screens of rows to each side. With the usual ten, a slow phone stutters more often.
        windowSize={9}
        ListHeaderComponent={<Overview />}
        ListEmptyComponent={<EmptyHistory />}
        contentContainerStyle={{ paddingBottom: bottom + 24 }}
      />
    </Screen>
  );
}

function Overview() {
  // The failure note and the history title are decided apart. With old rows and a failed load both
  // show; with no rows the title goes too, as nothing would stand under it.
  const { incomplete, transactions, refreshZezPoints } = useZezPoints();
  const text = useText();
  return (
    <>
      <WalletHeader />
      <RaffleBanner />
      {incomplete ? (
        <View style={styles.failure}>
          <FailureNote text={text('dashboard.partialErrorTitle')} onRetry={refreshZezPoints} />
        </View>
      ) : null}
      <HowItWorks />
      <MonthlyStatus />
      <TierList />
      {incomplete && !transactions.length ? null : <Section title={text('wallet.history')} />}
    </>
  );
}

/** Says that there is no history only when the server says so. */
function EmptyHistory() {
  // The order of the checks matters: an unfinished load is neither a failure nor an empty history.
  const { loading, incomplete } = useZezPoints();
  const text = useText();
  if (loading) {
    return (
      <>
        <HistoryRowSkeleton />
        <HistoryRowSkeleton />
        <HistoryRowSkeleton />
      </>
    );
  }
  // The header already shows the failure and its retry, so nothing is added here.
  if (incomplete) return null;
  return (
    <View style={styles.empty}>
      <EmptyPart icon="solar:history-linear" text={text('wallet.noTransactions')} />
    </View>
  );
}

const styles = StyleSheet.create({
  failure: { marginTop: 16, marginHorizontal: 16 },
  empty: { marginTop: 8, marginHorizontal: 16 },
});
