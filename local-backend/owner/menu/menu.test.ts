/** @jest-environment node */
import { type Backend, startBackend } from '../../server';
import { ask, createClient, PHOTO } from '../../testClient';

/**
 * The tests order as the first of these and edit menus as the second.
 */
const AVIN = '+9647500000002';
const SORAN = '+9647500000004';
const GRILL = 101;
const DRESSES = 126;
const HOUR = 3_600_000;

let backend: Backend;
let token: string;
/**
 * The client takes a function, because backend is still unset when this line runs and gets its
 * value in beforeAll.
 */
const { send, sendForm, signIn, findOrder } = createClient(() => backend);
/**
 * Reads use the owner's token too, also on the paths that customers use.
 */
const get = (path: string) => send('GET', `/api/${path}`, undefined, token);
const edit = (method: string, path: string, body?: object) =>
  send(method, `/api/panel/business/menu/${path}`, body, token);
/**
 * Looks an item up by the customers' search, so hidden and deleted items are missing from its
 * result. Encoding lets names with spaces or Kurdish letters pass through the query.
 */
const seen = async (name: string, id = GRILL) =>
  (await get(`menu/${id}/items?q=${encodeURIComponent(name)}`)).data;

beforeAll(async () => {
  // Port 0 lets the system pick a free port. One server serves all the tests, and reset separates
  // them.
  backend = await startBackend({ port: 0 });
});
beforeEach(async () => {
  // Changes of the previous test go first, then the owner signs in to the fresh state.
  backend.reset();
  token = await signIn(SORAN);
});
// Takes back the mocked Date.now of the settings tests, which would otherwise hold the clock still
// for later ones.
afterEach(() => jest.restoreAllMocks());
afterAll(() => backend.close());

const firstCategory = async (id = GRILL) =>
  (await edit('GET', `categories?business_id=${id}`)).data[0];

test('customers see and order a new product, at each change of its price, until it is hidden', async () => {
  const { id: category } = await firstCategory();
  // The price is sent as text, as a form would send it, and is expected back as a number.
  const form = { business_id: GRILL, name: 'Pacha', price: '18000', global_category_id: category };
  const item = await edit('POST', 'items', { ...form, name_ku: 'پاچە', sort_order: 1 });
  expect(await seen('پاچە')).toMatchObject([{ id: item.id, name: 'Pacha', final_price: 18000 }]);

  // Only the discount is sent, so name and price must survive. Ten percent of 18000 is 1800, which
  // leaves 16200.
  await edit('PUT', `items/${item.id}`, { discount_type: 'percent', discount_value: 10 });
  const [discounted] = await seen('pacha');
  expect(discounted).toMatchObject({ price: 18000, final_price: 16200 });
  const customer = await signIn(AVIN);
  // A function, since the same order is tried twice: it succeeds while the item is on show and is
  // refused with 422 once it is hidden.
  const order = async () => {
    const body = { address_id: 301, items: [{ item_id: item.id, qty: 1 }] };
    return send('POST', `/api/menu/${GRILL}/orders`, body, customer);
  };
  const { order: placed } = await order();
  expect(placed.subtotal).toBe(16200);

  // This time the category goes under its other name, category_id, which readTerms accepts as
  // well.
  await edit('PUT', `items/${item.id}`, { category_id: category, price: 18000, is_hidden: true });
  expect([await seen('pacha'), (await order()).status]).toEqual([[], 422]);
  // The poll still names the hidden item as unavailable, with no time at which it comes back.
  const poll = await get(`menu/${GRILL}/overview-lite?preview_per_category=0`);
  expect(poll.availability).toContainEqual({
    id: item.id,
    is_available_now: false,
    available_again_at: null,
  });
  // The owner still finds the hidden item, and the discount that the last change didn't mention is
  // still there.
  expect((await edit('GET', `items?business_id=${GRILL}&is_hidden=1`)).list).toMatchObject([
    { id: item.id, discount_value: 10 },
  ]);

  await edit('DELETE', `items/${item.id}`);
  // A deleted item can no longer be changed, because forOwnItem treats it as absent.
  expect(await edit('PUT', `items/${item.id}`, { price: 1 })).toMatchObject({ status: 404 });
  // Whoever has ordered it still reads what it was.
  const { items } = await findOrder(placed.id, customer);
  expect(items).toMatchObject([{ name: 'Pacha' }]);
  backend.reset();
  expect(await seen('pacha')).toEqual([]);
});

