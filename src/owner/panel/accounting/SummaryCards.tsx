/*
 * Sets out the totals of the whole account as Metrics, in the currency of the account. The
 * highlighted ones are read together: what is payable, what has been paid of it, and what remains.
 * The amounts arrive reckoned; this only formats them.
 */
import { formatAccountMoney } from '@/i18n/money';

import type { AccountingSummary } from './accountingRecords';
import { Metric, Metrics } from './Metric';

/** What the business has sold so far, and what it is owed. */
export function SummaryCards({ account }: { account: AccountingSummary }) {
  // `cashback` and `ziruziNet` share the last Metric: its value joins two formatted amounts with a
  // slash and a line break, so they stand one above the other.
  const { grossSales, commission, netPayable, paid, remaining, cashback, ziruziNet } = account;
  const money = (amount: number) => formatAccountMoney(amount, account.currency);
  return (
    <Metrics>
      <Metric icon="solar:chart-square-linear" label="grossSales" value={money(grossSales)} />
      <Metric icon="solar:tag-price-linear" label="ziruziCommission" value={money(commission)} />
      <Metric
        highlighted
        icon="solar:hand-money-linear"
        label="netPayable"
        value={money(netPayable)}
      />
      <Metric highlighted icon="solar:check-circle-linear" label="paidAmount" value={money(paid)} />
      <Metric
        highlighted
        icon="solar:wallet-money-linear"
        label="remainingBalance"
        value={money(remaining)}
        note={remaining === 0 ? 'fullyPaidBalance' : 'remainingPayable'}
      />
      <Metric
        icon="solar:refresh-circle-linear"
        label="cashbackNet"
        value={`${money(cashback)} /\n${money(ziruziNet)}`}
      />
    </Metrics>
  );
}
