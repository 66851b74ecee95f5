/*
 * Checks which requests a save of an item makes, in which order, and what a second try does after
 * the first stopped half way. Each test makes one saver for a form and calls it once or more; what
 * it remembers between calls is what many of them are about. Requests are recorded and answered
 * here, and a list of plain objects stands for the menu on the server, so that things can arrive
 * there without the phone hearing of it. The last tests look at the pictures and at the problems
 * of a draft.
 */
import type { Versions } from '@/core/forms/joinChanges';
import { Sender } from '@/core/api/sender';
import { textIn } from '@/i18n/i18n';
import type { PickedMedia } from '@/platform/pickedMedia';

import { answerRequests, refuseConnection } from '../../../../testing/answerRequests';
import { readOwnItems, readOwnMenu } from '../records/readOwnMenu';
import { emptyVariant } from '../variants/variantDraft';
import { draftOf, newItemDraft, type ItemDraft } from './itemDraft';
import { addPictures, pickMain, removePicture, setMain } from './itemPictures';
import { findProblems } from './itemProblems';
import * as itemSaver from './itemSaver';
import { joinItem } from './joinItem';

/** The menu with some items, as the server sends them. */
const menuOf = (...items: object[]) =>
  readOwnMenu('101', { categories: [{ id: 3, items }], overview: null, settings: null }).categories;

/**
 * A menu that is empty when the form opens. Tests replace the parts they care about.
 */
const MENU = {
  businessId: '101',
  isFashion: false,
  categories: menuOf(),
  // Loaded again during a save, it has both the item that open() edits and number 77, which a test
  // creates. An item that is missing here would count as gone.
  loadCategories: async () => menuOf({ id: 77 }, item),
};
/** Saves as whoever is signed in. */
function createItemSaver(...opened: Parameters<typeof itemSaver.createItemSaver>) {
  // Made once for a form and kept for all of its saves, as a second try has to know what the first
  // one got done. Each save gets a Sender of its own.
  const save = itemSaver.createItemSaver(...opened);
  return (...form: Parameters<typeof save> extends [Sender, ...infer Form] ? Form : never) =>
    save(new Sender(), ...form);
}

/**
 * Takes what was typed as it is, without merging in what others have changed, and ignores what is
 * reported back.
 */
const silently = {
  join: async ({ typed }: Versions<ItemDraft>) => typed,
  onJoined: () => undefined,
  onPictures: () => undefined,
  onVariants: () => undefined,
};
const photo: PickedMedia = { uri: 'file:///a.jpg', type: 'image/jpeg', mediaType: 'image' };

/**
 * Price and stock are the same for all, so a test that expects other numbers shows where they came
 * from.
 */
const variant = (id: number, label: string, options: object[] = []) => ({
  id,
  label,
  price: 5000,
  stock: 4,
  options,
});
/**
 * Variant 12 has two options, so that one can be removed while the other stays.
 */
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

/**
 * The draft and the saver belong together: the saver compares what is typed with the draft it was
 * opened with.
 */
function open(isFashion = false) {
  const [opened] = readOwnItems([item]);
  const draft = draftOf(opened!, undefined, [], isFashion);
  return { draft, save: createItemSaver({ ...MENU, isFashion, item: opened, draft }) };
}

/** For what is joined as the form does it. */
const shown = { text: textIn('en'), locale: 'en' as const, categories: [] };
/**
 * Merges for real, for the tests in which the menu changes under an open form.
 */
const joining = {
  ...silently,
  join: (versions: Versions<ItemDraft>) => joinItem(versions, shown),
};

/** A new dish in two sizes. */
const kebab: ItemDraft = {
  ...newItemDraft(false),
  // As keyboards write what they suggest.
  name: 'Kebab ',
  price: '9,000',
  global_category_id: '3',
  has_variants: true,
  variants: [
    { ...emptyVariant(), label: 'Small', price: '4000' },
    { ...emptyVariant(), label: 'Large', price: '7000' },
  ],
};

