import type { OrderStage } from '@/core/records/order';
import type { MessageKey } from '@/i18n/i18n';

/** The steps of an order on the map, in their order. */
export const ORDER_STAGES = [
  { key: 'orderPlaced', label: 'explore.orderPlaced', icon: 'solar:bag-4-linear' },
  { key: 'confirmed', label: 'explore.confirmed', icon: 'solar:shield-check-linear' },
  { key: 'preparing', label: 'explore.preparing', icon: 'solar:shop-linear' },
  { key: 'pickedUp', label: 'explore.driverAssigned', icon: 'solar:scooter-linear' },
  { key: 'onTheWay', label: 'explore.onTheWay', icon: 'solar:map-arrow-right-linear' },
  { key: 'delivered', label: 'explore.delivered', icon: 'solar:check-circle-linear' },
] as const satisfies { key: string; label: MessageKey; icon: string }[];

export type OrderStageKey = (typeof ORDER_STAGES)[number]['key'];

const ON_THE_WAY = [
  'driver_heading_to_customer',
  'delivery_picked',
  'picked_up',
  'on_the_way',
  'delivering',
  'out_for_delivery',
];

/** Words in the two statuses of an order, from the last stage to the first. */
const SIGNS: [OrderStageKey, string[]][] = [
  ['delivered', ['delivered', 'completed']],
  ['onTheWay', ON_THE_WAY],
  [
    'pickedUp',
    [
      'ready',
      'driver_arrived_at_business',
      'driver_heading_to_business',
      'delivery_accepted',
      'pending_driver',
    ],
  ],
  ['preparing', ['business_confirmed', 'preparing', 'accepted']],
  ['confirmed', ['admin_confirmed', 'confirmed', 'approved']],
];

const fold = (status: string) => status.trim().toLowerCase();

export function getOrderStageKey({ status, delivery_status }: OrderStage): OrderStageKey {
  const told = `${fold(status)} ${fold(delivery_status)}`;
  return SIGNS.find(([, words]) => words.some((word) => told.includes(word)))?.[0] ?? 'orderPlaced';
}

export function getOrderStageTitle(order: OrderStage): MessageKey {
  const delivery = fold(order.delivery_status);
  if (delivery === 'pending_driver') return 'explore.waitingForDriver';
  if (delivery === 'driver_heading_to_customer') return 'explore.driverOnTheWay';
  const stage = getOrderStageKey(order);
  return ORDER_STAGES.find(({ key }) => key === stage)!.label;
}

/** Whether the driver has the order, and can be followed. */
export const shouldFetchDriverLocation = ({ status, delivery_status }: OrderStage) =>
  ON_THE_WAY.includes(fold(delivery_status) || fold(status));
