/*
 * Turns a raw order into the one form of record that the screens use. For each fact it tries the
 * possible field names in order of preference, and small readers do the same for the business, the
 * customer, the address and the progress. The lines are first chosen by orderedItems and then
 * converted by readOrderLine. Progress and currency are read by functions of their own, as other
 * callers need them without a whole order.
 */
import { getName } from '@/catalogue/items/itemNames';
import { resolveMediaUrl } from '@/core/api/backendAddresses';
import {
  firstOf,
  firstText,
  isRecord,
  readEach,
  readFiniteNumber,
  readId,
  readRecord,
  readWord,
  valueAt,
} from '@/core/api/values';
import type {
  MenuOrder,
  OrderBusiness,
  OrderCustomer,
  OrderProgress,
  OrderTrackingStep,
} from '@/core/records/order';
import { readLocalized } from '@/core/records/readLocalized';
import { readOrderStage } from '@/core/records/readOrderStage';
import { readPlace } from '@/core/records/readPlace';
import type { ServerRecord } from '@/core/records/serverRecord';
import { normalizeCurrency } from '@/i18n/money';

import { getOrderItems, getRemovedOrderItems } from './orderedItems';
import { readOrderLine } from './readOrderLine';

/** Reads an order from whatever endpoint: they name the same facts differently. */
export function readOrder(order: ServerRecord): MenuOrder {
  const business = readOrderBusiness(order);
  // An amount that isn't told stays undefined, so it differs from a real 0, while the discounts
  // become 0. Lines are filtered before they are converted, because the filters read raw flags
  // that the converted lines don't have.
  return {
    ...readOrderProgress(order),
    order_number: readWord(order.order_number, order.order_no, order.number),
    created_at: firstText(order.created_at, order.createdAt),
    business_id: readId(order.business_id, valueAt(order, 'business.id'), order.businessId),
    business,
    customer: readOrderCustomer(order),
    currency: getOrderCurrency(order),
    subtotal: readFiniteNumber(order.subtotal),
    delivery_price: readFiniteNumber(order.delivery_price),
    total: readFiniteNumber(firstOf(order, ['total', 'total_price', 'final_total'])),
    discount:
      readFiniteNumber(firstOf(order, ['discount', 'discount_amount', 'coupon_discount'])) ?? 0,
    zez_points_discount_iqd: readFiniteNumber(order.zez_points_discount_iqd) ?? 0,
    items: getOrderItems(order).map(readOrderLine),
    removed_items: getRemovedOrderItems(order).map(readOrderLine),
    invoice_revision: getInvoiceRevision(order),
    delivery_method: firstText(order.delivery_method, order.delivery_type, order.method),
    notes: firstText(order.notes, order.note, order.delivery_notes),
    rejection_reason: firstText(order.rejection_reason),
    payment_method: firstText(order.payment_method),
    external:
      order.source === 'external'
        ? {
            invoice_no: readWord(order.external_invoice_no),
            invoice_image: resolveMediaUrl(order.invoice_image_url),
          }
        : undefined,
  };
}

/**
 * Also reads groups of orders, whose progress has the same fields.
 */
export function readOrderProgress(order: ServerRecord): OrderProgress {
  const delivery = readRecord(order.delivery);
  // The driver's record may stand beside the delivery or inside it; the one beside it is
  // preferred.
  const driver = readRecord(order.driver, delivery.driver);
  // The vehicle is the first text found in delivery, order and driver. For the position, the order
  // is asked only for fields that begin with "driver_", since its plain latitude and longitude are
  // read as the customer's. Tracking stays undefined when the server sends no list, which differs
  // from an empty one.
  return {
    ...readOrderStage(order),
    delivery: {
      driver_name: firstText(delivery.driver_name, order.driver_name, driver.name),
      driver_phone: readWord(
        delivery.driver_phone,
        order.driver_phone,
        driver.phone,
        driver.mobile,
      ),
      vehicle: [delivery, order, driver]
        .map((record) => firstText(record.vehicle, record.vehicle_type))
        .reduce((found, vehicle) => found || vehicle, ''),
      driver_position:
        readPlaceOf('driver', delivery) ?? readPlaceOf('driver', order) ?? readPlace(driver),
      estimated_delivery_at: firstText(delivery.estimated_delivery_at),
    },
    tracking: Array.isArray(order.tracking) ? readEach(order.tracking, readStep) : undefined,
    updated_at: firstText(order.updated_at),
    delivered_at: firstText(order.delivered_at),
  };
}

