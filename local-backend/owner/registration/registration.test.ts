/** @jest-environment node */
import { type Backend, startBackend } from '../../server';
import { ask, createClient, PHOTO } from '../../testClient';

const SARA = '+9647500000001';
const SORAN = '+9647500000004';
/**
 * The bakery and the kebabs are categories, the grill is a business that Soran owns.
 */
const BAKERY = 11;
const GRILL = 101;
const KEBABS = 21;
/**
 * City 31 lies in province 3. The values are texts, as a form would send them.
 */
const DUHOK = { province: '3', city: '31', lat: '36.86', lon: '42.99' };

/**
 * Both are set later, the backend before the tests and the token within each. The helpers below
 * read them when they are called, so they have to stay functions.
 */
let backend: Backend;
let token: string;
const { send, sendForm, signIn } = createClient(() => backend);
const get = (path: string) => send('GET', `/api/${path}`, undefined, token);
const post = (path: string, body: object) =>
  send('POST', `/api/panel/business/${path}`, body, token);
const postForm = (path: string, fields: Parameters<typeof sendForm>[1]) =>
  sendForm(`/api/panel/business/${path}`, fields, token);
const open = () => get('panel/business/get-open-business');

beforeAll(async () => {
  // Port 0 lets the system choose a free one, so addresses have to be built from `backend.url`.
  backend = await startBackend({ port: 0 });
});
// Each test starts from the sample data, whatever the one before has changed.
beforeEach(() => backend.reset());
afterAll(() => backend.close());

