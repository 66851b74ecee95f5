import { useText } from '@/i18n/LocaleProvider';
import { formatAccountMoney } from '@/i18n/money';

import type { AccountingSummary } from './accountingRecords';
import { Metric, Metrics } from './Metric';

/** What the business has sold so far, and what it is owed. */
export function SummaryCards({ account }: { account: AccountingSummary }) {
  const text = useText();
  const money = (amount: number) => formatAccountMoney(amount, account.currency);
  return (
    <Metrics>
      <Metric
        icon="solar:chart-square-linear"
        label={text('accounting.grossSales')}
        value={money(account.grossSales)}
      />
      <Metric
        icon="solar:tag-price-linear"
        label={text('accounting.ziruziCommission')}
        value={money(account.commission)}
      />
      <Metric
        highlighted
        icon="solar:hand-money-linear"
        label={text('accounting.netPayable')}
        value={money(account.netPayable)}
      />
      <Metric
        highlighted
        icon="solar:check-circle-linear"
        label={text('accounting.paidAmount')}
        value={money(account.paid)}
      />
      <Metric
        highlighted
        icon="solar:wallet-money-linear"
        label={text('accounting.remainingBalance')}
        value={money(account.remaining)}
        note={text(
          account.remaining === 0 ? 'accounting.fullyPaidBalance' : 'accounting.remainingPayable',
        )}
      />
      <Metric
        icon="solar:refresh-circle-linear"
        label={text('accounting.cashbackNet')}
        value={`${money(account.cashback)} /\n${money(account.ziruziNet)}`}
      />
    </Metrics>
  );
}
