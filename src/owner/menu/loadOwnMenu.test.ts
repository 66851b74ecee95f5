/*
 * Checks what the loaders give back when the server answers oddly, only in part or not at all. The
 * tests set the answers through answerRequests, call a loader and look at its result or at the
 * reason it rejects with. Those about lost categories and settings first open a menu through
 * openThenEmpty, which then changes the answers.
 */
import { answerRequests, refuseConnection } from '../../../testing/answerRequests';
import { findOwnItem, loadOwnCategories, loadOwnMenu, loadOwnSettings } from './loadOwnMenu';
import { readOwnItems } from './records/readOwnMenu';

const SETTINGS = '/panel/business/menu/settings';
const stored = { settings: { currency: 'USD', delivery_rules: [{ delivery_price: 3 }] } };

/** A menu as it was opened, and then a server that answers nothing with status 200. */
async function openThenEmpty(settings: object, empty: object) {
  let isEmpty = false;
  answerRequests(({ url }) => {
    if (isEmpty) return { data: empty };
    // Only the settings are told apart by their address; other requests get the same single
    // category.
    return { data: url.includes(SETTINGS) ? settings : { categories: [{ id: 3, items: [] }] } };
  });
  const menu = await loadOwnMenu('7', new AbortController().signal, undefined);
  // Set only after the menu has loaded. The handler reads it at each request, so the same server
  // answers differently from here on.
  isEmpty = true;
  return menu;
}

test.each([{ data: null }, { data: [] }, { categories: [] }])(
  'categories that are there and don’t come are a failure: %j',
  async (empty) => {
    await openThenEmpty(stored, empty);
    await expect(loadOwnCategories('7')).rejects.toThrow();
  },
);

// findOwnItem keeps two cases apart: lists that came without the item give itemGone, while a list
// that failed leaves it open and gives loadError.
test.each([
  ['is on the menu no more', () => ({ data: [{ id: 3, items: [{ id: 6 }] }] }), 'itemGone'],
  ['nobody can tell of', refuseConnection, 'loadError'],
])('an item that %s is not sent as it was', async (_, answer, reason) => {
  const [item] = readOwnItems([{ id: 5, price: 9000 }]);
  answerRequests(answer);
  await expect(findOwnItem('7', item!)).rejects.toThrow(reason);
});

test('the price that goes along with "Hide" comes from the owner’s own lists, and not from what customers get', async () => {
  const [item] = readOwnItems([{ id: 5, price: 9000 }]);
  const listed = (price: number) => ({
    data: { categories: [{ id: 3, items: [{ id: 5, price }] }] },
  });
  // Three different prices show which list was read.
  const answers: Record<string, object> = { categories: listed(9500), data: listed(9400) };
  // Takes the word between 'menu/' and '?' as the key. Any other address gets 8000, which neither
  // expectation accepts.
  answerRequests(({ url }) => answers[/menu\/(\w+)\?/.exec(url)?.[1] ?? ''] ?? listed(8000));
  expect(await findOwnItem('7', item!)).toMatchObject({ price: 9500 });
  // With the categories failing, the search goes on to the next list and finds 9400 there.
  answers.categories = { status: 500 };
  expect(await findOwnItem('7', item!)).toMatchObject({ price: 9400 });
});

test.each([
  null,
  { currency: 'USD', delivery_rules: { 1: { delivery_price: 3 } } },
  { currency: 'USD', working_hours: 'odd' },
  { currency: 'USD', working_hours: { friday: 'odd' } },
])('the usual settings take the place of none that were saved: %j', async (settings) => {
  // The menu was opened with stored settings, so an answer that reads as not stored has to be
  // refused.
  const menu = await openThenEmpty(stored, { settings });
  await expect(loadOwnSettings('7', menu)).rejects.toThrow();
});

test('the usual settings stand in for those that nobody has saved', async () => {
  // Nothing was stored at the opening either, so nothing is lost and the usual settings may pass.
  const fresh = await openThenEmpty({ settings: {} }, { settings: {} });
  expect((await loadOwnSettings('7', fresh)).settings).toMatchObject({ is_active: true });
});
