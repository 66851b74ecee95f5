/*
 * Describes the list of orders and a single order, which is found by the number on its button.
 */
import type { AppScreen } from './appScreen';
import { GOLD_CUSTOMER, SILVER_CUSTOMER } from '../people';

export const orders: AppScreen[] = [
  { name: 'orders', phone: SILVER_CUSTOMER, path: ['userSidebar.myOrders'] },
  {
    name: 'order',
    phone: GOLD_CUSTOMER,
    path: ['userSidebar.myOrders', (page) => page.getByRole('button', { name: '48107' }).click()],
  },
];