/** The form of a new item, and a menu that another one of the same name is on. */
function startNew(answer: Parameters<typeof answerRequests>[0]) {
  // It is there from the start under the same name, so a lookup that went by name alone would take
  // it for the new item.
  const menu: object[] = [{ id: 8, name: 'Kebab', price: 9000 }];
  const save = createItemSaver({
    ...MENU,
    draft: newItemDraft(false),
    categories: menuOf(...menu),
    // Each load is a copy. Otherwise a later push would also change the menu that the saver had
    // loaded before.
    loadCategories: async () => menuOf(...structuredClone(menu)),
  });
  // `menu` is the list itself and no copy: what a test pushes into it is found by the next load.
  return {
    menu,
    requests: answerRequests(answer),
    // Uses one saver for all tries of a test.
    save: (typed: ItemDraft) => save(typed, joining),
  };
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
  // Number 11 is left out of the new list, so it counts as removed.
  const [, medium, large] = draft.variants;
  const variants = [
    { ...medium!, options: medium!.options.slice(1) },
    large!,
    { ...emptyVariant(), label: 'Huge', price: '8000' },
  ];
  await save({ ...draft, variants }, silently);
  // The item goes before its variants. The 404 for number 11 doesn't stop the save, as what was to
  // go is gone. Number 13 is unchanged and gets no request.
  expect(linesOf(requests)).toEqual([
    'PUT /5',
    'DELETE /5/variants/11',
    'DELETE /5/variants/12/options/31',
    'PUT /5/variants/12',
    'POST /5/variants',
  ]);
  // The fourth request is the change of number 12. It names the removed option once more, beside
  // the one that stays.
  expect(requests[3]!.body).toMatchObject({ options: [{ id: 32 }], deleted_option_ids: [31] });
});

test('of what others have changed, a save changes nothing but what was typed', async () => {
  const requests = answerRequests(() => ({ data: { id: 5 } }));
  const [opened] = readOwnItems([item]);
  const [small, medium] = item.variants;
  // The item as it is by the time of the save. The form below is still filled in from the older
  // one.
  const now = {
    ...item,
    description: 'With onions',
    is_hidden: true,
    // Two were sold, one is taken off the menu, and one is new.
    variants: [{ ...small, stock: 2 }, medium, variant(14, 'Huge')],
  };
  const [category] = menuOf(now);
  const draft = draftOf(opened!, category, [category!], false);
  const loadCategories = async () => [category!];
  const save = createItemSaver({ ...MENU, item: opened, draft, loadCategories });
  // Of the variants, just one price is typed; their stocks are those from when the form was
  // opened.
  const variants = draft.variants.map((row) =>
    row.label === 'Small' ? { ...row, price: '6000' } : row,
  );
  await save({ ...draft, barcode: '456', variants }, joining);
  // Large was taken off the menu by somebody else and isn't created again, and Huge, which this
  // form never had, is left alone.
  expect(linesOf(requests)).toEqual(['PUT /5', 'PUT /5/variants/11']);
  expect(requests[0]!.body).toMatchObject({
    description: 'With onions',
    is_hidden: true,
    barcode: '456',
    // Of the variants as they are now: customers pay no other.
    price: 5000,
  });
  // The stock is 2, as it is now, and not the 4 that the form was opened with.
  expect(requests[1]!.body).toMatchObject({ label: 'Small', price: 6000, stock: 2 });
});

