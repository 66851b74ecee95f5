/*
 * Checks how pictures are found, sized, put in order and fetched ahead, by running the real
 * functions on small plain records. The fetch itself is a mock, so no address has to load, and
 * many are short data: texts that getMenuImageUri hands back as they are. The tests share that
 * mock and its count of calls, which nothing here resets, so the prefetch test counts on no
 * earlier test fetching a picture.
 */
import { siteURL } from '@/core/api/backendAddresses';
import { prefetchPicture } from '@/platform/prefetchPicture';

import { readMenuItem } from '../items/readMenuItem';
import {
  buildItemGalleryImages,
  getDetailHeroGalleryImages,
  prepareMenuCategoryForList,
  prepareMenuItemForList,
} from './galleries';
import { getHeroHeightForRatio } from './heroHeight';
import {
  getBestImageUrl,
  getBusinessLogoImageUri,
  getMenuBannerSource,
  getMenuCategoryDirectImageUri,
  getMenuImageUri,
} from './imageAddresses';
import { prefetchMenuImagesNearViewport, rememberMenuImagePrefetchUri } from './imagePrefetch';
import { getImageAspectFromSource } from './imageRatios';

jest.mock('@/platform/prefetchPicture', () => ({ prefetchPicture: jest.fn(async () => true) }));

const rice = 'https://cdn.test/rice.jpg';

// Space around a path and the slashes before it go, so that one slash joins it to siteURL. Blank
// text and a number are no address.
test.each([
  [' //menus/rice.jpg', `${siteURL}/menus/rice.jpg`],
  [rice, rice],
  ['data:image/png;base64,AA', 'data:image/png;base64,AA'],
  [' ', null],
  [7, null],
])('finds the address of %s', (value, expected) => {
  expect(getMenuImageUri(value)).toBe(expected);
});

const sized = { thumbnail_url: 'data:s', image_urls: { card: 'data:m', detail: 'data:l' } };

// The kind sets the order of the places: a card asks for the thumbnail first, a hero for the card.
// Each place is looked up in the item and then in its first further picture, so the gallery's
// detail_url beats the item's plain image. An empty gallery is passed over for images.
test.each([
  [sized, 'card', 'data:s'],
  [sized, 'hero', 'data:m'],
  [sized, 'heroDetail', 'data:l'],
  [{ image: 'data:own', gallery: [{ detail_url: 'data:l' }] }, 'heroDetail', 'data:l'],
  [{ image: 'data:own', gallery: [], images: [{ image: 'data:x' }] }, 'thumbnail', 'data:own'],
  ['data:text', 'card', 'data:text'],
  [null, 'card', null],
])('takes the best size of %j for a %s', (source, kind, expected) => {
  expect(getBestImageUrl(source, kind)).toBe(expected);
});

test('tells pictures of a category from emojis, and finds logos and banners', () => {
  expect(getMenuCategoryDirectImageUri({ icon: '🍕', image: 'data:i' })).toBe('data:i');
  expect(getMenuCategoryDirectImageUri({ icon: 'data:icon', image: 'data:i' })).toBe('data:icon');
  // The blank thumb is truthy, so firstOf stops there and the logo is never reached. Only then
  // does the blank turn out to be no address.
  expect(getBusinessLogoImageUri({ thumb: ' ', logo: 'data:l' })).toBeNull();
  // A banner_url counts as made for the menu, so even the business's one goes before the plain
  // banner in the settings.
  expect(getMenuBannerSource({ banner_url: 'b' }, { banner: 's' })).toBe('b');
  expect(getMenuBannerSource({ cover: 'b' }, { banner: 's' })).toBe('s');
  expect(getMenuBannerSource({ cover: 'b' }, { banner: '' }, { banner: 'm' })).toBe('m');
});

