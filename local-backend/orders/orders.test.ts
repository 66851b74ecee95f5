/** @jest-environment node */
import { type Backend, startBackend } from '../server';
import { createClient } from '../testClient';

const SARA = '+9647500000001';
const AVIN = '+9647500000002';
const GRILL = 101;
const CLOSED = 104;
const MARKET = 108;
const BOUTIQUE = 110;
const ELECTRONICS = 118;
const HOME = 301;

let backend: Backend;
let token: string;
/**
 * The client gets a function, not the backend itself, because the variable is still unset when
 * this line runs and is filled in beforeAll.
 */
const { send, signIn } = createClient(() => backend);
/**
 * The default is looked up at each call, so it follows the token that beforeEach renews.
 */
const get = (path: string, as = token) => send('GET', `/api/${path}`, undefined, as);

beforeAll(async () => {
  // Port 0 lets the operating system pick a free one, so parallel runs don't collide.
  backend = await startBackend({ port: 0 });
});
beforeEach(async () => {
  // The reset comes before the sign-in, so the token is issued on the same fresh state that the
  // test then uses.
  backend.reset();
  token = await signIn(AVIN);
});
// One test below replaces Date.now. Without this, its frozen clock would carry over into the tests
// after it.
afterEach(() => jest.restoreAllMocks());
afterAll(() => backend.close());

interface Item {
  id: number;
  name: string;
  option_groups: { id: number; options: { id: number; name: string }[] }[];
  variants: { id: number; price: number; stock: number }[];
  combo_slots: { id: number; choices: { choice_item_id: number }[] }[];
}

/**
 * The search may bring up more than one item, so the exact name decides. The second request reads
 * the item by its id, for its options, variants and slots. A name that isn't found makes this
 * throw, which fails the test.
 */
async function findItem(businessId: number, name: string): Promise<Item> {
  const { data } = await get(`menu/${businessId}/items?q=${encodeURIComponent(name)}`);
  const found = data.find((item: Item) => item.name === name);
  return get(`menu/${businessId}/items/${found.id}`);
}

/** The ids of options, by their names. */
const choose = ({ option_groups }: Item, ...names: string[]) =>
  option_groups.flatMap(({ id, options }) => {
    // A group in which no name matches is left out of the request altogether. Names are looked for
    // in every group, so one that occurs in two groups is chosen in both.
    const option_ids = options.filter(({ name }) => names.includes(name)).map((one) => one.id);
    return option_ids.length > 0 ? { option_group_id: id, option_ids } : [];
  });

/**
 * The extra fields are spread last, so a test can also replace the address.
 */
const order = (businessId: number, items: object[], more = {}) =>
  send('POST', `/api/menu/${businessId}/orders`, { address_id: HOME, items, ...more }, token);

