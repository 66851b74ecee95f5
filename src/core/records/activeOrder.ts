/*
 * Counts an order as under way when it has an id and at least one status, and none is final.
 */
import type { OrderStage } from './order';

const FINAL_ORDER_STATUSES = [
  'delivered',
  'completed',
  'cancelled',
  'canceled',
  'refunded',
  'rejected',
  'failed',
];

export function isActiveMenuOrder({ id, status, delivery_status }: OrderStage) {
  // Empty statuses are dropped first, so one alone can decide.
  const statuses = [status, delivery_status].filter(Boolean).map((each) => each.toLowerCase());
  return (
    !!id && statuses.length > 0 && !statuses.some((each) => FINAL_ORDER_STATUSES.includes(each))
  );
}
