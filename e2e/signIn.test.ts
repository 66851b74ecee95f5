/*
 * Tests signing in, registering, recovering a password and signing out, against a local backend.
 * Besides the plain way through, they cover lost requests, answers that arrive after their step
 * was left, a wait that the backend demands and a session that ends. Faults, held answers and
 * routes are set up before the request that they are meant for. What was sent is then read from
 * the backend's list of requests.
 */
import type { Page } from '@playwright/test';

import type { Backend } from '../local-backend/server';

import { expect, holdAnswers, test } from './app';
import { NEWCOMER, SILVER_CUSTOMER } from './people';

const openSignIn = (page: Page) => page.getByRole('tab', { name: 'Profile' }).click();
/**
 * Without `exact`, "Login" would also match "Login or Register".
 */
const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).click();
const codeBox = (page: Page, number: number) => page.getByLabel(`Verification code ${number}`);
const password = (page: Page) => page.getByLabel('Password', { exact: true });

/**
 * Gives the bodies in the order of the requests, so comparing the whole list also shows that
 * nothing was sent twice.
 */
const sentTo = (backend: Backend, path: string) =>
  backend.requests.filter((request) => request.path === path).map(({ body }) => body);

async function enterPhone(page: Page, phone: string) {
  await page.getByLabel('Phone Number', { exact: true }).fill(phone);
  await page.keyboard.press('Enter');
}

/**
 * Aborts one request before it reaches the backend. After that the route is used up, and another
 * try gets through.
 */
const loseOnce = (page: Page, path: string) =>
  page.route(`**/api${path}`, (route) => route.abort(), { times: 1 });

test('a new customer registers, stays signed in, and signs out', async ({
  page,
  openApp,
  backend,
}) => {
  await openApp();
  await openSignIn(page);
  // The number is written in Arabic digits and with spaces. It must be understood like
  // 07500004321, or the code boxes would not appear.
  await enterPhone(page, '٠٧٥٠ ٠٠٠ ٤٣٢١');
  await codeBox(page, 1).waitFor();

  // The message stands in another app, and this one may be gone afterwards.
  await page.reload();
  await openSignIn(page);
  await enterPhone(page, '07500004321');
  await codeBox(page, 4).focus();
  // Text put into the fourth box fills the boxes from there: 1, 2 and 3 go into the fourth, fifth
  // and sixth, and the rest has no place. So the last box shows 3.
  await page.keyboard.insertText('123456');
  await expect(codeBox(page, 6)).toBeFocused();
  await expect(codeBox(page, 6)).toHaveValue('3');
  await codeBox(page, 5).clear();
  // Backspace in an empty box goes back to the one before, and leaves the digit there as it is.
  await page.keyboard.press('Backspace');
  await expect(codeBox(page, 4)).toBeFocused();
  await expect(codeBox(page, 4)).toHaveValue('1');
  await codeBox(page, 1).focus();
  // Spaces and dashes are left out, so these characters give the six digits 123456 and fill the
  // boxes from the first.
  await page.keyboard.insertText('12 34-56');
  await page.getByLabel('First Name').fill('Rozhin');
  // One request shows that the half-filled boxes from before were not sent as a code.
  expect(sentTo(backend, '/user/verifycode')).toEqual([
    { phone: '+9647500004321', vcode: '123456' },
  ]);

  // The form is sent without a last name first, to see that it is refused with a message.
  await press(page, 'Complete Registration');
  await expect(page.getByText('Last name is required')).toBeVisible();
  await page.getByLabel('Last Name').fill('Karim');
  await press(page, 'Gender: Select your gender');
  await page.getByRole('radio', { name: 'Female' }).click();
  await password(page).fill('ziruzi123');

  // The code is used up by now, so the second press must not send it again.
  await loseOnce(page, '/user/userinfo');
  // The registration itself succeeds here. What gets lost is the question about the user that
  // follows it.
  await press(page, 'Complete Registration');
  await expect(page.getByText('Check your connection and try again.')).toBeVisible();
  await press(page, 'Complete Registration');
  await expect(page.getByText('Rozhin Karim')).toBeVisible();
  // One entry, although the button was pressed again after the failure. The last name travels as
  // `fname`, and "Female" as 0.
  expect(sentTo(backend, '/user/register')).toEqual([
    { phone: '+9647500004321', vcode: '123456', name: 'Rozhin', fname: 'Karim', gender: 0 },
  ]);

  // A reload starts the app anew, so the name can only come from a session that outlived it.
  await page.reload();
  await openSignIn(page);
  await expect(page.getByText('Rozhin Karim')).toBeVisible();
  await press(page, 'Logout');
  await page.getByRole('dialog').getByRole('button', { name: 'Logout' }).click();
  await expect(page.getByText('Login to User Panel')).toBeVisible();
  // The token may be removed a little after the screen has changed, so it is polled for.
  await expect.poll(() => page.evaluate(() => sessionStorage.getItem('token'))).toBeNull();
});

