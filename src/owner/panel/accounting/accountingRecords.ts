/*
 * Turns the replies of the accounting requests into records that the screens can show without
 * checking them again. Each reader first unwraps the reply with normalizePayload, finds lists with
 * normalizeRows, and then reads field by field, with a fallback for what is missing. Currencies
 * flow downwards: the summary settles that of the account, the caller passes it to the other
 * readers, and a row keeps its own if it names one. So the summary has to be read first.
 */
import {
  firstText,
  isRecord,
  readEach,
  readRecord,
  readWord,
  safeNumber,
  valueAt,
} from '@/core/api/values';
import type { ServerRecord } from '@/core/records/serverRecord';
import { type Currency, normalizeCurrency } from '@/i18n/money';

/** What a business has sold in a time, and what it is owed for that. */
interface AccountAmounts {
  grossSales: number;
  commission: number;
  netPayable: number;
  paid: number;
  /**
   * The server's own figure; it isn't reckoned from `netPayable` and `paid`.
   */
  remaining: number;
  /** What customers got back as points. */
  cashback: number;
}

export interface AccountingSummary extends AccountAmounts {
  businessName: string;
  /** Of all amounts that don't name their own. */
  currency: Currency;
  ziruziNet: number;
  /** The terms that Ziruzi has set; none for a new business. */
  profile?: { billingType: string; commissionRate: number; cycle: string; currency: Currency };
}

export interface Settlement extends AccountAmounts {
  /**
   * Text even where the server sends a number: 7 becomes "7". It may be empty, and then the
   * details can't be asked for.
   */
  id: string;
  code: string;
  /**
   * Both ends stay as the server wrote them, and are empty when missing; formatPeriod makes them
   * readable.
   */
  from: string;
  to: string;
  status: string;
  ordersCount: number;
  currency: Currency;
}

export interface SettlementDetails extends Settlement {
  /**
   * May be empty; the sheet then shows the name it was given by its parent.
   */
  businessName: string;
  payouts: SettlementPayout[];
  items: SettlementItem[];
}

export interface SettlementPayout {
  amount: number;
  currency: Currency;
  paidAt: string;
  method: string;
  reference: string;
  /**
   * Empty when there are none, unlike `method` and `reference`, which fall back to "-".
   */
  notes: string;
}

export interface SettlementItem extends Pick<
  AccountAmounts,
  'grossSales' | 'commission' | 'netPayable'
> {
  orderId: string;
  orderedAt: string;
  currency: Currency;
}

export interface AccountStatement {
  payable: number;
  payouts: number;
  balance: number;
  /** How many entries there are, on further pages too. */
  entriesCount: number;
  /**
   * Only those of the page that was asked for.
   */
  entries: StatementEntry[];
}

export interface StatementEntry {
  isPayout: boolean;
  date: string;
  reference: string;
  description: string;
  /** What the business is owed by this entry, and what it was paid. */
  debit: number;
  credit: number;
  /** What was owed after it. */
  balance: number;
  currency: Currency;
}

/** The record of a reply: below its `data`, or the reply itself. */
export const normalizePayload = (reply: unknown) => valueAt(reply, 'data') ?? reply ?? {};

/** The list of a reply, which the server puts in several places. */
export const normalizeRows = (payload: unknown, key: string) =>
  ['', 'data', key, 'entries.data', 'settlements.data']
    .map((path) => valueAt(payload, path))
    .find(Array.isArray) ?? [];

/**
 * The currency is the first one named by the profile, the business or the totals, in this order.
 * With a profile of null and a business in USD, the account is in USD.
 */
export function readSummary(reply: unknown): AccountingSummary {
  const record = readRecord(normalizePayload(reply));
  const totals = readRecord(record.summary);
  // Stays undefined unless it is a record. Reading it as an empty one would give a new business
  // terms made of "-" and 0.
  const profile = isRecord(record.profile) ? record.profile : undefined;
  const business = readRecord(record.business);
  return {
    ...readAmounts(totals),
    businessName: firstText(business.name),
    currency: normalizeCurrency(firstText(profile?.currency, business.currency, totals.currency)),
    ziruziNet: safeNumber(totals.ziruzi_net_revenue),
    profile: profile && {
      billingType: firstText(profile.billing_type) || '-',
      commissionRate: safeNumber(profile.default_commission_rate),
      cycle: firstText(profile.settlement_cycle) || '-',
      currency: normalizeCurrency(profile.currency),
    },
  };
}

