/*
 * Ties the public menu addresses to their handlers; three of these addresses give the same
 * overview, and none needs somebody signed in.
 */
import type { Routes } from '../protocol';
import * as menus from './menus';

export const menuRoutes: Routes = {
  forEverybody: {
    'GET /menu/{businessId}/overview-lite': menus.readOverview,
    'GET /menu/{businessId}': menus.readOverview,
    'GET /menu/{businessId}/overview': menus.readOverview,
    'GET /menu/{businessId}/items': menus.listItems,
    'GET /menu/{businessId}/items/{itemId}': menus.readItem,
  },
};
