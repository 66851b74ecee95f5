import type { DeliveryStatus, MenuOrderStatus } from '../../src/core/records/orderStates';
import type { Order } from '../records';

/**
 * What an order goes through, and how many seconds each stage takes. Where an order stands follows
 * from the clock, so nothing has to run in between.
 */
const STAGES = [
  { name: 'placed', status: 'pending', delivery: null, seconds: 15 },
  { name: 'checked', status: 'admin_confirmed', delivery: null, seconds: 15 },
  { name: 'confirmed', status: 'business_confirmed', delivery: 'pending_driver', seconds: 15 },
  {
    name: 'taken',
    status: 'delivery_accepted',
    delivery: 'driver_heading_to_business',
    seconds: 30,
  },
  {
    name: 'atShop',
    status: 'delivery_accepted',
    delivery: 'driver_arrived_at_business',
    seconds: 15,
  },
  {
    name: 'collected',
    status: 'delivery_picked',
    delivery: 'driver_heading_to_customer',
    seconds: 90,
  },
  { name: 'delivered', status: 'delivered', delivery: 'delivered', seconds: Infinity },
] as const satisfies {
  name: string;
  status: MenuOrderStatus;
  delivery: DeliveryStatus | null;
  seconds: number;
}[];

export type Stage = (typeof STAGES)[number]['name'];

export const STAGE_NAMES = STAGES.map(({ name }) => name);
export const isStage = (name: unknown): name is Stage => STAGE_NAMES.some((one) => one === name);
const LAST = STAGES.length - 1;

/** The stage of an order by now, and the share of it that has passed. A rejected one stands still. */
export function progressOf(order: Order) {
  const now = order.rejection?.at ?? Date.now();
  let place = placeOf(order.stage);
  let seconds = (now - order.stageSince) / 1000;
  const last = order.waitsAt ? placeOf(order.waitsAt) : LAST;
  while (place < last && seconds >= lengthOf(order, place)) {
    seconds -= lengthOf(order, place);
    place += 1;
  }
  const { name, status, delivery } = STAGES[place]!;
  return {
    stage: name,
    share: place < last ? seconds / lengthOf(order, place) : 0,
    status: order.rejection ? 'rejected' : status,
    delivery: order.rejection ? (order.rejection.atTheDoor ? 'delivery_rejected' : null) : delivery,
  };
}

/** Whether an order is at a stage by now, or further. */
export const hasReached = (order: Order, stage: Stage) =>
  placeOf(progressOf(order).stage) >= placeOf(stage);

/** When an order reached a stage, or will if nobody is slower than usual. */
export function timeOfStage(order: Order, stage: Stage): number {
  const [wanted, known] = [placeOf(stage), placeOf(order.stage)];
  if (wanted <= known) {
    const passed = order.stageSince - order.placedAt;
    return order.placedAt + (known ? (passed * wanted) / known : 0);
  }
  const places = STAGES.slice(known, wanted).map((_, index) => known + index);
  return places.reduce((time, place) => time + lengthOf(order, place) * 1000, order.stageSince);
}

/** Moves an order to its next stage, or to any other, whatever the clock says. */
export function advance(order: Order, stage = stageAfter(progressOf(order).stage)) {
  order.stage = stage;
  order.stageSince = Date.now();
}

const stageAfter = (stage: Stage) => STAGES[Math.min(placeOf(stage) + 1, LAST)]!.name;

const placeOf = (stage: Stage) => STAGES.findIndex(({ name }) => name === stage);

const lengthOf = (order: Order, place: number) => STAGES[place]!.seconds * (order.slowness ?? 1);
