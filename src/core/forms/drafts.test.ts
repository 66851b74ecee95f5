/*
 * Runs the draft hook against a store filled as an earlier run could have left it. The user key
 * and the photo files are mocked, so a test switches users by assigning a variable. Restoring
 * happens once, before a hook is rendered, and the tests share that store afterwards, each with
 * form names of its own.
 */
import { act, renderHook } from '@testing-library/react-native';

import { keyValueStore } from '@/platform/keyValueStore';

import { restoreDrafts, useDraft } from './drafts';

/**
 * Read anew at each render, so a new value decides whose draft the next opened form finds.
 */
let mockUser = '1';
jest.mock('@/core/session/userKey', () => ({ useUserKey: () => mockUser }));
jest.mock('@/platform/pickedFiles', () => ({
  keepPicked: async () => undefined,
  dropPickedBut: async () => undefined,
  findPicked: async (photo: { uri: string }) =>
    photo.uri === 'old/lost.jpg' ? null : { ...photo, uri: photo.uri.replace('old', 'new') },
}));

const HOUR = 60 * 60 * 1000;
const stored = { name: 'Kebab', price: '9000' };
const open = (form: string) => renderHook(() => useDraft(form, stored, HOUR)).result;

beforeAll(async () => {
  const photo = (uri: string) => ({ uri, mediaType: 'image' });
  const draft = { typed: { name: 'Tikka' }, opened: {} };
  // `shown` names the first picture by its address alone and has to follow it to `new/a.jpg`.
  // `other` can't be found, so its field disappears.
  const pictures = { main: photo('old/a.jpg'), shown: 'old/a.jpg', other: photo('old/lost.jpg') };
  await keyValueStore.set(
    'drafts',
    JSON.stringify({
      '1/kept': { ...draft, until: Date.now() + HOUR },
      '1/over': { ...draft, until: Date.now() - 1 },
      '1/photos': { typed: pictures, opened: {} },
      '1/broken': { typed: 'Tikka' },
    }),
  );
  await restoreDrafts();
});

test('what an earlier run left is there for a while, with photos that can be sent', () => {
  expect(open('kept').current).toMatchObject({ values: { name: 'Tikka' }, changed: ['name'] });
  expect(open('over').current.values).toEqual(stored);
  expect(open('broken').current.values).toEqual(stored);
  expect(open('photos').current.values).toEqual({
    ...stored,
    main: { uri: 'new/a.jpg', mediaType: 'image' },
    shown: 'new/a.jpg',
  });
});

test('what was typed is there again for whoever typed it, and goes when it is dropped', () => {
  const form = open('form');
  act(() => form.current.change({ price: '8000' }));
  mockUser = '2';
  expect(open('form').current).toMatchObject({ values: stored, changed: [] });
  mockUser = '1';
  expect(open('form').current).toMatchObject({ values: { price: '8000' }, changed: ['price'] });
  act(() => form.current.drop());
  expect(open('form').current.values).toEqual(stored);
});

test('nothing goes while its form is open, and nothing old comes back with what is typed later', () => {
  const form = open('slow');
  act(() => form.current.change({ price: '8000' }));
  // The draft ends an hour after the change, which has passed now. The open form still judges by
  // the moment it was opened, while `later` starts after the end and sees 9000.
  jest.useFakeTimers({ now: Date.now() + HOUR });
  expect(form.current.values.price).toBe('8000');
  const later = open('slow');
  expect(later.current.values.price).toBe('9000');
  // The outdated 8000 counts as nothing typed, so it isn't merged with the new name.
  act(() => later.current.change({ name: 'Tikka' }));
  expect(later.current.values).toEqual({ name: 'Tikka', price: '9000' });
  jest.useRealTimers();
});
