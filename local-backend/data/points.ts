/*
 * Simulates a customer's orders from the oldest to the newest, carrying a running total that
 * decides both the rate of the next reward and when points are spent. The result depends on
 * nothing but the arguments and the constants here and in the list of businesses.
 */
import type { Language, PointsRow } from '../records';
import { wellKnownBusinesses } from './businesses';

const DAY = 86_400_000;
/**
 * Taken in turn. One round of seven earns 1,110 points at the basic rate of 10.
 */
const AMOUNTS = [14_500, 22_000, 8_750, 31_000, 12_250, 18_500, 6_500];
/** Whoever has this much pays an order with points, and keeps the rest. */
const SPENDS_FROM = 14_000;
/**
 * Lies above the 10,000 that gold needs, so paying with points doesn't cost the customer the tier.
 */
const KEEPS = 11_000;

export const SPENT = {
  en: 'Discount on an order',
  ar: 'تخفيض على طلب',
  ckb: 'داشکاندن لەسەر داواکارییەک',
};

interface Habits {
  language: Language;
  rows: number;
  daysBetween: number;
}

/** A believable history, newest first, whose points add up by the rates of each tier. */
export function pointsHistory(now: number, { language, rows, daysBetween }: Habits): PointsRow[] {
  // Has to be filled oldest first, because each row depends on the total before it. Zero rows give
  // an empty list.
  const history: PointsRow[] = [];
  let total = 0;
  for (let index = 0; index < rows; index += 1) {
    const id = index + 1;
    // The last row falls exactly on `now`: 3 rows 20 days apart are 40, 20 and 0 days old.
    const created_at = new Date(now - (rows - 1 - index) * daysBetween * DAY).toISOString();
    const row: PointsRow =
      total >= SPENDS_FROM
        ? {
            id,
            transaction_type: 'order_discount',
            earned_points: KEEPS - total,
            description: SPENT[language],
            created_at,
          }
        : { id, created_at, ...rewardFor(index, total, language) };
    // A discount row is negative: at 14,100 points it takes 3,100 and leaves 11,000.
    total += row.earned_points;
    history.unshift(row);
  }
  return history;
}

function rewardFor(index: number, total: number, language: Language) {
  // The remainder keeps the index in range; the fallback is there for the type checker.
  const amount = AMOUNTS[index % AMOUNTS.length] ?? 0;
  // The tier is the one before this order, so an order that reaches 3,000 points still earns at
  // the basic rate. Only full thousands count: 14,500 dinars at rate 10 give 14 * 10 = 140 points.
  const [level, rate] = levelAt(total);
  return {
    transaction_type: 'order_reward' as const,
    earned_points: Math.floor(amount / 1000) * rate,
    description:
      wellKnownBusinesses[(index * 5) % wellKnownBusinesses.length]?.name[language] ?? '',
    order_id: 40_000 + index * 27,
    order_amount_original: amount,
    order_currency: 'IQD' as const,
    order_amount_iqd: amount,
    point_rate: rate,
    user_level_at_order: level,
  };
}

/**
 * The limits belong to the higher tier: 2,999 is basic, 3,000 silver, 10,000 gold.
 */
export function levelAt(total: number): [level: string, rate: number] {
  if (total >= 10_000) return ['gold', 20];
  return total >= 3_000 ? ['silver', 15] : ['basic', 10];
}
