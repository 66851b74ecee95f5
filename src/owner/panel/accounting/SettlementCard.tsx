/*
 * Shows one settlement in short: its code, period and state, then its figures, and a button that
 * hands it back through `onDetails`. Amounts are formatted in the currency of the settlement
 * itself, so cards with different currencies can stand in one list.
 */
import { View } from 'react-native';

import { useText } from '@/i18n/LocaleProvider';
import { formatAccountMoney } from '@/i18n/money';
import { Button } from '@/kit/Button';
import { Card } from '@/kit/Card';
import { Pill } from '@/kit/Pill';
import { Row } from '@/kit/Row';
import { Text } from '@/kit/Text';

import { formatPeriod, formatStatus, getStatusTone } from './accountingFormat';
import type { Settlement } from './accountingRecords';
import { Metric, Metrics } from './Metric';

interface Props {
  settlement: Settlement;
  /**
   * Gets the whole settlement rather than its id, because the details sheet shows these figures
   * until its own request is answered.
   */
  onDetails: (settlement: Settlement) => void;
}

/** What the business is owed for the orders of a time. */
export function SettlementCard({ settlement, onDetails }: Props) {
  const text = useText();
  // Code and id may both be empty. The heading takes the code, else the id as in "#7", else "#-".
  // Without an id there is no button, since the details are asked for by id.
  const { id, code, status, ordersCount, currency } = settlement;
  // For amounts only: `ordersCount` is a count and goes to its Metric bare.
  const money = (amount: number) => formatAccountMoney(amount, currency);
  return (
    <Card style={{ gap: 12 }}>
      <View style={{ alignItems: 'flex-start' }}>
        <Row gap={12} justify="space-between" style={{ alignSelf: 'stretch' }}>
          <Text latin preset="label" weight="bold">
            {code || `#${id || '-'}`}
          </Text>
          <Pill text={formatStatus(status)} {...getStatusTone(status)} />
        </Row>
        <Text latin preset="caption">
          {formatPeriod(settlement)}
        </Text>
      </View>
      <Metrics>
        <Metric label="orders" value={ordersCount} />
        <Metric label="gross" value={money(settlement.grossSales)} />
        <Metric label="commission" value={money(settlement.commission)} />
        <Metric label="netPayable" value={money(settlement.netPayable)} />
        <Metric label="paid" value={money(settlement.paid)} />
        <Metric
          label="remaining"
          value={money(settlement.remaining)}
          note={settlement.remaining === 0 ? 'fullyPaid' : undefined}
        />
      </Metrics>
      {id ? (
        <Button
          icon="solar:document-text-linear"
          text={text('accounting.details')}
          onPress={() => onDetails(settlement)}
        />
      ) : null}
    </Card>
  );
}
