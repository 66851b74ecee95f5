/*
 * Lists the ways to a business's page and to the lists of favourites. Most entries jump there with
 * `openRoute`, whose result is itself a step, so ordinary presses can follow it in the same path.
 */
import { openRoute } from '../openRoute';
import type { AppScreen } from './appScreen';
import { NEWCOMER, SILVER_CUSTOMER } from '../people';

/** With photos, services and a menu; with neither photos nor work samples; with nothing but a name. */
const RESTAURANT = 101;
const BARBER = 119;
const COPY_SHOP = 120;

/**
 * The id 99999 stands for a business that does not exist. `bookmarks` has no phone: a guest's
 * favourites come from what the device kept, while the `favourites` entries sign someone in and go
 * through the profile.
 */
export const business: AppScreen[] = [
  {
    name: 'business-restaurant',
    phone: SILVER_CUSTOMER,
    path: [openRoute('BusinessDetail', { id: RESTAURANT })],
  },
  { name: 'business-barber', path: [openRoute('BusinessDetail', { id: BARBER })] },
  { name: 'business-name-only', path: [openRoute('BusinessDetail', { id: COPY_SHOP })] },
  { name: 'business-missing', path: [openRoute('BusinessDetail', { id: 99999 })] },
  {
    name: 'business-review',
    phone: SILVER_CUSTOMER,
    path: [openRoute('BusinessDetail', { id: BARBER }), 'reviews.writeReview'],
  },
  {
    name: 'business-photo',
    path: [
      openRoute('BusinessDetail', { id: RESTAURANT }),
      (page) => page.getByRole('button', { name: /^(Photo|صورة|وێنە) 1$/ }).click(),
    ],
  },
  { name: 'favourites', phone: SILVER_CUSTOMER, path: ['mobileNav.profile', 'favorites.title'] },
  {
    name: 'favourites-none',
    phone: NEWCOMER,
    path: ['mobileNav.profile', 'favorites.title'],
  },
  {
    name: 'bookmarks',
    kept: { favorites: [{ id: BARBER, name: 'Sardar Barber', reviews_rating_sum: 4.2 }] },
    path: [openRoute('Bookmarks')],
  },
];