describe('prices', () => {
  test('come from the menu, whatever the client claims', async () => {
    const kebab = await findItem(GRILL, 'Kebab');
    // The price of 1 is the false claim. One kebab comes to 9,500 with its options, so two make
    // 19,000, and 1,000 for delivery brings the total to 20,000.
    const line = { item_id: kebab.id, qty: 2, price: 1 };
    const choices = choose(kebab, 'Full', 'Tannour bread', 'Pickles', 'Garlic sauce');
    // 8,000 for the portion, 500 for bread, twice 500 for extras.
    expect(await order(GRILL, [{ ...line, option_selections: choices }])).toMatchObject({
      status: 201,
      order: { subtotal: 19000, delivery_price: 1000, total: 20000, status: 'pending' },
      whatsapp_link: expect.stringMatching(/^https:\/\/wa\.me\/9647500000101\?/),
    });
  });

  // Each row breaks another rule of chooseOptions: a required group left empty, more options than
  // a group allows, and an option with a stock of 0, which drops out so that fewer options remain
  // than were sent.
  test.each([
    ['without what is required', ['Pickles']],
    ['with two of which one may be chosen', ['Full', 'Half', 'Samoon']],
    ['with an extra that has run out', ['Full', 'Samoon', 'Grilled onion']],
  ])('there is none for a choice %s', async (_choice, names) => {
    const kebab = await findItem(GRILL, 'Kebab');
    const line = { item_id: kebab.id, qty: 1, option_selections: choose(kebab, ...names) };
    expect(await order(GRILL, [line])).toMatchObject({ status: 422 });
  });

  test('discounts count for combos, variants and what is required, not for extras', async () => {
    const combo = await findItem(GRILL, 'Family Grill Feast');
    const [main, side] = combo.combo_slots;
    // Takes the first choice of a slot, whatever it is.
    const fill = (slot = main) => ({
      slot_id: slot?.id,
      choice_item_id: slot?.choices[0]?.choice_item_id,
    });
    const line = { item_id: combo.id, qty: 1 };
    expect(
      await order(GRILL, [{ ...line, combo_selections: [fill(main), fill(side)] }]),
    ).toMatchObject({ order: { subtotal: 27200 } });
    // The same combo with its side left open: fillSlots accepts a missing selection just for
    // optional slots.
    expect(await order(GRILL, [{ ...line, combo_selections: [fill(main)] }])).toMatchObject({
      status: 422,
    });

    const tikka = await findItem(GRILL, 'Chicken tikka');
    // Worked out, that is 6,750 + 450 + 1,500 = 8,700. The fries are an extra and keep their full
    // price.
    const choices = choose(tikka, 'Tannour bread', 'Fries');
    // A tenth off 7,500 and 500, and 1,500 in full.
    expect(
      await order(GRILL, [{ item_id: tikka.id, qty: 1, option_selections: choices }]),
    ).toMatchObject({ order: { subtotal: 8700 } });

    const dress = await findItem(BOUTIQUE, 'Shirin summer dress');
    const soldOut = dress.variants.find(({ stock }) => stock === 0);
    // An item with variants needs one that is in stock, so both no variant and a sold-out one have
    // to fail.
    for (const variant_id of [null, soldOut?.id ?? null]) {
      expect(await order(BOUTIQUE, [{ item_id: dress.id, qty: 1, variant_id }])).toMatchObject({
        status: 422,
      });
    }
  });

  test('points pay in dinars, also in a dollar shop, and come back as a reward', async () => {
    const mouse = await findItem(ELECTRONICS, 'Mouse');
    const { data: before } = await get('customer/zez-wallet');
    const { order: placed } = await order(ELECTRONICS, [{ item_id: mouse.id, qty: 1 }], {
      use_zez_points: true,
    });
    // A point is worth one dinar. The order costs 10.79 dollars, about 16,185 dinars at 1,500 to
    // the dollar, and the payment stops at that or at the balance, whichever is lower.
    const paid = Math.min(before.total_points, Math.floor((8.29 + 2.5) * 1500));
    expect(placed).toMatchObject({ zez_points_discount_iqd: paid });
    // Compared to four places, since dividing dinars by 1,500 seldom gives a round sum in dollars.
    expect(placed.total).toBeCloseTo(10.79 - paid / 1500, 4);
    const points = async () => (await get('customer/zez-wallet')).data.total_points;
    expect(await points()).toBe(before.total_points - paid);

    backend.rejectOrder(placed.id, 'Sold out');
    expect(await get(`user/menu-orders/${placed.id}`)).toEqual({ status: 'rejected' });
    // The balance is back where it began, so the next order spends the same number of points
    // again.
    expect(await points()).toBe(before.total_points);

    const { order: second } = await order(ELECTRONICS, [{ item_id: mouse.id, qty: 1 }], {
      use_zez_points: true,
    });
    backend.moveOrder(second.id, 'delivered');
    // Read twice on purpose: the reward for a delivered order must be added once, not at each look
    // at the wallet.
    const rewarded = await points();
    expect(rewarded).toBeGreaterThan(before.total_points - paid);
    expect(await points()).toBe(rewarded);
  });
});

test('each request for an order is an order, and says no more of it than it has to', async () => {
  const ayran = await findItem(GRILL, 'Ayran');
  const body = { address_id: HOME, items: [{ item_id: ayran.id, qty: 4 }] };
  // Both requests carry the same key. For a single order it changes nothing, unlike for a group,
  // so the second gets the next id.
  const place = () =>
    send('POST', `/api/menu/${GRILL}/orders`, body, token, { 'Idempotency-Key': 'one' });
  const { order: first } = await place();
  expect((await place()).order.id).toBe(first.id + 1);
  expect(Object.keys(first)).not.toContain('currency');
  // toEqual allows no further field, so this fails as soon as the answer says more than the
  // status.
  expect(await get(`user/menu-orders/${first.id}`)).toEqual({ status: 'pending' });

  const newcomer = await signIn(SARA);
  // Somebody without orders gets an empty body. The 200 is the status of the response itself.
  expect(await get('user/menu-orders', newcomer)).toEqual({ status: 200 });
  expect(await get('menu/order-groups', newcomer)).toEqual({ status: 200 });
});

