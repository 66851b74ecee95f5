/*
 * Turns the loose fields of a message into a screen to open and a campaign to count, without doing
 * either itself. Push messages and inbox rows have separate entry points with different rules,
 * which share the helpers that build the destinations. Ids come from the payload readers, so one
 * that isn't a whole number above 0 counts as missing.
 */
import type { Destination } from '@/core/navigation/destination';
import type { Id } from '@/core/records/serverRecord';

import {
  findId,
  getBusinessId,
  getCampaignId,
  getCategoryId,
  getOrderGroupId,
  getOrderId,
  type PushPayload,
} from './pushPayload';

/** What a tap on a message does; nothing at all for most kinds. */
export interface TapTarget {
  destination?: Destination;
  /** The marketing campaign that the tap counts for. */
  campaignId?: Id;
}

const TRACKING_TYPES = ['customer_order', 'order_tracking', 'menu_order_status', 'order_status'];
const CART_TYPES = ['cart_reminder', 'abandoned_cart'];

/** A push message can be of several kinds; the first that fits here names the screen. */
export function findPushTarget(payload: PushPayload): TapTarget {
  const { type, legacyType, screen, target } = payload;
  // Decides about counting only. A campaign message that names an order still opens the order, and
  // its campaignId goes along.
  const isCampaign = type === 'marketing_notification' || screen === 'Notifications';
  const campaignId = isCampaign ? getCampaignId(payload) : undefined;

  const orderId = getOrderId(payload);
  const groupId = getOrderGroupId(payload);
  const trackingId = orderId ?? groupId;
  const isAboutOrder = isOneOf(TRACKING_TYPES, type) || target === 'map' || screen === 'MyOrders';
  // A group id alone counts only with its own type: order_status with order_group_id 77 and no
  // order id isn't tracked.
  const isTracking = (orderId && isAboutOrder) || (groupId && type === 'menu_order_group');

  // Stands before the tracking check, because a delivery message may carry an order id too and
  // would open the customer's view if it also named MyOrders.
  if (type === 'delivery_order' || screen === 'DeliveryDashboard') {
    const params = trackingId ? { orderId: trackingId } : undefined;
    return { destination: { name: 'DeliveryDashboard', params }, campaignId };
  }
  // isTracking already implies an id; testing trackingId as well narrows its type for followOrder.
  if (trackingId && isTracking) {
    return { destination: followOrder(trackingId), campaignId };
  }
  if (isOneOf(CART_TYPES, type) || isOneOf(CART_TYPES, legacyType)) {
    return { destination: openCart(getBusinessId(payload)), campaignId };
  }
  if (isCampaign) {
    // A push without a usable page falls back to the inbox, whereas an inbox row gets no
    // destination.
    return { destination: findCampaignPage(payload) ?? { name: 'Notifications' }, campaignId };
  }
  return {};
}

/** Rows of the inbox lead to orders and campaigns only; the others are there to be read. */
export function findInboxTarget({ type, data }: { type: string; data: PushPayload }): TapTarget {
  // A group id stands in for an order id here, so 77 under order_group_id is followed like an
  // order.
  const orderId = findId(data, ['order_id', 'orderId', 'order_group_id']);
  const isOrder =
    isOneOf(['customer_order', 'menu_order_group'], data.type) || data.screen === 'MyOrders';
  if (orderId && isOrder) return { destination: followOrder(orderId) };

  if (type === 'marketing' || data.type === 'marketing_notification') {
    return { destination: findCampaignPage(data), campaignId: getCampaignId(data) };
  }
  return {};
}

/**
 * Payload values can be of any type. A missing one becomes the text "undefined", which is in none
 * of the lists.
 */
const isOneOf = (types: string[], type: unknown) => types.includes(String(type));

const followOrder = (orderId: Id): Destination => ({
  name: 'Main',
  params: {
    screen: 'ExploreTab',
    params: {
      orderId,
      selectedOrderId: orderId,
      fromNotification: true,
      notificationType: 'order_tracking',
    },
  },
});

function openCart(businessId?: Id): Destination {
  // Without a business there is no menu to open, so the tab has to do.
  if (!businessId) return { name: 'Main', params: { screen: 'MenusTab' } };
  const params = { businessId, openCart: true, fromNotification: 'abandoned_cart' };
  return { name: 'BusinessMenu', params };
}

/** The page of the business or category that a campaign is about. */
function findCampaignPage(payload: PushPayload): Destination | undefined {
  const fromNotification = 'marketing';
  // The plain id field is the last name tried, so business_id wins when both are there.
  const id = getBusinessId(payload);
  if (payload.screen === 'BusinessDetail' && id) {
    return { name: 'BusinessDetail', params: { id, fromNotification } };
  }
  const categoryId = getCategoryId(payload);
  if (payload.screen === 'CategoryBusinesses' && categoryId) {
    const categoryName = String(payload.categoryName || payload.category_name || '');
    // The inner fallback keeps String from turning a missing slug into the text "undefined"; the
    // outer one then drops the empty text. The name may stay empty.
    const categorySlug = String(payload.categorySlug || payload.category_slug || '') || undefined;
    const params = { categoryId, categoryName, categorySlug, fromNotification };
    return { name: 'CategoryBusinesses', params };
  }
  return undefined;
}
