import type { Page } from '@playwright/test';

import type { DeviceNotification } from '../src/platform/notificationTypes';
import type { NotificationsDouble } from '../src/platform/notificationsDouble';

type Message = Partial<DeviceNotification>;
type WithDouble = Window & { notifications?: NotificationsDouble };

/** Plays messages to the app that this page is going to open, if need be the one that opens it. */
export async function deviceNotifications(page: Page, openedBy?: Message) {
  await page.addInitScript((message) => {
    window.addEventListener('notifications', (event) => {
      const double = (event as CustomEvent<NotificationsDouble>).detail;
      (window as WithDouble).notifications = double;
      if (message) double.tap(message);
    });
  }, openedBy);
  return {
    tap: (message: Message) =>
      page.evaluate((tapped) => (window as WithDouble).notifications!.tap(tapped), message),
  };
}

/** A reminder of a cart, which opens that business's menu when it is tapped. */
export const remindOfCart = (businessId: number): Message => ({
  id: `cart of ${businessId}`,
  sentAt: 1,
  data: { type: 'abandoned_cart', business_id: businessId },
});
