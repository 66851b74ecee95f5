/*
 * Runs `saveItem` against a small server held in memory and checks what was sent as well as what
 * is stored afterwards. `startServer` answers from a list of items that it changes in place, and a
 * test tells it which requests shall fail. `press` saves once and gives back what is left, so that
 * another `press` can go on from there. Each test that saves starts its server first. The last
 * tests do without one: they check the choice of the main picture and the problems found in a
 * form.
 */
import { answerOf } from '@/core/api/answerOf';
import { Sender } from '@/core/api/sender';
import { readRecord } from '@/core/api/values';
import type { PickedMedia } from '@/platform/pickedMedia';

import { answerRequests, refuseConnection } from '../../../../testing/answerRequests';
import { readOwnItems } from '../records/readOwnMenu';
import { addVariants, changeVariant } from '../variants/variantChanges';
import { emptyVariant, type VariantDraft } from '../variants/variantDraft';
import { fillItem, openItem } from './filledItem';
import { leftOf, newItemDraft, type ItemDraft } from './itemDraft';
import { addPictures, NO_PICTURES, pickMain, removePicture, setMain } from './itemPictures';
import { findProblems } from './itemProblems';
import { saveItem } from './saveItem';

interface StoredItem {
  id: number;
  name: string;
  price: number;
  is_hidden?: boolean;
  variants: {
    id: number;
    label: string;
    price: number;
    stock?: number | null;
    options?: object[];
  }[];
  images?: object[];
}

/** A server with one menu. It can refuse a request, or break after it has done what it was asked. */
function startServer(
  items: Partial<StoredItem>[],
  fail: (line: string, place: number) => { status: number } | Promise<never> | undefined = () =>
    undefined,
) {
  // Refused requests are listed too, since a change is noted before its failure is looked at.
  // Reads are not listed.
  const changes: { line: string; body: object }[] = [];
  // `push` gives the new length, so one less is the place of the new record. Items and variants
  // draw their ids from the same count, which starts at 20; an id in the record itself would win.
  const put = (list: object[], record: object) => list[list.push({ id: nextId++, ...record }) - 1];
  let nextId = 20;
  answerRequests(({ method, url, body }) => {
    // Any read gets the whole menu, with the list as it is by then. That is how a save can find
    // out what an earlier request has done.
    if (method === 'GET') return { data: [{ id: 3, name: 'Grill', items }] };
    const line = `${method} ${url.split('/menu/items')[1]}`;
    const sent = body instanceof FormData ? readForm(body) : readRecord(body);
    // The place handed to `fail` counts from 1, as it is the length of the list after this change
    // was added.
    const failure = fail(line, changes.push({ line, body: sent }));
    // Only a status below 500 stops here, with nothing stored. A 5xx or a broken connection goes
    // on, so the change is made and just its answer gets lost.
    if (failure && 'status' in failure && failure.status < 500) return failure;
    // `/menu/items/5/variants/11` gives 5 and 11. For a new item there is nothing to split and
    // both stay undefined, which matches no record.
    const [itemId, , variantId] = url.split('/menu/items/')[1]?.split('/') ?? [];
    const item = items.find(({ id }) => String(id) === itemId) as StoredItem | undefined;
    const variants = item?.variants ?? [];
    const target = url.includes('variants')
      ? variants.find(({ id }) => String(id) === variantId)
      : item;
    let data = target;
    // What is done depends on whether the address leads to a record: a known one is changed, even
    // by the POST that carries a form with pictures, and otherwise a record is added to the item's
    // variants or to the menu.
    if (method === 'DELETE') variants.splice(variants.indexOf(target as never), 1);
    else if (target) Object.assign(target, sent);
    else data = put(item ? variants : items, { ...(!item && { variants: [] }), ...sent }) as never;
    return failure ?? { data };
  });
  return {
    items: items as StoredItem[],
    changes,
    lines: () => changes.map(({ line }) => line),
  };
}

/** As the server stores it: with ids for the pictures. */
function readForm(form: FormData) {
  // Taking entries into an object keeps one value for each name, so several pictures would count
  // as one here.
  const { 'images[]': images, ...fields } = Object.fromEntries(
    form as unknown as [string, string][],
  );
  // Form values are text. Price and visibility are turned back into a number and a boolean, so
  // that tests can compare them with what came as JSON.
  return {
    ...fields,
    price: Number(fields.price),
    is_hidden: fields.is_hidden === '1',
    ...(images && { images: [{ id: 72, image_url: 'https://x/2.jpg' }] }),
  };
}