/**
 * For `{ data: { settlements: rows } }`, normalizePayload steps into `data` and the key finds the
 * list. `{ settlements: { data: rows } }` has no `data` at the top, so the reply itself is
 * searched and "settlements.data" finds it. The first array found wins, even an empty one. Rows
 * that are no records, such as null, are dropped.
 */
export const readSettlements = (reply: unknown, currency: Currency) =>
  readEach(normalizeRows(normalizePayload(reply), 'settlements'), (row) =>
    readSettlement(row, currency),
  );

/** With the currency that its amounts have unless they name another. */
function readSettlement(row: ServerRecord, currency: Currency): Settlement {
  return {
    ...readAmounts(row),
    id: readWord(row.id),
    code: readWord(row.settlement_code),
    from: firstText(row.period_from),
    to: firstText(row.period_to),
    status: firstText(row.status) || 'draft',
    ordersCount: safeNumber(row.orders_count),
    currency: normalizeCurrency(firstText(row.currency) || currency),
  };
}

/**
 * The payouts and items fall back to the currency of this settlement, and only the settlement
 * falls back to the one passed in. If the caller passes USD but the record names IQD, a payout
 * without a currency is in IQD.
 */
export function readSettlementDetails(reply: unknown, currency: Currency): SettlementDetails {
  const record = readRecord(normalizePayload(reply));
  const settlement = readSettlement(record, currency);
  return {
    ...settlement,
    businessName: firstText(valueAt(record, 'business.name')),
    payouts: readEach(record.payouts, (row) => ({
      amount: safeNumber(row.amount),
      currency: normalizeCurrency(firstText(row.currency) || settlement.currency),
      paidAt: firstText(row.paid_at),
      method: firstText(row.payment_method).replace(/_/g, ' ') || '-',
      reference: readWord(row.payment_reference) || '-',
      notes: firstText(row.notes),
    })),
    items: readEach(record.items, (row) => ({
      ...readAmounts(row),
      orderId: readWord(row.order_id) || '-',
      orderedAt: firstText(row.order_created_at),
      currency: normalizeCurrency(firstText(row.currency) || settlement.currency),
    })),
  };
}

/**
 * The entries may be a list or a page that wraps one. For `{ entries: { data: rows } }`, `valueAt`
 * gives the page and normalizeRows finds its `data`. Without any `entries`, the whole payload is
 * searched instead.
 */
export function readStatement(reply: unknown, currency: Currency): AccountStatement {
  const payload = normalizePayload(reply);
  const totals = readRecord(valueAt(payload, 'summary'));
  return {
    payable: safeNumber(totals.total_settlement_payable),
    payouts: safeNumber(totals.total_payouts),
    balance: safeNumber(totals.current_balance),
    entriesCount: safeNumber(totals.entries_count),
    entries: readEach(
      normalizeRows(valueAt(payload, 'entries') ?? payload, 'entries'),
      (row): StatementEntry => ({
        isPayout: row.type === 'payout',
        date: firstText(row.date),
        reference: readWord(row.reference, row.settlement_code) || '-',
        description: firstText(row.description) || '-',
        debit: safeNumber(row.debit),
        credit: safeNumber(row.credit),
        balance: safeNumber(row.balance),
        currency: normalizeCurrency(firstText(row.currency) || currency),
      }),
    ),
  };
}

/**
 * Shared by the summary, the settlements and the items, as the server uses the same field names in
 * all three. An amount of null becomes 0. Items get all of these fields at run time, though their
 * type admits to only three.
 */
const readAmounts = (record: ServerRecord): AccountAmounts => ({
  grossSales: safeNumber(record.gross_sales),
  commission: safeNumber(record.commission_amount),
  netPayable: safeNumber(record.net_payable_to_business),
  paid: safeNumber(record.paid_amount),
  remaining: safeNumber(record.remaining_amount),
  cashback: safeNumber(record.customer_cashback_value_iqd),
});
