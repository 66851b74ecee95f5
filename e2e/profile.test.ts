/*
 * Checks the profile tab for a customer, an owner and a driver: which tools each one sees, the
 * numbers beside them, and how a language is changed, a session ended or an account deleted. Rows
 * are found by their button names, and the state of the local backend is changed or read directly
 * where the page alone would not prove enough. The helpers at the end can stand below the tests,
 * because the bodies of the tests run after the module has loaded.
 */
import type { Page } from '@playwright/test';

import { expect, test } from './app';
import { DRIVER, NEWCOMER, OWNER } from './people';

const row = (page: Page, name: string) => page.getByRole('button', { name });
const openHub = (page: Page) => page.getByRole('tab', { name: 'Profile' }).click();

test('a customer sees their own pages, and no tools but the way to a business', async ({
  page,
  openApp,
}) => {
  await openApp({ phone: NEWCOMER });
  await openHub(page);
  await expect(page.getByText('Sara Kareem')).toBeVisible();
  await expect(row(page, 'Add New Business')).toBeVisible();
  await expect(row(page, 'Business Management')).toBeHidden();
  await expect(row(page, 'Delivery Management')).toBeHidden();
});

test('an owner whose tools could not be asked for finds them on return, with what waits', async ({
  page,
  openApp,
  backend,
}) => {
  // Two failures, then the backend answers again. The tools stay away until something makes the
  // page ask once more.
  backend.faults.add({ path: '/panel/business/*', kind: 'fail', times: 2 });
  await openApp({ phone: OWNER });
  await openHub(page);
  await expect(row(page, 'Add New Business')).toBeVisible();
  await expect(row(page, 'Business Management')).toBeHidden();

  await returnToApp(page);
  await expect(row(page, 'Business Management')).toContainText('5');
  // Takes an order out of the backend's state without the page being told, so the number can fall
  // only when the page asks again: from 5 to 4, and then to 3.
  const finish = (order: number) => {
    backend.state.orders = backend.state.orders.filter(({ id }) => id !== order);
  };
  finish(50228);
  await returnToApp(page);
  await expect(row(page, 'Business Management')).toContainText('4');

  // Here the owner never leaves the app. Coming back from another screen has to refresh the number
  // as well.
  await row(page, 'Zez Wallet').click();
  finish(50233);
  await page.getByRole('button', { name: 'Back' }).click();
  await expect(row(page, 'Business Management')).toContainText('3');
});

test('a driver sees their open and running tasks in one number', async ({ page, openApp }) => {
  await openApp({ phone: DRIVER });
  await openHub(page);
  await expect(row(page, 'Delivery Management')).toContainText('6');
  await expect(row(page, 'Business Management')).toBeHidden();
});

test('the choice of a language is confirmed in that language', async ({ page, openApp }) => {
  await openApp({ phone: NEWCOMER });
  await openHub(page);
  await row(page, 'Change Language').click();
  await page.getByRole('radio', { name: 'العربية' }).click();
  await expect(page.getByText('تم بنجاح')).toBeVisible();
});

test('signing out asks first, and ends at the sign-in', async ({ page, openApp }) => {
  await openApp({ phone: NEWCOMER });
  await openHub(page);
  await row(page, 'Logout').click();
  await page.getByRole('dialog').getByRole('button', { name: 'Cancel' }).click();
  // That the row can be pressed again shows that Cancel has kept the session.
  await row(page, 'Logout').click();
  await page.getByRole('dialog').getByRole('button', { name: 'Logout' }).click();
  await expect(signIn(page)).toBeVisible();

  // A sign-out that had changed only the view would be undone by the reload.
  await page.reload();
  await openHub(page);
  await expect(signIn(page)).toBeVisible();
});

test('an account is deleted after a question; when that fails, its owner stays', async ({
  page,
  openApp,
  backend,
}) => {
  await openApp({ phone: NEWCOMER });
  await openHub(page);
  async function deleteAccount() {
    await row(page, 'Delete Account').click();
    await page.getByRole('dialog').getByRole('button', { name: 'Delete Account' }).click();
  }

  const fail = { method: 'DELETE', path: '/user/userinfo', kind: 'fail' } as const;
  // A 409 is a clear refusal, so the page can say that the account was not deleted.
  backend.faults.add({ ...fail, status: 409, times: 1 });
  await deleteAccount();
  await expect(page.getByText(/^Could not delete your account/)).toBeVisible();
  // A server that breaks can have done it.
  backend.faults.add({ ...fail, times: 2 });
  // This one press has to use up both failures, or the deletion after it would meet the second.
  // The outcome is unknown to the page, and so its message is careful.
  await deleteAccount();
  await expect(page.getByText(/^Your account may have been deleted/)).toBeVisible();
  await expect(page.getByText('Sara Kareem')).toBeVisible();

  await deleteAccount();
  await expect(page.getByText('Your account has been deleted')).toBeVisible();
  await expect(signIn(page)).toBeVisible();
  expect(backend.state.people.map(({ phone }) => phone)).not.toContain(NEWCOMER);
});

const signIn = (page: Page) => page.getByRole('heading', { name: 'Login to User Panel' });

/** What a page is told when its user leaves it and comes back. */
const returnToApp = (page: Page) =>
  page.evaluate(() => {
    // The own property hides the one that the browser provides. It has to be configurable, because
    // the second round defines it again with another value and would throw otherwise.
    for (const value of ['hidden', 'visible']) {
      Object.defineProperty(document, 'visibilityState', { value, configurable: true });
      document.dispatchEvent(new Event('visibilitychange'));
    }
  });
