import type { OrderStage } from './order';

const ATTENTION_ORDER_STATUSES = ['admin_confirmed', 'pending', 'new', 'waiting_for_business'];

/** Whether an order waits for its business, or will as soon as Ziruzi has checked it. */
export const isAttentionOrder = ({ status }: Pick<OrderStage, 'status'>) =>
  ATTENTION_ORDER_STATUSES.includes(status.trim().toLowerCase());