test('pictures are added, made the main one and removed', async () => {
  const { id: category } = await firstCategory(DRESSES);
  // All values are text here, because these requests go out as forms with files.
  const fields = { name: 'Scarf', price: '9000', global_category_id: String(category) };
  const path = '/api/panel/business/menu/items';
  const post = (more: Parameters<typeof sendForm>[1], to = path) => sendForm(to, more, token);
  // The same photo goes in twice, once as the main picture and once for the gallery, so the
  // gallery image must not count as primary.
  const added = await post({
    ...fields,
    business_id: String(DRESSES),
    image: PHOTO,
    'images[]': PHOTO,
  });
  const [gallery] = added.images;
  expect(gallery).toMatchObject({
    is_primary: false,
    image_url: expect.stringMatching(/^uploads/),
  });
  // The picture's path has no leading slash, so one is put between it and the server's address.
  expect((await ask('GET', `${backend.url}/${added.image_url}`)).type).toBe('image/png');

  // The form is posted, and _method says that a PUT is meant.
  const change = (more: Parameters<typeof sendForm>[1]) =>
    post({ _method: 'PUT', ...more }, `${path}/${added.id}`);
  // Only the choice of picture is sent: the gallery image becomes the main one and the name stays.
  expect(await change({ primary_image_id: String(gallery.id) })).toMatchObject({
    name: 'Scarf',
    image_url: gallery.image_url,
  });
  // With the gallery image removed and remove_image set, no other picture may step in, so the main
  // one is null and the list is empty.
  expect(
    await change({ 'removed_image_ids[]': String(gallery.id), remove_image: '1' }),
  ).toMatchObject({
    image_url: null,
    images: [],
  });
});

test('variants come, change and go, and a variant that nobody counts never runs out', async () => {
  const { id: category } = await firstCategory(DRESSES);
  const base = { business_id: DRESSES, global_category_id: category, has_variants: true };
  // The item's own price differs from those of its variants, so the subtotals below tell which one
  // was charged.
  const { id } = await edit('POST', 'items', { ...base, name: 'Coat', price: 50000 });
  const read = async () => (await get(`menu/${DRESSES}/items/${id}`)).variants;
  const options = [{ type: 'size', value: 'M', unit: null }];
  // A stock of null means that nobody counts, unlike the 0 of the blue variant below; both must
  // come back as they were sent.
  const red = { label: 'Red - M', price: 52000, stock: null, size: 'M', color: 'Red', options };
  await edit('POST', `items/${id}/variants`, red);
  const [{ id: variant }] = await read();
  await edit('POST', `items/${id}/variants`, {
    ...red,
    label: 'Blue - M',
    color: 'Blue',
    stock: 0,
  });
  // The colour code was not sent; it is expected in the answer for the colour named Red.
  expect(await read()).toMatchObject([
    { id: variant, label: 'Red - M', color_hex: '#d6403a', stock: null, options: [{ value: 'M' }] },
    { stock: 0 },
  ]);
  const customer = await signIn(AVIN);
  const order = { address_id: 301, items: [{ item_id: id, qty: 1, variant_id: variant }] };
  // The order goes through although the stock is null, and costs the variant's 52000 instead of
  // the item's 50000.
  expect(await send('POST', `/api/menu/${DRESSES}/orders`, order, customer)).toMatchObject({
    order: { subtotal: 52000 },
  });
  // Without a price of its own, it costs what menus show then: that of the item.
  await edit('PUT', `items/${id}/variants/${variant}`, { price: 0 });
  expect(await send('POST', `/api/menu/${DRESSES}/orders`, order, customer)).toMatchObject({
    order: { subtotal: 50000 },
  });

  // Switched off they are kept, but not sold.
  await edit('PUT', `items/${id}`, { has_variants: false });
  // The variants have moved to the item's idle ones, which customers aren't shown; switching them
  // on again restores them with their ids.
  expect(await read()).toEqual([]);
  await edit('PUT', `items/${id}`, { has_variants: true });
  // Its name stays as it was sent, and so does an empty one.
  const change = { ...red, price: 51000, options: [] };
  await edit('PUT', `items/${id}/variants/${variant}`, { ...change, label: null });
  expect((await read())[0]).toMatchObject({ price: 51000, options: [], label: null });
  await edit('DELETE', `items/${id}/variants/${variant}`);
  // The second deletion finds nothing and gets a 404, while the blue variant remains.
  expect(await edit('DELETE', `items/${id}/variants/${variant}`)).toMatchObject({ status: 404 });
  expect(await read()).toHaveLength(1);
});

test('a dish with options is ordered without its variants, for the price of the options', async () => {
  const [kebab] = await seen('Kebab');
  const { option_groups: groups } = await get(`menu/${GRILL}/items/${kebab.id}`);
  await edit('POST', `items/${kebab.id}/variants`, { label: 'Big', price: 90000 });
  // Takes the first option of each required group, the least that the dish can be ordered with.
  const option_selections = (groups as { id: number; required: boolean; options: object[] }[])
    .filter(({ required }) => required)
    .map(({ id, options }) => ({
      option_group_id: id,
      option_ids: [(options[0] as { id: number }).id],
    }));
  const items = [{ item_id: kebab.id, qty: 1, option_selections }];
  const path = `/api/menu/${GRILL}/orders`;
  const placed = await send('POST', path, { address_id: 301, items }, await signIn(AVIN));
  // The variant costs 90000 and the order names none, so a subtotal below that shows that its
  // price was not used.
  expect(placed.order.subtotal).toBeLessThan(90000);
});

