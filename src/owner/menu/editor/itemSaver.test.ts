import type { Versions } from '@/core/forms/joinChanges';
import { textIn } from '@/i18n/i18n';
import type { PickedMedia } from '@/platform/pickedMedia';

import { answerRequests, refuseConnection } from '../../../../testing/answerRequests';
import { readOwnItems, readOwnMenu } from '../records/readOwnMenu';
import { emptyVariant } from '../variants/variantDraft';
import { draftOf, newItemDraft, type ItemDraft } from './itemDraft';
import { addPictures, pickMain, removePicture, setMain, type PicturesDraft } from './itemPictures';
import { findProblems } from './itemProblems';
import { createItemSaver } from './itemSaver';
import { joinItem } from './joinItem';

const MENU = {
  businessId: '101',
  isFashion: false,
  categories: [],
  loadCategories: async () => [],
};
const silently = {
  join: async ({ typed }: Versions<ItemDraft>) => typed,
  onJoined: () => undefined,
  onPictures: () => undefined,
  onVariants: () => undefined,
};
const photo: PickedMedia = { uri: 'file:///a.jpg', type: 'image/jpeg', mediaType: 'image' };

const variant = (id: number, label: string, options: object[] = []) => ({
  id,
  label,
  price: 5000,
  stock: 4,
  options,
});
const item = {
  id: 5,
  name: 'Kebab',
  name_ar: 'كباب',
  price: 9000,
  category_id: 3,
  has_variants: true,
  barcode: '123',
  images: [{ id: 71, image_url: 'https://x/1.jpg' }],
  variants: [
    variant(11, 'Small'),
    variant(12, 'Medium', [
      { id: 31, type: 'size', value: 'M' },
      { id: 32, type: 'weight', value: '250g' },
    ]),
    variant(13, 'Large'),
  ],
};

function open(isFashion = false) {
  const [opened] = readOwnItems([item]);
  const draft = draftOf(opened!, undefined, [], isFashion);
  return { draft, save: createItemSaver({ ...MENU, isFashion, item: opened, draft }) };
}

/** The requests without the part of their paths that they share. */
const linesOf = (requests: { method: string; url: string }[]) =>
  requests.map(({ method, url }) => `${method} ${url.split('/menu/items')[1]}`);

test('variants that were removed go first, then changes, then what is new; the rest is left alone', async () => {
  const requests = answerRequests(({ method }) =>
    // It was deleted by somebody else.
    method === 'DELETE' ? { status: 404 } : { data: { id: 14 } },
  );
  const { draft, save } = open();
  const [, medium, large] = draft.variants;
  const variants = [
    { ...medium!, options: medium!.options.slice(1) },
    large!,
    { ...emptyVariant(), label: 'Huge', price: '8000' },
  ];
  await save({ ...draft, variants }, silently);
  expect(linesOf(requests)).toEqual([
    'PUT /5',
    'DELETE /5/variants/11',
    'DELETE /5/variants/12/options/31',
    'PUT /5/variants/12',
    'POST /5/variants',
  ]);
  expect(requests[3]!.body).toMatchObject({ options: [{ id: 32 }], deleted_option_ids: [31] });
});

test('of what others have changed, a save changes nothing but what was typed', async () => {
  const requests = answerRequests(() => ({ data: { id: 5 } }));
  const [opened] = readOwnItems([item]);
  const [small, medium] = item.variants;
  const now = {
    ...item,
    price: 8000,
    is_hidden: true,
    // Two were sold, one is taken off the menu, and one is new.
    variants: [{ ...small, stock: 2 }, medium, variant(14, 'Huge')],
  };
  const [category] = readOwnMenu('101', {
    categories: [{ id: 3, items: [now] }],
    overview: null,
    settings: null,
  }).categories;
  const draft = draftOf(opened!, category, [category!], false);
  const loadCategories = async () => [category!];
  const save = createItemSaver({ ...MENU, item: opened, draft, loadCategories });
  const variants = draft.variants.map((row) =>
    row.label === 'Small' ? { ...row, price: '6000' } : row,
  );
  const shown = { text: textIn('en'), locale: 'en' as const, categories: [category!] };
  await save(
    { ...draft, barcode: '456', variants },
    { ...silently, join: (versions) => joinItem(versions, shown) },
  );
  expect(linesOf(requests)).toEqual(['PUT /5', 'PUT /5/variants/11']);
  expect(requests[0]!.body).toMatchObject({ price: 8000, is_hidden: true, barcode: '456' });
  expect(requests[1]!.body).toMatchObject({ label: 'Small', price: 6000, stock: 2 });
});

