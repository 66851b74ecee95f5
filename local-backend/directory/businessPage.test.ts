/** @jest-environment node */
import { type Backend, startBackend } from '../server';
import { ask, createClient } from '../testClient';

const AVIN = '+9647500000002';
const SORAN = '+9647500000004';
const GRILL = 101;
const SALON = 134;
const NAME_ONLY = 120;
const WAITING = 102;

let backend: Backend;
let token: string;
/**
 * Takes a function, not the backend itself, because `backend` is assigned only in `beforeAll`.
 */
const { send, signIn } = createClient(() => backend);
const get = (path: string) => send('GET', `/api/${path}`, undefined, token);
const read = async (id: number) => (await send('POST', '/api/main/business-id', { id })).data;

beforeAll(async () => {
  backend = await startBackend({ port: 0 });
});
beforeEach(async () => {
  // The reset comes first, so that the sign-in belongs to the fresh state and no test builds on
  // what another wrote.
  backend.reset();
  token = await signIn(AVIN);
});
afterAll(() => backend.close());

test('a page has what its business has, and nobody sees one that is not approved', async () => {
  const salon = await read(SALON);
  // The patterns ask for a comma between the parts of the address, and for the Arabic comma in the
  // Arabic one.
  expect(salon).toMatchObject({
    reviews_count: 40,
    reviews_rating_sum: 4.4,
    address: expect.stringMatching(/, /),
    address_translations: { ar: expect.stringMatching(/، /) },
    has_menu: false,
  });
  expect([salon.gallery.length, salon.prices.length]).toEqual([6, 10]);
  expect(salon.prices.filter(({ status }: { status: string }) => status === 'disable').length).toBe(
    1,
  );
  // Fetches each picture from the running backend, since an address alone doesn't prove that there
  // is something behind it.
  const types = await Promise.all(
    [...salon.gallery, ...salon.portfolio].map(
      async ({ img }) => (await ask('GET', `${backend.url}/${img}`)).type,
    ),
  );
  // A drawing, or the photo that a measurement made of it.
  for (const type of types) expect(type).toMatch(/^image\//);

  // Missing details come as an empty list or null, not as absent fields.
  expect(await read(NAME_ONLY)).toMatchObject({
    name: 'Khanzad Copy Shop',
    gallery: [],
    address: null,
    lat: null,
    reviews_count: 0,
  });
  // Sent without `read`, which would keep only `data` and lose the status.
  expect(await send('POST', '/api/main/business-id', { id: WAITING })).toMatchObject({
    status: 404,
  });
});

test('a review counts once it is approved, and nobody writes two', async () => {
  const write = (body: object, as = token, id = GRILL) =>
    send('POST', `/api/main/business/${id}/reviews`, body, as);
  // Neither rating nor words, a rating above and one below the range, and a comment of 2001
  // characters.
  const refused = [
    { rating: null, comment: ' ' },
    { rating: 6, comment: '' },
    { rating: 0, comment: 'Zero' },
    { rating: null, comment: 'x'.repeat(2001) },
  ];
  for (const body of refused) expect(await write(body)).toMatchObject({ status: 422 });
  // Avin gets 409 and not 422 for the same body further down, so it is the person who is refused
  // here, not the form of the review.
  expect(await write({ rating: 5, comment: '' }, await signIn(SORAN))).toMatchObject({
    status: 403,
  });

  const before = await get(`main/business/${GRILL}/reviews/summary`);
  // That this is 201 and not 409 also shows that the four refused attempts left nothing behind.
  expect(await write({ rating: 1, comment: ' Cold. ' })).toMatchObject({ status: 201 });
  expect(await write({ rating: 5, comment: '' })).toMatchObject({ status: 409 });
  expect(await get(`main/business/${GRILL}/reviews/summary`)).toEqual(before);

  expect(await send('POST', '/control/review', { status: 'approved' })).toMatchObject({
    status: 200,
  });
  // `{}` matches whatever review comes second; the page must still have two rows, the new one
  // first.
  const { data, total } = await get(`main/business/${GRILL}/reviews?per_page=2`);
  expect(data).toMatchObject([{ rating: 1, comment: 'Cold.', user: { first_name: 'Avin' } }, {}]);
  const after = await get(`main/business/${GRILL}/reviews/summary`);
  expect([total, after.distribution[1]]).toEqual([
    before.reviews_count + 1,
    before.distribution[1] + 1,
  ]);
  expect(await read(GRILL)).toMatchObject({
    reviews_count: total,
    reviews_rating_sum: after.reviews_rating_avg,
  });

  backend.reset();
  expect(await get(`main/business/${GRILL}/reviews/summary`)).toEqual(before);
});

test('to follow a business is to have it among the favourites, and counts once', async () => {
  const path = `user/businesses/${SALON}/follow`;
  const followers = async () => (await read(SALON)).followers_count;
  const before = await followers();
  // The second call must not add another follower.
  await send('POST', `/api/${path}`, {}, token);
  await send('POST', `/api/${path}`, {}, token);
  expect(await followers()).toBe(before + 1);
  expect(await get(`${path}-status`)).toMatchObject({ following: true, is_following: true });
  const favourites = async () =>
    (await get('user/favorites')).data.map((row: { business_id: number }) => row.business_id);
  // The new favourite stands before the three that were there already.
  expect(await favourites()).toEqual([SALON, 101, 106, 114]);
  const again = await send('POST', '/api/user/favorites', { business_id: 114 }, token);
  expect([again.status, await favourites()]).toEqual([409, [SALON, 101, 106, 114]]);
  // Both ways lead to the same relation: removing the favourite ends the following, and further
  // down adding a favourite starts it.
  await send('DELETE', `/api/user/favorites/${SALON}`, undefined, token);
  expect(await get(`${path}-status`)).toMatchObject({ following: false, is_following: false });
  expect(await followers()).toBe(before);
  await send('POST', '/api/user/favorites', { business_id: SALON }, token);
  expect(await get(`${path}-status`)).toMatchObject({ following: true });
  await send('DELETE', `/api/${path}`, undefined, token);
  expect(await favourites()).toEqual([101, 106, 114]);
});

test('customers see no story that is over; its business still lists it', async () => {
  // The argument still reads the real clock, as the spy calls through until it has a value. From
  // then on time stands still a minute ahead, which is enough for the story of business 126 to be
  // over. This needs the backend to run in the same process as the test.
  const now = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 60_000);
  const { data } = await get('stories/all');
  expect(data.length).toBeGreaterThan(5);
  expect(data.filter(({ business }: { business: { id: number } }) => business.id === 126)).toEqual(
    [],
  );
  expect((await get('businesses/126/stories')).data).toHaveLength(1);
  // Customers don't see this one yet, but its owner publishes already.
  expect(await get('businesses/102/stories')).toEqual({ status: 200 });
  now.mockRestore();
});