test('a business refuses what it can not take, and says why', async () => {
  const water = await findItem(GRILL, 'Water');
  const line = { item_id: water.id, qty: 1 };
  expect(await order(GRILL, [line])).toMatchObject({
    code: 'minimum_order_not_met',
    minimum_order_amount: 3000,
    current_order_amount: 250,
  });
  // Fifty bottles would be worth 12,500, well above the minimum, so what fails is that the water
  // isn't on the menu of the market.
  expect(await order(MARKET, [{ ...line, qty: 50 }])).toMatchObject({
    code: 'cart_business_mismatch',
  });
  // One more than the 99 that MOST_OF_ONE allows.
  expect(await order(GRILL, [{ ...line, qty: 100 }])).toMatchObject({ status: 422 });
  expect(await order(GRILL, [{ ...line, qty: 50 }], { address_id: 303 })).toMatchObject({
    errors: { address_id: [expect.any(String)] },
  });
  expect(await order(CLOSED, [line])).toMatchObject({
    code: 'business_closed',
    next_open_at: expect.any(String),
  });
  backend.setSoldOut(water.id, true);
  expect(await order(GRILL, [{ ...line, qty: 50 }])).toMatchObject({ status: 422 });
  // The water is still sold out from the step before, so the code also shows that the menu is
  // checked ahead of its items.
  backend.changeBusiness(GRILL, { isMenuActive: false });
  expect(await order(GRILL, [line])).toMatchObject({ code: 'menu_inactive' });
});

describe('an order from several businesses', () => {
  // The header repeats the key unless a test passes another, to make the two differ.
  const place = (key: string, businesses: object[], header = key) =>
    send(
      'POST',
      '/api/menu/order-groups',
      { idempotency_key: key, address_id: HOME, payment_method: 'cash_on_delivery', businesses },
      token,
      { 'Idempotency-Key': header },
    );
  // Here the amount is called quantity, while single orders send qty. priceLine reads both.
  const part = async (business_id: number, name: string, quantity: number) => ({
    business_id,
    items: [{ item_id: (await findItem(business_id, name)).id, quantity }],
  });

  test('is placed once for a key, and whole or not at all', async () => {
    const grill = await part(GRILL, 'Ayran', 5);
    const market = await part(MARKET, 'Tomatoes, 3 kg', 4);
    // Reads meta, which is missing for a customer without groups, so this needs Avin to have one
    // from the start.
    const count = async () => (await get('menu/order-groups')).meta.total;
    const before = await count();

    const first = await place('one', [grill, market]);
    expect(first.order_group).toMatchObject({
      business_count: 2,
      multi_business_fee: { amount: 1000 },
    });
    const parts = first.order_group.orders as { total: number }[];
    // The sum starts at 1,000, the fee for the one business beyond the first.
    expect(first.order_group.grand_total).toBe(
      parts.reduce((total, one) => total + one.total, 1000),
    );
    const conflict = { status: 409, code: 'idempotency_key_reused' };
    expect(await place('one', [grill, market])).toMatchObject(conflict);
    expect(await place('one', [grill])).toMatchObject(conflict);
    expect(await place('two', [grill], 'one')).toMatchObject({ status: 422 });

    const few = await part(GRILL, 'Water', 1);
    // The market could deliver its part, but one water for 250 is below 3,000, so nothing is
    // placed. The key three stays free after each refusal and is used again below.
    expect(await place('three', [market, few])).toMatchObject({
      code: 'basket_below_minimum',
      business_name: 'Dukan Kebab House',
      data: { minimum: 3000, currency: 'IQD' },
    });
    expect(await place('three', [await part(ELECTRONICS, 'Headphones', 1)])).toMatchObject({
      code: 'currency_unsupported',
    });
    // The same business twice is refused by its id, though each part alone would pass.
    expect(await place('three', [grill, grill])).toMatchObject({ status: 422 });
    expect(await count()).toBe(before + 1);
  });

  test('goes on without a business that refuses its part, and costs less', async () => {
    const { order_group } = await place('one', [
      await part(GRILL, 'Ayran', 5),
      await part(MARKET, 'Tomatoes, 3 kg', 4),
      await part(125, 'Tomatoes, 3 kg', 4),
    ]);
    // The parts come back in the order in which they were sent.
    const [grill, market, cafe] = order_group.orders;
    backend.rejectOrder(grill.id, 'Out of ayran');
    const read = async () =>
      (await get(`menu/order-groups/${order_group.public_code}`)).order_group;
    // With two of three businesses left, the fee falls from 2,000 to 1,000, and the driver has two
    // stops.
    expect(await read()).toMatchObject({
      aggregate_status: 'pending',
      grand_total: market.total + cafe.total + 1000,
      delivery: { pickup_count: 2 },
    });
    // The id of the group rejects all the parts that are left, where the id of an order rejected
    // one.
    backend.rejectOrder(order_group.id, 'Closed');
    expect(await read()).toMatchObject({ aggregate_status: 'rejected', grand_total: 0 });
  });

  test('is collected from each business, and brought by one driver', async () => {
    const { order_group } = await place('one', [
      await part(GRILL, 'Ayran', 5),
      await part(MARKET, 'Tomatoes, 3 kg', 4),
    ]);
    const read = async () =>
      (await get(`menu/order-groups/${order_group.public_code}`)).order_group;
    const locate = () => get(`order-groups/${order_group.id}/driver-location?_ts=1`);
    // Before a driver is on the way there is no location in the answer.
    expect(await locate()).toEqual({ status: 200 });

    backend.moveOrder(order_group.id, 'collected');
    expect((await read()).delivery).toMatchObject({
      status: 'driver_heading_to_customer',
      completed_pickups: 2,
      driver_name: expect.any(String),
    });
    const { location: start } = await locate();
    // Taken once from the real clock, so that both jumps below count from the same moment.
    const now = Date.now();
    jest.spyOn(Date, 'now').mockReturnValue(now + 45_000);
    expect((await locate()).location).not.toEqual(start);
    // Nobody moves the order here. progressOf works out the stage from the time that has passed,
    // so a later clock is enough to deliver it, and the location disappears again.
    jest.spyOn(Date, 'now').mockReturnValue(now + 95_000);
    expect(await read()).toMatchObject({ aggregate_status: 'delivered' });
    expect(await locate()).toEqual({ status: 200 });
  });
});

