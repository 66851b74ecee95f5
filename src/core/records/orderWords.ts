/*
 * Holds the translation keys, colours and icons that customers, businesses and drivers get for
 * each state of an order and of its delivery. The rows carry keys rather than texts, so whoever
 * shows one still has to translate it. Shared pairs of theme colours are spread into the rows as
 * the module loads. Both tables are keyed by the states of `orderStates.ts`, and the two functions
 * at the end find a row by a status that is plain text, with undefined for one that has no row.
 */
import type { TranslatedKey } from '@/i18n/i18n';
import { config, ZEZ_COLORS } from '@/kit/theme';

import { findRow, type DeliveryStatus, type MenuOrderStatus } from './orderStates';

/**
 * One state's row, worded separately for each reader. Different states can read the same to a
 * customer: `admin_confirmed` and `confirmed` both say 'myOrders.confirmed', while the business
 * sees two labels. So a label can't tell which state an order is in; only the status can.
 */
interface OrderWords {
  /** What its customer reads, and what its business does. */
  customer: { label: TranslatedKey; color: string; background: string; dot: string };
  /**
   * The label is not always the key of `filter`: `delivery_accepted` is labelled
   * 'menuOrders.driverAssigned' but filtered as 'menuOrders.delivery_accepted'. Neither can be
   * derived from the other.
   */
  business: { label: TranslatedKey; color: string; background: string; icon: string };
  /** By which the business narrows its list to such orders; null where it can't. */
  filter: TranslatedKey | null;
  /** What a customer reads of one business's part of an order from several. */
  part: TranslatedKey;
}

/**
 * A delivery has three readers, and its colours and icon are the driver's alone; customer and
 * business get only words here.
 */
interface DeliveryWords {
  /**
   * Three wordings of one state, which needn't differ between states: `driver_heading_to_business`
   * and `driver_arrived_at_business` share 'explore.driverAssigned' on the map, but have their own
   * label and sentence.
   */
  customer: { label: TranslatedKey; sentence: TranslatedKey; onMap: TranslatedKey };
  /** The news are for when a driver has come as far as this. */
  business: { label: TranslatedKey; news: TranslatedKey | null };
  /**
   * Takes the same spread pairs as the order's rows, except in `driver_heading_to_customer`, which
   * writes its own text colour.
   */
  driver: { label: TranslatedKey; color: string; background: string; icon: string };
}

/**
 * Read once, as the module loads: the tables below copy these values, so a theme changed later
 * would not reach them.
 */
const { colors } = config;
/**
 * Each pair has just `color` and `background`, to be spread into a row that adds its own label and
 * its `dot` or `icon`. Changing a pair changes every row that spreads it: this one colours
 * `pending` for customer and business, and `pending_driver` for the driver.
 */
const AMBER = { color: colors.warning, background: colors.warningSoft };
/**
 * The most widely shared pair: among others, `delivered` has it for customer, business and driver
 * alike.
 */
const PURPLE = { color: ZEZ_COLORS.purple, background: ZEZ_COLORS.softPurple };
const VIOLET = { color: colors.violetInk, background: colors.violetSoft };
const BLUE = { color: colors.info, background: colors.infoSoft };
/**
 * Mixes both sources, the text colour from `ZEZ_COLORS` and the background from the theme's
 * config. The customer's `dot` for `rejected` is a separate colour, `colors.red`, and doesn't
 * follow this one.
 */
const RED = { color: ZEZ_COLORS.danger, background: colors.dangerSoft };

