/*
 * Ties the paths of the driver's side to their handlers. Being listed under forSignedIn does not
 * check for a driver: the handlers do so themselves, nearly all by being wrapped in driversOnly,
 * while readDriver looks at the person on its own. A new handler has to bring its own check as
 * well.
 */
import type { Routes } from '../protocol';
import * as control from './control';
import * as groups from './groups';
import * as positions from './positions';
import * as shifts from './shifts';
import * as tasks from './tasks';

/**
 * The names in braces are those the handlers read from params: collectPart needs both id and
 * pickupId, so renaming one here means renaming it there.
 */
export const driverRoutes: Routes = {
  forSignedIn: {
    'GET /driver/profile': tasks.readDriver,
    'GET /driver/shift/current': shifts.readShift,
    'POST /driver/shift/start': shifts.startShift,
    'POST /driver/shift/end': shifts.endShift,
    'POST /driver/location': positions.reportPosition,
    'POST /driver/location/batch': positions.reportPositions,
    'GET /driver/orders/available': tasks.listAvailable,
    'GET /driver/orders/active': tasks.listActive,
    'GET /driver/orders/history': tasks.listHistory,
    'POST /driver/orders/{id}/accept': tasks.acceptOrder,
    'POST /driver/orders/{id}/picked-up': tasks.pickUpOrder,
    'POST /driver/orders/{id}/delivered': tasks.deliverOrder,
    'POST /driver/orders/{id}/not-delivered': tasks.failOrder,
    'GET /driver/order-groups/available': groups.listAvailableGroups,
    'GET /driver/order-groups/active': groups.listActiveGroups,
    'GET /driver/order-groups/history': groups.listPastGroups,
    'POST /driver/order-groups/{id}/accept': groups.acceptGroup,
    'POST /driver/order-groups/{id}/pickups/{pickupId}/picked-up': groups.collectPart,
    'POST /driver/order-groups/{id}/delivered': groups.deliverGroup,
  },
  control: { 'POST /delivery': control.changeDelivery },
};
