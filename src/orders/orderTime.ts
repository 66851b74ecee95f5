import { toInstant } from '@/core/records/instant';
import type { OrderProgress } from '@/core/records/order';

/** A day and a time as the device writes them: "6/3/2026 · 09:05 AM". Empty without a valid one. */
export function formatOrderDateTime(value: unknown) {
  const time = toInstant(value);
  return time === null ? '' : `${dayFormat.format(time)} · ${clockFormat.format(time)}`;
}

const dayFormat = new Intl.DateTimeFormat();
const clockFormat = new Intl.DateTimeFormat(undefined, { hour: '2-digit', minute: '2-digit' });

/** When an order was delivered, or changed last. */
export const getLastUpdate = (order: OrderProgress) => order.delivered_at || order.updated_at;
