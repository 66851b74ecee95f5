import { firstText, readId, valueAt } from '@/core/api/values';

import type { OrderStage } from './order';
import { perRecord } from './perRecord';
import type { ServerRecord } from './serverRecord';

/**
 * Reads which order a record is about, or which group of orders, and how far it is: only once, since
 * each poll of a long list asks several times.
 */
export const readOrderStage = perRecord((record: ServerRecord): OrderStage => ({
  id: readId(record.id, record.order_id, record.menu_order_id),
  status: firstText(record.aggregate_status, record.status, record.order_status, record.state),
  delivery_status: firstText(valueAt(record, 'delivery.status'), record.delivery_status),
  // An order of its own has none, or 0.
  order_group_id: Number(record.order_group_id) ? readId(record.order_group_id) : undefined,
}));
