/** @jest-environment node */
import { type Backend, startBackend } from '../server';
import { ask, createClient } from '../testClient';

/**
 * Orders as a customer, and stands for somebody without an approved business in the account tests.
 */
const AVIN = '+9647500000002';
/**
 * The owner that every test starts signed in as.
 */
const SORAN = '+9647500000004';
/**
 * The owner's first approved business, so the orders that come by themselves land here.
 */
const GRILL = 101;
const DRESSES = 126;
/**
 * Not one of the owner's businesses; a test hands it over to watch an account begin from nothing.
 */
const ELECTRONICS = 118;

let backend: Backend;
let token: string;
/**
 * The client gets a function because the backend doesn't exist yet when this line runs.
 */
const { send, signIn, findOrder } = createClient(() => backend);
/**
 * The default is looked up at each call, so a test that assigns another token changes who is
 * asking from then on.
 */
const get = (path: string, as = token) => send('GET', `/api/${path}`, undefined, as);
const panel = (path: string) => get(`panel/business/${path}`);

beforeAll(async () => {
  // Port 0 lets the system pick a free one, so that test files running side by side don't collide.
  backend = await startBackend({ port: 0 });
});
beforeEach(async () => {
  // The server is started once for the file, so its data must be put back before each test.
  // Signing in comes after that, so that the reset can't undo it.
  backend.reset();
  token = await signIn(SORAN);
});
// Gives back the real clock after a test that has moved it; otherwise the next one would start in
// the future.
afterEach(() => jest.restoreAllMocks());
afterAll(() => backend.close());

test('an owner sees each business with its state', async () => {
  const { list } = await panel('get-finished-business');
  const states = list.map((one: Record<string, unknown>) => [
    one.id,
    one.accept,
    one.approval_status,
  ]);
  // Approval has three outcomes: 1 for approved, 0 for refused and null while nothing is decided.
  expect(states).toEqual([
    [101, 1, 'approved'],
    [102, null, 'pending'],
    [100, 0, 'rejected'],
    [126, 1, 'approved'],
  ]);
  // This registration is complete, hence the end of 1, but still counts as open because it waits
  // for its approval.
  expect(await panel('get-open-business')).toMatchObject({ id: 102, step: 9, end: 1 });
  expect(await panel('get-open-business?business_id=100')).toMatchObject({
    is_rejected: true,
    rejection_reason: expect.stringMatching(/licence/),
  });
  // A business that isn't the owner's can't be read by naming it.
  expect(await panel('get-open-business?business_id=103')).toMatchObject({ status: 404 });
});

test('reviews are filtered by state, stars and business', async () => {
  // The pages hold five reviews, but the total counts all that match, which is why it can be 40.
  const total = async (filter = '') => (await panel(`reviews?per_page=5${filter}`)).meta.total;
  expect(await total()).toBe(40);
  const states = ['pending', 'approved', 'rejected'].map((one) => total(`&status=${one}`));
  // The three states add up to the 40 from above, so no review falls outside them.
  expect(await Promise.all(states)).toEqual([4, 34, 2]);
  expect(await total(`&business_id=${DRESSES}`)).toBe(8);
  const { data } = await panel('reviews?rating=5&status=pending');
  // Both filters apply at once. Matching against a list also checks its length, so exactly one
  // review may be left.
  expect(data).toMatchObject([{ rating: 5, status: 'pending', user: { name: 'Lana Hiwa' } }]);
});

interface Amounts {
  id: number;
  gross_sales: number;
  net_payable_to_business: number;
  paid_amount: number;
  remaining_amount: number;
}

