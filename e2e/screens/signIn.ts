/*
 * Describes the stages of signing in, where the number typed decides what comes next: one leads to
 * the password, another to the code. The later paths repeat the steps of the earlier ones.
 */
import type { Page } from '@playwright/test';

import type { AppScreen } from './appScreen';

const typePhone = (digits: string) => async (page: Page) => {
  await page.getByRole('textbox').fill(digits);
  await page.keyboard.press('Enter');
};
const typeCode = async (page: Page) => {
  // Until its six boxes are there, the first one is still the phone number's.
  await page.getByRole('textbox').nth(5).waitFor();
  // The whole code goes into the first box as one piece of text, without single key presses, and
  // the app spreads it over the boxes.
  await page.getByRole('textbox').first().focus();
  await page.keyboard.insertText('123456');
};

export const signIn: AppScreen[] = [
  { name: 'sign-in', path: ['mobileNav.profile'] },
  { name: 'countries', path: ['mobileNav.profile', (page) => page.getByText('+964').click()] },
  { name: 'password', path: ['mobileNav.profile', typePhone('7500000002')] },
  { name: 'code', path: ['mobileNav.profile', typePhone('7500004321')] },
  { name: 'register', path: ['mobileNav.profile', typePhone('7500004321'), typeCode] },
  {
    name: 'gender',
    path: ['mobileNav.profile', typePhone('7500004321'), typeCode, 'auth.gender'],
  },
];
