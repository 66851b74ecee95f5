/** @jest-environment node */
import { type Backend, startBackend } from '../server';
import { createClient } from '../testClient';

const AVIN = '+9647500000002';
const SORAN = '+9647500000004';
const REBWAR = '+9647500000005';
const GRILL = 101;
const CAFE = 106;
const MARKET = 108;
const ELECTRONICS = 118;
const HOME = 301;

let backend: Backend;
let driver: string;
let customer: string;
/**
 * The client gets a function because the backend doesn't exist yet when this line runs; it is
 * started in beforeAll.
 */
const { send, signIn, findOrder } = createClient(() => backend);
const get = (path: string, as = driver) => send('GET', `/api/${path}`, undefined, as);
const post = (path: string, body = {}, as = driver) => send('POST', `/api/${path}`, body, as);

beforeAll(async () => {
  // Port 0 lets the system choose a free one, so that runs don't collide.
  backend = await startBackend({ port: 0 });
});
// Each test begins with a reset backend and signs both people in afterwards.
beforeEach(async () => {
  backend.reset();
  driver = await signIn(REBWAR);
  customer = await signIn(AVIN);
});
// The first test moves the clock, and the next ones must not inherit that.
afterEach(() => jest.restoreAllMocks());
afterAll(() => backend.close());

const idsOf = async (list: string) =>
  (await get(`driver/${list}`)).data.map(({ id }: { id: number }) => id);

/**
 * Picks an item that can be ordered by its id and a quantity alone: no variants, no options, no
 * combination, and available now.
 */
async function findItem(businessId: number): Promise<number> {
  const { data } = await get(`menu/${businessId}/items?per_page=80`);
  return data.find(
    (item: Record<string, unknown>) =>
      !item.has_variants && !item.has_option_groups && !item.is_combo && item.is_available_now,
  ).id;
}

/** The customer orders enough of something. */
async function placeOrder(businessId = MARKET): Promise<number> {
  const items = [{ item_id: await findItem(businessId), qty: 20 }];
  return (await post(`menu/${businessId}/orders`, { address_id: HOME, items }, customer)).order.id;
}
const readOrder = (id: number) => findOrder(id, customer);

test('a driver on shift is offered what the businesses confirm, and moves it on for everybody', async () => {
  await post('driver/shift/start', { lat: 36.19, lng: 44.01 });
  expect(await post('driver/shift/start')).toMatchObject({ status: 422 });
  const id = await placeOrder();
  // The clock jumps one hour, 3,600,000 milliseconds, so that the order is confirmed by the
  // passing of time, without a control request.
  const now = Date.now();
  jest.spyOn(Date, 'now').mockReturnValue(now + 3_600_000);
  expect(await readOrder(id)).toMatchObject({ delivery_status: 'pending_driver' });
  expect(await idsOf('orders/available')).toContain(id);

  const step = (name: string, body = {}) => post(`driver/orders/${id}/${name}`, body);
  // The order of these steps matters: before accepting, the order isn't this driver's and gives
  // 404. Afterwards a second accept or a delivery without a pick-up is a conflict, 409.
  expect(await step('picked-up')).toMatchObject({ status: 404 });
  expect(await step('accept')).toMatchObject({ status: 200 });
  expect(await step('accept')).toMatchObject({ status: 409 });
  expect(await step('delivered')).toMatchObject({ status: 409 });
  expect(await readOrder(id)).toMatchObject({
    status: 'delivery_accepted',
    delivery: { driver_name: 'Rebwar Salih' },
  });
  // Accepting moves the order from one list to the other, so both are checked together.
  expect([await idsOf('orders/available'), await idsOf('orders/active')]).toEqual([
    expect.not.arrayContaining([id]),
    expect.arrayContaining([id]),
  ]);

  await step('picked-up');
  // The position is sent after the pick-up, and the customer must read exactly this one, not that
  // of the start of the shift.
  await post('driver/location', { lat: 36.2, lng: 44.02, app_state: 'active' });
  expect((await get(`orders/${id}/driver-location`, customer)).location).toMatchObject({
    lat: 36.2,
    lng: 44.02,
  });
  expect(await step('delivered')).toMatchObject({ status: 200 });
  expect(await readOrder(id)).toMatchObject({ status: 'delivered' });
  expect((await idsOf('orders/history'))[0]).toBe(id);
});

