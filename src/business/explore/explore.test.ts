/*
 * Checks the rules of the explore map on small made-up records, without drawing anything. The
 * records pass through the real readers of the directory first, so the tests cover the way from a
 * server record to the merged, filtered and sorted list. The first tests share one merged list and
 * depend on its contents; the Kurdish block builds its own. Signs of categories, stages of orders
 * and names of vehicles are checked apart from it, mostly in tables.
 */
import { readBusinesses } from '@/directory/businesses/businessLists';
import { readCategoriesWithBusinesses } from '@/directory/home/homeRecords';
import { loadDictionary, textIn } from '@/i18n/i18n';

import { getCategoryEmoji } from './categoryEmoji';
import { mergeBusinessLists } from './exploreBusiness';
import { filterBusinesses, listCategories, listFilters, sortByDistance } from './exploreFilters';
import { getOrderStageKey, getOrderStageTitle, shouldFetchDriverLocation } from './orderStages';
import { listActiveOrders } from './useTrackedOrder';
import { nameVehicle } from './vehicleName';

/**
 * Business 7 stands in both categories, once with a number and once with a string as its id. The
 * draft and the inactive one are there to be left out.
 */
const categories = readCategoriesWithBusinesses([
  {
    id: 1,
    name: 'Restaurant',
    slug: 'restaurant',
    businesses: [
      { id: 7, name: 'A', is_open: true },
      { id: 8, name: 'X', status: 'Draft' },
      { id: 5, name: 'Barber', address: 'Şoriş', lat: 36.2, lon: 44, is_active: false },
    ],
  },
  {
    id: 2,
    name: 'Cafe',
    businesses: [
      { id: '7', name: 'A' },
      { id: 4, name: 'أحمد', lat: 36.19, lon: 44.01 },
    ],
  },
]);
/**
 * Business 7 comes again under another name, to show whose fields count. Business 9 is in no
 * category.
 */
const menus = readBusinesses([
  { id: 9, name: 'B', latitude: '36.3', longitude: '44.1' },
  { id: 7, name: 'A2' },
]);
const merged = mergeBusinessLists(categories, menus, 'en');
const namesOf = (list: { name: string }[]) => list.map(({ name }) => name);

// A2 has its name from the menus, but is open only by the record in the first category, so fields
// that the menus lack must survive the merge. Its sign is that of Restaurant, the first of its two
// categories.
test('a business of several lists stands on the map once, with all its categories', () => {
  expect(namesOf(merged)).toEqual(['A2', 'أحمد', 'B']);
  expect(merged[0]).toMatchObject({ hasMenu: true, emoji: '🍴', isOpen: true });
  expect(namesOf(merged[0]!.categories)).toEqual(['Restaurant', 'Cafe']);
  expect(merged[1]).toMatchObject({ hasMenu: false, emoji: '☕' });
});

// Relies on the merged list above: A2 is open and has a menu but no position, and no business has
// an offer.
test('the map narrows by category, filter and folded words, and lists the nearest first', () => {
  // In this order because categories are sorted by name.
  const [cafe, restaurant] = listCategories(merged);
  const filter = (choice: object) =>
    namesOf(filterBusinesses(merged, { filter: 'all', search: '', ...choice }));
  expect(filter({ category: restaurant })).toEqual(['A2']);
  // The cafe category holds two businesses, and only A2 of them has a menu.
  expect(filter({ category: cafe, filter: 'free_delivery' })).toEqual(['A2']);
  // Typed without the hamza that the name is written with.
  expect(filter({ search: 'احمد' })).toEqual(['أحمد']);
  // Offers are missing because no business has one; "open now" is there thanks to A2.
  expect(listFilters(merged).map(({ id }) => id)).toEqual(['all', 'free_delivery', 'open_now']);

  const order = (selected?: string) =>
    namesOf(
      sortByDistance(merged, { latitude: 36.19, longitude: 44.01 }, selected).map(
        ({ business }) => business,
      ),
    );
  // The user stands exactly where the first one is, B is farther off, and A2 comes last for want
  // of a position.
  expect(order()).toEqual(['أحمد', 'B', 'A2']);
  // Being chosen outweighs having no position.
  expect(order('7')).toEqual(['A2', 'أحمد', 'B']);
});

