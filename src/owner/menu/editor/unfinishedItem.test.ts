/*
 * Simulates an app that ended while an item's form was open or its save was under way, and checks
 * what is filled in at the next start. `restart` keeps a draft through `useKeptDraft`, builds the
 * menu as the server then has it, and hands that to `findUnfinished`. Both sides meet in the draft
 * store, under user '1' and business '7', so a later `restart` replaces the draft of an earlier
 * one. One test goes on to save what was found and looks at the requests.
 */
import { renderHook } from '@testing-library/react-native';

import { Sender } from '@/core/api/sender';
import { textIn } from '@/i18n/i18n';

import { answerRequests } from '../../../../testing/answerRequests';
import { readOwnMenu } from '../records/readOwnMenu';
import { emptyVariant } from '../variants/variantDraft';
import { draftOf, newItemDraft, type ItemDraft } from './itemDraft';
import { addPictures, NO_PICTURES } from './itemPictures';
import { createItemSaver } from './itemSaver';
import { joinItem } from './joinItem';
import { findUnfinished, useKeptDraft } from './unfinishedItem';

// Drafts are kept under this key, so it has to be the '1' that `findUnfinished` is called with.
jest.mock('@/core/session/userKey', () => ({ useUserKey: () => '1' }));

/** An item whose answer the app didn't live to see, and the menu as it is at the next start. */
function restart(
  typed: Partial<ItemDraft>,
  arrived: object,
  { itemId, twinIds = [] }: { itemId?: number; twinIds?: number[] | null } = {},
) {
  const item = { id: 9, name: 'Lentil soup', price: 3000, category_id: 3, ...arrived };
  const menu = readOwnMenu('7', {
    overview: null,
    categories: [{ id: 3, name: 'Soups', items: [item] }],
    settings: null,
  });
  const [category] = menu.categories;
  const stored = newItemDraft(false);
  // As keyboards write what they suggest.
  const words = { name: 'Lentil soup ', price: '3,000', global_category_id: '3' };
  const edited = { category, item: itemId ? category!.items[0] : undefined };
  // The spread keeps the references of `stored`, and `useKeptDraft` compares fields with `!==`, so
  // untouched pictures and variants stay out of the kept draft.
  const draft = { ...stored, ...words, ...typed };
  // An empty `twinIds` means sent, with no such item there before; `undefined` means never sent.
  // Callers pass null for that, since `undefined` would bring back the default.
  renderHook(() => useKeptDraft(draft, stored, '7', edited, twinIds ?? undefined));
  return { menu, edited: findUnfinished('1', '7', menu) };
}

test('an item that has arrived is not filled in again', () => {
  expect(restart({}, {}).edited).toBeNull();
});

// Without `twinIds` no arrived item is looked for; with [9], item 9 matches but is ruled out as an
// older twin.
test.each([
  ['was never sent', null],
  ['was there before', [9]],
])('a new item is not taken for one of the same name and price: it %s', (_case, twinIds) => {
  const { edited } = restart({ description: 'Another one' }, {}, { twinIds });
  expect(edited).toMatchObject({ item: undefined, unsaved: { typed: { name: 'Lentil soup ' } } });
});

test('a price that was typed is there again, though another phone has moved its item', () => {
  const { menu } = restart({ price: '3500' }, {}, { itemId: 9 });
  const [soups] = menu.categories;
  // The kept category still exists but no longer holds item 9, so the search has to go on to the
  // others.
  const moved = [
    { ...soups!, items: [] },
    { ...soups!, key: 'others' },
  ];
  expect(findUnfinished('1', '7', { ...menu, categories: moved })).toMatchObject({
    item: { id: 9 },
    category: { key: 'others' },
    unsaved: { typed: { price: '3500' } },
  });
});

test('a photo that has arrived is not sent again', () => {
  const photo = { uri: 'file:///a.jpg', type: 'image/jpeg', mediaType: 'image' as const };
  const pictures = addPictures(NO_PICTURES, [photo]);
  const restore = (images: object[]) =>
    restart({ pictures }, { images }, { itemId: 9 }).edited!.unsaved!.typed.pictures!.added.length;
  expect(restore([])).toBe(1);
  expect(restore([{ id: 71, image_url: 'https://x/1.jpg' }])).toBe(0);
});

const small = { id: 21, label: 'Small', price: 1000, options: [] };

test.each([
  ['all its variants, the others are', [small], ['Large']],
  ['any variant, all are', [], ['Small', 'Large']],
])('of an item that arrived without %s saved', async (_case, arrived, missing) => {
  const variants = ['Small', 'Large'].map((label) => ({ ...emptyVariant(), label, price: '1000' }));
  // It has the lowest price of its variants.
  const { menu, edited } = restart(
    { has_variants: true, variants },
    { has_variants: arrived.length > 0, variants: arrived, price: 1000 },
  );
  const { item, category, unsaved } = edited!;
  const { categories } = menu;
  // Variants go back to what they were before typing, so that the typed rows count as changes.
  const draft = { ...draftOf(item!, category, categories, false), ...unsaved!.opened };
  const requests = answerRequests(() => ({ data: { id: 22 } }));
  const loadCategories = async () => categories;
  const opened = { businessId: '7', isFashion: false, item, category, categories, draft };
  await createItemSaver({ ...opened, loadCategories })(
    new Sender(),
    { ...draft, ...unsaved!.typed },
    {
      join: (versions) => joinItem(versions, { text: textIn('en'), locale: 'en', categories }),
      onJoined: () => undefined,
      onPictures: () => undefined,
      onVariants: () => undefined,
    },
  );
  // Order and number count too: with Small stored, two typed rows exceed one, and a second POST
  // for Small would fail here.
  expect(requests.map(({ method, body }) => [method, body])).toEqual([
    ['PUT', expect.objectContaining({ name: 'Lentil soup', has_variants: true })],
    ...missing.map((label) => ['POST', expect.objectContaining({ label })]),
  ]);
});

test('what was typed and taken back is not filled in again', () => {
  const { menu } = restart({ name: 'Bean soup' }, {});
  expect(findUnfinished('1', '7', menu)).toMatchObject({
    unsaved: { typed: { name: 'Bean soup' } },
  });
  // One object serves as draft and as stored, so no field differs and the hook drops what was
  // kept.
  const blank = newItemDraft(false);
  renderHook(() => useKeptDraft(blank, blank, '7', {}));
  expect(findUnfinished('1', '7', menu)).toBeNull();
});
