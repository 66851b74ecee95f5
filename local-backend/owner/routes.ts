/*
 * Maps the requests of a business owner to the functions that answer them. Each key joins an HTTP
 * method and a path, with placeholders such as {id} for the parts that vary, and each value is a
 * handler named without calling it, so building the table runs none of them. The table has two
 * groups: forSignedIn holds the owner's panel with its menu and accounting, while control holds
 * two posts on short paths outside the panel. No logic lives here; a new endpoint needs a handler
 * in its own module and one entry in the right group.
 */
import type { Routes } from '../protocol';
import * as items from './menu/items';
import * as menus from './menu/menus';
import { saveSettings } from './menu/saveSettings';
import * as variants from './menu/variants';
import * as orders from './orders/incomingOrders';
import { linkReceipt } from './orders/receipts';
import * as businesses from './ownBusinesses';
import * as accounting from './panel/accounting';
import * as reviews from './panel/reviews';
import * as stories from './panel/stories';
import * as editor from './registration/editor';
import * as entries from './registration/entries';
import { reviewRegistration, saveStep } from './registration/register';

/**
 * Changing this moves the panel's routes together, including those built on ITEMS: `GET
 * ${PANEL}/menu/data` becomes "GET /panel/business/menu/data".
 */
const PANEL = '/panel/business';
const ITEMS = `${PANEL}/menu/items`;
/**
 * Stands apart from PANEL, so the accounting paths stay where they are when the panel's prefix
 * changes.
 */
const ACCOUNT = '/business-management/accounting';

/**
 * Computed keys are plain strings once built, and a later entry with the same method and path
 * silently replaces an earlier one. The same path under another method is a separate entry: `GET
 * ${ITEMS}` lists and `POST ${ITEMS}` adds.
 */
export const ownerRoutes: Routes = {
  forSignedIn: {
    [`GET ${PANEL}/get-finished-business`]: businesses.listFinishedBusinesses,
    [`GET ${PANEL}/get-open-business`]: businesses.readOpenBusiness,
    [`POST ${PANEL}/get-finished-business-id`]: businesses.readOwnBusiness,
    [`POST ${PANEL}/add`]: saveStep,
    [`POST ${PANEL}/edit`]: editor.editInformation,
    [`POST ${PANEL}/delete-banner`]: editor.deleteBanner,
    [`POST ${PANEL}/edit-address`]: editor.editAddress,
    [`GET ${PANEL}/category/list`]: editor.listCategories,
    [`POST ${PANEL}/category/sync-business-categories`]: editor.chooseCategories,
    [`POST ${PANEL}/portfolio/add`]: entries.addWorkSample,
    [`POST ${PANEL}/portfolio/edit`]: entries.editWorkSample,
    [`POST ${PANEL}/portfolio/delete`]: entries.deleteWorkSample,
    [`POST ${PANEL}/gallery/add`]: entries.addPhoto,
    [`POST ${PANEL}/gallery/edit`]: entries.editPhoto,
    [`POST ${PANEL}/gallery/delete`]: entries.deletePhoto,
    [`POST ${PANEL}/service/add`]: entries.addService,
    [`POST ${PANEL}/service/edit`]: entries.editService,
    [`POST ${PANEL}/service/status`]: entries.switchService,
    [`POST ${PANEL}/service/list`]: entries.listServices,
    [`POST ${PANEL}/staff/add`]: entries.addEmployee,
    [`POST ${PANEL}/staff/edit`]: entries.editEmployee,
    [`POST ${PANEL}/staff/status`]: entries.switchEmployee,
    [`GET ${PANEL}/dashboard/reviews-stats`]: reviews.readReviewStats,
    [`GET ${PANEL}/reviews`]: reviews.listOwnReviews,
    [`POST ${PANEL}/{businessId}/stories`]: stories.addStory,
    [`DELETE ${PANEL}/{businessId}/stories/{storyId}`]: stories.deleteStory,
    [`GET ${ACCOUNT}/summary`]: accounting.readSummary,
    [`GET ${ACCOUNT}/settlements`]: accounting.listSettlements,
    [`GET ${ACCOUNT}/settlements/{id}`]: accounting.readSettlement,
    [`GET ${ACCOUNT}/statement`]: accounting.readStatement,
    [`GET ${PANEL}/menu/data`]: menus.readOwnMenu,
    [`GET ${PANEL}/menu/categories`]: menus.listOwnCategories,
    [`GET ${PANEL}/menu/settings`]: menus.readOwnSettings,
    [`PUT ${PANEL}/menu/settings`]: saveSettings,
    [`GET ${ITEMS}`]: menus.listOwnItems,
    [`POST ${ITEMS}`]: items.addItem,
    [`PUT ${ITEMS}/{id}`]: items.changeItem,
    [`DELETE ${ITEMS}/{id}`]: items.deleteItem,
    [`POST ${ITEMS}/{id}/variants`]: variants.addVariant,
    [`PUT ${ITEMS}/{id}/variants/{variantId}`]: variants.changeVariant,
    [`DELETE ${ITEMS}/{id}/variants/{variantId}`]: variants.deleteVariant,
    [`DELETE ${ITEMS}/{id}/variants/{variantId}/options/{optionId}`]: variants.deleteOption,
    [`GET ${PANEL}/menu/orders`]: orders.listIncomingOrders,
    [`GET ${PANEL}/menu/orders/{id}`]: orders.readIncomingOrder,
    [`PUT ${PANEL}/menu/orders/{id}`]: orders.decideOnOrder,
    [`GET ${PANEL}/menu/orders/{id}/receipt-link`]: linkReceipt,
  },
  control: {
    'POST /registration': reviewRegistration,
    'POST /new-order': orders.orderAsStranger,
  },
};