/** Presses "Save" once. Gives what was left to save, as the form keeps it. */
async function press(typed: Partial<ItemDraft>) {
  let left = typed;
  const sent = { businessId: '101', isFashion: false, currency: 'IQD' as const, typed };
  // A failure is given back instead of thrown, because tests want to see what is left as well. The
  // callbacks update `left` while the save runs, so it is right even when a later request fails.
  const error = await saveItem(new Sender(), sent, {
    onHeldBack: () => (left = { ...left, is_awaited: true }),
    onStored: (_item, itemId) => (left = { ...leftOf(left), itemId }),
    onVariants: () => undefined,
  }).catch((reason: Error) => reason);
  return { left, error };
}

const photo: PickedMedia = { uri: 'file:///a.jpg', type: 'image/jpeg', mediaType: 'image' };
/**
 * The label doubles as `client_id`, which lets tests tell portions apart by name.
 */
const portion = (client_id: string, price: string) => ({
  ...emptyVariant(),
  client_id,
  label: client_id,
  price,
});

/** A new dish in two sizes. */
const kebab: Partial<ItemDraft> = {
  // As keyboards write what they suggest.
  name: 'Kebab ',
  price: '9.000',
  place: { category: '3', part: '' },
  has_variants: true,
  variants: { Small: portion('Small', '4,000'), Large: portion('Large', '7000') },
  pictures: addPictures(NO_PICTURES, [photo]),
};

/** Stored, with what belongs to it. */
const item = (): StoredItem => ({
  id: 5,
  name: 'Kebab',
  price: 5000,
  ...{ name_ar: 'كباب', category_id: 3, has_variants: true, barcode: '123', is_hidden: false },
  images: [{ id: 71, image_url: 'https://x/1.jpg' }],
  variants: [
    { id: 11, label: 'Small', price: 5000, stock: 4 },
    {
      id: 12,
      label: 'Medium',
      price: 6000,
      options: [
        { id: 31, type: 'size', value: 'M' },
        { id: 32, type: 'weight', value: '250g' },
      ],
    },
    { id: 13, label: 'Large', price: 7000 },
  ],
});

/**
 * Below 500, so the server stores nothing of such a request.
 */
const REFUSED = { status: 422 };

// The dish is request 1, Small is 2 and Large is 3. Refusing the third leaves a stored but hidden
// dish with one portion, and each further press must send only what is still lacking.
test('customers see a new dish once all of its portions are there, however many tries that takes', async () => {
  // The second portion.
  const server = startServer([], (_, place) => (place === 3 ? REFUSED : undefined));
  const first = await press(kebab);
  expect(first.error).toBeDefined();
  expect(first.left).toMatchObject({ itemId: 20, is_awaited: true, variants: kebab.variants });
  expect(server.items).toMatchObject([{ is_hidden: true, variants: [{ label: 'Small' }] }]);

  // The same list of items goes on, but the changes are counted afresh. So `lines` shows this try
  // alone, without the requests of the first.
  const later = startServer(server.items, (line) => (line === 'PUT /20' ? REFUSED : undefined));
  const second = await press(first.left);
  expect(second.error).toBeDefined();
  expect(later.lines()).toEqual(['POST /20/variants', 'PUT /20']);

  // Now it only lacks being shown.
  const last = startServer(server.items);
  expect((await press(second.left)).error).toBeUndefined();
  expect(last.lines()).toEqual(['PUT /20']);
  // 9.000 was typed for the dish, yet its price ends as 4000, the lower of its portions' 4000 and
  // 7000.
  expect(last.items).toMatchObject([
    { price: 4000, is_hidden: false, variants: [{ label: 'Small' }, { label: 'Large' }] },
  ]);
});

// Four requests are expected: hide, add Small, add Large, show. The two in the middle are
// variants, whose bodies say nothing of visibility.
test('a dish that is on sale is hidden before it gets its first portions', async () => {
  const { items, changes } = startServer([{ ...item(), variants: [] }]);
  const { variants } = kebab;
  expect((await press({ itemId: 5, variants })).error).toBeUndefined();
  expect(changes.map(({ body }) => (body as Partial<StoredItem>).is_hidden)).toEqual([
    true,
    undefined,
    undefined,
    false,
  ]);
  expect(items).toMatchObject([{ price: 4000 }]);
});

// The lowest price of the portions may only be stored once they are there. Until then the dish
// stays hidden at its old price, and the typed discount is kept for the next try instead of being
// sent. The price of 0 makes sure that it isn't taken for a missing one.
test.each([5000, 0])(
  'a dish of %i that doesn’t get its first portions keeps its price',
  async (price) => {
    const discount = { type: 'fixed', value: '1000' } as const;
    const server = startServer([{ ...item(), price, variants: [] }], (line) =>
      line.startsWith('POST') ? REFUSED : undefined,
    );
    const { left } = await press({ itemId: 5, variants: kebab.variants, discount });
    expect(left).toMatchObject({ is_awaited: true, discount });
    expect(server.items).toMatchObject([{ price, discount_value: null, is_hidden: true }]);
  },
);

