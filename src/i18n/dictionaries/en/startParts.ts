/*
 * Groups the English parts needed first, each behind a function that returns the imported object.
 * The index spreads this group into the full dictionary, where inParts makes each function a
 * getter, so the keys here become the names that texts are looked up by.
 */
import { apiErrors } from './apiErrors';
import { auth } from './auth';
import { common } from './common';
import { errors } from './errors';
import { favorites } from './favorites';
import { globalCart } from './globalCart';
import { menus } from './menus';
import { mobileNav } from './mobileNav';
import { navigation } from './navigation';
import { notifications } from './notifications';
import { search } from './search';
import { userSidebar } from './userSidebar';
import { wallet } from './wallet';

/** What the first tab, the sign-in and the controls say. All else comes with the later screens. */
export const startParts = {
  // Keep each entry a function: inParts installs it as a property getter, and defineProperty
  // throws a TypeError when given a plain object as get.
  common: () => common,
  search: () => search,
  navigation: () => navigation,
  auth: () => auth,
  favorites: () => favorites,
  errors: () => errors,
  mobileNav: () => mobileNav,
  globalCart: () => globalCart,
  userSidebar: () => userSidebar,
  apiErrors: () => apiErrors,
  menus: () => menus,
  wallet: () => wallet,
  notifications: () => notifications,
};
