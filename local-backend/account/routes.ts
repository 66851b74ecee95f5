/*
 * Maps the method and path of each account request to its handler, split by whether the caller has
 * to be signed in. It holds no logic of its own; the handlers get the request and the shared state
 * from whatever serves these routes.
 */
import type { Routes } from '../protocol';
import * as account from './account';
import * as addresses from './addresses';
import * as notifications from './notifications';
import * as points from './points';
import * as signIn from './signIn';

/**
 * A handler in the second group reads person from its request, so it can't simply move to the
 * first. The paths leave out the /api that clients put before them, and {id} reaches the handler
 * as params.id.
 */
export const accountRoutes: Routes = {
  forEverybody: {
    'POST /user/auth': signIn.askForStep,
    'POST /user/verifycode': signIn.checkCode,
    'POST /user/register': signIn.register,
    'POST /user/verifypass': signIn.signInWithPassword,
    'POST /user/lostpassvcode': signIn.sendRecoveryCode,
    'POST /user/changepassword': signIn.changePassword,
    'GET /settings': account.readSettings,
  },
  forSignedIn: {
    'GET /user/userinfo': account.readAccount,
    'DELETE /user/userinfo': account.deleteAccount,
    'POST /user/logout': account.signOut,
    'POST /user/push-token': account.registerDevice,
    'DELETE /user/push-token': account.forgetDevice,
    'GET /user/notifications': notifications.listNotifications,
    'GET /user/notifications/unread-count': notifications.countUnreadNotifications,
    'POST /user/notifications/{id}/read': notifications.markRead,
    'POST /user/notifications/read-all': notifications.markAllRead,
    'POST /user/notifications/campaign-opened': notifications.reportCampaignOpened,
    'GET /customer/zez-wallet': points.readWallet,
    'GET /customer/zez-wallet/transactions': points.listTransactions,
    'GET /user/addresses': addresses.listAddresses,
    'POST /user/addresses': addresses.addAddress,
    'PUT /user/addresses/{id}': addresses.changeAddress,
    'DELETE /user/addresses/{id}': addresses.deleteAddress,
    'PATCH /user/addresses/{id}/default': addresses.makeDefault,
  },
};
