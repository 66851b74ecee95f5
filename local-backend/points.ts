/*
 * Answers what a signed-in person's points come to and which rows they consist of. The totals are
 * added up from person.points on each request, so they follow the rows.
 */
import { ok, type SignedInHandler } from './protocol';

/** Customers from the silver tier on take part in the monthly draw. */
const LOTTERY_MINIMUM = 3000;

export const readWallet: SignedInHandler = ({ person }) => {
  const total = sum(person.points.map((row) => row.earned_points));
  // Year and month in UTC, matched against the start of created_at, which therefore has to begin
  // in the same ISO form.
  const month = new Date().toISOString().slice(0, 7);
  const rewards = person.points.filter(
    (row) => row.transaction_type === 'order_reward' && row.created_at.startsWith(month),
  );
  return ok({
    data: {
      total_points: total,
      current_month_points: sum(rewards.map((row) => row.earned_points)),
      current_month_successful_orders: rewards.length,
      eligible_for_lottery: total >= LOTTERY_MINIMUM,
    },
  });
};

export const listTransactions: SignedInHandler = ({ person }) => ok({ data: person.points });

function sum(numbers: number[]): number {
  // Starting from 0 gives 0 for a person without rows, where reduce would otherwise throw.
  return numbers.reduce((total, number) => total + number, 0);
}
