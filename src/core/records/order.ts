import type { Currency } from '@/i18n/money';
import type { Position } from '@/platform/position';

import type { Localized } from './localized';
import type { Id } from './serverRecord';

// Texts are "" where the server says nothing; times are its own texts.

/** Which order it is, and how far: what every list tells of an order, and of a group of them. */
export interface OrderStage {
  id?: Id;
  /** A `MenuOrderStatus`, or one that customers are not told apart. */
  status: string;
  /** A `DeliveryStatus`, or one that customers are not told about. */
  delivery_status: string;
  /** The order belongs to an `OrderGroup`. */
  order_group_id?: Id;
}

/** What it takes to follow an order on its way. */
export interface OrderProgress extends OrderStage {
  delivery: OrderDelivery;
  /** The server's account of the steps; nothing when it gives none. */
  tracking?: OrderTrackingStep[];
  updated_at: string;
  delivered_at: string;
}

/** An order, the same for its customer, the business and the driver. */
export interface MenuOrder extends OrderProgress {
  /** What people call it by, when that isn't its id. */
  order_number: string;
  created_at: string;
  business_id?: Id;
  business: OrderBusiness;
  customer: OrderCustomer;
  currency: Currency;
  subtotal?: number;
  delivery_price?: number;
  total?: number;
  discount: number;
  /** In dinars, whatever the order's currency. */
  zez_points_discount_iqd: number;
  /** What the customer gets and pays for. */
  items: OrderLine[];
  /** What the business took off the invoice. */
  removed_items: OrderLine[];
  /** How many times the invoice was issued, at least once. */
  invoice_revision: number;
  delivery_method: string;
  notes: string;
  rejection_reason: string;
  /** "prepaid" leaves nothing to collect. */
  payment_method: string;
  /** For an order that comes from a partner's own shop. */
  external?: { invoice_no: string; invoice_image?: string };
}

export interface OrderBusiness {
  name: Localized;
  /** Pictures are complete addresses. */
  logo?: string;
  banner?: string;
  phone: string;
  address: string;
  city: string;
  province: string;
  position?: Position;
}

/** Who gets an order, and where. */
export interface OrderCustomer {
  name: string;
  phone: string;
  address: string;
  position?: Position;
}

export interface OrderLine {
  id?: Id;
  name: Localized;
  /** The complete address of a picture. */
  image?: string;
  barcode: string;
  /** As ordered; `effective_quantity` is what is left of it on the invoice. */
  original_qty: number;
  effective_quantity: number;
  /** For one. */
  price: number;
  total: number;
  is_added_to_invoice: boolean;
  /** It was added in the place of another line. */
  is_replacement: boolean;
  /** Why the business took it off the invoice. */
  adjustment_reason: string;
  notes: string;
  variant: Localized;
  size: string;
  color: string;
  /** What tells the variant, such as a weight of "500 g". */
  options: { type: string; label: Localized }[];
  option_selections: Localized[];
  combo_selections: Localized[];
}

export interface OrderTrackingStep {
  key: string;
  /** "completed", "current", "rejected" or "pending". */
  status: string;
  at: string;
}

export interface OrderDelivery {
  driver_name: string;
  driver_phone: string;
  /** What the driver comes with. */
  vehicle: string;
  /** Where the driver was when the order was read. */
  driver_position?: Position;
  estimated_delivery_at: string;
}

/** One order with several businesses, which one driver brings together. */
export interface OrderGroup extends OrderProgress {
  /** What the customer calls it by. */
  public_code: string;
  currency: Currency;
  grand_total?: number;
  business_count: number;
  /** For bringing several orders together. */
  company_fee: number;
  /** The part of each business. */
  orders: MenuOrder[];
  /** One for each business. */
  pickups: OrderGroupPickup[];
  completed_pickups: number;
  pickup_count: number;
}

export interface OrderGroupPickup {
  business_id?: Id;
  /** "delivery_picked" once the driver has it. */
  status: string;
}
