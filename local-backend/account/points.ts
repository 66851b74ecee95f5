/*
 * Keeps each customer's points as a list of rows, where the balance is the sum of earned_points
 * and spending is a negative row. Rewards for delivered orders are added late: reading the wallet,
 * the list or the balance first runs collectRewards, which marks each order as rewarded. Code that
 * needs a correct balance should therefore go through pointsOf and not add up the rows itself.
 */
import { CURRENCIES } from '../../src/i18n/money';
import { findBusiness } from '../directory/businesses';
import { levelAt, SPENT } from '../data/points';
import { progressOf } from '../orders/progress';
import { ok, type SignedInHandler } from '../protocol';
import type { Order, Person, PointsRow } from '../records';
import type { State } from '../state';

/** Customers from the silver tier on take part in the monthly draw. */
const LOTTERY_MINIMUM = 3000;

export const readWallet: SignedInHandler = ({ person }, state) => {
  // This has to come before the rows are filtered, because it may add rewards that belong to the
  // current month.
  const total = pointsOf(person, state);
  // Year and month in UTC, compared with the start of created_at. That is the time when the reward
  // was counted, not when the order arrived.
  const month = new Date().toISOString().slice(0, 7);
  const rewards = person.points.filter(
    (row) => row.transaction_type === 'order_reward' && row.created_at.startsWith(month),
  );
  return ok({
    data: {
      total_points: total,
      current_month_points: sum(rewards),
      current_month_successful_orders: rewards.length,
      eligible_for_lottery: total >= LOTTERY_MINIMUM,
    },
  });
};

export const listTransactions: SignedInHandler = ({ person }, state) => {
  collectRewards(person, state);
  return ok({ data: person.points });
};

export function pointsOf(person: Person, state: State): number {
  collectRewards(person, state);
  return sum(person.points);
}

export function spendPoints(person: Person, { id, pointsUsed }: Order) {
  addRow(person, {
    transaction_type: 'order_discount',
    earned_points: -pointsUsed,
    description: SPENT.en,
    order_id: id,
  });
}

/** For what isn't an order, such as a prize. */
export function awardPoints(person: Person, earned_points: number, description: string) {
  addRow(person, { transaction_type: 'bonus', earned_points, description });
}

/** A rejected order costs no points. */
export function returnPoints({ people }: State, { id, customerId }: Order) {
  const person = people.find((one) => one.id === customerId);
  if (!person) return;
  // The discount row is taken out rather than balanced by a second one. Other rows of the same
  // order stay.
  person.points = person.points.filter(
    (row) => row.order_id !== id || row.transaction_type !== 'order_discount',
  );
}

/** Orders are delivered by the clock alone, so their points are counted when somebody asks. */
function collectRewards(person: Person, state: State) {
  const delivered = state.orders.filter(
    (order) =>
      order.customerId === person.id && !order.rewarded && progressOf(order).status === 'delivered',
  );
  for (const order of delivered) {
    order.rewarded = true;
    // The level is read anew for each order, so a reward from one order can raise the rate for the
    // next. Spent points lower the sum and with it the level.
    const [level, rate] = levelAt(sum(person.points));
    const inDinars = order.subtotal * CURRENCIES[order.currency].dinars;
    // Only full thousands count: 12,900 dinars at a rate of 2 give 12 * 2 = 24 points.
    addRow(person, {
      transaction_type: 'order_reward',
      earned_points: Math.floor(inDinars / 1000) * rate,
      description: findBusiness(state, order.businessId).name.en,
      order_id: order.id,
      order_amount_original: order.subtotal,
      order_currency: order.currency,
      order_amount_iqd: inDinars,
      point_rate: rate,
      user_level_at_order: level,
    });
  }
}

function addRow(person: Person, row: Omit<PointsRow, 'id' | 'created_at'>) {
  const id = Math.max(0, ...person.points.map((one) => one.id)) + 1;
  // Newest first, which is also the order in which listTransactions returns them.
  person.points.unshift({ ...row, id, created_at: new Date().toISOString() });
}

function sum(rows: PointsRow[]): number {
  return rows.reduce((total, { earned_points }) => total + earned_points, 0);
}
