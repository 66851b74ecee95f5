/** @jest-environment node */
import { type Backend, startBackend } from '../server';
import { createClient } from '../testClient';

/**
 * The tests lean on what the data gives these businesses, such as a combo on offer from the start
 * at the grill and 120 items at the boutique.
 */
const GRILL = 101;
const BURGERS = 103;
const CLOSED = 104;
const MARKET = 108;
const BOUTIQUE = 110;

let backend: Backend;
/**
 * Takes a function, because the backend only exists once beforeAll has run.
 */
const { send } = createClient(() => backend);
const get = (path: string) => send('GET', `/api/menu/${path}`);

beforeAll(async () => {
  // Port 0 lets the system pick a free one, so parallel runs don't collide.
  backend = await startBackend({ port: 0 });
});
// Sold-out items and closed businesses set by one test must not reach the next.
afterEach(() => backend.reset());
afterAll(() => backend.close());

test('the pages of a menu hold every item once', async () => {
  const ids: number[] = [];
  // 120 items at the usual 24 a page make five pages.
  for (let page = 1; page <= 5; page += 1) {
    const { data, last_page, has_more } = await get(`${BOUTIQUE}/items?page=${page}`);
    expect({ last_page, has_more }).toEqual({ last_page: 5, has_more: page < 5 });
    ids.push(...data.map(({ id }: { id: number }) => id));
  }
  // Five pages hold 120 ids at most, so 120 different ones leave no room for a repeat.
  expect(new Set(ids).size).toBe(120);
  // The total counts all matches, not the 80 on the page.
  expect((await get(`${MARKET}/items?per_page=80`)).total).toBe(2000);
});

test('categories, words and discounts narrow the items, together too', async () => {
  const { categories } = await get(`${MARKET}/overview-lite`);
  // The overview counts what a category holds, while the list filters all items by id; both ways
  // must agree.
  const [{ id, total_count, sub_categories }] = categories;
  expect(await get(`${MARKET}/items?category_id=${id}`)).toMatchObject({ total: total_count });
  expect(await get(`${MARKET}/items?sub_category_id=${sub_categories[0].id}`)).toMatchObject({
    total: sub_categories[0].total_count,
  });

  const found = async (question: string, more = '') =>
    (await get(`${MARKET}/items?q=${encodeURIComponent(question)}${more}`)).data as {
      name: string;
      discount_type: string | null;
    }[];
  const english = await found('tomato paste');
  expect(english.length).toBeGreaterThan(3);
  // Stray spaces, capitals, another word order and the Arabic or Kurdish words must all find the
  // same items in the same order.
  for (const question of [' PASTE tomato', 'معجون طماطم', 'دوشاوی تەماتە']) {
    expect(await found(question)).toEqual(english);
  }
  const reduced = english.filter(({ discount_type }) => discount_type);
  expect(await found('tomato paste', '&discounted=1')).toEqual(reduced);
  // The Kurdish question also writes its 5 as an Eastern Arabic digit.
  expect(await found('بەسمەتی ٥ کگم')).toEqual(await found('basmati 5 kg'));
  expect(await found('no such thing')).toEqual([]);
});

test('an offer is there in its hours only', async () => {
  const comboOf = async (businessId: number) =>
    (await get(`${businessId}/overview-lite`)).featured_combos[0];
  expect(await comboOf(GRILL)).toMatchObject({ is_available_now: true, available_again_at: null });

  const { is_available_now, available_again_at } = await comboOf(BURGERS);
  expect(is_available_now).toBe(false);
  // Hours count from the full hour in which the backend started, so an opening three hours on is
  // between two and three hours away.
  const hours = (Date.parse(available_again_at) - Date.now()) / 3_600_000;
  expect(hours).toBeGreaterThan(2);
  expect(hours).toBeLessThanOrEqual(3);
});

test('the regular question without previews tells what changed since the menu was opened', async () => {
  const changes = async () =>
    (await get(`${BOUTIQUE}/overview-lite?preview_per_category=0`)).availability;
  // The id of one of the boutique's items: 1100001.
  const id = BOUTIQUE * 10_000 + 1;
  expect(await changes()).toEqual([]);
  await send('POST', '/control/menu-item', { id, isSoldOut: true });
  expect(await changes()).toEqual([{ id, is_available_now: false, available_again_at: null }]);
  backend.setSoldOut(id, false);
  // Back on sale, the item is still listed, since canChange asks whether it has an entry, not what
  // the entry says. Otherwise a menu opened while it was sold out would never learn of its return.
  expect(await changes()).toMatchObject([{ id, is_available_now: true }]);
});

test('a business is closed by its hours, or by a test', async () => {
  const settings = async (id: number) => (await get(`${id}/overview-lite`)).settings;
  expect(await settings(CLOSED)).toMatchObject({
    is_open_now: false,
    next_open_at: expect.any(String),
    today_hours: expect.stringMatching(/^\d\d:\d\d - \d\d:\d\d$/),
  });
  expect(await settings(GRILL)).toMatchObject({ is_open_now: true, next_open_at: null });
  // The grill is open by its own hours, so only the setting can close it here.
  backend.changeBusiness(GRILL, { isOpen: false });
  expect(await settings(GRILL)).toMatchObject({ is_open_now: false, is_always_open: false });
  expect(await get('999/overview-lite')).toMatchObject({ status: 404 });
});
