/*
 * Checks that kitchen notes are read and that a delivery note alone leaves them empty.
 */
import { readIncomingOrder } from './incomingOrder';

test.each([
  [{ notes: 'No nuts', delivery_notes: 'Ring twice' }, 'No nuts'],
  [{ delivery_notes: 'Ring twice' }, ''],
])('a business reads what is for its kitchen, not where to deliver: %j', (order, notes) =>
  expect(readIncomingOrder(order).notes).toBe(notes),
);
