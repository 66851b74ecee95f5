/*
 * Lists the ways to the profile, wallet, inbox and side menu, as steps to take in order from the
 * first tab.
 */
import type { AppScreen } from './appScreen';
import { GOLD_CUSTOMER, NEWCOMER, OWNER, SILVER_CUSTOMER } from '../people';

/**
 * The side menu is the one entry without a phone, so its path is that of a guest.
 */
export const account: AppScreen[] = [
  {
    name: 'side-menu',
    path: [
      'mobileNav.profile',
      'auth.viewAllCenters',
      (page) => page.getByLabel('Menu', { exact: true }).click(),
    ],
  },
  { name: 'profile-new', phone: NEWCOMER, path: ['mobileNav.profile'] },
  { name: 'profile-owner', phone: OWNER, path: ['mobileNav.profile'] },
  {
    name: 'profile-languages',
    phone: NEWCOMER,
    path: ['mobileNav.profile', 'navigation.changeLanguage'],
  },
  { name: 'wallet-gold', phone: GOLD_CUSTOMER, path: ['mobileNav.profile', 'wallet.title'] },
  { name: 'inbox', phone: SILVER_CUSTOMER, path: ['notifications.title'] },
];