test('a save that failed half way goes on where it stopped', async () => {
  let isBroken = true;
  const requests = answerRequests(({ url, body }) => {
    if (!url.includes('variants')) return { data: { data: { id: 77 } } };
    const fails = isBroken && (body as { label: string }).label === 'Large';
    return fails ? { status: 500 } : { data: { id: requests.length } };
  });
  const draft: ItemDraft = {
    ...newItemDraft(false),
    name: 'Kebab',
    price: '9000',
    global_category_id: '3',
    has_variants: true,
    variants: ['Small', 'Large', 'Huge'].map((label) => ({ ...emptyVariant(), label, price: '1' })),
  };
  const save = createItemSaver({ ...MENU, draft: newItemDraft(false) });
  await expect(save(draft, silently)).rejects.toThrow();
  expect(linesOf(requests)).toEqual(['POST ', 'POST /77/variants', 'POST /77/variants']);

  isBroken = false;
  requests.length = 0;
  await save(draft, silently);
  expect(linesOf(requests)).toEqual(['PUT /77', 'POST /77/variants', 'POST /77/variants']);
});

test('what arrived without an answer is looked up, and is there only once', async () => {
  const onServer: {
    id: number;
    name: string;
    price: number;
    images: object[];
    variants: object[];
  }[] = [{ id: 8, name: 'Kebab', price: 9000, images: [], variants: [] }];
  const lost = ['items', 'variants'];
  const requests = answerRequests(({ method, url, body }) => {
    const isItem = !url.includes('variants');
    const place = onServer.at(-1)!;
    if (method === 'POST' && isItem) {
      const images = [{ id: 71, image_url: 'https://x/1.jpg' }];
      onServer.push({ id: 9, name: 'Kebab', price: 9000, images, variants: [] });
    } else if (method === 'POST') {
      place.variants.push({ ...(body as object), id: place.variants.length + 20 });
    }
    if (method === 'POST' && lost[0] === (isItem ? 'items' : 'variants')) {
      lost.shift();
      return refuseConnection();
    }
    return { data: { id: isItem ? 9 : place.variants.length + 19 } };
  });
  const draft: ItemDraft = {
    ...newItemDraft(false),
    name: 'Kebab ',
    price: '9,000',
    global_category_id: '3',
    has_variants: true,
    variants: ['Small', 'Large'].map((label) => ({ ...emptyVariant(), label, price: '1' })),
    pictures: addPictures(newItemDraft(false).pictures, [photo]),
  };
  const [category] = readOwnMenu('101', {
    categories: [{ id: 3, items: [{ id: 8, name: 'Kebab', price: 9000 }] }],
    overview: null,
    settings: null,
  }).categories;
  const save = createItemSaver({
    ...MENU,
    draft: newItemDraft(false),
    categories: [category!],
    loadCategories: async () => [{ ...category!, items: readOwnItems(onServer) }],
  });
  const keep = {
    ...silently,
    onJoined: ({ pictures }: ItemDraft) => void (draft.pictures = pictures),
    onPictures: (left: PicturesDraft) => void (draft.pictures = left),
  };
  // Of one press, one answer can get lost.
  await expect(save(draft, keep)).rejects.toThrow('Network Error');
  await save(draft, keep);
  expect(linesOf(requests)).toEqual([
    'POST ',
    // It is there, with its picture.
    'PUT /9',
    'POST /9/variants',
    'PUT /9',
    'POST /9/variants',
  ]);
  expect(requests[1]!.body).not.toBeInstanceOf(FormData);
});