test('a driver reads the address that the owner wrote, and collects dinars', async () => {
  const { state } = backend;
  const own = 'Dam road 4';
  const place = { lat: 35.56, lon: 45.43, address: { en: own, ar: own, ckb: own } };
  // Only this business gets a new place; the others are passed on as they are.
  state.businesses = state.businesses.map((one) =>
    one.id === ELECTRONICS ? { ...one, place } : one,
  );
  const { id } = await send('POST', '/control/new-order', { businessId: ELECTRONICS });
  // With an id alone, this request offers the order to the drivers at once, so the clock can stay
  // as it is.
  await send('POST', '/control/delivery', { id });
  // The stored amounts are in the order's own currency. The task must show their sum times 1500,
  // so 20 and 2 would make 33000.
  const { subtotal, deliveryPrice } = state.orders.find((order) => order.id === id)!;
  const { data } = await get('driver/orders/available');
  const task = data.find((one: { id: number }) => one.id === id);
  expect(task).toMatchObject({
    total: (subtotal + deliveryPrice) * 1500,
    business: { address: own },
  });
  // The keys of the task and of its first item are checked as one list. A single pattern covers
  // all the names, because with several entries the negated check would pass as soon as one of
  // them was absent.
  expect(Object.keys({ ...task, ...task.items[0] })).not.toEqual(
    expect.arrayContaining([expect.stringMatching(/^(currency|business_id|item_id)$/)]),
  );
});

test('an order that nobody takes at the door is rejected for its customer, with the reason', async () => {
  const id = await placeOrder();
  await send('POST', '/control/delivery', { id });
  await post(`driver/orders/${id}/accept`);
  await post(`driver/orders/${id}/picked-up`);
  const fail = (reason: string) => post(`driver/orders/${id}/not-delivered`, { reason });
  // A reason that isn't known is refused and leaves the order open, so the valid one after it
  // still works. Once the order is closed, the same request is a conflict.
  expect(await fail('tired')).toMatchObject({ status: 422 });
  expect(await fail('no_answer')).toMatchObject({ status: 200 });
  expect(await fail('no_answer')).toMatchObject({ status: 409 });
  // The customer reads a sentence in place of the code that the driver sent.
  expect(await readOrder(id)).toMatchObject({
    status: 'rejected',
    rejection_reason: 'The driver could not reach you.',
  });
  const { data } = await get('driver/orders/history');
  // The driver keeps the failed order in the history, under a status of its own.
  expect(data[0]).toMatchObject({ id, delivery_status: 'delivery_rejected' });
});