// One long test, because each step builds on what the steps before it have saved.
test('a bakery registers step by step, is refused, mends it, and is found by customers', async () => {
  token = await signIn(SARA);
  const information = {
    step: '1',
    name: 'Nan Bakery',
    mobile: '07500000321',
    description: 'Samoon',
  };
  // There is no open registration yet, which is refused before the categories are read.
  expect(await post('add', { step: 2, categories: [] })).toMatchObject({ status: 409 });
  // The plus and the space aren't digits. Nothing is saved, so the next form still begins the
  // registration.
  expect(await postForm('add', { ...information, mobile: '+964 750' })).toMatchObject({
    status: 422,
    errors: { mobile: [expect.any(String)] },
  });
  expect(await postForm('add', { ...information, banner: PHOTO })).toMatchObject({
    step: 2,
    end: 0,
    approval_status: null,
    banner: expect.stringMatching(/^uploads\//),
  });
  // The category goes as a text here and as a number further down; both are accepted.
  expect(await post('add', { step: 2, categories: [String(BAKERY)] })).toMatchObject({ step: 5 });
  const address = { step: 5, address: 'Dam road 4', map_address: 'Duhok', ...DUHOK };
  // Only the city differs from the valid address, so the refusal is due to it.
  expect(await post('add', { ...address, city: '11' })).toMatchObject({ status: 422 });
  expect(await post('add', address)).toMatchObject({ step: 6, city: 31 });
  // Going back keeps the furthest step.
  expect(await post('add', { step: 2, categories: [BAKERY] })).toMatchObject({ step: 6 });
  // A step without work samples is accepted. Its answer is empty, so the progress is read from the
  // open business.
  await postForm('add', { step: '6' });
  expect(await open()).toMatchObject({ step: 7 });

  // The brackets in the names make up a list with one row, which holds a name and a picture.
  const gallery = { 'gallery[0][name]': 'Oven', 'gallery[0][image]': PHOTO };
  await postForm('add', { step: '7', ...gallery });
  const [photo] = (await open()).gallery;
  expect(await ask('GET', `${backend.url}/${photo.img}`)).toMatchObject({ type: 'image/png' });
  // The first row sends back the address of the stored photo, the second a new file. The same id
  // afterwards shows that the photo was kept and not stored again.
  const kept = { 'gallery[0][image]': photo.img, 'gallery[1][image]': PHOTO };
  await postForm('add', { step: '7', ...kept });
  expect((await open()).gallery).toMatchObject([{ id: photo.id }, {}]);
  // This path belongs to no stored photo and isn't a file, so the row has no picture.
  expect(
    await postForm('add', { step: '7', 'gallery[0][image]': 'uploads/other.png' }),
  ).toMatchObject({
    status: 422,
  });

  // The documents are the one list that may not be empty, so the step is tried without them first.
  const documents = { step: '8', 'docs[0][name]': 'Licence', 'docs[0][file]': PHOTO };
  expect(await postForm('add', { step: '8' })).toMatchObject({ status: 422 });
  expect(await postForm('add', documents)).toMatchObject({
    step: 9,
    end: 1,
    approval_status: 'pending',
  });
  // The registration is now complete and waits, which blocks even the first step.
  expect(await postForm('add', information)).toMatchObject({ status: 409 });

  // No id is sent, so the newest registration that waits is meant, which is this one.
  await send('POST', '/control/registration', { status: 'rejected', reason: 'Too dark' });
  expect(await open()).toMatchObject({ step: 8, accept: 0, rejection_reason: 'Too dark' });
  expect(await get('user/userinfo')).toMatchObject({
    status: { business_registration: 'rejected' },
  });
  // Without `reset_rejection` the documents would be saved but the rejection would stay.
  expect(await postForm('add', { ...documents, reset_rejection: 'true' })).toMatchObject({
    is_rejected: false,
    approval_status: 'pending',
  });

  // The id has to be read before the approval, since afterwards the registration is no longer
  // open.
  const { id } = await open();
  const find = () => send('POST', '/api/main/business-id', { id });
  // Customers can't find a business whose registration still waits.
  expect(await find()).toMatchObject({ status: 404 });
  await send('POST', '/control/registration', { id, status: 'approved' });
  expect(await find()).toMatchObject({ data: { name: 'Nan Bakery', address: 'Dam road 4' } });
  expect((await get('main/business-list?q=nan&city=31')).data).toMatchObject([{ id }]);
  // The approval has also opened a menu for the new business.
  expect(await get(`menu/${id}/overview`)).toMatchObject({ status: 200 });

  // A reset takes the registered business away again.
  backend.reset();
  expect(await find()).toMatchObject({ status: 404 });
});

test('what an owner edits is what customers see, and nobody edits another’s business', async () => {
  token = await signIn(SORAN);
  const read = async () => (await send('POST', '/api/main/business-id', { id: GRILL })).data;
  // Serves as the baseline: what an edit doesn't touch has to equal this afterwards.
  const before = await read();
  // The name is missing here on purpose; each edit below adds its own.
  const form = { business_id: String(GRILL), mobile: '0750', description: before.description };
  await postForm('edit', { ...form, name: before.name, website: 'dukan.example' });
  // Texts that were left alone keep their translations.
  expect(await read()).toMatchObject({
    website: 'dukan.example',
    name_translations: before.name_translations,
    instagram: null,
  });
  // The website isn't sent this time, so it is cleared. The new name matches no stored
  // translation, so it is written into the three languages, the Arabic one included.
  await postForm('edit', { ...form, name: 'Dukan' });
  expect(await read()).toMatchObject({ website: null, name_translations: { ar: 'Dukan' } });

  await postForm('gallery/add', { business_id: String(GRILL), name: 'Door', image: PHOTO });
  // New entries go to the end of the list.
  const door = (await read()).gallery.at(-1);
  expect(door).toMatchObject({ name: 'Door', img: expect.stringMatching(/^uploads/) });
  // No picture is sent. Comparing the whole entry shows that only the name has changed.
  await postForm('gallery/edit', { id: String(door.id), name: 'Front door' });
  expect((await read()).gallery.at(-1)).toEqual({ ...door, name: 'Front door' });
  await post('gallery/delete', { id: door.id });
  expect((await read()).gallery).toEqual(before.gallery);

  // The sent categories replace the old ones, while the services, shown as `prices`, stay.
  await post('category/sync-business-categories', { business_id: GRILL, category_ids: [KEBABS] });
  expect(await read()).toMatchObject({ category_ids: [KEBABS], prices: before.prices });
  // They are a part of the restaurants.
  const restaurants = (await get('main/business-list?category=2&per_page=100')).data;
  expect(restaurants).toContainEqual(expect.objectContaining({ id: GRILL }));

  const service = before.prices[0];
  // The two requests change different parts of the service, and the check below expects both to
  // have lasted.
  await post('service/edit', { service_id: service.id, price: '200', discount: '150' });
  await post('service/status', { service_id: service.id, status: 'disable' });
  expect((await read()).prices[0]).toMatchObject({ price: 200, discount: 150, status: 'disable' });
  // The text 'NaN' becomes the number NaN, which is in no valid range.
  expect(await post('service/edit', { service_id: service.id, price: 'NaN' })).toMatchObject({
    status: 422,
  });

  // Soran doesn't own business 103. The answer is 404, as if it didn't exist.
  expect(await postForm('edit', { ...form, business_id: '103', name: 'Mine' })).toMatchObject({
    status: 404,
  });
  // The request names only the entry, and none of Soran's businesses has a photo with this id.
  expect(await post('gallery/delete', { id: 10301 })).toMatchObject({ status: 404 });
});

test('a story is shown at once, if it is a picture or a film and the business is one’s own', async () => {
  token = await signIn(SORAN);
  const add = (id: number, fields: Parameters<typeof sendForm>[1]) =>
    postForm(`${id}/stories`, fields);
  // The name claims a picture but the content is plain text, so the refusal below shows that the
  // name isn't enough.
  const text = { name: 'story.png', content: Buffer.from('no picture') };
  // Begins as a real picture and is filled up with 11,000,000 bytes, which is above the limit of
  // 10,485,760. So it is the size that gets it refused.
  const large = { name: 'story.png', content: Buffer.concat([PHOTO.content, Buffer.alloc(11e6)]) };
  expect(await add(GRILL, { media_type: 'image' })).toMatchObject({ status: 422 });
  expect(await add(GRILL, { media_type: 'image', image: text })).toMatchObject({ status: 422 });
  expect(await add(GRILL, { media_type: 'image', image: large })).toMatchObject({ status: 413 });
  // The same picture is accepted for the grill in the next line, so the refusal is about the
  // business.
  expect(await add(103, { media_type: 'image', image: PHOTO })).toMatchObject({ status: 403 });
  expect(await add(GRILL, { media_type: 'image', image: PHOTO })).toMatchObject({ status: 201 });
  // A new story is put at the front of the list, so it is the first one here.
  const [story] = (await get('stories/all')).data;
  expect(story).toMatchObject({
    business: { id: GRILL },
    media_url: expect.stringMatching(/^uploads/),
  });
  await send('DELETE', `/api/panel/business/${GRILL}/stories/${story.id}`, undefined, token);
  // Other stories have to be left in the sample data, or there would be no first one to compare
  // with.
  expect((await get('stories/all')).data[0].id).not.toBe(story.id);
});