/** A place whose fields say in their names whose it is, such as "driver_lat". */
const readPlaceOf = (who: 'business' | 'customer' | 'delivery' | 'driver', record: ServerRecord) =>
  readPlace(
    Object.fromEntries(
      ['latitude', 'lat', 'longitude', 'lon', 'lng'].map((name) => [
        name,
        record[`${who}_${name}`],
      ]),
    ),
  );

/**
 * Fields that aren't told become "", and getTrackingSteps then shows an empty status as pending.
 */
const readStep = (step: ServerRecord): OrderTrackingStep => ({
  key: firstText(step.key),
  status: firstText(step.status),
  at: firstText(step.at),
});

/** How many times the invoice was issued, at least once. */
export function getInvoiceRevision(order: ServerRecord) {
  // Examples: "3" gives 3, 2.7 gives 2, and 0 or "new" gives 1.
  const revision = Number(firstOf(order, ['invoice_revision', 'invoiceRevision']) ?? 1);
  // NaN fails the first comparison, so the second check is there for Infinity.
  return revision > 1 && Number.isFinite(revision) ? Math.floor(revision) : 1;
}

export const getOrderCurrency = (order: ServerRecord) =>
  normalizeCurrency(findOrderCurrency(order));

/** Nothing where the order doesn't say it. */
export const findOrderCurrency = (order: ServerRecord) =>
  CURRENCY_PLACES.map((path) => valueAt(order, path)).find(Boolean);

/**
 * Searched from top to bottom, so the order's own currency beats that of its settings or its
 * business. readOrderGroup relies on "currency" being first when it hands down the currency of the
 * group.
 */
const CURRENCY_PLACES = [
  'currency',
  'settings.currency',
  'business.currency',
  'menu_settings.currency',
];

function readOrderBusiness(order: ServerRecord): OrderBusiness {
  // Some answers call the record "business", others "business_info".
  const business = readRecord(order.business, order.business_info);
  const { image_url, logo, image, banner } = business;
  // The name is looked up for each language: with name_ku in the record and a business_name on the
  // order, Kurdish takes the first and English the second. A banner can stand in for a logo and a
  // logo for a banner, each as a later choice. The position falls back on the order's "business_"
  // fields, never on its plain ones, which are the customer's.
  return {
    name: readLocalized(
      (language) =>
        getName(business, language) || firstText(order.business_name, order.menu_business_name),
    ),
    logo: resolveMediaUrl(image_url, logo, image, banner, order.business_logo),
    banner: resolveMediaUrl(banner, logo, image),
    phone: readWord(business.whatsapp, business.phone, business.mobile, order.business_phone),
    address: firstText(business.address),
    city: firstText(business.city),
    province: firstText(business.province),
    position: readPlace(business) ?? readPlaceOf('business', order),
  };
}

function readOrderCustomer(order: ServerRecord): OrderCustomer {
  // The account that ordered may be named "customer" or "user". Its name and phone come last
  // below, after those given on the order itself.
  const customer = readRecord(order.customer, order.user);
  // The place goes from the nearest to the farthest source: the order's plain coordinates, its
  // "customer_" fields, its "delivery_" fields, then the address record. Coordinates of 0 and 0
  // give no place, so the search goes on past them.
  return {
    name: firstText(order.customer_name, customer.name),
    phone: readWord(order.phone, order.customer_phone, order.mobile, customer.phone),
    address: readAddress(order),
    position:
      readPlace(order) ??
      readPlaceOf('customer', order) ??
      readPlaceOf('delivery', order) ??
      readPlace(readRecord(order.address, order.delivery_address, order.customer_address)),
  };
}

/** The address as it is read. Some answers hold the customer's whole record of it. */
function readAddress(order: ServerRecord) {
  // Empty values are passed over, so an empty "address" doesn't hide a filled "delivery_address".
  const address = firstOf(order, ['address', 'delivery_address', 'customer_address'], Boolean);
  // Of a record, the written address comes first and its label last. Plain text is trimmed, and no
  // address gives "".
  return isRecord(address)
    ? firstText(address.address, address.detailed_address, address.detected_address, address.label)
    : String(address ?? '').trim();
}