test('puts the own picture of an item first, unless its place in the menu says otherwise', () => {
  const images = [
    { image: 'data:1', sort_order: 0, is_primary: true },
    { image: 'data:2', sort_order: 1 },
  ];
  const item = { id: 7, image: 'data:own', images };
  const uris = (list: { uri: string }[]) => list.map(({ uri }) => uri);
  expect(uris(buildItemGalleryImages(item))).toEqual(['data:own', 'data:1', 'data:2']);
  // The item is added before its pictures and takes the primary mark, so data:1 loses its own: a
  // gallery has one primary at most.
  expect(buildItemGalleryImages(item).map((one) => one.is_primary)).toEqual([true, false, false]);
  // Without a sort_order the item counts as -1 and leads. With 5 it falls behind 0 and 1.
  const sorted = { ...item, sort_order: 5 };
  expect(uris(getDetailHeroGalleryImages(sorted))).toEqual(['data:1', 'data:2', 'data:own']);
});

test('prepares an item once, and hands the same copy to every list', () => {
  const item = { id: 7, thumbnail_url: 'data:s', card_url: 'data:m' };
  const prepared = prepareMenuItemForList(item);
  // The card is data:s although card_url says data:m, because list galleries use the thumbnail for
  // both.
  expect(prepared).toMatchObject({ _itemThumbImageUrl: 'data:s', _itemCardImageUrl: 'data:s' });
  expect(item).not.toHaveProperty('_itemThumbImageUrl');
  // Without pictures the copy never looks prepared by its fields. It is known again only because
  // once() also stores each copy under itself.
  const bare = { id: 8 };
  const again = prepareMenuCategoryForList({ items: [item, prepareMenuItemForList(bare)] });
  expect(again.items[0]).toBe(prepared);
  expect(again.items[1]).toBe(prepareMenuItemForList(bare));
});

// A ratio of 0 doesn't count, so 800 / 200 = 4 is taken and cut to 3.5. A width alone gives
// nothing.
test.each([
  [{ aspect_ratio: 0, width: 800, height: '200' }, 3.5],
  [{ ratio: '1.5' }, 1.5],
  [{ width: 800 }, null],
])('reads the ratio of %j', (record, expected) => {
  expect(getImageAspectFromSource(record)).toBe(expected);
});

// At a width of 390, ratio 4 is cut to 3.8, and the resulting 103 is raised to the least height of
// 150. Text falls back to 1.8, which gives 217.
test.each([
  [1, 390],
  [4, 150],
  ['none', 217],
  // As far as the test's window of 640 points allows.
  [0.1, 410],
])('draws a picture of ratio %s with a height of %d', (ratio, height) => {
  expect(getHeroHeightForRatio(ratio, 390)).toBe(height);
});

test('fetches the visible pictures and the next ones, each once', () => {
  const items = Array.from({ length: 40 }, (_, id) => ({
    id: id + 1,
    name: 'Rice',
    price: 1,
    image: `https://cdn.test/${id % 30}.jpg`,
  })).map(readMenuItem);
  const prefetchedUris = new Set(['https://cdn.test/5.jpg']);
  const viewport = { items, viewableItems: [{ index: 4 }], prefetchedUris };
  prefetchMenuImagesNearViewport(viewport);
  // Places 4 to 13 are near: the visible one and nine more. The 5 stands first because it was
  // remembered before, and slice(17) cuts off the host to leave the number.
  expect([...prefetchedUris].map((uri) => parseInt(uri.slice(17)))).toEqual([
    5, 4, 6, 7, 8, 9, 10, 11, 12, 13,
  ]);
  // Nine addresses are new, but they go in groups of three, and the second group waits for a
  // promise that can't settle while this test runs.
  expect(prefetchPicture).toHaveBeenCalledTimes(3);
  prefetchMenuImagesNearViewport(viewport);
  expect(prefetchPicture).toHaveBeenCalledTimes(3);
});

test('remembers a limited number of fetched pictures', () => {
  const memory = new Set<string>();
  // These are 321 addresses, so adding the last one pushes out the first.
  for (let i = 0; i <= 320; i++) rememberMenuImagePrefetchUri(memory, `${i}`);
  expect(memory.size).toBe(320);
  expect(memory.has('0')).toBe(false);
});
