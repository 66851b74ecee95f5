import { answerRequests } from '../../testing/answerRequests';
import { formerMessages, runSignOutCleanups } from '@/core/session/signOutCleanup';
import { keyValueStore } from '@/platform/keyValueStore';
import type { NotificationsDouble } from '../../testing/notificationsDouble';

import './signOutCleanups';

test('signing out withdraws all messages and the chosen addresses, and then ends the session', async () => {
  const { asked } = jest.requireMock<NotificationsDouble>('@/platform/notifications');
  await keyValueStore.set('@ziruzi_cart_reminder_notification_id', 'reminder');
  await keyValueStore.set('push_token', 'address');
  await keyValueStore.set('checkout:selectedAddress', '{}');
  await keyValueStore.set('ZIRUZI_LAST_MENU_ORDER_ADDRESS', '{}');
  await formerMessages.set('yes');
  const requests = answerRequests(() => ({}));
  await runSignOutCleanups('secret');

  expect(asked).toContainEqual({ what: 'cancel', with: 'reminder' });
  expect(asked).toContainEqual({ what: 'clear' });
  expect(await keyValueStore.get('@ziruzi_cart_reminder_notification_id')).toBeNull();
  expect(await keyValueStore.get('checkout:selectedAddress')).toBeNull();
  expect(await keyValueStore.get('ZIRUZI_LAST_MENU_ORDER_ADDRESS')).toBeNull();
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