test('the figures of the account agree with each other', async () => {
  const account = (path: string) => get(`business-management/accounting/${path}`);
  // Adds up a field on the test's own account, so the server's sums are compared with an
  // independent one.
  const add = (rows: object[], field: string) =>
    rows.reduce((sum, row) => sum + (row as Record<string, number>)[field]!, 0);

  const { summary } = await account('summary');
  // The page is made large so that no settlement is left for a second one, which would make the
  // sums below too small.
  const { data } = await account('settlements?per_page=50');
  // Five different statuses have to occur, so the checks below cover more than one kind of
  // settlement.
  expect(new Set(data.map(({ status }: { status: string }) => status)).size).toBe(5);
  for (const field of [
    'gross_sales',
    'net_payable_to_business',
    'paid_amount',
    'remaining_amount',
  ]) {
    // The summary works out the net amount from all sales at once, while this adds up the net
    // amounts of the settlements. Being equal to the last dinar, they also show that rounding
    // doesn't drive them apart.
    expect(summary[field]).toBe(add(data, field));
  }
  for (const settlement of data as Amounts[]) {
    const { items, payouts } = await account(`settlements/${settlement.id}`);
    // The detailed orders and payouts must lead to the same figures as the list did.
    expect(add(items, 'gross_sales')).toBe(settlement.gross_sales);
    expect(add(payouts, 'amount')).toBe(settlement.paid_amount);
    expect(settlement.remaining_amount).toBe(
      settlement.net_payable_to_business - settlement.paid_amount,
    );
  }

  // All entries have to fit on this page, because the balance below starts from 0 with the oldest.
  const statement = await account('statement?per_page=100');
  let balance = 0;
  // Entries come newest first, so they are walked backwards: a debit of 900 followed by a credit
  // of 500 must show 900 and then 400. The copy leaves the answer's own order alone.
  for (const entry of statement.entries.toReversed()) {
    balance += entry.debit - entry.credit;
    expect(entry.balance).toBe(balance);
  }
  expect(statement.summary.current_balance).toBe(balance);
  // The statement and the summary reach what is still owed in different ways and must agree.
  expect(balance).toBe(summary.remaining_amount);
  expect(await get('business-management/accounting/summary', await signIn(AVIN))).toMatchObject({
    status: 403,
  });
});

test('a business has a settlement from its first delivery on', async () => {
  const { state } = backend;
  const avin = state.people.find(({ phone }) => phone === AVIN)!;
  // The business changes hands directly in the server's state, which gives its new owner an
  // approved business without any delivered order.
  state.businesses = state.businesses.map((one) =>
    one.id === ELECTRONICS ? { ...one, ownerId: avin.id } : one,
  );
  token = await signIn(AVIN);
  const account = (path: string) => get(`business-management/accounting/${path}`);
  // Having an approved business is enough to get an answer, but the profile stays null until there
  // is a settlement.
  expect(await account('summary')).toMatchObject({ profile: null, summary: { gross_sales: 0 } });

  const { id } = await send('POST', '/control/new-order', { businessId: ELECTRONICS });
  // The order skips the steps in between, since the account is only asked about again once it is
  // delivered.
  await send('POST', '/control/order', { id, stage: 'delivered' });
  // It sells in dollars, and is paid in dinars.
  const gross_sales = state.orders.find((order) => order.id === id)!.subtotal * 1500;
  // A subtotal of 20 dollars is 30,000 dinars of sales. A tenth is commission and nothing has been
  // paid out, so 27,000 remain.
  expect(await account('summary')).toMatchObject({
    summary: { gross_sales, remaining_amount: gross_sales * 0.9 },
  });
  const { data } = await account('settlements');
  // The one delivery makes exactly one settlement, which is still a draft.
  expect(data).toMatchObject([{ status: 'draft', orders_count: 1, gross_sales }]);
  expect((await account(`settlements/${data[0].id}`)).items).toMatchObject([{ order_id: id }]);
});

