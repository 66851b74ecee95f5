/*
 * Pairs each order request, written as one key of method and path, with the handler that answers
 * it. The handlers come from four sibling modules, and the whole table stands under forSignedIn.
 * Names in braces are path parameters; fixed paths such as buy-again stand ahead of the {id}
 * pattern that has the same shape.
 */
import type { Routes } from '../protocol';
import * as drivers from './drivers';
import * as orders from './history';
import * as orderGroups from './orderGroups';
import { placeOrder } from './placeOrder';

export const orderRoutes: Routes = {
  forSignedIn: {
    'GET /user/menu-orders': orders.listMyOrders,
    'GET /user/menu-orders/buy-again': orders.listBuyAgain,
    'GET /user/menu-orders/recent-businesses': orders.listRecentBusinesses,
    'GET /user/menu-orders/pending-feedback': orders.listPendingFeedback,
    'GET /user/menu-orders/{id}': orders.readMyOrder,
    'POST /user/menu-orders/{id}/feedback': orders.rateOrder,
    'GET /orders/{id}/driver-location': drivers.locateOrderDriver,
    'GET /order-groups/{id}/driver-location': drivers.locateGroupDriver,
    'POST /menu/{businessId}/orders': placeOrder,
    'GET /menu/order-groups': orderGroups.listGroups,
    'POST /menu/order-groups': orderGroups.placeGroup,
    'GET /menu/order-groups/availability': orderGroups.readAvailability,
    'GET /menu/order-groups/{id}': orderGroups.readGroup,
  },
};
