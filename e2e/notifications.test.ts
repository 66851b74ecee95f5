/*
 * Checks that a tapped message leads to the notifications screen, whether the app is already
 * running or is started by the tap. For a running app, the tap follows openApp, and the report to
 * the server is checked as well; for a start, the message is handed to deviceNotifications
 * beforehand.
 */
import { expect, test } from './app';
import { deviceNotifications } from './deviceNotifications';
import { SILVER_CUSTOMER } from './people';
import { standStill } from './standStill';

const campaign = {
  id: 'campaign',
  sentAt: 1,
  data: { type: 'marketing_notification', campaign_id: 31 },
};

test('a message tapped in the running app opens its screen', async ({ page, openApp, backend }) => {
  const device = await deviceNotifications(page);
  await openApp({ phone: SILVER_CUSTOMER });
  const inbox = page.getByRole('heading', { name: 'Notifications' });
  await expect(inbox).toBeHidden();
  await device.tap(campaign);
  await expect(inbox).toBeVisible();
  expect(backend.requests).toContainEqual(
    expect.objectContaining({
      path: '/user/notifications/campaign-opened',
      body: { campaign_id: 31 },
    }),
  );
});

test('the tap that starts the app opens its screen, once', async ({ page, openApp }) => {
  await deviceNotifications(page, campaign);
  await openApp({ phone: SILVER_CUSTOMER });
  const inbox = page.getByRole('heading', { name: 'Notifications' });
  await expect(inbox).toBeVisible();
  await page.getByRole('button', { name: 'Back' }).last().click();
  // toBeHidden passes the moment the heading is out of sight, so a screen that reopens late would
  // be missed without this wait.
  await standStill(page);
  await expect(inbox).toBeHidden();

  // The device hands an old tap over again when the app starts from the list of recent apps.
  await openApp({ phone: SILVER_CUSTOMER });
  await standStill(page);
  await expect(inbox).toBeHidden();
});
