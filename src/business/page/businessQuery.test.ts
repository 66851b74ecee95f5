/*
 * Checks fetchBusiness against faked answers: which shapes of a record it accepts, which failures
 * count as a missing business, and what a patchy record turns into. Each test sets its answers
 * with answerRequests before it fetches.
 */
import { answerRequests, refuseConnection } from '../../../testing/answerRequests';
import { BusinessNotFound, fetchBusiness } from './businessQuery';

// The first row wraps the record in a data field, the second one is the record itself. Both have
// to end in the same profile, with the at signs and the space gone from the Instagram name.
test.each([
  { data: { name: 'Shop', instagram: '@@shop.iq ' } },
  { name: 'Shop', instagram: 'shop.iq' },
])('a business comes bare or as the data of %j', async (data) => {
  const requests = answerRequests(() => ({ data }));
  expect(await fetchBusiness('7')).toMatchObject({ name: { ku: 'Shop' }, instagram: 'shop.iq' });
  // The question goes out once and without an authorization, as a business can be seen without
  // signing in.
  expect(requests).toMatchObject([{ method: 'POST', body: { id: '7' }, authorization: undefined }]);
});

const PAGE = '<html>Sign in</html>';

// Each row gives a name, the answer, the expected message and whether the error is a
// BusinessNotFound. A 404 counts as missing with a JSON body but not with a web page, which
// needn't come from the backend itself.
test.each([
  ['an empty record', () => ({ data: { data: {} } }), 'Invalid business data received', true],
  ['nothing', () => ({ data: { data: null } }), 'Invalid business data received', true],
  ['404', () => ({ status: 404, data: {} }), 'Business fetch failed: 404', true],
  ['500', () => ({ status: 500, data: {} }), 'Business fetch failed: 500', false],
  ['a web page', () => ({ data: PAGE }), 'An answer that is no JSON', false],
  ['its 404', () => ({ status: 404, data: PAGE }), 'Business fetch failed: 404', false],
  ['no connection', refuseConnection, 'Network Error', false],
])('after %s, trying again makes sense or not', async (_, answer, message, isMissing) => {
  answerRequests(answer);
  // Turns the rejection into a value. Should the fetch succeed, the profile lands here instead and
  // the comparison below fails.
  const error = await fetchBusiness('7').catch((reason) => reason);
  expect([error.message, error instanceof BusinessNotFound]).toEqual([message, isMissing]);
});

// Entries without a usable value are dropped, not passed on: five gallery entries leave three, and
// three categories leave one. A latitude of 0 gives no position, prices that are no list become an
// empty one, and the translated address wins over the plain one.
test('whatever a record holds, the page gets something to show', async () => {
  answerRequests(() => ({
    data: {
      id: 7,
      gallery: ['one.jpg', null, { img: '/two.jpg' }, { img: 'https://cdn.example/3.jpg' }, {}],
      menu_banner: {},
      lat: 0,
      lon: '44.1',
      map_address_translations: { en: 'Gulan Street' },
      map_address: 'شارع كولان',
      cats: [{ categories: { id: 3, name: 'Grill', has_subcategories: 1 } }, null, { category: 4 }],
      prices: { 0: { name: 'Cut' } },
      portfolio: null,
      followers_count: '12',
    },
  }));
  expect(await fetchBusiness('7')).toMatchObject({
    gallery: [
      expect.stringMatching(/\w\/one\.jpg$/),
      expect.stringMatching(/\w\/two\.jpg$/),
      'https://cdn.example/3.jpg',
    ],
    menu_picture: expect.stringMatching(/two\.jpg$/),
    position: undefined,
    map_address: { ku: 'Gulan Street' },
    cats: [{ id: 3, has_subcategories: true }],
    prices: [],
    portfolio: [],
    followers_count: 12,
  });
});
