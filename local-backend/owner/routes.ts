import type { Routes } from '../protocol';
import * as owner from './businesses';

export const ownerRoutes: Routes = {
  forSignedIn: {
    'GET /panel/business/get-finished-business': owner.listFinishedBusinesses,
    'GET /panel/business/get-open-business': owner.readOpenBusiness,
    'GET /panel/business/menu/orders': owner.listIncomingOrders,
  },
};
