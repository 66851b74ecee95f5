/*
 * Checks the English sentences for a refused basket and the labels for one business's part of an
 * order. Refusals are given as raw replies, so odd shapes such as a page of HTML are covered too.
 */
import {
  getMultiBusinessBasketErrorMessage,
  getMultiBusinessChildStatusLabel,
} from './multiBusinessCopy';

const below = { code: 'basket_below_minimum', business_name: ' Naz ' };

// A blank name gives way to the id, and an id of 0 counts as none. A minimum that is negative,
// missing or without a currency gives null, not half a sentence.
test.each([
  [
    { code: 'business_closed', business_name: ' ', business_id: 12 },
    'This business #12 is currently closed.',
  ],
  [{ code: 'business_closed', business_id: 0 }, 'This business is currently closed.'],
  [
    { ...below, data: { minimum: '15000', currency: 'iqd' } },
    'Naz needs an order of at least 15,000 IQD.',
  ],
  [{ ...below, data: { minimum: 2.5, currency: 'USD' } }, 'Naz needs an order of at least $2.50.'],
  [{ ...below, data: { minimum: 15000 } }, null],
  [{ ...below, data: { minimum: -1, currency: 'IQD' } }, null],
  [{ ...below, data: { currency: 'IQD' } }, null],
  [{ code: 'toString' }, null],
  [{}, null],
  ['<html>', null],
])('explains the refusal %j', (refusal, message) =>
  expect(getMultiBusinessBasketErrorMessage('en', refusal)).toBe(message),
);

/**
 * The first has no business_id, so it never matches business 7; the second does, though its id is
 * text.
 */
const picked = [{ status: 'delivery_picked' }, { business_id: '7', status: 'delivery_picked' }];

test.each([
  ['delivered', [], 'Preparing your food'],
  ['delivered', picked, 'Ready for pickup'],
  ['admin_confirmed', [{ business_id: 7, status: 'waiting' }], 'Confirmed'],
  ['confirmed', [], 'Waiting for business'],
  ['', picked.slice(0, 1), 'Waiting for business'],
])('says how far an order with status %s is', (status, pickups, label) =>
  expect(getMultiBusinessChildStatusLabel('en', { business_id: 7, status }, pickups)).toBe(label),
);
