/*
 * Describes what the app shows when it opens, and what is one press away. An empty path stays
 * where the app starts.
 */
import type { AppScreen } from './appScreen';
import { SILVER_CUSTOMER } from '../people';
import { press } from './steps';

export const firstTab: AppScreen[] = [
  { name: 'first-tab', phone: SILVER_CUSTOMER, path: [] },
  { name: 'first-tab-guest', path: [] },
  { name: 'city', path: ['menus.selectCity'] },
  { name: 'story', path: [press('Dukan Kebab House')] },
  { name: 'languages', phone: SILVER_CUSTOMER, path: ['navigation.changeLanguage'] },
];