test('a forgotten password is recovered, and the new one signs in', async ({
  page,
  openApp,
  backend,
}) => {
  await openApp();
  await openSignIn(page);
  await enterPhone(page, '07500000001');
  await password(page).fill('forgotten');
  await page.keyboard.press('Enter');
  await expect(page.getByRole('alert')).toHaveText('Please check your password');

  await press(page, 'Did you forget your password?');
  // The number typed at the sign-in is carried over and needn't be entered again.
  await expect(page.getByLabel('Phone Number', { exact: true })).toHaveValue(NEWCOMER);
  // The first message is lost, yet the app goes on to the boxes, where the code can be asked for
  // again.
  await loseOnce(page, '/user/lostpassvcode');
  await press(page, 'Send Verification Code');
  // It may be on its way, and isn't.
  await press(page, 'Resend Code');

  await codeBox(page, 1).focus();
  // `type` presses key after key, so the digits reach the six boxes only if the focus moves on by
  // itself.
  await page.keyboard.type('111111');
  await password(page).fill('a-new-one');
  await press(page, 'Confirm and Continue');
  await expect(page.getByText('This code is wrong')).toBeVisible();
  // Digits that are the same as before move on like the others.
  await codeBox(page, 1).click();
  // The first box already holds a 1. Typing 1 again doesn't change its value, but the focus must
  // still move, or the next digits would land in the wrong box.
  await page.keyboard.type('123456');
  await press(page, 'Confirm and Continue');
  await expect(page.getByText('Sara Kareem')).toBeVisible();
  // The new password must have reached the backend's state, not just the form.
  expect(backend.state.people.find(({ id }) => id === 1)?.password).toBe('a-new-one');
});

test('a wait that the backend asks for is counted down, and the number stays', async ({
  page,
  openApp,
  backend,
}) => {
  // The first request is answered with a wait of 90 seconds. `times: 1` lets the next one through.
  backend.faults.add({
    path: '/user/auth',
    kind: 'reply',
    status: 429,
    body: { message: 'Please wait.', time: 90 },
    times: 1,
  });
  await openApp();
  await openSignIn(page);
  // The clock has to be replaced before the countdown begins, or its timers would run on real time
  // and couldn't be skipped.
  await page.clock.install();
  await enterPhone(page, '+44 7700 900123');
  // 90 seconds show as about 01:30, and after 60 more as about 00:30. The seconds are left open
  // because the clock also runs by itself between the steps.
  await expect(page.getByText(/^01:\d\d$/)).toBeVisible();
  await page.clock.fastForward(60_000);
  await expect(page.getByText(/^00:\d\d$/)).toBeVisible();
  await expect(page.getByRole('button', { name: 'until retry' })).toBeDisabled();
  // These 30 seconds complete the 90, so the button has its usual name again and can be pressed.
  await page.clock.fastForward(30_000);
  await press(page, 'Login or Register');
  await expect(page.getByText('+447700900123')).toBeVisible();
});

test('an answer that comes after its step was left moves nothing', async ({ page, openApp }) => {
  const answer = await holdAnswers(page, '/user/auth');
  await openApp();
  await openSignIn(page);
  await enterPhone(page, '07500000001');
  // Set up before the answer is let go, so that its arrival can't be missed.
  const arrived = page.waitForResponse('**/api/user/auth');
  await press(page, 'Did you forget your password?');
  answer();
  await arrived;
  const phone = page.getByLabel('Phone Number', { exact: true });
  // Slow typing gives the late answer time to act. If it changed the step or the focus, digits
  // would be lost.
  await phone.pressSequentially('0750', { delay: 50 });
  await expect(phone).toHaveValue('0750');
});

test('who leaves while the sign-in ends stays where they went', async ({ page, openApp }) => {
  const answer = await holdAnswers(page, '/user/userinfo');
  await openApp();
  await openSignIn(page);
  await enterPhone(page, '07500000001');
  // The wait for the request starts before Enter is pressed. Leaving makes sense for this test
  // once the password was accepted and the user's data is being fetched.
  const question = page.waitForRequest('**/api/user/userinfo');
  await password(page).fill('ziruzi123');
  await page.keyboard.press('Enter');
  await question;
  await press(page, 'Back to Site');
  answer();
  // The sign-in still ends well, and the message proves that the late answer was dealt with before
  // the tab is checked.
  await expect(page.getByText('Login successful')).toBeVisible();
  await expect(page.getByRole('tab', { name: 'Profile', selected: false })).toBeVisible();
});

test('where a session ends, the way to sign in takes the place of another try', async ({
  page,
  openApp,
  backend,
}) => {
  await openApp({ phone: SILVER_CUSTOMER });
  await press(page, 'My Orders');
  // The list has to load while the session is good, so that the app loses a session it was really
  // using.
  await expect(page.getByText('Earlier orders')).toBeVisible();
  // From here on the backend answers with 401. Nothing is pressed before the next check, so the
  // app has to notice it by a request of its own.
  backend.faults.add({ path: '/*', kind: 'fail', status: 401 });
  await expect(page.getByText('Please log in first')).toBeVisible();
  await press(page, 'Login');
  await expect(page.getByLabel('Phone Number', { exact: true })).toBeVisible();
});