describe('an incoming order', () => {
  // The clock is set ahead and then stands still until the next call. A second call counts from
  // the time set by the first.
  const passTime = (minutes: number) => {
    const now = Date.now() + minutes * 60_000;
    jest.spyOn(Date, 'now').mockReturnValue(now);
  };
  const decide = (id: number, body: object) =>
    send('PUT', `/api/panel/business/menu/orders/${id}`, body, token);

  test('waits for its owner, and both sides see what they decide', async () => {
    const customer = await signIn(AVIN);
    const { data: items } = await get(`menu/${GRILL}/items?q=Ayran`);
    const order = async () => {
      // The note contains markup on purpose: the list has to return it unchanged, and the receipt
      // has to escape it.
      const body = {
        address_id: 301,
        notes: 'No <nuts>',
        items: [{ item_id: items[0].id, qty: 4 }],
      };
      return (await send('POST', `/api/menu/${GRILL}/orders`, body, customer)).order.id;
    };
    // Reads the order as the customer, to show that the owner's decision reaches the other side.
    const read = (id: number) => findOrder(id, customer);
    const [first, second] = [await order(), await order()];
    // No time has passed, so the order isn't the owner's to decide yet.
    expect(await decide(first, { status: 'business_confirmed' })).toMatchObject({ status: 409 });
    passTime(30);
    const found = (await panel(`menu/orders?business_id=${GRILL}&status=admin_confirmed`)).data;
    // Looked up by its id, because the list can hold other orders in the same state.
    const mine = found.find(({ id }: { id: number }) => id === first);
    expect(mine).toMatchObject({ notes: 'No <nuts>' });
    const { url } = await panel(`menu/orders/${first}/receipt-link`);
    // The note stands above the table, on a line of its own; the s flag lets the pattern run
    // across the line break.
    expect((await ask('GET', url)).text).toMatch(/No &lt;nuts&gt;.*<table>/s);
    for (const field of ['customer_name', 'phone', 'address', 'latitude', 'business_id']) {
      expect(mine).not.toHaveProperty(field);
    }
    expect(mine.items[0]).not.toHaveProperty('item_id');

    // Neither refused request may change its order, as both orders are properly decided right
    // after this.
    expect(await decide(first, { status: 'delivered' })).toMatchObject({ status: 422 });
    expect(await decide(second, { status: 'rejected' })).toMatchObject({ status: 422 });
    await decide(first, { status: 'business_confirmed' });
    await decide(second, { status: 'rejected', rejection_reason: 'Out of ayran' });
    expect(await read(first)).toMatchObject({ status: 'business_confirmed' });
    expect((await read(first)).delivery_status).toBe('pending_driver');
    expect(await read(second)).toMatchObject({
      status: 'rejected',
      rejection_reason: 'Out of ayran',
    });
    // A decision is final: even repeating the same one is refused.
    expect(await decide(first, { status: 'business_confirmed' })).toMatchObject({ status: 409 });
  });

  test('comes now and then, or when a test wants it, and has a receipt', async () => {
    const list = async () => (await panel(`menu/orders?business_id=${GRILL}`)).data;
    // The first look places nothing and only starts the wait. Looking again at once must not add
    // an order either.
    const before = (await list()).length;
    expect(await list()).toHaveLength(before);
    // Five minutes are just past the four that have to lie between two orders.
    passTime(5);
    expect(await list()).toHaveLength(before + 1);
    const { id } = await send('POST', '/control/new-order', { businessId: DRESSES });
    // The newest order comes first, so the one just placed is at the top.
    expect((await panel(`menu/orders?business_id=${DRESSES}`)).data[0]).toMatchObject({ id });

    const { url } = await panel(`menu/orders/${id}/receipt-link?locale=ar`);
    const page = await ask('GET', url);
    expect(page).toMatchObject({ status: 200, type: 'text/html' });
    expect(page.text).toContain(`#${id}`);
    const { placedAt } = backend.state.orders.find((order) => order.id === id)!;
    // Baghdad is three hours ahead of UTC all year. Adding them and reading the UTC text gives the
    // local hour and minute.
    const hour = new Date(placedAt + 3 * 3_600_000).toISOString().slice(11, 16);
    // The blank before and the bracket after pin the time to the end of its element, so no seconds
    // may follow it.
    expect(page.text).toContain(` ${hour}<`);
    // Which dress it is: its colour and size.
    expect(page.text).toMatch(/\d × .+ · .+ \/ \w+</);
  });
});
