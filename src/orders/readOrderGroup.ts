/*
 * Turns a raw group, one purchase from several businesses, into a record with its own progress,
 * totals and pickups. Each order in it goes through readOrder, so it has the same form as an order
 * that stands alone.
 */
import {
  firstText,
  readEach,
  readFiniteNumber,
  readId,
  toAmount,
  valueAt,
} from '@/core/api/values';
import type { OrderGroup } from '@/core/records/order';
import type { ServerRecord } from '@/core/records/serverRecord';
import { normalizeCurrency } from '@/i18n/money';

import { readOrder, readOrderProgress } from './readOrder';

/**
 * The group's currency is put into an order before it is read, where it goes ahead of the currency
 * in that order's settings or business. A children_count of 0 gives way to business_count.
 */
export const readOrderGroup = (group: ServerRecord): OrderGroup => ({
  ...readOrderProgress(group),
  public_code: firstText(group.public_code),
  currency: normalizeCurrency(group.currency),
  grand_total: readFiniteNumber(group.grand_total),
  business_count: toAmount(group.children_count) || toAmount(group.business_count),
  company_fee: toAmount(valueAt(group, 'multi_business_fee.amount')),
  orders: readEach(group.orders, (order) =>
    readOrder({ ...order, currency: order.currency || group.currency }),
  ),
  pickups: readEach(valueAt(group, 'delivery.pickups'), (pickup) => ({
    business_id: readId(pickup.business_id),
    status: firstText(pickup.status),
  })),
  completed_pickups: toAmount(valueAt(group, 'delivery.completed_pickups')),
  pickup_count: toAmount(valueAt(group, 'delivery.pickup_count')),
});