// Here the plain names are Kurdish and the translations stand beside them, so a search has to
// succeed in a language other than that of the app.
describe('with the app in Kurdish', () => {
  const barbers = readCategoriesWithBusinesses([
    {
      id: 14,
      slug: 'nuts-and-sweets',
      name: 'چەرەزات',
      name_translations: { en: 'Nuts & Sweets', ar: 'مكسرات', ckb: 'چەرەزات' },
      businesses: [
        {
          id: 119,
          name: 'سەرتاشخانەی سەردار',
          name_translations: { en: 'Sardar Barber', ar: 'حلاقة سردار' },
          city_name: { name: 'هەولێر', name_translations: { en: 'Erbil', ar: 'أربيل' } },
          address: 'شەقامی ٦٠',
          lat: '36,1796',
          lon: '44,0113',
        },
        { id: 120, name: 'X' },
      ],
    },
  ]);
  const inKurdish = mergeBusinessLists(barbers, [], 'ckb');

  // The first five reach only business 119, through its translated names, its own name, its city
  // and its address. The Arabic word for the category finds both businesses in it, and so does an
  // empty search.
  test.each([
    ['Sardar', 1],
    ['حلاق', 1],
    ['سەردار', 1],
    ['اربيل', 1],
    ['شەقامی', 1],
    ['مكسرات', 2],
    ['', 2],
    ['pizza', 0],
  ])('"%s" finds %d', (search, count) => {
    expect(filterBusinesses(inKurdish, { filter: 'all', search })).toHaveLength(count);
  });

  // The sign is found though the shown name is Kurdish, since the lookup goes by the English name
  // and the slug.
  test('categories have their own signs', () => {
    expect(listCategories(inKurdish)).toMatchObject([{ name: 'چەرەزات', emoji: '🍬' }]);
    expect(inKurdish[0]!.emoji).toBe('🍬');
  });

  test('a place written with commas is where it is', () => {
    expect(inKurdish[0]!.position).toEqual({ latitude: 36.1796, longitude: 44.0113 });
  });
});

// Several of these hold on the order of the table: "entertainment" contains "men", "haircut"
// contains "hair", and a kids' clothing store fits two entries. The Arabic name matches none and
// gets the fallback.
test.each([
  ['Kids Clothing Store', '👗'],
  ['Entertainment', '🎭'],
  ['Haircut', '✂️'],
  ['Beauty Salon', '🪞'],
  ['Fish', '🐟'],
  ['VIP Smokers', '🚬'],
  ['مطعم', '📍'],
])('%s is shown as %s', (name, emoji) => expect(getCategoryEmoji(name)).toBe(emoji));

// Each row gives the two states of an order, then its step, its title and whether the driver's
// location is fetched. The first two rows share a step but not a title, so the title tells more
// than the step does.
test.each([
  ['confirmed', 'pending_driver', 'pickedUp', 'explore.waitingForDriver', false],
  ['', 'delivery_accepted', 'pickedUp', 'explore.driverAssigned', false],
  ['confirmed', 'driver_heading_to_customer', 'onTheWay', 'explore.driverOnTheWay', true],
  ['business_confirmed', '', 'preparing', 'explore.preparing', false],
  ['on_hold', '', 'orderPlaced', 'explore.orderPlaced', false],
])(
  'an order that is "%s" / "%s" stands at %s',
  (status, delivery_status, stage, title, followed) => {
    const order = { status, delivery_status };
    expect(getOrderStageKey(order)).toBe(stage);
    expect(getOrderStageTitle(order)).toBe(title);
    expect(shouldFetchDriverLocation(order)).toBe(followed);
  },
);

// "Delivered " has a capital and a trailing space, and must still count as finished. The two dates
// are written differently and have to be comparable all the same.
test('only orders under way are followed, the newest first', () => {
  const orders = [
    { id: 57, status: 'pending', created_at: '2026-03-05 14:22:00' },
    { id: 60, status: 'on_hold', created_at: '2026-03-05T14:30:00' },
    { id: 61, status: 'Delivered ' },
    { id: 62, status: 'cancelled' },
  ];
  expect(listActiveOrders(orders).map(({ id }) => id)).toEqual([60, 57]);
});

test('a known vehicle is named in the language of the app, any other as the server does', async () => {
  await loadDictionary('ar');
  const text = textIn('ar');
  expect(nameVehicle('Motorcycle', text)).toBe('دراجة نارية');
  expect(nameVehicle('Vespa 50', text)).toBe('Vespa 50');
});
