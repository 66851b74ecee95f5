/*
 * Checks which reason blocks an order, which minimum applies, and which texts and rows the
 * customer reads. Apart from the minimum, which is taken from the raw record, settings pass
 * through readMenuSettings first, and refusals through getBackendRestrictionSource, so the cases
 * cover odd input as well as the decision. The expected words are the English ones.
 */
import { getMinimumOrderAmount, readMenuSettings } from '@/catalogue/menus/readMenuSettings';
import { textIn } from '@/i18n/i18n';

import {
  getBackendRestrictionSource,
  getOrderingBlockedReason,
  getOrderRestrictionDetails,
  getOrderRestrictionMessage,
} from './orderRestrictions';

/**
 * Rules with nothing but a start. The cast lets text such as 'x' stand where a number belongs.
 */
const from = (...starts: unknown[]) =>
  starts.map((min_order) => ({ min_order })) as { min_order: number }[];

// A set ordering_available wins over is_open_now, and null leaves the decision to is_open_now,
// which in turn wins over is_always_open. A minimum equal to the subtotal passes.
test.each([
  ['no settings', undefined, null],
  ['closed now, though always open', { is_open_now: false, is_always_open: true }, 'closed'],
  ['taking orders, though closed now', { ordering_available: true, is_open_now: 0 }, null],
  ['an unknown first flag', { ordering_available: null, is_open_now: 0 }, 'closed'],
  ['a minimum just reached', { minimum_order_amount: '3000' }, null],
  ['a minimum just missed', { minimum_order_amount: 3000.5 }, 'minimum'],
  ['delivery from 5000', { minimum_order_amount: 0, delivery_rules: from(9000, 5000) }, 'minimum'],
  ['delivery from 0 and from 5000', { delivery_rules: from(0, 5000) }, null],
])('judges an order of 3000: %s', (_, settings, reason) =>
  expect(getOrderingBlockedReason(settings && readMenuSettings({ ...settings }), 3000)).toBe(
    reason,
  ),
);

// An unreadable or absent amount gives way to the lowest readable start of the delivery rules:
// 3000 out of 10000, 'x' and '3000'. With none readable the minimum is 0.
test.each([
  [{ minimum_order_amount: '7500' }, 7500],
  [{ minimum_order_amount: 'x', delivery_rules: from(10000, 'x', '3000') }, 3000],
  [{ delivery_rules: from('x') }, 0],
  [{ delivery_rules: null }, 0],
])('reads the minimum of %j', (settings, minimum) =>
  expect(getMinimumOrderAmount(settings)).toBe(minimum),
);

const text = textIn('en');

test('says how much is missing, in the amounts of the refusal if there are some', () => {
  const settings = readMenuSettings({ minimum_order_amount: 10000 });
  expect(getOrderRestrictionMessage('minimum', settings, 6000, 'IQD', text)).toBe(
    'Minimum order for this business is 10,000 IQD. Add 4,000 IQD more to place your order. ' +
      'Current order: 6,000 IQD Minimum order: 10,000 IQD Remaining: 4,000 IQD',
  );
  // Both amounts win, over the 10000 of the settings and the subtotal of 6000, so 9.99 less 3.33
  // leaves 6.66.
  const refusal = { minimum_order_amount: 9.99, current_order_amount: 3.33 };
  const source = getBackendRestrictionSource(refusal, settings);
  expect(
    getOrderRestrictionDetails('minimum_order_not_met', source, 6000, 'USD', text).infoRows,
  ).toEqual([
    { label: 'Current order', value: '$3.33' },
    { label: 'Minimum order', value: '$9.99' },
    { label: 'Remaining', value: '$6.66' },
  ]);
});

test('says when a closed business opens, by the hours of the refusal', () => {
  const settings = readMenuSettings({
    current_day_hours: '08:00 - 09:00',
    next_open_at: 'soon',
  });
  // The refusal's today_hours win although the settings have current_day_hours. The settings'
  // 'soon' is no instant, so the row for the next opening is left out.
  const source = getBackendRestrictionSource({ today_hours: '10:00 - 22:00' }, settings);
  const closed = (terms: typeof settings) =>
    getOrderRestrictionDetails('business_closed', terms, 0, 'IQD', text).infoRows;
  expect(closed(source)).toEqual([{ label: 'Open today', value: '10:00 - 22:00' }]);
  // Baghdad is three hours ahead of UTC, so 21:05 on the 2nd is 00:05 on the 3rd.
  expect(closed(readMenuSettings({ next_open_at: '2026-06-02T21:05:00Z' }))).toEqual([
    { label: 'Opens again', value: 'Wednesday 03 Jun, 00:05' },
  ]);
});

// An unknown code stays as the type, while the empty message tells the caller that there is
// nothing to show.
test('has nothing to say about other refusals', () =>
  expect(getOrderRestrictionDetails('out_of_zone', null, 0, 'IQD', text)).toEqual({
    type: 'out_of_zone',
    title: '',
    body: '',
    infoRows: [],
    message: '',
  }));