test('somebody else sees nothing of an order, and it is rated once, after delivery', async () => {
  const ayran = await findItem(GRILL, 'Ayran');
  const { order: placed } = await order(GRILL, [{ item_id: ayran.id, qty: 4 }]);
  const rate = (as = token) =>
    send('POST', `/api/user/menu-orders/${placed.id}/feedback`, { rating: 5, reasons: [] }, as);
  const pending = async () => (await get('user/menu-orders/pending-feedback?limit=3')).data;

  const stranger = await signIn(SARA);
  // A stranger gets a 404 and not a refusal that would admit the order exists.
  expect(await get(`user/menu-orders/${placed.id}`, stranger)).toMatchObject({ status: 404 });
  expect(await get(`orders/${placed.id}/driver-location`, stranger)).toMatchObject({ status: 404 });
  expect(await rate(stranger)).toMatchObject({ status: 404 });

  // The entries run in order: nothing waits for a rating yet, and rating too early is refused.
  expect([await pending(), await rate()]).toMatchObject([undefined, { status: 422 }]);
  await send('POST', '/control/order', { id: placed.id, stage: 'delivered' });
  expect(await pending()).toMatchObject([{ id: placed.id }]);
  expect(await rate()).toMatchObject({ status: 200 });
  expect(await rate()).toMatchObject({ status: 409, already_submitted: true });
  expect(await pending()).toBeUndefined();
});

test('what was ordered comes back as a suggestion, by business and by number', async () => {
  const ayran = await findItem(GRILL, 'Ayran');
  // Twenty orders are meant to put ayran ahead of whatever else was bought there. The other two
  // suggestions don't come from this test.
  for (let count = 0; count < 20; count += 1) {
    await order(GRILL, [{ item_id: ayran.id, qty: 4 }]);
  }
  const { items } = await get(`user/menu-orders/buy-again?business_id=${GRILL}&limit=3`);
  expect(items).toHaveLength(3);
  expect(items[0]).toMatchObject({ menu_item_id: ayran.id, business_id: GRILL });
  expect((await get('user/menu-orders/recent-businesses?limit=1')).businesses).toMatchObject([
    { id: GRILL },
  ]);

  // On the first tab, nothing else tells whether its price is in dollars.
  const mouse = await findItem(ELECTRONICS, 'Mouse');
  await order(ELECTRONICS, [{ item_id: mouse.id, qty: 1 }]);
  expect(await get(`user/menu-orders/buy-again?business_id=${ELECTRONICS}`)).toMatchObject({
    items: [{ menu_item_id: mouse.id, currency: 'USD' }],
  });
});
