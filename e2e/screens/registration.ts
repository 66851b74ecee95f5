import { openRoute } from '../openRoute';
import type { AppScreen } from './appScreen';
import { NEWCOMER, OWNER } from '../people';
import { BAKERY, saveSteps } from '../registrationSteps';

const open = (businessId?: number) =>
  openRoute('BusinessManagement', {
    screen: 'NewBusiness',
    params: businessId ? { businessId, editMode: true } : undefined,
  });

export const registration: AppScreen[] = [
  { name: 'registration', phone: NEWCOMER, path: [open()] },
  ...['categories', 'address', 'samples', 'gallery', 'documents'].map((step, i): AppScreen => ({
    name: `registration-${step}`,
    phone: NEWCOMER,
    path: [(page) => saveSteps(page, BAKERY.slice(0, i + 1)), open()],
  })),
  { name: 'registration-waits', phone: OWNER, path: [open()] },
  { name: 'business-editor', phone: OWNER, path: [open(126)] },
  { name: 'business-editor-refused', phone: OWNER, path: [open(100)] },
  ...['categories', 'pricing', 'employees', 'address', 'samples', 'gallery'].map(
    (tab, i): AppScreen => ({
      name: `business-editor-${tab}`,
      phone: OWNER,
      path: [
        open(126),
        (page) =>
          page
            .getByRole('radio')
            .nth(i + 1)
            .click(),
      ],
    }),
  ),
];
