import { findOrderWords, ORDER_WORDS } from '@/core/records/orderWords';
import type { MessageKey } from '@/i18n/i18n';
import { config } from '@/kit/theme';

interface OrderLook {
  label?: MessageKey;
  icon: string;
  color: string;
  background: string;
}

const UNKNOWN: OrderLook = {
  icon: 'solar:bag-4-linear',
  color: config.colors.placeholder,
  background: config.colors.grey,
};

/** A state without words of its own shows as the server calls it. */
export const getOrderState = (status: string): OrderLook =>
  findOrderWords(status)?.business ?? UNKNOWN;

/** What the list can be narrowed to. */
export const ORDER_STATUS_FILTERS = Object.entries(ORDER_WORDS).flatMap(([status, { filter }]) =>
  filter ? { status, label: filter } : [],
);
