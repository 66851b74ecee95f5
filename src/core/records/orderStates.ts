import type { MessageKey } from '@/i18n/i18n';
import { config, ZEZ_COLORS } from '@/kit/theme';

// What the app says and does by the state of an order stands in two tables: by the state of the order
// itself, and by that of its delivery. A new state is a new row, which compiles with all its columns.

/** The steps of an order on the map, in this order. */
export type OrderStageKey =
  'orderPlaced' | 'confirmed' | 'preparing' | 'pickedUp' | 'onTheWay' | 'delivered';

export interface OrderFacts {
  stage: OrderStageKey;
  /** Nobody waits for it any more. */
  isOver: boolean;
  /** A driver has taken it, and hasn't brought it yet. */
  hasDriver: boolean;
}

export interface OrderState extends OrderFacts {
  /** The server has nothing further to say of it. */
  isLast: boolean;
  /** The business has to confirm it now, or once Ziruzi has checked it. */
  waitsForBusiness: 'now' | 'soon' | 'no';
  /** What its customer reads, and what its business does. */
  customer: { label: MessageKey; color: string; background: string; dot: string };
  business: { label: MessageKey; color: string; background: string; icon: string };
  /** Whether the business can narrow its list to such orders. */
  isFilter: boolean;
  /** What a customer reads of one business's part of an order from several. */
  part: MessageKey;
}

export interface DeliveryState extends OrderFacts {
  customer: { label: MessageKey; sentence: MessageKey; onMap: MessageKey };
  /** The news are for when a driver has come as far as this. */
  business: { label: MessageKey; news?: MessageKey };
  driver: { label: MessageKey; color: string; background: string; icon: string };
  /** What the driver can report next. */
  nextStep: 'picked-up' | 'delivered' | null;
}

const { colors } = config;
const AMBER = { color: colors.warning, background: colors.warningSoft };
const PURPLE = { color: ZEZ_COLORS.purple, background: ZEZ_COLORS.softPurple };
const VIOLET = { color: colors.violetInk, background: colors.violetSoft };
const BLUE = { color: colors.info, background: colors.infoSoft };
const RED = { color: ZEZ_COLORS.danger, background: colors.dangerSoft };

export const ORDER_STATES = {
  pending: {
    stage: 'orderPlaced',
    isOver: false,
    isLast: false,
    hasDriver: false,
    waitsForBusiness: 'soon',
    customer: { label: 'myOrders.pending', ...AMBER, dot: colors.amber },
    business: { label: 'menuOrders.pending', ...AMBER, icon: 'solar:clock-circle-linear' },
    isFilter: false,
    part: 'multiBusiness.childStatusLabels.waitingForBusiness',
  },
  admin_confirmed: {
    stage: 'confirmed',
    isOver: false,
    isLast: false,
    hasDriver: false,
    waitsForBusiness: 'now',
    customer: { label: 'myOrders.confirmed', ...PURPLE, dot: ZEZ_COLORS.purple },
    business: { label: 'menuOrders.admin_confirmed', ...VIOLET, icon: 'solar:shield-check-linear' },
    isFilter: true,
    part: 'multiBusiness.childStatusLabels.confirmed',
  },
  confirmed: {
    stage: 'confirmed',
    isOver: false,
    isLast: false,
    hasDriver: false,
    waitsForBusiness: 'no',
    customer: { label: 'myOrders.confirmed', ...PURPLE, dot: ZEZ_COLORS.purple },
    business: { label: 'menuOrders.confirmed', ...PURPLE, icon: 'solar:check-circle-linear' },
    isFilter: false,
    part: 'multiBusiness.childStatusLabels.waitingForBusiness',
  },
  business_confirmed: {
    stage: 'preparing',
    isOver: false,
    isLast: false,
    hasDriver: false,
    waitsForBusiness: 'no',
    customer: { label: 'myOrders.preparing', ...BLUE, dot: colors.indigo },
    business: {
      label: 'menuOrders.business_confirmed',
      ...PURPLE,
      icon: 'solar:check-circle-linear',
    },
    isFilter: true,
    part: 'multiBusiness.childStatusLabels.preparingFood',
  },
  delivery_accepted: {
    stage: 'pickedUp',
    isOver: false,
    isLast: false,
    hasDriver: true,
    waitsForBusiness: 'no',
    customer: { label: 'myOrders.onTheWay', ...VIOLET, dot: colors.violet },
    business: { label: 'menuOrders.delivery_accepted', ...PURPLE, icon: 'solar:delivery-linear' },
    isFilter: true,
    part: 'multiBusiness.childStatusLabels.preparingFood',
  },
  delivery_picked: {
    stage: 'onTheWay',
    isOver: false,
    isLast: false,
    hasDriver: true,
    waitsForBusiness: 'no',
    customer: {
      label: 'myOrders.pickedUp',
      color: '#C2410C',
      background: '#FFF7ED',
      dot: '#F97316',
    },
    business: { label: 'menuOrders.delivery_picked', ...BLUE, icon: 'solar:bag-check-linear' },
    isFilter: true,
    part: 'multiBusiness.childStatusLabels.preparingFood',
  },
  delivered: {
    stage: 'delivered',
    isOver: true,
    isLast: false,
    hasDriver: false,
    waitsForBusiness: 'no',
    customer: { label: 'myOrders.delivered', ...PURPLE, dot: ZEZ_COLORS.purple },
    business: { label: 'menuOrders.delivered', ...PURPLE, icon: 'solar:check-circle-linear' },
    isFilter: true,
    part: 'multiBusiness.childStatusLabels.preparingFood',
  },
  completed: {
    stage: 'delivered',
    isOver: true,
    isLast: true,
    hasDriver: false,
    waitsForBusiness: 'no',
    customer: { label: 'myOrders.completed', ...PURPLE, dot: ZEZ_COLORS.purple },
    business: { label: 'menuOrders.completed', ...PURPLE, icon: 'solar:check-circle-linear' },
    isFilter: false,
    part: 'multiBusiness.childStatusLabels.preparingFood',
  },
  rejected: {
    stage: 'orderPlaced',
    isOver: true,
    isLast: true,
    hasDriver: false,
    waitsForBusiness: 'no',
    customer: { label: 'myOrders.rejected', ...RED, dot: colors.red },
    business: { label: 'menuOrders.rejected', ...RED, icon: 'solar:close-circle-linear' },
    isFilter: true,
    part: 'multiBusiness.childStatusLabels.waitingForBusiness',
  },
} as const satisfies Record<string, OrderState>;

