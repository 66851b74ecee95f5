/*
 * Shows the running account of a business: StatementSection its totals, StatementEntryCard one
 * entry of it. Nothing is added up here; the totals and the balance after each entry are shown as
 * the server reckoned them. The section leaves the entries to its parent, which renders the cards
 * itself.
 */
import { View } from 'react-native';

import { useText } from '@/i18n/LocaleProvider';
import { type Currency, formatAccountMoney } from '@/i18n/money';
import { Card } from '@/kit/Card';
import { Pill } from '@/kit/Pill';
import { Row } from '@/kit/Row';
import { Section } from '@/kit/Section';
import { Text } from '@/kit/Text';

import { formatDate } from './accountingFormat';
import type { AccountStatement, StatementEntry } from './accountingRecords';
import { Metric, Metrics } from './Metric';

interface Props {
  statement: AccountStatement;
  /**
   * That of the account, handed in because the totals carry none, whereas each entry has its own.
   */
  currency: Currency;
}

/** What the business was owed and paid in all. Its entries follow. */
export function StatementSection({ statement, currency }: Props) {
  const text = useText();
  // The count covers further pages too, so it can be larger than `statement.entries`: 35 in all,
  // say, when a page holds 20.
  const { payable, payouts, balance, entriesCount } = statement;
  const money = (amount: number) => formatAccountMoney(amount, currency);
  return (
    <Section title={text('accounting.statement')} subtitle={text('accounting.statementDesc')}>
      <Metrics>
        <Metric label="totalPayable" value={money(payable)} />
        <Metric label="totalPayouts" value={money(payouts)} />
        <Metric
          label="currentBalance"
          value={money(balance)}
          note={balance === 0 ? 'noRemainingBalance' : 'remainingPayable'}
        />
        <Metric label="entries" value={entriesCount} />
      </Metrics>
    </Section>
  );
}

/**
 * Debit is shown as payable and credit as paid. Both stand on each card, so a side of 0 shows as
 * an amount of zero. The pill goes by `isPayout`, not by which side is filled.
 */
export function StatementEntryCard({ entry }: { entry: StatementEntry }) {
  const text = useText();
  const { isPayout, reference, date, description, debit, credit, balance } = entry;
  const money = (amount: number) => formatAccountMoney(amount, entry.currency);
  return (
    <Card style={{ gap: 8 }}>
      <Row gap={12}>
        <View style={{ flex: 1, alignItems: 'flex-start' }}>
          <Text latin preset="label" weight="bold">
            {reference}
          </Text>
          <Text latin preset="caption">
            {formatDate(date)}
          </Text>
        </View>
        <Pill text={text(isPayout ? 'accounting.payout' : 'accounting.settlement')} />
      </Row>
      <Text anyLanguage preset="caption">
        {description}
      </Text>
      <Metrics>
        <Metric label="payable" value={money(debit)} />
        <Metric label="paid" value={money(credit)} />
        <Metric highlighted label="remainingBalance" value={money(balance)} />
      </Metrics>
    </Card>
  );
}