test('a save that failed half way goes on where it stopped', async () => {
  // Makes Large fail until the test mends it.
  let isBroken = true;
  const requests = answerRequests(({ url, body }) => {
    // The id lies one level deeper here than in the other answers, and is found all the same.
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
  // Small was saved and Large refused. Huge wasn't tried after that.
  expect(linesOf(requests)).toEqual(['POST ', 'POST /77/variants', 'POST /77/variants']);

  isBroken = false;
  // Emptied in place, because new requests are recorded in this same list.
  requests.length = 0;
  await save(draft, silently);
  // The item has its id by now, so it is changed and not created twice. Small isn't sent again.
  expect(linesOf(requests)).toEqual(['PUT /77', 'POST /77/variants', 'POST /77/variants']);
});

test('what arrived without an answer is looked up, and is there only once', async () => {
  const onServer: {
    id: number;
    name: string;
    price: number;
    images: object[];
    variants: object[];
  } = {
    id: 9,
    name: 'Kebab',
    price: 4000,
    images: [{ id: 71, image_url: 'https://x/1.jpg' }],
    variants: [],
  };
  // Each POST is carried out on the server and then the connection breaks, so the phone can't tell
  // it from one that never arrived.
  const { menu, save, requests } = startNew(({ method, url, body }) => {
    if (method !== 'POST') return { data: { id: 9 } };
    if (!url.includes('variants')) menu.push(onServer);
    else onServer.variants.push({ ...(body as object), id: onServer.variants.length + 20 });
    return refuseConnection();
  });
  const pictures = addPictures(newItemDraft(false).pictures, [photo]);
  await save({ ...kebab, pictures });
  // Three requests lose their answers: the item and its two variants. After each one the menu is
  // loaded again, the new entry is found in it, and the save goes on from there, starting with the
  // item.
  expect(linesOf(requests)).toEqual([
    'POST ',
    // It is there, with its picture. Whatever is found is gone on from.
    ...['PUT /9', 'POST /9/variants'],
    ...['PUT /9', 'POST /9/variants'],
    'PUT /9',
  ]);
  // The picture had arrived with the item, so the change goes without it.
  expect(requests[1]!.body).not.toBeInstanceOf(FormData);
});

test('what isn’t there yet without an answer is sent again by the user only, after another look', async () => {
  // The first two POSTs get no answer and don't show up in the menu; a third one would be
  // answered.
  const { menu, save, requests } = startNew(({ method }) =>
    method === 'POST' && requests.length < 3 ? refuseConnection() : { data: { id: 9 } },
  );
  const plain = { ...kebab, has_variants: false };
  // One POST for each try by the user: the saver looks, finds nothing and gives up, as sending
  // again by itself could make two items.
  for (const sent of [1, 2]) {
    await expect(save(plain)).rejects.toThrow('notThereYet');
    expect(linesOf(requests)).toEqual(Array(sent).fill('POST '));
  }
  // The server had still worked on it.
  menu.push({ id: 9, name: 'Kebab', price: 9000 });
  await save(plain);
  // The look before sending finds number 9, so no third POST is made. Number 8 has the same name
  // and price, but was there before the first try.
  expect(linesOf(requests).slice(2)).toEqual(['PUT /9']);
});

test('variants that were refused at first are sent by the next try, though the server knows of none', async () => {
  let status = 500;
  // The server keeps saying that the item has no variants, which must not switch off what the user
  // has typed.
  const soup = { id: 9, name: 'Soup', price: 3000, has_variants: false, variants: [] };
  const requests = answerRequests(({ method }) =>
    method === 'POST' ? { status, data: { id: 21 } } : { data: soup },
  );
  const [opened] = readOwnItems([soup]);
  const loadCategories = async () => menuOf(soup);
  const draft = draftOf(opened!, undefined, [], false);
  const save = createItemSaver({ ...MENU, item: opened, draft, loadCategories });
  const typed = { ...draft, has_variants: true, variants: kebab.variants };
  // The first variant is refused, after the item itself was saved.
  await expect(save(typed, joining)).rejects.toThrow('500');
  status = 200;
  requests.length = 0;
  await save(typed, joining);
  expect(linesOf(requests)).toEqual(['PUT /9', 'POST /9/variants', 'POST /9/variants']);
  // The price is the lower of 4000 and 7000, and not the 3000 that the item had.
  expect(requests[0]!.body).toMatchObject({ has_variants: true, price: 4000 });
});

test('nothing is sent of a form whose item the server leaves out', async () => {
  const requests = answerRequests(() => ({ data: { id: 5 } }));
  const [opened] = readOwnItems([item]);
  const draft = draftOf(opened!, undefined, [], false);
  // The menu loads well but has only number 6 in it. That is different from a load that fails.
  const loadCategories = async () => menuOf({ id: 6 });
  const save = createItemSaver({ ...MENU, item: opened, draft, loadCategories });
  await expect(save({ ...draft, barcode: '1' }, silently)).rejects.toThrow('itemGone');
  expect(requests).toEqual([]);
});

test("another phone's new variant is not taken for one that never arrived", async () => {
  const [opened] = readOwnItems([item]);
  const menuWith = (...variants: object[]) => menuOf({ ...item, variants });
  // The second request is the POST of Huge, after the PUT of the item. It is lost on its way.
  const requests = answerRequests(({ method }) =>
    method === 'POST' && requests.length === 2 ? refuseConnection() : { data: { id: 15 } },
  );
  const draft = draftOf(opened!, undefined, [], false);
  // It comes while this phone saves.
  const loadCategories = async () =>
    menuWith(...item.variants, ...(requests.length ? [variant(14, 'Other')] : []));
  const save = createItemSaver({ ...MENU, item: opened, draft, loadCategories });
  const huge = { ...emptyVariant(), label: 'Huge', price: '5000' };
  const typed = { ...draft, variants: [...draft.variants, huge] };
  // There is one more variant than before, but it isn't the one that was sent.
  await expect(save(typed, joining)).rejects.toThrow('notThereYet');
  await save(typed, joining);
  // Huge is sent again by the second try, as it had truly not arrived.
  expect(linesOf(requests)).toEqual(['PUT /5', 'POST /5/variants', 'PUT /5', 'POST /5/variants']);
});

test('a removal that is refused is told, and tried again', async () => {
  let status = 409;
  const requests = answerRequests(({ method }) =>
    method === 'DELETE' ? { status } : { data: { id: 5 } },
  );
  const { draft, save } = open();
  // The variants are switched off and a blank row is left, so all three stored ones have to go.
  const left = { ...draft, has_variants: false, variants: [emptyVariant()] };
  await expect(save(left, silently)).rejects.toThrow('409');
  // One PUT and three DELETEs: a refusal doesn't keep the other removals from being tried, and the
  // save fails at the end.
  expect(requests).toHaveLength(4);
  status = 200;
  await save(left, silently);
  // The same four again, 4 + 4 = 8, as none of the three was gone.
  expect(requests).toHaveLength(8);
  await save(left, silently);
  // Now there is nothing left to remove, and the PUT of the item is all that is sent.
  expect(requests).toHaveLength(9);
});

test.each([
  ['a page in place of an answer', { data: '<html>Sign in</html>', type: 'text/html' }],
  ['an answer without an id', { data: {} }],
])('%s has saved no new item', async (_name, answer) => {
  // Both come as answers and not as failures, so the save has to notice that no id is in them.
  answerRequests(() => answer);
  await expect(
    createItemSaver({ ...MENU, draft: newItemDraft(false) })(kebab, silently),
  ).rejects.toThrow();
});

test('a field that was emptied beside a new picture is emptied first, and no picture is sent twice', async () => {
  const requests = answerRequests(() => ({ data: { id: 5, images: [] } }));
  const { draft, save } = open();
  const pictures = addPictures(draft.pictures, [photo]);
  let left = pictures;
  const changed = { ...draft, barcode: '', pictures };
  // Keeps what is still to be sent of the pictures, as the form does with its draft.
  await save(changed, { ...silently, onPictures: (rest) => (left = rest) });
  // A form can't empty a field, so the barcode goes as null in the PUT, and the picture follows in
  // a POST.
  expect(linesOf(requests)).toEqual(['PUT /5', 'POST /5']);
  expect(requests[0]!.body).toMatchObject({ barcode: null, name_ar: 'كباب' });
  await save({ ...changed, pictures: left }, silently);
  // The picture was taken out of what is left, so the next save needs no form.
  expect(linesOf(requests).slice(2)).toEqual(['PUT /5']);
});

test('the main picture is the one that was chosen last', () => {
  const { pictures } = open().draft;
  const added = addPictures(pictures, [photo]);
  const chosen = setMain(pickMain(added, photo), added.added[0]!.client_id, photo.uri);
  expect(chosen).toMatchObject({ file: null, mainChanged: true });
  // Number 71 is on the server, so its id has to be sent for removal. The added photo was never
  // there and is expected to vanish without a trace.
  const gone = removePicture(removePicture(chosen, chosen.main!), '71');
  expect(gone).toMatchObject({ main: null, added: [], existing: [], removedIds: [71] });
});

// Each case lays a few changes over the draft of the saved item and lists the fields that are to
// have a problem, in order. The ones with an empty list matter as much: they are what must still
// be allowed, such as a price of 0.
test.each<[string, Partial<ItemDraft>, string[]]>([
  ['nothing', {}, []],
  ['a price in two readings', { price: '2,5' }, ['price']],
  ['a price of 0', { price: '0' }, []],
  ['a sort order that is none', { sort_order: 'abc' }, ['sortOrder']],
  ['an unreadable discount', { discount_type: 'percent', discount_value: '1o' }, ['discount']],
  [
    'a discount above 100 %',
    { price: '9000', discount_type: 'percent', discount_value: '101' },
    ['discount'],
  ],
  [
    'a discount above the price',
    { price: '9000', discount_type: 'fixed', discount_value: '9,001' },
    ['discount'],
  ],
  [
    'a discount of the whole price',
    { price: '9000', discount_type: 'fixed', discount_value: '9000' },
    [],
  ],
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
  // Compares the whole list, so a problem too many fails a case just like a missing one.
  expect(problems.map(({ field }) => field)).toEqual(fields);
});
