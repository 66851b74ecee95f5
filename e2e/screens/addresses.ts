/*
 * Lists the ways to the address screens, each of which starts by pressing `addresses.title`.
 */
import type { AppScreen } from './appScreen';
import { NEWCOMER, SILVER_CUSTOMER } from '../people';

/**
 * The list and its empty state share one path and differ only in who is signed in.
 */
export const addresses: AppScreen[] = [
  { name: 'addresses', phone: SILVER_CUSTOMER, path: ['addresses.title'] },
  { name: 'addresses-none', phone: NEWCOMER, path: ['addresses.title'] },
  {
    name: 'address-form',
    phone: SILVER_CUSTOMER,
    path: ['addresses.title', 'addresses.addAddress'],
  },
  { name: 'address-change', phone: SILVER_CUSTOMER, path: ['addresses.title', 'addresses.edit'] },
];
