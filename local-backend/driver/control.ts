import { karwan } from '../data/drivers';
import { DRIVER } from '../data/ids';
import { advance } from '../orders/progress';
import { type Handler, ok, refuse } from '../protocol';
import { endShiftOf } from './shifts';

/**
 * {id} offers an order or a group to the drivers, {id, taken: true} gives it to another one than the
 * sample driver, and {endShift: true} is what dispatch does to that one's shift.
 */
export const changeDelivery: Handler = ({ body: { id, taken, endShift } }, state) => {
  if (endShift === true) {
    endShiftOf(state, DRIVER);
    return ok({});
  }
  const parts = state.orders.filter((order) => order.id === id || order.groupId === id);
  for (const part of parts) {
    part.driver = taken ? karwan : undefined;
    part.waitsAt = 'placed';
    advance(part, taken ? 'taken' : 'confirmed');
  }
  return parts.length ? ok({}) : refuse(404, 'There is no such order.');
};
