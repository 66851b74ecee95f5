/*
 * Describes the orders that come in for an owner, as a list and opened one by one.
 */
import type { AppScreen } from './appScreen';
import { OWNER } from '../people';

/**
 * The drawer's button is known by a digit at the end of its text. Exactly one may match, or the
 * click fails.
 */
const ORDERS: AppScreen['path'] = [
  'mobileNav.profile',
  'navigation.businessManagement',
  'navigation.sideMenu',
  (page) => page.getByRole('dialog').getByRole('button').filter({ hasText: /\d$/ }).click(),
];

export const ownerOrders: AppScreen[] = [
  { name: 'incoming-orders', phone: OWNER, path: ORDERS },
  {
    name: 'incoming-order',
    phone: OWNER,
    path: [...ORDERS, (page) => page.getByRole('button', { name: /^#\d+/ }).first().click()],
  },
];
