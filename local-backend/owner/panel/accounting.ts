/*
 * Gives owners the figures of their account: a summary, their settlements and a statement with a
 * running balance. Each request passes a wrapper that requires an approved business and collects
 * the settlements by person, not by business. The totals come from one function, used for a single
 * settlement as well as for all of them, so that list, summary and statement can't calculate
 * differently. Nothing is stored here; the figures are worked out anew each time.
 */
import { COMMISSION_PERCENT, commissionOf, netOf, type Settlement } from '../../data/account';
import type { Business } from '../../directory/business';
import {
  ok,
  pageOf,
  refuse,
  type Reply,
  type SignedInHandler,
  type SignedInRequest,
  withoutEmptyLists,
} from '../../protocol';
import { businessesOf } from '../../directory/businesses';
import { settlementsOf } from './settlements';

/**
 * The amounts of sales arrive here already in this currency, also from businesses that sell in
 * another, so they can be added up.
 */
const currency = 'IQD';
const PROFILE = {
  billing_type: 'commission',
  default_commission_rate: COMMISSION_PERCENT,
  settlement_cycle: 'weekly',
  currency,
};
/** Customers get a hundredth of what they spend back as points. */
const CASHBACK = 0.01;

export const readSummary = forAccount((settlements, { business }) => {
  const totals = addUp(settlements);
  // With sales of 100,000 and a commission of 10 percent, 10,000 come in and 1,000 go back to
  // customers as points, which leaves a net revenue of 9,000.
  return ok({
    business: { name: business.name.en, currency },
    profile: settlements.length > 0 ? PROFILE : null,
    summary: {
      ...totals,
      ziruzi_net_revenue: totals.commission_amount - totals.customer_cashback_value_iqd,
    },
  });
});

export const listSettlements = forAccount((settlements, { query }) => {
  // The page is cut out first, so only the settlements on it are described.
  const { data, ...page } = pageOf(settlements, query, 10);
  return ok(withoutEmptyLists({ data: data.map(describeSettlement), ...page }));
});

export const readSettlement = forAccount((settlements, { params, business }) => {
  const settlement = settlements.find(({ id }) => String(id) === params.id);
  if (!settlement) return refuse(404, 'There is no such settlement.');
  // An item has no id of its own. It is derived from the order's, 1234 giving 12340, and so stays
  // the same from one request to the next.
  return ok({
    ...describeSettlement(settlement),
    business: { name: business.name.en },
    payouts: settlement.payouts.map(({ id, amount, paidAt, method, notes }) => ({
      id,
      amount,
      currency,
      paid_at: isoTime(paidAt),
      payment_method: method,
      payment_reference: referenceOf(id),
      notes: notes ?? null,
    })),
    items: settlement.orders.map(({ id, placedAt, sales }) => ({
      id: id * 10,
      order_id: id,
      order_created_at: isoTime(placedAt),
      gross_sales: sales,
      commission_amount: commissionOf(sales),
      net_payable_to_business: netOf(sales),
      currency,
    })),
  });
});

/** Newest first; each balance is what was owed after its entry. */
export const readStatement = forAccount((settlements, { query }) => {
  // Each settlement becomes a debit dated at the end of its period, and each of its payouts a
  // credit on the day it was paid.
  const entries = settlements.flatMap((settlement) => {
    const settlement_code = codeOf(settlement);
    const owed = describeSettlement(settlement).net_payable_to_business;
    const line = {
      type: 'settlement',
      id: settlement.id,
      date: isoTime(settlement.to),
      reference: settlement_code,
      settlement_code,
      description: `Sales of ${settlement.orders.length} orders`,
      debit: owed,
      credit: 0,
    };
    const payouts = settlement.payouts.map(({ id, amount, paidAt }) => ({
      type: 'payout',
      id,
      date: isoTime(paidAt),
      reference: referenceOf(id),
      settlement_code,
      description: `Payout for ${settlement_code}`,
      debit: 0,
      credit: amount,
    }));
    // A settlement that comes to nothing is left out together with its payouts.
    return owed > 0 ? [line, ...payouts] : [];
  });
  let balance = 0;
  // The balance is carried from entry to entry, so sorting must come before it and reversing after
  // it. A debit of 900 and then a credit of 500 give 900 and 400, and the 400 is listed first. ISO
  // times sort correctly as text; at the same moment a payout goes before a settlement.
  const booked = entries
    .sort((one, other) => one.date.localeCompare(other.date) || other.credit - one.credit)
    .map((entry) => ({ ...entry, balance: (balance += entry.debit - entry.credit), currency }))
    .reverse();
  const { net_payable_to_business, paid_amount } = addUp(settlements);
  // The page is cut after the balances are worked out, so an entry shows the same balance on any
  // page, and the count and the current balance cover all entries.
  return ok(
    withoutEmptyLists({
      summary: {
        total_settlement_payable: net_payable_to_business,
        total_payouts: paid_amount,
        current_balance: balance,
        entries_count: booked.length,
      },
      entries: pageOf(booked, query, 20).data,
    }),
  );
});

type AccountRequest = SignedInRequest & { business: Business };

function forAccount(
  handle: (settlements: Settlement[], request: AccountRequest) => Reply,
): SignedInHandler {
  return (request, state) => {
    const { person } = request;
    // When there are several approved businesses, the first one gives the account its name.
    // Businesses that still have a registration don't count.
    const business = businessesOf(person, state).find(({ registration }) => !registration);
    if (!business) return refuse(403, 'You have no approved business.');
    return handle(settlementsOf(person, state), { ...request, business });
  };
}

/**
 * The times are cut to days in UTC, so a period that starts at midnight in Baghdad shows the day
 * before.
 */
const describeSettlement = (settlement: Settlement) => ({
  id: settlement.id,
  settlement_code: codeOf(settlement),
  period_from: isoTime(settlement.from).slice(0, 10),
  period_to: isoTime(settlement.to).slice(0, 10),
  status: settlement.status,
  ...addUp([settlement]),
});

/**
 * Commission and net amount are taken from the summed sales. Sales of 100,000 at 10 percent leave
 * 90,000 for the business, and after payouts of 50,000 another 40,000 remain.
 */
function addUp(settlements: Settlement[]) {
  const orders = settlements.flatMap((settlement) => settlement.orders);
  const sales = sum(orders.map((order) => order.sales));
  const paid = sum(settlements.flatMap(({ payouts }) => payouts.map(({ amount }) => amount)));
  return {
    orders_count: orders.length,
    gross_sales: sales,
    commission_amount: commissionOf(sales),
    net_payable_to_business: netOf(sales),
    paid_amount: paid,
    remaining_amount: netOf(sales) - paid,
    customer_cashback_value_iqd: sales * CASHBACK,
    currency,
  };
}

const codeOf = ({ id }: Settlement) => `ZS-${id}`;
const referenceOf = (payoutId: number) => `PAY-${payoutId}`;
const isoTime = (time: number) => new Date(time).toISOString();
/**
 * Starting from 0 lets an account without orders or payouts add up to 0; without it, reduce would
 * throw on an empty list.
 */
const sum = (amounts: number[]) => amounts.reduce((total, amount) => total + amount, 0);
