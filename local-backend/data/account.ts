import { createChance } from '../random';

const HOUR = 3_600_000;
const DAY = 24 * HOUR;
const WEEK = 7 * DAY;
export const COMMISSION_PERCENT = 10;
const METHODS = ['bank_transfer', 'bank_transfer', 'cash'] as const;

export interface Settlement {
  id: number;
  from: number;
  to: number;
  status: 'draft' | 'pending_approval' | 'approved' | 'paid' | 'cancelled';
  orders: { id: number; placedAt: number; sales: number }[];
  payouts: Payout[];
}

interface Payout {
  id: number;
  amount: number;
  paidAt: number;
  method: string;
  notes?: string;
}

/** From the newest week back: the running one, one that is looked over, one half paid, and so on. */
const WEEKS: [status: Settlement['status'], shares: number[]][] = [
  ['draft', []],
  ['pending_approval', []],
  ['approved', [0.5, 0.2]],
  ['paid', [1]],
  ['paid', [1]],
  ['cancelled', []],
  ['paid', [1]],
  ['paid', [1]],
  ['paid', [1]],
  ['paid', [0.6, 0.4]],
  ['paid', [1]],
  ['paid', [1]],
];

/** The week that began three days before the start. What is sold in it is settled when it ends. */
export function runningWeek(startedAt: number): Omit<Settlement, 'id'> {
  const from = Math.floor(startedAt / DAY) * DAY - 3 * DAY;
  return { from, to: from + 6 * DAY, status: 'draft', orders: [], payouts: [] };
}

/** What a restaurant sold by the week, newest first. Whoever was closed for a week is owed nothing. */
export function sampleSettlements(startedAt: number): Settlement[] {
  const chance = createChance('settlements');
  const running = runningWeek(startedAt);
  return WEEKS.map(([status, shares], index) => {
    const id = 412 - index;
    const from = running.from - index * WEEK;
    const to = running.to - index * WEEK;
    const lastSale = Math.min(to + 18 * HOUR, startedAt - HOUR);
    const count = status === 'cancelled' ? 0 : Math.floor(chance.between(9, 16));
    const orders = Array.from({ length: count }, (_, place) => ({
      id: 50_180 - index * 170 - place * 9,
      placedAt: lastSale - Math.floor((place * (lastSale - from)) / count),
      sales: Math.round(chance.between(16, 190)) * 500,
    }));
    const owed = netOf(orders.reduce((sum, { sales }) => sum + sales, 0));
    let left = owed;
    const payouts = shares.map((share, place): Payout => {
      const isLast = status === 'paid' && place === shares.length - 1;
      const amount = isLast ? left : Math.floor((owed * share) / 1000) * 1000;
      left -= amount;
      return {
        id: id * 10 + place,
        amount,
        paidAt: to + (3 + place * 2) * DAY,
        method: chance.pick(METHODS),
        notes: shares.length > 1 && place === 0 ? 'First part' : undefined,
      };
    });
    return { id, from, to, status, orders, payouts };
  });
}

export const netOf = (sales: number) => sales - commissionOf(sales);
export const commissionOf = (sales: number) => (sales * COMMISSION_PERCENT) / 100;
