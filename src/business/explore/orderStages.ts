import type { OrderStage } from '@/core/records/order';
import { factsOf, findFacts } from '@/core/records/orderFacts';
import type { OrderStageKey } from '@/core/records/orderStates';
import { findDeliveryWords } from '@/core/records/orderWords';
import type { MessageKey, TranslatedKey } from '@/i18n/i18n';

interface StageWords {
  label: TranslatedKey;
  icon: string;
  /** Where one reads from the right, for an icon that points on. */
  iconToLeft?: string;
}

const STAGE_WORDS: Record<OrderStageKey, StageWords> = {
  orderPlaced: { label: 'explore.orderPlaced', icon: 'solar:bag-4-linear' },
  confirmed: { label: 'explore.confirmed', icon: 'solar:shield-check-linear' },
  preparing: { label: 'explore.preparing', icon: 'solar:shop-linear' },
  pickedUp: { label: 'explore.driverAssigned', icon: 'solar:scooter-linear' },
  onTheWay: {
    label: 'explore.onTheWay',
    icon: 'solar:map-arrow-right-linear',
    iconToLeft: 'solar:map-arrow-left-linear',
  },
  delivered: { label: 'explore.delivered', icon: 'solar:check-circle-linear' },
};

/** The steps of an order on the map, in their order. */
export const ORDER_STAGES = (Object.keys(STAGE_WORDS) as OrderStageKey[]).map((key) => ({
  key,
  ...STAGE_WORDS[key],
}));

type Statuses = Pick<OrderStage, 'status' | 'delivery_status'>;

/** The order and its delivery have each their state. The one that is further tells where it is. */
export const getOrderStageKey = (order: Statuses) => findStage(order).key;

export const getOrderStageTitle = (order: Statuses): MessageKey =>
  findDeliveryWords(order.delivery_status)?.customer.onMap ?? findStage(order).label;

function findStage(order: Statuses) {
  const reached = factsOf(order).map(({ stage }) => stage);
  return [...ORDER_STAGES].reverse().find(({ key }) => reached.includes(key)) ?? ORDER_STAGES[0]!;
}

/** Whether the driver has the order, and can be followed. */
export const shouldFetchDriverLocation = ({ status, delivery_status }: Statuses) =>
  findFacts(delivery_status || status)?.stage === 'onTheWay';
