import { karwan } from '../data/drivers';
import { DRIVER } from '../data/ids';
import { advance, CONFIRMED_BY_BUSINESS, DRIVER_ON_THE_WAY } from '../orders/progress';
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
    part.waitsAt = 0;
    advance(part, taken ? DRIVER_ON_THE_WAY : CONFIRMED_BY_BUSINESS);
  }
  return parts.length ? ok({}) : refuse(404, 'There is no such order.');
};