test('a group is delivered once all its parts are collected and the cash is counted', async () => {
  // Three businesses make three pick-ups, enough to tell the first, a middle and the last one
  // apart.
  const businesses = await Promise.all(
    [GRILL, CAFE, MARKET].map(async (business_id) => ({
      business_id,
      items: [{ item_id: await findItem(business_id), quantity: 20 }],
    })),
  );
  const key = 'three';
  const body = { idempotency_key: key, address_id: HOME, businesses };
  const { order_group: group } = await send('POST', '/api/menu/order-groups', body, customer, {
    'Idempotency-Key': key,
  });
  await send('POST', '/control/delivery', { id: group.id });
  // A part of a group isn't offered as a single order; only the whole group can be accepted.
  expect(await idsOf('orders/available')).not.toContain(group.orders[0].id);

  const read = async (list: string) =>
    (await get(`driver/order-groups/${list}`)).data.find(
      ({ id }: { id: number }) => id === group.id,
    );
  const { pickups, amount_due } = await read('available');
  expect(amount_due).toBe(group.grand_total);
  const step = (name: string, sent = {}) => post(`driver/order-groups/${group.id}/${name}`, sent);
  // The cash is 1000 less than what is due, to show that a different amount is accepted and
  // recorded as it was counted.
  const cash = { collection_confirmed: true, amount_collected: amount_due - 1000 };
  await step('accept');
  expect(await step('accept')).toMatchObject({ status: 409 });
  // The same cash is accepted at the end, so the conflict here comes from the parts that nobody
  // has collected yet.
  expect(await step('delivered', cash)).toMatchObject({ status: 409 });

  const [first, ...others] = pickups as { id: number }[];
  await step(`pickups/${first!.id}/picked-up`);
  // Collecting a part twice is a conflict, and the count below must still be one.
  expect(await step(`pickups/${first!.id}/picked-up`)).toMatchObject({ status: 409 });
  const followed = async () =>
    (await get(`menu/order-groups/${group.public_code}`, customer)).order_group.delivery;
  expect(await followed()).toMatchObject({ completed_pickups: 1, driver_name: 'Rebwar Salih' });
  // The first business learns that its part is on the way, and the others that it isn't theirs.
  const parts = (await get(`menu/order-groups/${group.public_code}`, customer)).order_group.orders;
  expect(parts.map((part: { delivery_status: string }) => part.delivery_status)).toEqual([
    'driver_heading_to_customer',
    'driver_heading_to_business',
    'driver_heading_to_business',
  ]);
  // One after another, and only after the last part is the whole group on its way to the customer.
  for (const { id } of others) await step(`pickups/${id}/picked-up`);
  expect(await followed()).toMatchObject({ status: 'driver_heading_to_customer' });

  // An amount sent as text is refused, and the group can still be delivered with the proper one.
  expect(await step('delivered', { ...cash, amount_collected: '5' })).toMatchObject({
    status: 422,
  });
  expect(await step('delivered', cash)).toMatchObject({ status: 200 });
  // The history keeps both amounts, what was due and what was collected, so the difference stays
  // visible.
  expect(await read('history')).toMatchObject({
    amount_due,
    cod: { status: 'collected', amount_collected: amount_due - 1000 },
  });
});

test('only drivers are answered, and a task is for one of them', async () => {
  for (const path of ['shift/current', 'orders/available', 'order-groups/history']) {
    expect(await get(`driver/${path}`, customer)).toMatchObject({ status: 403 });
  }
  expect(await post('driver/orders/50225/accept', {}, await signIn(SORAN))).toMatchObject({
    status: 403,
  });
  // The control request gives the order to another driver. Accepting it is then a conflict, and
  // for the later steps it doesn't exist for this driver.
  await send('POST', '/control/delivery', { id: 50225, taken: true });
  expect(await post('driver/orders/50225/accept')).toMatchObject({ status: 409 });
  expect(await post('driver/orders/50225/picked-up')).toMatchObject({ status: 404 });
});

test('positions count by their time, and come in batches of real places', async () => {
  await post('driver/shift/start');
  // The minute is a single digit placed after a zero, so 5 stands for 10:05.
  const point = (lat: number, minute: number) => ({
    lat,
    lng: 44,
    recorded_at: `2027-01-01T10:0${minute}:00.000Z`,
  });
  const report = (...points: object[]) => post('driver/location/batch', { points });
  // The later point comes first in the batch. If the last one in the list counted, the customer
  // would read 36.1 below and not 36.2.
  expect(await report(point(36.2, 5), point(36.1, 1))).toMatchObject({ on_shift: true });
  const id = await placeOrder();
  await send('POST', '/control/delivery', { id });
  await post(`driver/orders/${id}/accept`);
  expect((await get(`orders/${id}/driver-location`, customer)).location.lat).toBe(36.2);

  // A latitude of 360 is no place on earth, and 201 points are too many for one batch, even though
  // each of them is valid.
  expect(await report(point(360, 6))).toMatchObject({ status: 422 });
  expect(await report(...Array(201).fill(point(36, 6)))).toMatchObject({ status: 422 });
  // A report after the end of the shift is answered and not refused, and its answer tells the
  // driver that the shift is over.
  await send('POST', '/control/delivery', { endShift: true });
  expect(await report(point(36, 6))).toMatchObject({ on_shift: false });
  expect(await get('driver/shift/current')).toMatchObject({ on_shift: false });
});
