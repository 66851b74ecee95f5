import * as account from './account';
import * as addresses from './addresses';
import * as lists from './businessLists';
import * as driver from './driver';
import * as favourites from './favourites';
import * as home from './home';
import * as menus from './menus/handlers';
import * as notifications from './notifications';
import * as drivers from './orders/drivers';
import * as orders from './orders/history';
import * as orderGroups from './orders/orderGroups';
import { placeOrder } from './orders/placeOrder';
import * as owner from './owner';
import * as points from './points';
import {
  type ApiRequest,
  type Handler,
  refuse,
  type Reply,
  type SignedInHandler,
} from './protocol';
import * as signIn from './signIn';
import type { State } from './state';

const forEverybody: Record<string, Handler> = {
  'POST /user/auth': signIn.askForStep,
  'POST /user/verifycode': signIn.checkCode,
  'POST /user/register': signIn.register,
  'POST /user/verifypass': signIn.signInWithPassword,
  'POST /user/lostpassvcode': signIn.sendRecoveryCode,
  'POST /user/changepassword': signIn.changePassword,
  'GET /settings': account.readSettings,
  'GET /main/cat-list': home.listCategories,
  'GET /category/list': home.listCategories,
  'GET /main/cat-subcategories/{category}': lists.listSubcategories,
  'GET /main/categories-with-businesses': lists.listCategoriesWithBusinesses,
  'GET /main/business-list': lists.listBusinesses,
  'GET /main/businesses-with-menu': lists.listBusinessesWithMenu,
  'GET /menu/businesses-with-items': lists.listBusinessesWithMenu,
  'GET /stories/all': home.listStories,
  'GET /main/get-province': home.listProvinces,
  'GET /slideshows': home.listSlides,
  'GET /menu/home-special-businesses': home.listSpecialBusinesses,
  'GET /menu/home-discount-businesses': home.listDiscountBusinesses,
  'GET /menu/{businessId}/overview-lite': menus.readOverview,
  'GET /menu/{businessId}/overview': menus.readOverview,
  'GET /menu/{businessId}/items': menus.listItems,
  'GET /menu/{businessId}/items/{itemId}': menus.readItem,
};

const forSignedIn: Record<string, SignedInHandler> = {
  'GET /user/userinfo': account.readAccount,
  'DELETE /user/userinfo': account.deleteAccount,
  'POST /user/push-token': account.registerDevice,
  'DELETE /user/push-token': account.forgetDevice,
  'GET /user/notifications': notifications.listNotifications,
  'GET /user/notifications/unread-count': notifications.countUnreadNotifications,
  'POST /user/notifications/{id}/read': notifications.markRead,
  'POST /user/notifications/read-all': notifications.markAllRead,
  'POST /user/notifications/campaign-opened': notifications.reportCampaignOpened,
  'GET /customer/zez-wallet': points.readWallet,
  'GET /customer/zez-wallet/transactions': points.listTransactions,
  'GET /user/favorites': favourites.listFavourites,
  'POST /user/favorites': favourites.addFavourite,
  'DELETE /user/favorites/{businessId}': favourites.removeFavourite,
  'GET /user/addresses': addresses.listAddresses,
  'POST /user/addresses': addresses.addAddress,
  'PUT /user/addresses/{id}': addresses.changeAddress,
  'DELETE /user/addresses/{id}': addresses.deleteAddress,
  'PATCH /user/addresses/{id}/default': addresses.makeDefault,
  'GET /user/menu-orders': orders.listMyOrders,
  // The first three stand before the order's id, which would match them too.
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
  'GET /panel/business/get-finished-business': owner.listFinishedBusinesses,
  'GET /panel/business/get-open-business': owner.readOpenBusiness,
  'GET /panel/business/menu/orders': owner.listIncomingOrders,
  'GET /driver/profile': driver.readDriver,
  'GET /driver/orders/available': driver.listAvailableTasks,
  'GET /driver/orders/active': driver.listActiveTasks,
};

/** Answers a request below /api; `path` is what follows that. */
export function answerApi(
  method: string,
  path: string,
  request: Omit<ApiRequest, 'params'>,
  state: State,
): Reply {
  const open = findRoute(forEverybody, method, path);
  if (open) return open.handle({ ...request, params: open.params }, state);

  const guarded = findRoute(forSignedIn, method, path);
  if (!guarded) return refuse(404, 'There is nothing at this address.');
  const token = request.headers.authorization?.replace(/^Bearer /, '') ?? '';
  const person = state.people.find(({ id }) => id === state.sessions.get(token));
  if (!person) return refuse(401, 'Please sign in.');
  return guarded.handle({ ...request, params: guarded.params, person }, state);
}

function findRoute<Handle>(table: Record<string, Handle>, method: string, path: string) {
  for (const [route, handle] of Object.entries(table)) {
    const params = matchRoute(route, `${method} ${path}`);
    if (params) return { handle, params };
  }
  return undefined;
}

function matchRoute(route: string, request: string): Record<string, string> | undefined {
  const expected = route.split('/');
  const given = request.split('/');
  if (expected.length !== given.length) return undefined;
  const params: Record<string, string> = {};
  for (const [index, part] of expected.entries()) {
    const value = given[index] ?? '';
    if (part.startsWith('{')) params[part.slice(1, -1)] = value;
    else if (part !== value) return undefined;
  }
  return params;
}
