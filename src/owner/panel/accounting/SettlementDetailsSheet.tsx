/*
 * Shows one settlement in a bottom sheet and fills it in two steps. The row that the caller
 * already holds gives the head and the figures at once; the request made by Details then replaces
 * them and adds the payouts and orders below. If that request fails, the figures of the row stay,
 * with a note to try again in place of the lists.
 */
import { StyleSheet, View } from 'react-native';

import { refusalMessage } from '@/core/api/refusalMessage';
import { useText } from '@/i18n/LocaleProvider';
import { formatAccountMoney } from '@/i18n/money';
import { EmptyPart } from '@/kit/EmptyPart';
import { FailureNote } from '@/kit/FailureNote';
import { Pill } from '@/kit/Pill';
import { Row } from '@/kit/Row';
import { ScrollView } from '@/kit/scrolling';
import { SectionHead } from '@/kit/SectionHead';
import { Sheet } from '@/kit/Sheet';
import { Spinner } from '@/kit/Spinner';
import { Text } from '@/kit/Text';
import { config, ZEZ_COLORS } from '@/kit/theme';
import { useLastShown } from '@/kit/useLastShown';
import { useFrameSize } from '@/platform/useFrameSize';

import { formatDate, formatPeriod, formatStatus, getStatusTone } from './accountingFormat';
import type {
  SettlementPayout,
  Settlement,
  SettlementDetails,
  SettlementItem,
} from './accountingRecords';
import { Metric, Metrics } from './Metric';
import { useSettlementDetails } from './useAccounting';

interface Props {
  /** Nothing while it is closed. */
  settlement?: Settlement;
  /** Stands in for the name that the details lack. */
  businessName: string;
  /**
   * Has to clear `settlement` in the parent: the sheet is open for exactly as long as there is
   * one.
   */
  onClose: () => void;
}

/** One settlement with its payouts and its orders. */
export function SettlementDetailsSheet({ settlement, onClose, businessName }: Props) {
  const text = useText();
  // Caps the sheet at nine tenths of the frame, such as 720 of 800; longer content scrolls inside
  // Details.
  const { height } = useFrameSize();
  // Title and content come from here, while `open` looks at `settlement` itself. Reading the title
  // and content from `settlement` would empty the sheet the moment it starts to close.
  const shown = useLastShown(settlement);
  return (
    <Sheet
      open={!!settlement}
      onClose={onClose}
      title={shown?.code || text('accounting.settlementDetails')}
      subtitle={text('accounting.readOnly')}
      closeLabel={text('common.close')}
      position="bottom"
      maxHeight={height * 0.9}
      staysOpen
    >
      {shown ? <Details key={shown.id} row={shown} businessName={businessName} /> : null}
    </Sheet>
  );
}

/**
 * A component of its own, so that its request starts only when there is a settlement to ask about;
 * the sheet itself can't call that hook conditionally. The sheet keys it by id, so another
 * settlement mounts it afresh and takes over no scroll position.
 */
function Details({ row, businessName }: { row: Settlement; businessName: string }) {
  const text = useText();
  // `data` is looked at before `error` below: when a later refetch fails, the query still holds
  // its earlier data, and the lists stay on screen instead of giving way to the failure.
  const { data, error, refetch } = useSettlementDetails(row);
  // One record replaces the other as a whole, not field by field, so that figures, period, state
  // and currency belong together.
  const settlement = data ?? row;
  // Reads the currency from the same record as the amounts. Taking it from `row` could label the
  // fetched amounts with a currency they aren't in.
  const money = (amount: number) => formatAccountMoney(amount, settlement.currency);
  return (
    <ScrollView contentContainerStyle={styles.content}>
      <Row gap={12}>
        <View style={{ flex: 1, alignItems: 'flex-start' }}>
          <Text anyLanguage preset="label" weight="bold">
            {data?.businessName || businessName || '-'}
          </Text>
          <Text latin preset="caption">
            {formatPeriod(settlement)}
          </Text>
        </View>
        <Pill text={formatStatus(settlement.status)} {...getStatusTone(settlement.status)} />
      </Row>
      <Metrics>
        <Metric label="grossSales" value={money(settlement.grossSales)} />
        <Metric label="commission" value={money(settlement.commission)} />
        <Metric label="netPayable" value={money(settlement.netPayable)} />
        <Metric label="cashback" value={money(settlement.cashback)} />
        <Metric label="paidAmount" value={money(settlement.paid)} />
        <Metric label="remainingBalance" value={money(settlement.remaining)} />
      </Metrics>
      {data ? (
        <Lists details={data} />
      ) : error ? (
        <FailureNote
          text={refusalMessage(error) || text('accounting.detailsError')}
          onRetry={refetch}
        />
      ) : (
        <Spinner />
      )}
    </ScrollView>
  );
}

/**
 * Mounted only once the details are there, so an empty list here means that there is nothing to
 * list, not that it is still loading. Indexes serve as keys because payouts carry no id and orders
 * without one share "-"; the rows keep no state that could end up on the wrong one.
 */
function Lists({ details: { payouts, items } }: { details: SettlementDetails }) {
  const text = useText();
  return (
    <>
      <SectionHead title={text('accounting.payouts')} />
      {payouts.length ? (
        payouts.map((payout, i) => <PayoutRow key={i} payout={payout} />)
      ) : (
        <EmptyPart icon="solar:document-text-linear" text={text('accounting.noPayouts')} />
      )}
      <SectionHead title={text('accounting.settlementItems')} />
      {items.length ? (
        items.map((item, i) => <ItemRow key={i} item={item} />)
      ) : (
        <EmptyPart icon="solar:document-text-linear" text={text('accounting.noSettlementItems')} />
      )}
    </>
  );
}

/**
 * Method and reference are "-" at the least, filled in by the reader, and need no check. Notes
 * stay empty when there are none, so their line is left out.
 */
const PayoutRow = ({ payout }: { payout: SettlementPayout }) => (
  <View style={styles.row}>
    <Row justify="space-between">
      <Text latin preset="label" weight="bold">
        {formatAccountMoney(payout.amount, payout.currency)}
      </Text>
      <Text latin preset="caption">
        {formatDate(payout.paidAt)}
      </Text>
    </Row>
    <Text anyLanguage preset="caption">
      {payout.method}
    </Text>
    <Text anyLanguage preset="caption">
      {payout.reference}
    </Text>
    {payout.notes ? (
      <Text anyLanguage preset="caption">
        {payout.notes}
      </Text>
    ) : null}
  </View>
);

/**
 * Uses the currency of the item, which may differ from that of the settlement. An order without an
 * id shows as "#-".
 */
function ItemRow({ item }: { item: SettlementItem }) {
  const money = (amount: number) => formatAccountMoney(amount, item.currency);
  return (
    <View style={styles.row}>
      <Row justify="space-between">
        <Text latin preset="label" weight="bold">
          #{item.orderId}
        </Text>
        <Text latin preset="caption">
          {formatDate(item.orderedAt)}
        </Text>
      </Row>
      <Metrics>
        <Metric label="gross" value={money(item.grossSales)} />
        <Metric label="commission" value={money(item.commission)} />
        <Metric label="netPayable" value={money(item.netPayable)} />
      </Metrics>
    </View>
  );
}

const styles = StyleSheet.create({
  content: { gap: 12, padding: 16 },
  row: {
    gap: 6,
    padding: 12,
    borderRadius: config.radius.small,
    backgroundColor: ZEZ_COLORS.background,
  },
});