// Each row spoils an otherwise valid form. The fixed discount of 9001 is just one more than the
// price of 9000, and 25,000 with its comma is no number to Number().
test.each([
  ['no name', { name: ' ' }],
  ['a price below 0', { price: -1 }],
  ['a price that is none', { price: 'NaN' }],
  ['a price with a comma', { price: '25,000' }],
  ['more than 100 % off', { discount_type: 'percent', discount_value: 101 }],
  ['more off than it costs', { discount_type: 'fixed', discount_value: 9001 }],
  ['a category of another menu', { global_category_id: 10301 }],
])('an item is refused for %s', async (_reason, wrong) => {
  const { id } = await firstCategory();
  const form = {
    business_id: GRILL,
    name: 'Shawarma of the day',
    price: 9000,
    global_category_id: id,
  };
  expect(await edit('POST', 'items', { ...form, ...wrong })).toMatchObject({ status: 422 });
  // A refusal must leave nothing behind on the menu.
  expect(await seen('Shawarma of the day')).toEqual([]);
});

describe('the settings', () => {
  const save = (settings: object) => edit('PUT', 'settings', { business_id: GRILL, ...settings });
  const read = async () => (await edit('GET', `settings?business_id=${GRILL}`)).settings;
  /** The clock of Baghdad on a Friday. */
  const setClock = (hour: number) =>
    jest.spyOn(Date, 'now').mockReturnValue(Date.UTC(2030, 2, 1) + (hour - 3) * HOUR);

  test('hours open and close the business for customers, also after midnight', async () => {
    const { working_hours: before } = await read();
    // Comparing the list of keys also checks their order, with the week starting on Saturday.
    expect(Object.keys(before)).toEqual([
      'saturday',
      'sunday',
      'monday',
      'tuesday',
      'wednesday',
      'thursday',
      'friday',
    ]);
    // Closing earlier than opening means that Thursday's hours run on into Friday morning.
    const thursday = { open: '18:00', close: '02:00', is_closed: false };
    const friday = { open: '10:00', close: '12:00', is_closed: true };
    const saturday = { open: '09:30', close: '12:00', is_closed: false };
    const working_hours = { ...before, thursday, friday, saturday };
    await save({ is_always_open: false, working_hours });
    expect((await read()).working_hours).toEqual(working_hours);

    const settings = async () => (await get(`menu/${GRILL}/overview-lite`)).settings;
    // At one on Friday morning Thursday's hours still hold until two, even though Friday itself is
    // closed.
    setClock(1);
    expect(await settings()).toMatchObject({ is_open_now: true });
    // Eleven lies within Friday's hours, but the day is marked closed. Next comes Saturday at
    // 09:30 in Baghdad, which is 06:30 UTC, three hours less.
    setClock(11);
    expect(await settings()).toMatchObject({
      is_open_now: false,
      next_open_at: '2030-03-02T06:30:00.000Z',
    });
    // The clock still stands at eleven on the closed Friday, so being open now comes from this
    // switch alone.
    await save({ is_always_open: true });
    expect(await settings()).toMatchObject({ is_open_now: true, is_always_open: true });
    await save({ is_active: 0 });
    expect(await settings()).toMatchObject({ menu_active: false, ordering_available: false });
  });

  test.each([
    [{ currency: 'EUR' }],
    [{ working_hours: { monday: { open: '09:00', close: '25:00', is_closed: false } } }],
    [
      {
        delivery_rules: [
          { min_order: 0, max_order: null, delivery_price: null },
          { min_order: -5 },
        ],
      },
    ],
  ])('refuse %j', async (wrong) => {
    const before = await read();
    // Besides the 422, the settings must read the same as before, so no part of a refused change
    // is kept.
    expect(await save(wrong)).toMatchObject({ status: 422 });
    expect(await read()).toEqual(before);
  });

  test('delivery costs what the owner says, and the menu has their banner', async () => {
    // The rules go into the form as JSON text, since a form field can't hold a list, and must come
    // back to customers as the same list.
    const rules = [{ min_order: 0, max_order: null, delivery_price: 2.5 }];
    const { menu_banner_url: banner } = await sendForm(
      '/api/panel/business/menu/settings',
      {
        _method: 'PUT',
        business_id: String(GRILL),
        delivery_rules: JSON.stringify(rules),
        menu_banner: PHOTO,
      },
      token,
    );
    const menu = await get(`menu/${GRILL}/overview-lite`);
    expect(menu).toMatchObject({
      delivery_rules: rules,
      settings: { menu_banner_url: banner },
    });
    expect(banner).toMatch(/^uploads/);
  });
});

test('nobody edits the menu of another, nor one that is not approved', async () => {
  // forOwnMenu answers 403 for a business that still has a registration. The item path below names
  // no business, so forOwnItem searches the owner's own menus and ends in a 404.
  expect(await edit('GET', 'categories?business_id=102')).toMatchObject({ status: 403 });
  expect(await edit('GET', 'categories?business_id=103')).toMatchObject({ status: 404 });
  expect(await edit('PUT', 'items/1030001', { price: 1 })).toMatchObject({ status: 404 });
});
