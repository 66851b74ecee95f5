/*
 * Talks to the server about points: loads the summary and the history, reports an order that
 * earns, and redeems a referral code. Replies come in as unknown and pass through a reader that
 * gives each field the app counts on a usable type, so screens need no checks of their own. The
 * two loads let their errors through to the caller, while the referral call turns an error into a
 * result.
 */
import { Sender } from '@/core/api/sender';
import { getJson } from '@/core/api/getJson';
import { BackendError } from '@/core/api/http';
import {
  extractApiList,
  firstRecordAt,
  firstText,
  isRecord,
  readId,
  readWord,
  safeNumber,
  valueAt,
} from '@/core/api/values';
import type { ServerRecord } from '@/core/records/serverRecord';

/** The server's summary of a customer's points. It has more fields than the app reads. */
export interface WalletSummary extends ServerRecord {
  total_points: number;
  current_month_points: number;
  current_month_successful_orders: number;
  /** Whether the customer takes part in this month's draw. */
  eligible_for_lottery: boolean;
}

/** One row of the points history. */
export interface PointsTransaction {
  /**
   * Handed on as it was sent, unchecked, like the order fields below. Narrow it before using it as
   * text or as a key.
   */
  id: unknown;
  type: string;
  /** Below zero when points were spent. */
  points: number;
  /**
   * Filled with the same number as points, so the two can't differ in a row that was read here.
   */
  earned_points?: number;
  /** Empty when the server says nothing about the row. */
  description: string;
  /** Year, month and day. */
  date: string;
  order_id?: unknown;
  order_amount_original?: unknown;
  order_currency?: unknown;
  order_amount_iqd?: unknown;
  point_rate?: unknown;
  user_level_at_order?: unknown;
}

export const fetchWalletSummary = async () =>
  readWalletSummary(await getJson('/customer/zez-wallet'));

export const fetchTransactions = async () =>
  readTransactions(await getJson('/customer/zez-wallet/transactions'));

export function readWalletSummary(reply: unknown): WalletSummary {
  // A reply without a record, such as a list, becomes {}: the numbers then read as 0 and the draw
  // as false.
  const summary = firstRecordAt(reply, ['data', '']) ?? {};
  // The spread has to come first. The checked fields then replace the raw ones, so a total_points
  // of '4200' ends up as the number 4200, while a field such as level passes through untouched.
  return {
    ...summary,
    total_points: safeNumber(summary.total_points),
    current_month_points: safeNumber(summary.current_month_points),
    current_month_successful_orders: safeNumber(summary.current_month_successful_orders),
    eligible_for_lottery: summary.eligible_for_lottery === true,
  };
}

/**
 * Entries that aren't records have to go before the map, because readTransaction reads fields from
 * each one.
 */
export const readTransactions = (reply: unknown) =>
  extractApiList(reply).filter(isRecord).map(readTransaction);

function readTransaction(row: ServerRecord): PointsTransaction {
  const points = safeNumber(row.earned_points);
  const orderId = readId(row.order_id);
  // The date is the first ten characters of the stamp, with no shift of time zone:
  // '2025-03-09T10:11:12Z' gives '2025-03-09'. A row with order_id 77 and no description is called
  // 'Order #77'.
  return {
    id: row.id,
    type: firstText(row.transaction_type) || 'order_reward',
    points,
    earned_points: points,
    description: readWord(row.description) || (orderId ? `Order #${orderId}` : ''),
    date: firstText(row.created_at, row.date).slice(0, 10),
    order_id: row.order_id,
    order_amount_original: row.order_amount_original,
    order_currency: row.order_currency,
    order_amount_iqd: row.order_amount_iqd,
    point_rate: row.point_rate,
    user_level_at_order: row.user_level_at_order,
  };
}

interface EarningOrder {
  amount_iqd: number;
  description: string;
  business_id: string | number | null;
  order_id: string | number | null;
}

/**
 * Has no catch, unlike sendReferralCode, so a rejected post is the caller's to handle.
 */
export const reportEarning = (order: EarningOrder) =>
  new Sender().post('/wallet/earn', order, {
    ifLost: { because: 'The server counts the points of an order by itself.' },
  });

/**
 * Check success first: the names and bonuses exist only on the successful side.
 */
type ReferralResult =
  | {
      success: true;
      message: string;
      referrerName: string;
      yourBonus: number;
      referrerBonus: number;
    }
  | { success: false; message: string };

/** Never rejects. */
export async function sendReferralCode(referral_code: string): Promise<ReferralResult> {
  try {
    const reply = await new Sender().post(
      '/wallet/referral',
      { referral_code },
      { ifLost: { because: 'Whoever has used a code is told so at the next try.' } },
    );
    // The bonuses use ?? so that a 0 from the server stays 0, and 500 or 1000 stands in only for a
    // missing value. The texts use ||, so an empty one is replaced too.
    return {
      success: true,
      message: String(valueAt(reply, 'message') || 'Referral code applied!'),
      referrerName: String(valueAt(reply, 'data.referrer_name') || ''),
      yourBonus: Number(valueAt(reply, 'data.your_bonus') ?? 500),
      referrerBonus: Number(valueAt(reply, 'data.referrer_bonus') ?? 1000),
    };
  } catch (error) {
    // Only a BackendError carries a refusal, and its error text is what the user gets to read.
    const refusal = error instanceof BackendError ? error.refusal : undefined;
    return {
      success: false,
      message: String(valueAt(refusal, 'error') || 'Invalid referral code'),
    };
  }
}
