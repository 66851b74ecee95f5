// What the app does by the state of an order: by that of the order itself, and by that of its delivery.
// A new state is a row here, and one in `orderWords.ts`, which doesn't compile without it. The words
// stand apart because the start needs none of them.

/** The steps of an order on the map; `orderStages.ts` there has their order. */
export type OrderStageKey =
  'orderPlaced' | 'confirmed' | 'preparing' | 'pickedUp' | 'onTheWay' | 'delivered';

interface Facts {
  stage: OrderStageKey;
  /** Nobody waits for it any more. */
  isOver: boolean;
  /** A driver has taken it, and hasn't brought it yet. */
  hasDriver: boolean;
}

interface OrderFacts extends Facts {
  /** The server has nothing further to say of it. */
  isLast: boolean;
  /** The business has to confirm it now, or once Ziruzi has checked it. */
  waitsForBusiness: 'now' | 'soon' | 'no';
}

interface DeliveryFacts extends Facts {
  /** What the driver can report next. */
  nextStep: 'picked-up' | 'delivered' | null;
}

export const ORDER_STATES = {
  pending: {
    stage: 'orderPlaced',
    isOver: false,
    hasDriver: false,
    isLast: false,
    waitsForBusiness: 'soon',
  },
  admin_confirmed: {
    stage: 'confirmed',
    isOver: false,
    hasDriver: false,
    isLast: false,
    waitsForBusiness: 'now',
  },
  confirmed: {
    stage: 'confirmed',
    isOver: false,
    hasDriver: false,
    isLast: false,
    waitsForBusiness: 'no',
  },
  business_confirmed: {
    stage: 'preparing',
    isOver: false,
    hasDriver: false,
    isLast: false,
    waitsForBusiness: 'no',
  },
  delivery_accepted: {
    stage: 'pickedUp',
    isOver: false,
    hasDriver: true,
    isLast: false,
    waitsForBusiness: 'no',
  },
  delivery_picked: {
    stage: 'onTheWay',
    isOver: false,
    hasDriver: true,
    isLast: false,
    waitsForBusiness: 'no',
  },
  delivered: {
    stage: 'delivered',
    isOver: true,
    hasDriver: false,
    isLast: false,
    waitsForBusiness: 'no',
  },
  completed: {
    stage: 'delivered',
    isOver: true,
    hasDriver: false,
    isLast: true,
    waitsForBusiness: 'no',
  },
  rejected: {
    stage: 'orderPlaced',
    isOver: true,
    hasDriver: false,
    isLast: true,
    waitsForBusiness: 'no',
  },
} as const satisfies Record<string, OrderFacts>;

export type MenuOrderStatus = keyof typeof ORDER_STATES;

export const DELIVERY_STATES = {
  pending_driver: {
    stage: 'pickedUp',
    isOver: false,
    hasDriver: false,
    nextStep: null,
  },
  driver_heading_to_business: {
    stage: 'pickedUp',
    isOver: false,
    hasDriver: true,
    nextStep: 'picked-up',
  },
  driver_arrived_at_business: {
    stage: 'pickedUp',
    isOver: false,
    hasDriver: true,
    nextStep: 'picked-up',
  },
  driver_heading_to_customer: {
    stage: 'onTheWay',
    isOver: false,
    hasDriver: true,
    nextStep: 'delivered',
  },
  delivered: {
    stage: 'delivered',
    isOver: true,
    hasDriver: false,
    nextStep: null,
  },
  delivery_rejected: {
    stage: 'orderPlaced',
    isOver: true,
    hasDriver: false,
    nextStep: null,
  },
} as const satisfies Record<string, DeliveryFacts>;

export type DeliveryStatus = keyof typeof DELIVERY_STATES;

/** By its own name alone. Nothing for a state that the app doesn't know. */
export const findOrderState = (status: string) => findRow<OrderFacts>(ORDER_STATES, status);
export const findDeliveryState = (status: string) =>
  findRow<DeliveryFacts>(DELIVERY_STATES, status);

export const findRow = <Row>(table: Record<string, Row>, status: string) =>
  Object.hasOwn(table, status) ? table[status] : undefined;
