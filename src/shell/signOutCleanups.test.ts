import AsyncStorage from '@react-native-async-storage/async-storage';

import { answerRequests } from '../../testing/answerRequests';
import { runSignOutCleanups } from '@/core/session/signOutCleanup';
import type { KeptName } from '@/platform/kept';
import { keyValueStore } from '@/platform/keyValueStore';
import type { NotificationsDouble } from '../../testing/notificationsDouble';

import './signOutCleanups';

jest.mock('@/platform/pickedFiles', () => ({ dropFilesBut: jest.fn() }));

async function keep(entries: Record<string, string>) {
  await AsyncStorage.clear();
  for (const [name, text] of Object.entries(entries)) {
    await keyValueStore.set(name as KeptName, text);
  }
}

async function readAll() {
  const names = await keyValueStore.names();
  return Object.fromEntries(await AsyncStorage.multiGet(names));
}

const KURDISH = { locale: 'ku' };
const BERIVANS = { '@menu_order_attempt:2': '[]' };
const CART = { '@cart_items': '{"items":[]}' };

test('signing out ends the messages and the session, and keeps what waits for the return', async () => {
  const { asked } = jest.requireMock<NotificationsDouble>('@/platform/notifications');
  const staying = { ...KURDISH, ...BERIVANS, push_token: 'address', drafts: '{"1/a":1}' };
  await keep({
    ...staying,
    '@ziruzi_cart_reminder_notification_id': 'reminder',
    'checkout:selectedAddress': '{}',
    ZIRUZI_LAST_MENU_ORDER_ADDRESS: '{}',
  });
  const requests = answerRequests(() => ({}));
  await runSignOutCleanups('secret');

  expect(asked).toContainEqual({ what: 'cancel', with: 'reminder' });
  expect(asked).toContainEqual({ what: 'clear' });
  expect(await readAll()).toEqual(staying);
  expect(requests).toMatchObject([
    {
      method: 'DELETE',
      url: expect.stringContaining('/user/push-token'),
      authorization: 'Bearer secret',
      body: { token: 'address' },
    },
    { url: expect.stringContaining('/user/logout'), authorization: 'Bearer secret' },
  ]);
});

test('who deletes their account leaves nothing, and others keep theirs', async () => {
  await keep({
    ...KURDISH,
    ...BERIVANS,
    ...CART,
    '@menu_order_attempt:1': '[{"order":"To the blue gate"}]',
    drafts: '{"1/new/docs":{"name":"Passport of Sara"},"2/new/docs":{}}',
    favorites: '[{"id":12}]',
    'entry of an earlier version': 'Sara',
  });
  answerRequests(() => ({ status: 401 }));
  await runSignOutCleanups('secret', '1');
  expect(await readAll()).toEqual({
    ...KURDISH,
    ...BERIVANS,
    drafts: '{"2/new/docs":{}}',
  });
});
