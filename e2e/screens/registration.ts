/*
 * Describes the steps of registering a business and the tabs of editing one. Registration steps
 * are reached by saving the earlier ones before the form opens, editor tabs by pressing them.
 */
import type { AppScreen } from './appScreen';
import { NEWCOMER, OWNER } from '../people';
import { BAKERY, openRegistration, saveSteps } from '../registrationSteps';

/**
 * For "samples", `i` is 2, so the first three parts of `BAKERY` are saved. In the editor, the tab
 * for `i` is `nth(i + 1)`: "pricing" is `nth(2)`, and the tab at 0 has no entry here.
 */
export const registration: AppScreen[] = [
  { name: 'registration', phone: NEWCOMER, path: [openRegistration()] },
  ...['categories', 'address', 'samples', 'gallery', 'documents'].map((step, i): AppScreen => ({
    name: `registration-${step}`,
    phone: NEWCOMER,
    path: [(page) => saveSteps(page, BAKERY.slice(0, i + 1)), openRegistration()],
  })),
  { name: 'registration-waits', phone: OWNER, path: [openRegistration()] },
  { name: 'business-editor', phone: OWNER, path: [openRegistration(126)] },
  { name: 'business-editor-refused', phone: OWNER, path: [openRegistration(100)] },
  ...['categories', 'pricing', 'employees', 'address', 'samples', 'gallery'].map(
    (tab, i): AppScreen => ({
      name: `business-editor-${tab}`,
      phone: OWNER,
      path: [
        openRegistration(126),
        (page) =>
          page
            .getByRole('radio')
            .nth(i + 1)
            .click(),
      ],
    }),
  ),
];
