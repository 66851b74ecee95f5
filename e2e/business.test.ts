/*
 * Drives a business's page and the favourites list in a real browser: reviews, photos, the way to
 * the menu, and the hearts. A test opens the app first, signed in or as a guest, and then reaches
 * its screen either through a tapped message or through `openRoute`, which returns a function that
 * still needs the page. Locators are looked up anew at each use, so one constant serves before and
 * after a change of screen. Favourites live in the backend, so their tests follow one change
 * across several screens.
 */
import type { DeviceNotification } from '../src/platform/notificationTypes';
import { expect, test } from './app';
import { deviceNotifications } from './deviceNotifications';
import { openRoute } from './openRoute';
import { SILVER_CUSTOMER } from './people';

/** A campaign's message, which opens the page of a business when it is tapped. */
const praise = (businessId: number): Partial<DeviceNotification> => ({
  id: `campaign for ${businessId}`,
  sentAt: businessId,
  data: { type: 'marketing_notification', screen: 'BusinessDetail', business_id: businessId },
});

test('a review that somebody writes stays with its business when a message opens another', async ({
  page,
  openApp,
}) => {
  // This has to come before `openApp`: it adds an init script, and such scripts run only in
  // documents that are loaded afterwards.
  const device = await deviceNotifications(page);
  await openApp({ phone: SILVER_CUSTOMER });
  await device.tap(praise(134));
  await expect(page.getByRole('heading', { name: 'Salon Avan' })).toBeVisible();
  await page.getByRole('button', { name: 'Write a review' }).click();
  const comment = page.getByRole('textbox', { name: 'Comment' });
  await comment.fill('The best haircut in Ankawa.');

  // The form for 134 is still open with unsent text when this arrives. `praise` builds the id from
  // the business, so this is a different message from the first and not a repetition of it.
  await device.tap(praise(101));
  await expect(page.getByRole('heading', { name: 'Dukan Kebab House' })).toBeVisible();
  await expect(comment).toBeHidden();
  await page.getByRole('button', { name: 'Write a review' }).click();
  // The same locator now finds the field on the page of 101. A draft kept for the form instead of
  // for the business would show the haircut text here.
  await expect(comment).toHaveValue('');
  await comment.fill('The bread comes warm.');
  await page.getByRole('button', { name: 'Submit review' }).click();
  await expect(page.getByText('Review submitted successfully')).toBeVisible();
});

test('a customer looks at photos, and goes on to the menu', async ({ page, openApp }) => {
  await openApp({ phone: SILVER_CUSTOMER });
  await openRoute('BusinessDetail', { id: 101 })(page);
  await page.getByRole('button', { name: 'Photo 1', exact: true }).click();
  const viewer = page.getByRole('dialog', { name: 'Photo' });
  await viewer.getByRole('button', { name: 'Close' }).first().click();
  await expect(viewer).toBeHidden();

  await page.getByRole('button', { name: 'View Menu' }).click();
  await expect(page.getByRole('heading', { name: 'All items' })).toBeVisible();
});

test('the button on the page of a business and its heart are one thing', async ({
  page,
  openApp,
}) => {
  // Screens that were left can stay in the document, hidden, with the same labels. Without the
  // filter for visible ones, a strict locator would match several elements and fail.
  const follow = page.getByText('Favorite', { exact: true }).filter({ visible: true });
  const unfollow = page.getByText('Remove', { exact: true }).filter({ visible: true });
  const salon = page.getByRole('button', { name: /Salon Avan/ }).filter({ visible: true });
  const openPage = openRoute('BusinessDetail', { id: 134 });
  const openFavourites = openRoute('UserFollowings');
  await openApp({ phone: SILVER_CUSTOMER });
  await openPage(page);
  await follow.click();
  await expect(unfollow).toBeVisible();

  await openFavourites(page);
  await expect(salon).toBeVisible();
  await page.getByRole('button', { name: 'Favorites' }).filter({ visible: true }).first().click();
  await expect(salon).toBeHidden();
  await openPage(page);
  await expect(follow).toBeVisible();
  // Adding and removing once more on the page itself leaves the salon out of the favourites, so
  // that the heart in the search results below is what adds it.
  await follow.click();
  await unfollow.click();
  await expect(follow).toBeVisible();

  await openRoute('Main', { screen: 'BusinessesTab', params: { search: 'Salon Avan' } })(page);
  await expect(salon.first()).toBeVisible();
  await page.getByRole('button', { name: 'Favorites' }).filter({ visible: true }).first().click();
  await openFavourites(page);
  await expect(salon.first()).toBeVisible();
});

test('a favourite leaves with its heart, comes back when that fails, and opens its menu', async ({
  page,
  openApp,
  backend,
}) => {
  await openApp({ phone: SILVER_CUSTOMER });
  await openRoute('UserFollowings')(page);
  const coffee = page.getByRole('button', { name: /Citadel Coffee/ }).filter({ visible: true });
  const hearts = page.getByRole('button', { name: 'Favorites' }).filter({ visible: true });
  await expect(coffee).toBeVisible();

  // `times: 1` uses up the fault on the first press. The second press, on the same heart, reaches
  // the backend normally.
  backend.faults.add({ path: '/user/favorites/*', kind: 'fail', status: 403, times: 1 });
  // `nth` counts from 0, so this is the second heart, which belongs to Citadel Coffee. The second
  // press relies on the failed removal putting the row back in the same place.
  await hearts.nth(1).click();
  await expect(page.getByText('Could not update favorite')).toBeVisible();
  await expect(coffee).toBeVisible();
  await hearts.nth(1).click();
  await expect(coffee).toBeHidden();
  await page
    .getByRole('button', { name: /Dukan Kebab House/ })
    .filter({ visible: true })
    .click();
  await expect(page.getByRole('heading', { name: 'All items' })).toBeVisible();
});

test('a guest who turns back from the sign-in for favourites is where they were', async ({
  page,
  openApp,
}) => {
  // Without a phone number nobody is signed in, so the favourites lead to the sign-in.
  await openApp();
  await openRoute('UserFollowings')(page);
  await page.getByRole('button', { name: 'Back' }).filter({ visible: true }).click();
  await expect(page.getByRole('tab', { name: 'Home' })).toBeVisible();
});
