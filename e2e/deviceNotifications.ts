import type { Page } from '@playwright/test';
import { buildSync } from 'esbuild';

import type { DeviceNotification } from '../src/platform/notificationTypes';
import type { NotificationsDouble } from '../testing/notificationsDouble';

type Message = Partial<DeviceNotification>;
type WithDouble = Window & { notifications?: NotificationsDouble };

/** Plays messages to the app that this page is going to open, if need be the one that opens it. */
export async function deviceNotifications(page: Page, openedBy?: Message) {
  await page.addInitScript({ content: (double ??= buildDouble()) });
  if (openedBy) {
    await page.addInitScript((message) => {
      (window as WithDouble).notifications!.tap(message);
    }, openedBy);
  }
  return {
    tap: (message: Message) =>
      page.evaluate((tapped) => (window as WithDouble).notifications!.tap(tapped), message),
  };
}

let double: string | undefined;

/** A script that puts it where the app looks for it. */
function buildDouble() {
  const script = `
    import { createNotificationsDouble } from './testing/notificationsDouble';
    window.notifications = createNotificationsDouble();
    window.deviceNotifications = window.notifications.deviceNotifications;`;
  const stdin = { contents: script, resolveDir: '.' };
  return buildSync({ stdin, bundle: true, write: false, format: 'iife' }).outputFiles[0]!.text;
}

/** A reminder of a cart, which opens that business's menu when it is tapped. */
export const remindOfCart = (businessId: number): Message => ({
  id: `cart of ${businessId}`,
  sentAt: 1,
  data: { type: 'abandoned_cart', business_id: businessId },
});
