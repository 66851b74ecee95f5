import type { Order } from '../records';
import { STAGES, type Stage } from './stages';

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
