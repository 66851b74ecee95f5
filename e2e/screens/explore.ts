/*
 * Describes the explore tab twice, with a signed-in customer and without one.
 */
import type { AppScreen } from './appScreen';
import { SILVER_CUSTOMER } from '../people';

export const explore: AppScreen[] = [
  { name: 'explore', path: ['mobileNav.explore'] },
  { name: 'explore-order', phone: SILVER_CUSTOMER, path: ['mobileNav.explore'] },
];
