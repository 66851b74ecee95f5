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
  currency: Currency;
}

/** What the business was owed and paid in all. Its entries follow. */
export function StatementSection({ statement, currency }: Props) {
  const text = useText();
  const { payable, payouts, balance, entriesCount } = statement;
  return (
    <Section title={text('accounting.statement')} subtitle={text('accounting.statementDesc')}>
      <Metrics>
        <Metric
          label={text('accounting.totalPayable')}
          value={formatAccountMoney(payable, currency)}
        />
        <Metric
          label={text('accounting.totalPayouts')}
          value={formatAccountMoney(payouts, currency)}
        />
        <Metric
          label={text('accounting.currentBalance')}
          value={formatAccountMoney(balance, currency)}
          note={text(
            balance === 0 ? 'accounting.noRemainingBalance' : 'accounting.remainingPayable',
          )}
        />
        <Metric label={text('accounting.entries')} value={entriesCount} />
      </Metrics>
    </Section>
  );
}

export function StatementEntryCard({ entry }: { entry: StatementEntry }) {
  const text = useText();
  const { isPayout, reference, date, description, debit, credit, balance, currency } = entry;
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
        <Metric label={text('accounting.payable')} value={formatAccountMoney(debit, currency)} />
        <Metric label={text('accounting.paid')} value={formatAccountMoney(credit, currency)} />
        <Metric
          highlighted
          label={text('accounting.remainingBalance')}
          value={formatAccountMoney(balance, currency)}
        />
      </Metrics>
    </Card>
  );
}
