import type { Order } from '../records';

/**
 * What an order goes through, and how many seconds each stage takes. Where an order stands follows
 * from the clock, so nothing has to run in between.
 */
export const STAGES = [
  { status: 'pending', delivery: null, seconds: 15 },
  { status: 'admin_confirmed', delivery: null, seconds: 15 },
  { status: 'business_confirmed', delivery: 'pending_driver', seconds: 15 },
  { status: 'delivery_accepted', delivery: 'driver_heading_to_business', seconds: 30 },
  { status: 'delivery_accepted', delivery: 'driver_arrived_at_business', seconds: 15 },
  { status: 'delivery_picked', delivery: 'driver_heading_to_customer', seconds: 90 },
  { status: 'delivered', delivery: 'delivered', seconds: Infinity },
] as const;

export const WAITS_FOR_BUSINESS = 1;
export const CONFIRMED_BY_BUSINESS = 2;
export const DRIVER_ON_THE_WAY = 3;
export const PICKED_UP = 5;
export const DELIVERED = 6;

/** The stage of an order by now, and the share of it that has passed. A rejected one stands still. */
export function progressOf(order: Order) {
  const now = order.rejection?.at ?? Date.now();
  let stage = order.stage;
  let seconds = (now - order.stageSince) / 1000;
  const last = order.waitsAt ?? DELIVERED;
  while (stage < last && seconds >= lengthOf(order, stage)) {
    seconds -= lengthOf(order, stage);
    stage += 1;
  }
  const { status, delivery } = stageAt(stage);
  return {
    stage,
    share: stage < last ? seconds / lengthOf(order, stage) : 0,
    status: order.rejection ? 'rejected' : status,
    delivery: order.rejection ? (order.rejection.atTheDoor ? 'delivery_rejected' : null) : delivery,
  };
}

/** When an order reached a stage, or will if nobody is slower than usual. */
export function timeOfStage(order: Order, stage: number): number {
  if (stage <= order.stage) {
    const passed = order.stageSince - order.placedAt;
    return order.placedAt + (order.stage ? (passed * stage) / order.stage : 0);
  }
  const stages = STAGES.slice(order.stage, stage).map((_, index) => order.stage + index);
  return stages.reduce((time, one) => time + lengthOf(order, one) * 1000, order.stageSince);
}

/** Moves an order to its next stage, or to any other, whatever the clock says. */
export function advance(order: Order, stage = progressOf(order).stage + 1) {
  order.stage = Math.min(stage, DELIVERED);
  order.stageSince = Date.now();
}

const lengthOf = (order: Order, stage: number) => stageAt(stage).seconds * (order.slowness ?? 1);

export function stageAt(stage: number) {
  const found = STAGES[stage];
  if (!found) throw new Error(`There is no stage ${stage}`);
  return found;
}
