import { describeOrders } from '../orders/describeOrder';
import { progressOf } from '../orders/progress';
import { ok, refuse, type SignedInHandler } from '../protocol';
import type { Order } from '../records';

export const readDriver: SignedInHandler = ({ person }) =>
  person.driver
    ? ok({ data: { id: person.id, name: `${person.name} ${person.fname}`, ...person.driver } })
    : refuse(404, 'You are not registered as a driver.');

export const listAvailableTasks = driversOnly((_request, state) => {
  const isFree = (order: Order) => !order.driver && progressOf(order).delivery === 'pending_driver';
  return ok({ data: describeOrders(state, isFree) });
});

export const listActiveTasks = driversOnly(({ person }, state) => {
  const isMine = (order: Order) =>
    order.driver?.id === person.id && progressOf(order).status !== 'delivered';
  return ok({ data: describeOrders(state, isMine) });
});

function driversOnly(handle: SignedInHandler): SignedInHandler {
  return (request, state) =>
    request.person.driver ? handle(request, state) : refuse(403, 'This is for drivers only.');
}
