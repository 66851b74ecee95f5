import { toInstant } from '@/core/records/instant';
import type { OrderProgress } from '@/core/records/order';
import { formatDateAndTime } from '@/i18n/dates';

export const formatOrderDateTime = (value: unknown, language: string) =>
  formatDateAndTime(toInstant(value), language);

/** When an order was delivered, or changed last. */
export const getLastUpdate = (order: OrderProgress) => order.delivered_at || order.updated_at;
