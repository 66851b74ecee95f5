/*
 * Runs the reminder against a double of the device's notifications, which logs each request in
 * `asked`. The tests fill the cart, move the app between foreground and background, and compare
 * the log. Permission, app state, user and storage are shared between the tests, so each sets what
 * it depends on.
 */
import { AppState } from 'react-native';

import { settle } from '../../../testing/settle';
import { useUserStore } from '@/core/session/useUserStore';
import { keyValueStore } from '@/platform/keyValueStore';
import type { NotificationsDouble } from '../../../testing/notificationsDouble';

import { useCartStore } from '../stores/useCartStore';
import { cancelAbandonedCartReminder, syncAbandonedCartReminder } from './abandonedCartReminder';

const ENTRY = '@ziruzi_cart_reminder_notification_id';
const { asked, device } = jest.requireMock<NotificationsDouble>('@/platform/notifications');
/**
 * Keeps the listeners that are added from here on, so that `goTo` can call them.
 */
const listen = jest.spyOn(AppState, 'addEventListener');

async function goTo(state: 'active' | 'background') {
  // Set before the listeners run, so that code reading the current state sees the same as they are
  // told.
  AppState.currentState = state;
  listen.mock.calls.forEach(([, change]) => change(state));
  await settle();
}

test('asks once while the cart is filled, and reminds without asking', async () => {
  await goTo('active');
  const cart = useCartStore.getState();
  cart.addItem({ item_id: 5, businessId: 12 });
  await settle();
  cart.clearCart();
  cart.addItem({ item_id: 5, businessId: 12 });
  await settle();
  // The cart was filled twice, but permission was asked for once.
  expect(asked).toEqual([{ what: 'permission' }]);

  asked.length = 0;
  await goTo('background');
  expect(asked).toEqual([
    { what: 'channel', with: expect.objectContaining({ id: 'cart_reminders_v1' }) },
    {
      what: 'schedule',
      with: {
        title: 'You still have items in your cart',
        body: 'Complete your order before you miss it.',
        seconds: 300,
        channelId: 'cart_reminders_v1',
        data: {
          type: 'abandoned_cart',
          legacyType: 'cart_reminder',
          target: 'cart',
          screen: 'BusinessMenu',
          businessId: '12',
          channelId: 'cart_reminders_v1',
        },
      },
    },
  ]);
  const id = await keyValueStore.get(ENTRY);
  // The id is stored so that the reminder can be cancelled later. Cancelling has to pass this same
  // id and then remove the entry.
  expect(id).toMatch(/^scheduled/);

  asked.length = 0;
  await cancelAbandonedCartReminder();
  expect(asked).toEqual([{ what: 'cancel', with: id }]);
  expect(await keyValueStore.get(ENTRY)).toBeNull();
});

test('schedules nothing that may not be shown', async () => {
  device.permission = 'denied';
  AppState.currentState = 'background';
  asked.length = 0;
  expect(await syncAbandonedCartReminder([{ item_id: 9 }], null)).toBe('not_scheduled');
  // Empty means that a refusal leads neither to a new question nor to a channel.
  expect(asked).toEqual([]);
});

test('reminds nobody of a cart that may have been ordered', async () => {
  // The test before left it denied.
  device.permission = 'granted';
  AppState.currentState = 'background';
  useUserStore.getState().setUser({ id: 4 });
  // User 4 has no open attempt. That this is scheduled shows that permission and app state allow
  // it, so the refusal below comes from the attempt.
  expect(await syncAbandonedCartReminder([{ item_id: 9 }], null)).toBe('scheduled');
  // The key ends in the id of the user who is set next, and `open` marks an attempt whose outcome
  // isn't settled.
  await keyValueStore.set('@menu_order_attempt:5', JSON.stringify([{ key: 'one', open: true }]));
  useUserStore.getState().setUser({ id: 5 });
  expect(await syncAbandonedCartReminder([{ item_id: 8 }], null)).toBe('not_scheduled');
});
