/** @jest-environment node */
import { type Backend, startBackend } from '../server';
import { ask, createClient } from '../testClient';

const ERBIL = 11;
const BAGHDAD = 41;
const RESTAURANT = 2;
const CAFE = 3;

let backend: Backend;
const { send } = createClient(() => backend);
/**
 * Sent without a token: everything here is read as a guest.
 */
const get = (path: string) => send('GET', `/api/${path}`);

beforeAll(async () => {
  backend = await startBackend({ port: 0 });
});
afterAll(() => backend.close());

interface Business {
  id: number;
  name: string;
  city_id: number;
  category_ids: number[];
  menu_link: string | null;
  discount_percent: number | null;
}

/** Every page of a list, which must hold each business once. */
async function listAll(path: string): Promise<Business[]> {
  const rows: Business[] = [];
  // `last` starts at 1 to let the first request through, and then follows `last_page` of each
  // reply. The path needs a query already, as the page is added with `&`.
  for (let page = 1, last = 1; page <= last; page += 1) {
    const reply = await get(`${path}&page=${page}`);
    last = reply.last_page;
    rows.push(...reply.data);
  }
  // A business on two pages would make the set smaller than the list.
  expect(new Set(rows.map(({ id }) => id)).size).toBe(rows.length);
  return rows;
}

/**
 * Looks only at the ids that a business lists itself, while the backend's filter also follows
 * parents. The comparison below holds as long as each match lists its main category too.
 */
const isIn =
  (...categoryIds: number[]) =>
  (business: Business) =>
    business.category_ids.some((id) => categoryIds.includes(id));

test('businesses are filtered by city, category, discount and words, together too', async () => {
  const all = await listAll('main/business-list?language=en');
  expect(all.length).toBeGreaterThan(60);
  // Pages of seven let `listAll` go through the paging as well.
  const withMenu = await listAll('main/businesses-with-menu?language=en&per_page=7');
  // A link to a menu elsewhere would count here too, so this holds while no business in the sample
  // data has one without a menu of its own.
  expect(withMenu.length).toBe(all.filter(({ menu_link }) => menu_link).length);

  const list = (filters: string) => listAll(`main/business-list?language=en&${filters}`);
  const inErbil = all.filter(({ city_id }) => city_id === ERBIL);
  // `toEqual` compares the order too, so a filter must keep the sorting by rating.
  expect(await list(`city=${ERBIL}`)).toEqual(inErbil);
  // Holds because province 1 has no businesses outside Erbil in the sample data.
  expect(await list('province=1')).toEqual(inErbil);
  expect(await list(`city=${ERBIL}%2C${BAGHDAD}&category=${RESTAURANT}%2C${CAFE}`)).toEqual(
    all.filter((one) => [ERBIL, BAGHDAD].includes(one.city_id) && isIn(RESTAURANT, CAFE)(one)),
  );
  expect(await list(`discount=true&city=${BAGHDAD}`)).toEqual(
    all.filter((one) => one.discount_percent && one.city_id === BAGHDAD),
  );

  const names = async (question: string) =>
    (await list(`q=${encodeURIComponent(question)}`)).map(({ name }) => name);
  expect(await names('dukan')).toEqual(['Dukan Kebab House']);
  // The Kurdish name leads to the same business, though the reply is in English.
  expect(await names('کەبابخانەی دوکان')).toEqual(['Dukan Kebab House']);
  expect(await names('no such place')).toEqual([]);
});

test('categories count what they hold, and lead to their parts', async () => {
  const { data } = await get('category/list?language=ar');
  const restaurant = data.find(({ id }: { id: number }) => id === RESTAURANT);
  // The count must agree with the list for the same category, subcategories included.
  const inside = await listAll(`main/business-list?category=${RESTAURANT}`);
  expect(restaurant).toMatchObject({
    name: 'مطعم',
    business_count: inside.length,
    has_subcategories: true,
  });

  const parts = await get('main/cat-subcategories/restaurant?language=en');
  expect(parts.main_category.id).toBe(RESTAURANT);
  for (const { parent } of parts.subcategories) expect(parent).toBe(RESTAURANT);
  expect(await get('main/cat-subcategories/nothing')).toMatchObject({ status: 404 });

  const { data: inBaghdad } = await get(`main/categories-with-businesses?city=${BAGHDAD}`);
  const businesses = inBaghdad.flatMap((row: { businesses: Business[] }) => row.businesses);
  // Equal sets also prove that the reply isn't empty.
  expect(new Set(businesses.map(({ city_id }: Business) => city_id))).toEqual(new Set([BAGHDAD]));
});

test('every story and slide has its picture or film', async () => {
  const stories = (await get('stories/all?language=en')).data;
  const slides = (await get('slideshows?language=en&page_name=menu')).data;
  // A story brings two addresses, its film or picture and its thumbnail; a slide brings one.
  const media = [
    ...stories.flatMap((one: Record<string, string>) => [one.media_url, one.thumbnail_url]),
    ...slides.map(({ image }: { image: string }) => image),
  ];
  const types = await Promise.all(
    // The app joins addresses with a slash too many.
    media.map(async (path) => (await ask('GET', `${backend.url}//${path}`)).type),
  );
  for (const type of types) expect(type).toMatch(/^(image|video)\//);
});