export type MenuOrderStatus = keyof typeof ORDER_STATES;

export const DELIVERY_STATES = {
  pending_driver: {
    stage: 'pickedUp',
    isOver: false,
    hasDriver: false,
    customer: {
      label: 'myOrders.waitingDeliveryDriver',
      sentence: 'myOrders.waitingDriverBody',
      onMap: 'explore.waitingForDriver',
    },
    business: { label: 'menuOrders.pending_driver' },
    driver: { label: 'delivery.pending_driver', ...AMBER, icon: 'solar:clock-circle-linear' },
    nextStep: null,
  },
  driver_heading_to_business: {
    stage: 'pickedUp',
    isOver: false,
    hasDriver: true,
    customer: {
      label: 'myOrders.driverFound',
      sentence: 'myOrders.driverToBusinessBody',
      onMap: 'explore.driverAssigned',
    },
    business: {
      label: 'menuOrders.driver_heading_to_business',
      news: 'menuOrders.driverAcceptedOrder',
    },
    driver: {
      label: 'delivery.driver_heading_to_business',
      ...PURPLE,
      icon: 'solar:delivery-linear',
    },
    nextStep: 'picked-up',
  },
  driver_arrived_at_business: {
    stage: 'pickedUp',
    isOver: false,
    hasDriver: true,
    customer: {
      label: 'myOrders.driverArrivedBusiness',
      sentence: 'myOrders.driverArrivedBody',
      onMap: 'explore.driverAssigned',
    },
    business: {
      label: 'menuOrders.driver_arrived_at_business',
      news: 'menuOrders.driverArrivedAtBusiness',
    },
    driver: {
      label: 'delivery.driver_arrived_at_business',
      ...VIOLET,
      icon: 'solar:map-point-linear',
    },
    nextStep: 'picked-up',
  },
  driver_heading_to_customer: {
    stage: 'onTheWay',
    isOver: false,
    hasDriver: true,
    customer: {
      label: 'myOrders.orderOnTheWay',
      sentence: 'myOrders.headingToCustomerBody',
      onMap: 'explore.driverOnTheWay',
    },
    business: {
      label: 'menuOrders.driver_heading_to_customer',
      news: 'menuOrders.driverPickedUpOrder',
    },
    driver: {
      label: 'delivery.driver_heading_to_customer',
      color: '#0F766E',
      background: ZEZ_COLORS.softPurple,
      icon: 'solar:scooter-linear',
    },
    nextStep: 'delivered',
  },
  delivered: {
    stage: 'delivered',
    isOver: true,
    hasDriver: false,
    customer: {
      label: 'myOrders.delivered',
      sentence: 'myOrders.deliveredBody',
      onMap: 'explore.delivered',
    },
    business: { label: 'menuOrders.delivered', news: 'menuOrders.orderDelivered' },
    driver: { label: 'delivery.delivered', ...PURPLE, icon: 'solar:check-circle-linear' },
    nextStep: null,
  },
  delivery_rejected: {
    stage: 'orderPlaced',
    isOver: true,
    hasDriver: false,
    customer: {
      label: 'myOrders.rejected',
      sentence: 'myOrders.trackingBody',
      onMap: 'explore.orderPlaced',
    },
    business: { label: 'menuOrders.delivery_rejected' },
    driver: { label: 'delivery.notDelivered', ...RED, icon: 'solar:close-circle-linear' },
    nextStep: null,
  },
} as const satisfies Record<string, DeliveryState>;

export type DeliveryStatus = keyof typeof DELIVERY_STATES;

/** By its own name alone: a state that the app doesn't know has no words, and each side shows its own. */
export const findOrderState = (status: string) => findRow<OrderState>(ORDER_STATES, status);
export const findDeliveryState = (status: string) =>
  findRow<DeliveryState>(DELIVERY_STATES, status);

const findRow = <Row>(table: Record<string, Row>, status: string) =>
  Object.hasOwn(table, status) ? table[status] : undefined;