/** What is said and shown of each state of an order. */
export const ORDER_WORDS: Record<MenuOrderStatus, OrderWords> = {
  pending: {
    customer: { label: 'myOrders.pending', ...AMBER, dot: colors.amber },
    business: { label: 'menuOrders.pending', ...AMBER, icon: 'solar:clock-circle-linear' },
    filter: null,
    part: 'multiBusiness.childStatusLabels.waitingForBusiness',
  },
  admin_confirmed: {
    customer: { label: 'myOrders.confirmed', ...PURPLE, dot: ZEZ_COLORS.purple },
    business: { label: 'menuOrders.admin_confirmed', ...VIOLET, icon: 'solar:shield-check-linear' },
    filter: 'menuOrders.admin_confirmed',
    part: 'multiBusiness.childStatusLabels.confirmed',
  },
  confirmed: {
    customer: { label: 'myOrders.confirmed', ...PURPLE, dot: ZEZ_COLORS.purple },
    business: { label: 'menuOrders.confirmed', ...PURPLE, icon: 'solar:check-circle-linear' },
    filter: null,
    part: 'multiBusiness.childStatusLabels.waitingForBusiness',
  },
  business_confirmed: {
    customer: { label: 'myOrders.preparing', ...BLUE, dot: colors.indigo },
    business: {
      label: 'menuOrders.business_confirmed',
      ...PURPLE,
      icon: 'solar:check-circle-linear',
    },
    filter: 'menuOrders.business_confirmed',
    part: 'multiBusiness.childStatusLabels.preparingFood',
  },
  delivery_accepted: {
    customer: { label: 'myOrders.onTheWay', ...VIOLET, dot: colors.violet },
    business: { label: 'menuOrders.driverAssigned', ...PURPLE, icon: 'solar:delivery-linear' },
    filter: 'menuOrders.delivery_accepted',
    part: 'multiBusiness.childStatusLabels.preparingFood',
  },
  delivery_picked: {
    customer: {
      label: 'myOrders.pickedUp',
      color: '#C2410C',
      background: '#FFF7ED',
      dot: '#F97316',
    },
    business: { label: 'menuOrders.delivery_picked', ...BLUE, icon: 'solar:bag-check-linear' },
    filter: 'menuOrders.delivery_picked',
    part: 'multiBusiness.childStatusLabels.preparingFood',
  },
  delivered: {
    customer: { label: 'myOrders.delivered', ...PURPLE, dot: ZEZ_COLORS.purple },
    business: { label: 'menuOrders.delivered', ...PURPLE, icon: 'solar:check-circle-linear' },
    filter: 'menuOrders.delivered',
    part: 'multiBusiness.childStatusLabels.preparingFood',
  },
  completed: {
    customer: { label: 'myOrders.completed', ...PURPLE, dot: ZEZ_COLORS.purple },
    business: { label: 'menuOrders.completed', ...PURPLE, icon: 'solar:check-circle-linear' },
    filter: null,
    part: 'multiBusiness.childStatusLabels.preparingFood',
  },
  rejected: {
    customer: { label: 'myOrders.rejected', ...RED, dot: colors.red },
    business: { label: 'menuOrders.rejected', ...RED, icon: 'solar:close-circle-linear' },
    filter: 'menuOrders.rejected',
    part: 'multiBusiness.childStatusLabels.waitingForBusiness',
  },
};

/** The same for each state of its delivery. */
export const DELIVERY_WORDS: Record<DeliveryStatus, DeliveryWords> = {
  pending_driver: {
    customer: {
      label: 'myOrders.waitingDeliveryDriver',
      sentence: 'myOrders.waitingDriverBody',
      onMap: 'explore.waitingForDriver',
    },
    business: { label: 'menuOrders.pending_driver', news: null },
    driver: { label: 'delivery.pending_driver', ...AMBER, icon: 'solar:clock-circle-linear' },
  },
  driver_heading_to_business: {
    customer: {
      label: 'myOrders.driverFound',
      sentence: 'myOrders.driverToBusinessBody',
      onMap: 'explore.driverAssigned',
    },
    business: {
      label: 'menuOrders.driver_heading_to_business',
      news: 'menuOrders.driverAcceptedOrder',
    },
    driver: {
      label: 'delivery.driver_heading_to_business',
      ...PURPLE,
      icon: 'solar:delivery-linear',
    },
  },
  driver_arrived_at_business: {
    customer: {
      label: 'myOrders.driverArrivedBusiness',
      sentence: 'myOrders.driverArrivedBody',
      onMap: 'explore.driverAssigned',
    },
    business: {
      label: 'menuOrders.driver_arrived_at_business',
      news: 'menuOrders.driverArrivedAtBusiness',
    },
    driver: {
      label: 'delivery.driver_arrived_at_business',
      ...VIOLET,
      icon: 'solar:map-point-linear',
    },
  },
  driver_heading_to_customer: {
    customer: {
      label: 'myOrders.orderOnTheWay',
      sentence: 'myOrders.headingToCustomerBody',
      onMap: 'explore.driverOnTheWay',
    },
    business: {
      label: 'menuOrders.driver_heading_to_customer',
      news: 'menuOrders.driverPickedUpOrder',
    },
    driver: {
      label: 'delivery.driver_heading_to_customer',
      color: '#0F766E',
      background: ZEZ_COLORS.softPurple,
      icon: 'solar:scooter-linear',
    },
  },
  delivered: {
    customer: {
      label: 'myOrders.delivered',
      sentence: 'myOrders.deliveredBody',
      onMap: 'explore.delivered',
    },
    business: { label: 'menuOrders.delivered', news: 'menuOrders.orderDelivered' },
    driver: { label: 'delivery.delivered', ...PURPLE, icon: 'solar:check-circle-linear' },
  },
  delivery_rejected: {
    customer: {
      label: 'myOrders.rejected',
      sentence: 'myOrders.trackingBody',
      onMap: 'explore.orderPlaced',
    },
    business: { label: 'menuOrders.delivery_rejected', news: null },
    driver: { label: 'delivery.notDelivered', ...RED, icon: 'solar:close-circle-linear' },
  },
};

/**
 * Takes the exact name of a state: "canceled" or " Pending " finds nothing, since only `findFacts`
 * in `orderFacts.ts` trims, lowercases and maps other names. Callers have to handle undefined.
 */
export const findOrderWords = (status: string) => findRow<OrderWords>(ORDER_WORDS, status);
/**
 * Not interchangeable with `findOrderWords`: "delivered" is a state in both tables, but its rows
 * have different shapes.
 */
export const findDeliveryWords = (status: string) => findRow<DeliveryWords>(DELIVERY_WORDS, status);
