/*
 * Gives readOrder and readOrderGroup raw answers with alternative field names and broken values.
 * Expected is one form of record, in which unusable entries are gone and don't make the reading
 * fail.
 */
import { readOrder } from './readOrder';
import { readOrderGroup } from './readOrderGroup';

test('an order is the same record, however an endpoint names its facts', () => {
  // Numeric phones and barcodes become text, and numeric text becomes numbers. The coordinates 0
  // and 0 don't count as a place, so the customer has no position. The line's total of 1000 isn't
  // sent but comes from 2 × 500.
  const order = readOrder({
    order_id: 7,
    status: 'delivery_picked',
    delivery: { status: 'driver_heading_to_customer', driver_phone: 7501234567 },
    business_info: { name_ku: 'ناز', logo: '/naz.png', lat: '36.2', lon: '44' },
    business_name: 'Naz',
    user: { name: 'Lana', phone: '0750' },
    delivery_address: { address: 'Ankawa' },
    latitude: 0,
    longitude: 0,
    total: '12500',
    line_items: [{ quantity: '2', unit_price: 500, menu_item: { name: 'Tea', barcode: 12 } }],
  });
  expect(order).toMatchObject({
    id: 7,
    delivery_status: 'driver_heading_to_customer',
    delivery: { driver_phone: '7501234567' },
    business: { name: { en: 'Naz', ku: 'ناز' }, position: { latitude: 36.2, longitude: 44 } },
    customer: { name: 'Lana', phone: '0750', address: 'Ankawa', position: undefined },
    total: 12500,
    items: [{ name: { en: 'Tea' }, barcode: '12', original_qty: 2, price: 500, total: 1000 }],
  });
  // @ts-expect-error A misspelt field doesn't compile.
  expect(order.curency).toBeUndefined();
});

test('odd values are left out', () => {
  // A broken total stays undefined rather than 0, so it can't be taken for a free order. The step
  // without a status keeps an empty one.
  const order = readOrder({
    items: [null, 'x', { id: 1, options: {}, option_selections: [null, { options: 'x' }] }],
    removed_items: {},
    delivery: 'soon',
    business: [],
    tracking: [null, { key: 'submitted' }],
    total: 'much',
  });
  expect(order.items).toHaveLength(1);
  expect(order).toMatchObject({
    removed_items: [],
    total: undefined,
    tracking: [{ key: 'submitted', status: '', at: '' }],
  });
  // The order names no currency and takes that of its group.
  const group = readOrderGroup({ currency: 'USD', orders: [null, { id: 1 }], delivery: null });
  expect(group).toMatchObject({ pickups: [], orders: [{ id: 1, currency: 'USD' }] });
});