test.each([
  ['a line that breaks', refuseConnection],
  ['a server that breaks', () => ({ status: 500 })],
])('when %s loses each first answer, everything is there once', async (_, fail) => {
  // Holds the PUTs that have failed once. The first `PUT /20` is added and fails; the second is
  // taken out again and gets its answer. A POST is never remembered, so sending it again would
  // fail again and store a second record.
  const repeated = new Set<string>();
  // This dish has the same name as the new one and was there before. The save must not take it for
  // the one whose answer got lost.
  const { items } = startServer([{ id: 8, name: 'Kebab', price: 9000 }], (line) => {
    const isRepeat = repeated.delete(line);
    if (!isRepeat && line.startsWith('PUT')) repeated.add(line);
    return isRepeat ? undefined : fail();
  });
  expect((await press(kebab)).error).toBeUndefined();
  // `toMatchObject` compares the length of lists as well, so a dish or portion stored twice would
  // fail here.
  expect(items).toMatchObject([
    { id: 8 },
    { is_hidden: false, images: [{}], variants: [{ label: 'Small' }, { label: 'Large' }] },
  ]);
});

test('of what others have changed, a save changes nothing but what was typed', async () => {
  const { items, changes, lines } = startServer([item()]);
  const [small] = items[0]!.variants;
  // The variant as the form had it on opening, before the sale and the description below.
  const opened = [
    { ...emptyVariant(), client_id: 'variant-11', id: 11, price: '5000', stock: '4' },
  ];
  // The stock is given with the value it had on opening. It must not count as a change, or the 4
  // would overwrite the 2 that are left.
  const variants = changeVariant({}, opened, 'variant-11', { price: '6500', stock: '4' });
  // Two were sold, and another phone has added a description.
  small!.stock = 2;
  Object.assign(items[0]!, { description: 'With onions' });
  await press({ itemId: 5, barcode: '456', variants });
  // The other two variants were not touched, so there is no request for them.
  expect(lines()).toEqual(['PUT /5', 'PUT /5/variants/11']);
  expect(changes[0]!.body).toMatchObject({
    description: 'With onions',
    barcode: '456',
    // The lowest of all: customers pay no other.
    price: 6000,
  });
  expect(small).toMatchObject({ price: 6500, stock: 2 });
});

// A removal answered with 404 has reached its aim, so the save goes on and ends without an error.
test('variants that were removed go first, then changes, then what is new; the rest is left alone', async () => {
  const { lines, changes } = startServer([item()], (line) =>
    // It was deleted by somebody else.
    line.startsWith('DELETE') ? { status: 404 } : undefined,
  );
  const options = [{ id: 32, client_id: 'option-32', type: 'weight', value: '250g', unit: '' }];
  // Null marks a variant as removed. The options given for variant 12 leave out 31, which makes
  // that one a removal too.
  const variants = addVariants({ 'variant-11': null, 'variant-12': { options } }, [
    portion('Huge', '8000'),
  ]);
  expect((await press({ itemId: 5, variants })).error).toBeUndefined();
  expect(lines()).toEqual([
    'PUT /5',
    'DELETE /5/variants/11',
    'DELETE /5/variants/12/options/31',
    'PUT /5/variants/12',
    'POST /5/variants',
  ]);
  expect(changes[3]!.body).toMatchObject({ options: [{ id: 32 }], deleted_option_ids: [31] });
});

// Unlike a 404, a 409 means that the variant is still there. The error has to reach the user, but
// not before the new portion is sent.
test('a removal that is refused is told once all the rest is saved', async () => {
  const { lines } = startServer([item()], (line) =>
    line.startsWith('DELETE') ? { status: 409 } : undefined,
  );
  const variants = addVariants({ 'variant-11': null }, [portion('Huge', '8000')]);
  const { error } = await press({ itemId: 5, variants });
  expect(answerOf(error)?.status).toBe(409);
  expect(lines().at(-1)).toBe('POST /5/variants');
});

// In the first case the menu has an item 6 but no 5. In the second the variants are an object
// instead of a list, so what is stored can't be known. Both must stop the save before its first
// change.
test.each<[string, object, string]>([
  ['is left out', { id: 6 }, 'itemGone'],
  ['comes without a list of its variants', { variants: { 1: {} } }, 'loadError'],
])('nothing is sent of a form whose item %s', async (_, change, reason) => {
  const { lines } = startServer([{ ...item(), ...change }]);
  const { error } = await press({ itemId: 5, barcode: '1' });
  expect(error).toMatchObject({ reason: `menuManagement.${reason}` });
  expect(lines()).toEqual([]);
});

