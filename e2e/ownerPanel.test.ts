/*
 * Walks an owner through the panel: its drawer and sign-out, the count on the dashboard, the
 * stories and the reviews. The tests share the sample data of the local backend, such as four
 * pending orders of one business, and change it through the page or through the backend's control
 * address. Faults make single requests fail, to show what the page keeps and what it offers then.
 * Where a test is about news reaching a screen, it first waits for the old state, since the new
 * one would prove nothing without it.
 */
import type { Page } from '@playwright/test';

import { expect, test } from './app';
import { openOwnerPanel } from './openOwnerPanel';
import { OWNER } from './people';
import { standStill } from './standStill';

/** Opens a screen of the owner panel by the line below its name in the drawer. */
async function openPanel(page: Page, entry: string) {
  await openOwnerPanel(page);
  await page.getByRole('button', { name: 'Side menu' }).click();
  const drawer = page.getByRole('dialog', { name: 'Business Management' });
  await drawer.getByRole('button', { name: entry }).click();
  // The drawer has buttons of its own that a later click could find, so a test goes on once it has
  // gone.
  await expect(drawer).toBeHidden();
}

test('an owner moves between the screens of the panel, and signs out without the server', async ({
  page,
  openApp,
  backend,
}) => {
  await openApp({ phone: OWNER });
  await openOwnerPanel(page);
  await expect(page.getByRole('heading', { name: 'Business Management' })).toBeVisible();

  // Back leads to the list that a business was chosen in.
  await page.getByRole('button', { name: /^Business settings/ }).click();
  await page.getByRole('button', { name: /Rojin Fashion/ }).click();
  await expect(page.getByText('Business information')).toBeVisible();
  await page.getByRole('button', { name: 'Back' }).click();
  await expect(page.getByRole('heading', { name: 'All businesses' })).toBeVisible();

  // By the button, and by a finger that comes in from the edge.
  const drawer = page.getByRole('dialog', { name: 'Business Management' });
  await page.getByRole('button', { name: 'Side menu' }).click();
  // The name of the entry ends with the number of waiting orders, the same four that the dashboard
  // speaks of.
  await expect(drawer.getByRole('button', { name: /^Orders .*4$/ })).toBeVisible();
  await drawer.getByRole('button', { name: 'Reviews' }).click();
  await expect(drawer).toBeHidden();
  await expect(page.getByRole('heading', { name: 'Reviews' })).toBeVisible();
  await standStill(page);
  // A mouse would select texts on its way, and a finger doesn't.
  await page.addStyleTag({ content: '* { user-select: none !important; }' });
  await page.mouse.move(5, 400);
  await page.mouse.down();
  // Twelve moves, from 20 to 240 in steps of 20, all at the same height. A single jump would give
  // the page one move event, and no path to follow as a swipe.
  for (let x = 20; x <= 240; x += 20) await page.mouse.move(x, 400);
  await page.mouse.up();
  await expect(drawer).toBeVisible();

  // From here on the backend leaves requests to any path without an answer, so the sign-out has to
  // be finished on the device alone.
  backend.faults.add({ path: '/*', kind: 'silent' });
  await drawer.getByRole('button', { name: 'Logout' }).click();
  await expect(page.getByText('Logged out successfully')).toBeVisible();
  await expect(page.getByRole('tab', { name: 'Profile' })).toBeVisible();
  // The panel is gone, and with it all that it asks for every few seconds.
  await expect(drawer).toHaveCount(0);
  // getItem gives null when the key is missing, so this shows that the token was removed and not
  // just emptied.
  expect(await page.evaluate(() => sessionStorage.getItem('token'))).toBeNull();
});

test('an order that comes while the dashboard is in view is counted there', async ({
  page,
  openApp,
  backend,
}) => {
  await openApp({ phone: OWNER });
  await openOwnerPanel(page);
  await expect(page.getByText('Dukan Kebab House has 4 pending orders')).toBeVisible();
  // Posts to the control address of the backend and gives back its parsed answer, which is where
  // the id of the new order comes from.
  const control = async (path: string, body: object) =>
    (
      await fetch(`${backend.url}/control${path}`, { method: 'POST', body: JSON.stringify(body) })
    ).json();
  const { id } = await control('/new-order', {});
  // Ziruzi has checked it.
  await control('/order', { id });
  // Four have become five, though the test has neither reloaded the page nor left the dashboard.
  await expect(page.getByText('Dukan Kebab House has 5 pending orders')).toBeVisible();
});

