/*
 * Drives the notification inbox against a backend whose failures are set per path. Each test first
 * registers the notification that leads to the inbox, then opens the app, and afterwards compares
 * what the page shows with what the server was told to answer or was asked. Faults with a count
 * wear off after that many requests, which lets a later attempt succeed.
 */
import type { Page } from '@playwright/test';

import { expect, test } from './app';
import { deviceNotifications } from './deviceNotifications';
import { SILVER_CUSTOMER } from './people';

const INBOX = '/user/notifications';

/** A campaign without a page of its own leads to the inbox. */
const openInbox = (page: Page) =>
  deviceNotifications(page, { data: { type: 'marketing_notification' } });

/** The header of the screen behind has the same number. */
const count = (page: Page, unread: number) =>
  page.getByText(String(unread), { exact: true }).filter({ visible: true });

test('a failed refresh keeps the rows, and says that it failed', async ({
  page,
  openApp,
  backend,
}) => {
  await openInbox(page);
  await openApp({ phone: SILVER_CUSTOMER });
  await expect(page.getByText('تم توصيل طلبك')).toBeVisible();

  // Only the refresh fails. The message added next is in no row yet, so its appearance proves that
  // the retry really fetched.
  backend.faults.add({ path: INBOX, kind: 'fail', times: 1 });
  backend.notify(SILVER_CUSTOMER, { title: 'Your driver is here' });
  await page.getByRole('button', { name: 'Refresh' }).click();
  await expect(page.getByRole('alert')).toContainText('Some data could not be loaded');
  await expect(page.getByText('تم توصيل طلبك')).toBeVisible();

  await page.getByRole('button', { name: 'Retry' }).click();
  await expect(page.getByText('Your driver is here')).toBeVisible();
  await expect(page.getByRole('alert')).toBeHidden();
});

test('an inbox is empty only when the server says so', async ({ page, openApp, backend }) => {
  backend.faults.add({ path: INBOX, kind: 'fail', times: 1 });
  await openInbox(page);
  await openApp({ phone: SILVER_CUSTOMER });
  const empty = page.getByText('No notifications');
  await expect(page.getByText('Some data could not be loaded')).toBeVisible();
  // Checked after the error is on screen, because the text would be hidden during loading anyway.
  await expect(empty).toBeHidden();

  // A 404 counts as the server's word that there is nothing, so it ends in the empty text and not
  // in the error.
  backend.faults.add({ path: INBOX, kind: 'fail', status: 404 });
  await page.getByRole('button', { name: 'Retry' }).click();
  await expect(empty).toBeVisible();
});

test('a message is read once it is opened', async ({ page, openApp, backend }) => {
  await openInbox(page);
  await openApp({ phone: SILVER_CUSTOMER });
  await expect(count(page, 5)).toBeVisible();
  await page.getByText('پیرۆزە').click();
  await expect(count(page, 4)).toBeVisible();
  // Polled, since the number on screen may drop before the request has been noted.
  await expect.poll(() => backend.requests.map(({ path }) => path)).toContain(`${INBOX}/7/read`);

  await page.getByText('داواکاری هاوبەش').click();
  await expect(page.getByRole('heading', { name: 'Notifications' })).toBeHidden();
});

test('the messages stay unread when the server could not be told', async ({
  page,
  openApp,
  backend,
}) => {
  await openInbox(page);
  await openApp({ phone: SILVER_CUSTOMER });
  const markAll = page.getByRole('button', { name: 'Mark all as read' });
  backend.faults.add({ path: `${INBOX}/read-all`, kind: 'fail', times: 2 });
  await markAll.click();
  // Both the list and the count are asked for anew.
  const asked = () =>
    backend.requests.map(({ path }) => path).filter((path) => path.startsWith(INBOX));
  // The order counts: after the failed attempt, the list is asked for first and the count last.
  await expect.poll(() => asked().slice(-2)).toEqual([INBOX, `${INBOX}/unread-count`]);
  await expect(count(page, 5)).toBeVisible();
  await markAll.click();
  await expect(markAll).toBeHidden();
});
