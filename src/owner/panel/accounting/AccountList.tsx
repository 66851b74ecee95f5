/*
 * Lays out a loaded account as one flat list of ready-made elements: sums, terms, settlements,
 * then the statement with its entries. Cards are items of their own instead of children of a
 * section, so the list can leave out those far from the view. Loading and failing are the caller's
 * business; a failure comes in as a finished element and stands above the account.
 */
import type { ReactElement } from 'react';
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useText } from '@/i18n/LocaleProvider';
import { EmptyPart } from '@/kit/EmptyPart';
import { PullToRefresh } from '@/kit/Refresh';
import { FlatList } from '@/kit/scrolling';
import { SectionHead } from '@/kit/SectionHead';

import { AccountingProfile } from './AccountingProfile';
import type { Settlement } from './accountingRecords';
import { SettlementCard } from './SettlementCard';
import { StatementEntryCard, StatementSection } from './StatementSection';
import { SummaryCards } from './SummaryCards';
import type { Accounting } from './useAccounting';

/**
 * Shared by the two notes for an empty list, of settlements and of entries.
 */
const ICON = 'solar:document-text-linear';

interface Props {
  accounting: Accounting;
  refresh: { refreshing: boolean; onRefresh: () => unknown };
  /** Why it couldn't be loaded anew. */
  failure: ReactElement | null;
  /**
   * Gets the settlement whose details are asked for; the sheet that shows them belongs to the
   * caller.
   */
  onDetails: (settlement: Settlement) => void;
}

/** The whole account, from its sums to its single entries. Only what is near the view is drawn. */
export function AccountList({ accounting, refresh, failure, onDetails }: Props) {
  const text = useText();
  const { bottom } = useSafeAreaInsets();
  const { account, settlements, statement } = accounting;
  // Every element needs a key, which the list uses for its row. A settlement with id 12 has the
  // key "settlement 12"; one without an id goes by its position, as entries do. Where a list is
  // empty, a note takes its place; otherwise that place is `null`, and the filter must remove it,
  // since `keyExtractor` reads `key` from each part.
  const parts = [
    <SummaryCards key="summary" account={account} />,
    <AccountingProfile key="profile" account={account} />,
    <SectionHead
      key="settlements"
      title={text('accounting.latestSettlements')}
      subtitle={text('accounting.latestSettlementsDesc')}
    />,
    ...settlements.map((settlement, i) => (
      <SettlementCard
        key={`settlement ${settlement.id || i}`}
        settlement={settlement}
        onDetails={onDetails}
      />
    )),
    settlements.length ? null : (
      <EmptyPart key="no settlements" icon={ICON} text={text('accounting.noSettlements')} />
    ),
    <StatementSection key="statement" statement={statement} currency={account.currency} />,
    ...statement.entries.map((entry, i) => <StatementEntryCard key={`entry ${i}`} entry={entry} />),
    statement.entries.length ? null : (
      <EmptyPart key="no entries" icon={ICON} text={text('accounting.noStatementEntries')} />
    ),
  ].filter((part) => part !== null);
  // The parts are elements already, so `renderItem` hands them back as they are. The bottom inset
  // is added to the padding: an inset of 34 gives 58, which keeps the last entry clear of the
  // screen's edge.
  return (
    <FlatList
      data={parts}
      keyExtractor={({ key }) => key!}
      renderItem={({ item }) => item}
      ListHeaderComponent={failure}
      initialNumToRender={5}
      refreshControl={<PullToRefresh {...refresh} />}
      contentContainerStyle={[styles.content, { paddingBottom: bottom + 24 }]}
    />
  );
}

const styles = StyleSheet.create({
  content: { gap: 16, paddingHorizontal: 16, paddingTop: 4 },
});