test("another phone's new variant is not taken for one that never arrived", async () => {
  const [opened] = readOwnItems([item]);
  const menuWith = (...variants: object[]) => {
    const categories = [{ id: 3, items: [{ ...item, variants }] }];
    return readOwnMenu('101', { categories, overview: null, settings: null }).categories;
  };
  const requests = answerRequests(({ method }) =>
    method === 'POST' && requests.length === 2 ? refuseConnection() : { data: { id: 15 } },
  );
  const draft = draftOf(opened!, undefined, [], false);
  // It comes while this phone saves.
  const loadCategories = async () =>
    menuWith(...item.variants, ...(requests.length ? [variant(14, 'Other')] : []));
  const save = createItemSaver({ ...MENU, item: opened, draft, loadCategories });
  const huge = { ...emptyVariant(), label: 'Huge', price: '5000' };
  const shown = { text: textIn('en'), locale: 'en' as const, categories: [] };
  await save(
    { ...draft, variants: [...draft.variants, huge] },
    { ...silently, join: (versions) => joinItem(versions, shown) },
  );
  expect(linesOf(requests)).toEqual(['PUT /5', 'POST /5/variants', 'PUT /5', 'POST /5/variants']);
});

test('a removal that is refused is told, and tried again', async () => {
  let status = 409;
  const requests = answerRequests(({ method }) =>
    method === 'DELETE' ? { status } : { data: { id: 5 } },
  );
  const { draft, save } = open();
  const left = { ...draft, has_variants: false, variants: [emptyVariant()] };
  await expect(save(left, silently)).rejects.toThrow('409');
  expect(requests).toHaveLength(4);
  status = 200;
  await save(left, silently);
  expect(requests).toHaveLength(8);
  await save(left, silently);
  expect(requests).toHaveLength(9);
});

test.each([
  ['a page in place of an answer', { data: '<html>Sign in</html>', type: 'text/html' }],
  ['an answer without an id', { data: {} }],
])('%s has saved no new item', async (_name, answer) => {
  answerRequests(() => answer);
  const draft = { ...newItemDraft(false), name: 'Kebab', price: '9000', global_category_id: '3' };
  await expect(createItemSaver({ ...MENU, draft })(draft, silently)).rejects.toThrow();
});

test('a field that was emptied beside a new picture is emptied first, and no picture is sent twice', async () => {
  const requests = answerRequests(() => ({ data: { id: 5, images: [] } }));
  const { draft, save } = open();
  const pictures = addPictures(draft.pictures, [photo]);
  let left = pictures;
  const changed = { ...draft, barcode: '', pictures };
  await save(changed, { ...silently, onPictures: (rest) => (left = rest) });
  expect(linesOf(requests)).toEqual(['PUT /5', 'POST /5']);
  expect(requests[0]!.body).toMatchObject({ barcode: null, name_ar: 'كباب' });
  await save({ ...changed, pictures: left }, silently);
  expect(linesOf(requests).slice(2)).toEqual(['PUT /5']);
});

test('the main picture is the one that was chosen last', () => {
  const { pictures } = open().draft;
  const added = addPictures(pictures, [photo]);
  const chosen = setMain(pickMain(added, photo), added.added[0]!.client_id, photo.uri);
  expect(chosen).toMatchObject({ file: null, mainChanged: true });
  const gone = removePicture(removePicture(chosen, chosen.main!), '71');
  expect(gone).toMatchObject({ main: null, added: [], existing: [], removedIds: [71] });
});

test.each<[string, Partial<ItemDraft>, string[]]>([
  ['nothing', {}, []],
  ['a price in two readings', { price: '2,5' }, ['price']],
  ['a price of 0', { price: '0' }, []],
  ['an unreadable discount', { discount_type: 'percent', discount_value: '1o' }, ['discount']],
  ['a discount that is off', { discount_value: '1o' }, []],
  ['a variant without a price', { variants: [{ ...emptyVariant(), label: 'Big' }] }, ['variant']],
  ['a blank variant', { variants: [emptyVariant()] }, []],
  [
    'a variant with nothing but a price',
    { variants: [{ ...emptyVariant(), price: '1' }] },
    ['variant'],
  ],
  [
    'a saved one without its names',
    { variants: [{ ...emptyVariant(), id: 11, price: '1' }] },
    ['variant'],
  ],
  [
    'a stock with a comma',
    { variants: [{ ...emptyVariant(), label: 'Big', price: '1', stock: '2,5' }] },
    ['variant'],
  ],
])('%s', (_name, changes, fields) => {
  const problems = findProblems({ ...open().draft, ...changes }, false);
  expect(problems.map(({ field }) => field)).toEqual(fields);
});