test('a field that was emptied beside a new picture is emptied first', async () => {
  const { changes, lines } = startServer([item()]);
  const { left } = await press({
    itemId: 5,
    barcode: '',
    pictures: addPictures(NO_PICTURES, [photo]),
  });
  // The picture goes out as a form, which can't carry an empty field. A PUT with null has to empty
  // the barcode before that.
  expect(lines()).toEqual(['PUT /5', 'POST /5']);
  expect(changes[0]!.body).toMatchObject({ barcode: null, name_ar: 'كباب' });
  expect(left.pictures).toBeUndefined();
});

test('the main picture is the one that was chosen last', () => {
  const further = { id: 71, image: 'a', image_url: 'a', sort_order: 0, is_primary: false };
  const added = addPictures({ ...NO_PICTURES, existing: [further] }, [photo]);
  // The photo is first picked as a separate main file and then chosen among the added ones. The
  // later choice clears `file`, so there is just one main picture.
  const chosen = setMain(pickMain(added, photo), photo.uri, photo.uri);
  expect(chosen).toMatchObject({ file: null, mainChanged: true });
  const gone = removePicture(removePicture(chosen, chosen.main!), '71');
  // Only 71 is listed for removal, as the added photo has no id on the server. Removing the main
  // picture leaves none chosen.
  expect(gone).toMatchObject({ main: null, added: [], existing: [], removedIds: [71] });
});

/**
 * Fills in one new row and leaves the rest blank, so that a case names just what matters to it.
 */
const row = (fields: Partial<VariantDraft>): Partial<ItemDraft> => ({
  variants: addVariants({}, [{ ...emptyVariant(), ...fields }]),
});

// Each case gives its name, what differs from a valid dish of 9000 and the fields that are
// complained about. Limits are tried from both sides: a discount of 9.000 takes off the whole
// price and passes, while 9,001 is one too many.
test.each<[string, Partial<ItemDraft>, string[]]>([
  ['nothing', {}, []],
  ['a price in two readings', { price: '2,5' }, ['price']],
  ['parts of a dinar', { price: '7.5' }, ['price']],
  ['a price of 0', { price: '0' }, []],
  ['a sort order that is none', { sort_order: 'abc' }, ['sortOrder']],
  ['an unreadable discount', { discount: { type: 'percent', value: '1o' } }, ['discount']],
  ['more than 100 % off', { discount: { type: 'percent', value: '101' } }, ['discount']],
  ['half a percent', { discount: { type: 'percent', value: '7.5' } }, []],
  ['more off than it costs', { discount: { type: 'fixed', value: '9,001' } }, ['discount']],
  ['all of the price off', { discount: { type: 'fixed', value: '9.000' } }, []],
  ['a discount that is off', { discount: { type: 'none', value: '1o' } }, []],
  ['a variant without a price', row({ label: 'Big' }), ['variant']],
  ['a variant for nothing', row({ label: 'Big', price: '0' }), ['variant']],
  ['a blank variant', row({}), []],
  ['a variant with nothing but a price', row({ price: '9000' }), ['variant']],
  ['a stock with a comma', row({ label: 'Big', price: '9000', stock: '2,5' }), ['variant']],
])('%s', (_name, changes, fields) => {
  const opened = openItem({ isFashion: false, currency: 'IQD' });
  // The order matters: `changes` comes last and wins over the dish, whose own portions are taken
  // out first so that they add no problems.
  const draft = { ...newItemDraft(false), ...kebab, price: '9000', variants: {}, ...changes };
  expect(findProblems(fillItem(opened, draft)).map(({ field }) => field)).toEqual(fields);
});

// Dinars have no parts, so 7.5 would be refused if it were typed anew, as the table above shows.
// As the stored price it passes, or nobody could save another field of such an item; 8.5 is a
// change and is refused.
test('a price that is stored stays valid as long as nobody touches it', () => {
  const [stored] = readOwnItems([{ id: 5, name: 'Tea', price: 7.5, category_id: 3 }]);
  const opened = openItem({ isFashion: false, currency: 'IQD' }, stored);
  const draft = { ...newItemDraft(false), name: 'Tea', place: { category: '3', part: '' } };
  const problemsOf = (price: string) => findProblems(fillItem(opened, { ...draft, price }));
  expect(problemsOf('7.5')).toEqual([]);
  expect(problemsOf('8.5')).toMatchObject([{ field: 'price' }]);
});