test('an owner takes a story back and publishes another, which customers see at once', async ({
  page,
  openApp,
  backend,
}) => {
  await openApp({ phone: OWNER });
  // What the first tab has loaded stays for minutes, unless it is told.
  const rings = page.getByRole('button', { name: 'Dukan Kebab House', exact: true });
  // The first tab has to load its stories before they change. Otherwise it would fetch them later
  // for the first time, and the end of the test would hold without any refresh.
  await expect(rings).toBeVisible();
  await openPanel(page, 'Manage your business stories');
  await page.getByRole('button', { name: /^Select Business/ }).click();
  await page.getByRole('radio', { name: 'Rojin Fashion' }).click();
  await page.getByRole('button', { name: 'Delete Story' }).click();
  // The exact name is needed, since "Delete" is also a part of "Delete Story".
  await page.getByRole('button', { name: 'Delete', exact: true }).click();
  await expect(page.getByText('No stories available')).toBeVisible();

  // The wait begins before the click, or a chooser that opens at once would be missed. It is
  // awaited only after the click, which is what opens it.
  const chooser = page.waitForEvent('filechooser');
  await page.getByRole('button', { name: 'Upload story media' }).click();
  await (await chooser).setFiles('local-backend/videos/coffee.mp4');
  // A server on the way takes no videos. Nothing is lost.
  const path = '/panel/business/126/stories';
  // One refusal: the first press meets the 413 and the second goes through, with no need to pick
  // the file again.
  backend.faults.add({ path, kind: 'html', status: 413, times: 1 });
  await page.getByRole('button', { name: 'Create Story' }).click();
  await expect(page.getByText('File is too large.')).toBeVisible();
  await expect(page.getByText('coffee.mp4')).toBeVisible();
  await page.getByRole('button', { name: 'Create Story' }).click();
  await expect(page.getByText('Story created successfully')).toBeVisible();
  await expect(page.getByText('coffee.mp4')).toBeHidden();

  await page.getByRole('button', { name: 'Side menu' }).filter({ visible: true }).click();
  await page.getByRole('button', { name: /^Home The app/ }).click();
  // The wheel acts on whatever is under the pointer, so the pointer goes to the row first. The 600
  // then scrolls it sideways to the other business.
  await rings.hover();
  await page.mouse.wheel(600, 0);
  await page.getByRole('button', { name: 'Rojin Fashion', exact: true }).click();
  await expect(page.locator('video')).toBeVisible();
});

test('an owner reads the reviews of all businesses by state, page by page', async ({
  page,
  openApp,
  backend,
}) => {
  await openApp({ phone: OWNER });
  await openPanel(page, 'View and manage your business reviews');
  // Picks one choice in a field that opens a dialog. The field is found by the start of its name,
  // as the rest is the present choice.
  const choose = async (select: RegExp, choice: string) => {
    await page.getByRole('button', { name: select }).click();
    await page.getByRole('radio', { name: choice }).click();
    // The focus goes back to the field then, and the page with it.
    await expect(page.getByRole('dialog')).toBeHidden();
  };
  await expect(
    page.getByRole('button', { name: 'Your Businesses Dukan Kebab House' }),
  ).toBeVisible();
  await choose(/^Your Businesses/, 'All Businesses');
  await page.getByRole('button', { name: 'Next' }).click();
  await expect(page.getByText('Page 2 of 4')).toBeVisible();

  // A page that can't be loaded leaves the one before.
  backend.faults.add({ path: '/panel/business/reviews', kind: 'fail', times: 1 });
  await page.getByRole('button', { name: 'Next' }).click();
  await expect(page.getByText('Error loading reviews')).toBeVisible();
  // The ten reviews of page 2 are still there. The one fault is used up by now, so the retry gets
  // page 3, the page that was asked for.
  await expect(page.getByText(/^User: /)).toHaveCount(10);
  await page.getByRole('button', { name: 'Retry' }).click();
  await expect(page.getByText('Error loading reviews')).toBeHidden();
  await expect(page.getByText('Page 3 of 4')).toBeVisible();

  await choose(/^Filter by Status/, 'Rejected');
  await expect(page.getByText(/^User: /)).toHaveCount(2);
  // Two reviews fit on one page, and the line with the page number goes away.
  await expect(page.getByText(/^Page /)).toBeHidden();

  await page.getByRole('button', { name: 'Side menu' }).filter({ visible: true }).click();
  await page.getByRole('dialog').getByRole('button', { name: 'Logout' }).click();
  await expect(page.getByText('Logged out successfully')).toBeVisible();
  // The message can appear before the backend has ended the session, so the number of sessions is
  // polled.
  await expect.poll(() => backend.state.sessions.size).toBe(0);
});
