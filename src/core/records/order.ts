import type { MenuVariant } from './menuItem';
import type { Amount, Flag, Id, ServerRecord } from './serverRecord';

/**
 * An order, as its customer, the business and the driver get it. Endpoints name some facts
 * differently, so most are read through `src/orders`; what stands here are the usual names.
 */
export interface MenuOrder extends ServerRecord {
  id?: Id;
  /** A `MenuOrderStatus`, or one that customers are not told apart. */
  status?: string | null;
  /** The order belongs to an `OrderGroup`. */
  order_group_id?: Id | null;
  business_id?: Id;
  business?: OrderBusiness | null;
  /** "IQD" or "USD". */
  currency?: string | null;
  subtotal?: Amount;
  delivery_price?: Amount;
  total?: Amount;
  discount?: Amount;
  /** In dinars, whatever the order's currency. */
  zez_points_discount_iqd?: Amount;
  items?: OrderLine[] | null;
  /** Given apart once the business has revised the invoice, as are the removed ones. */
  payable_items?: OrderLine[] | null;
  removed_items?: OrderLine[] | null;
  /** How many times the invoice was issued. */
  invoice_revision?: Amount;
  delivery?: OrderDelivery | null;
  /** Stands in for the delivery's own. */
  delivery_status?: string | null;
  tracking?: OrderTrackingStep[] | null;
  created_at?: string | null;
  updated_at?: string | null;
  delivered_at?: string | null;
  rejection_reason?: string | null;
}

export type MenuOrderStatus =
  | 'pending'
  | 'admin_confirmed'
  | 'business_confirmed'
  | 'confirmed'
  | 'delivery_accepted'
  | 'delivery_picked'
  | 'delivered'
  | 'completed'
  | 'rejected';

export interface OrderBusiness extends ServerRecord {
  name?: string | null;
  banner?: string | null;
  logo?: string | null;
  image?: string | null;
  whatsapp?: string | null;
  phone?: string | null;
  mobile?: string | null;
}

export interface OrderLine extends ServerRecord {
  id?: Id;
  item_id?: Id;
  /** As ordered; `effective_quantity` is what is left of it on the invoice. */
  original_qty?: Amount;
  effective_quantity?: Amount;
  /** For one. */
  price?: Amount;
  total?: Amount;
  is_removed_from_invoice?: Flag;
  invoice_payable?: Flag;
  is_added_to_invoice?: Flag;
  replacement_for_item_id?: Id | null;
  /** Why the business took it off the invoice. */
  adjustment_reason?: string | null;
  variant?: MenuVariant | null;
  option_selections?: OrderLineOptionSelection[] | null;
  combo_selections?: OrderLineComboSelection[] | null;
}

export interface OrderLineOptionSelection extends ServerRecord {
  options?: ServerRecord[] | null;
}

export interface OrderLineComboSelection extends ServerRecord {
  choice_name?: string | null;
  choice_name_ar?: string | null;
  choice_name_ku?: string | null;
  choice_image?: string | null;
}

export interface OrderTrackingStep extends ServerRecord {
  key?: string;
  /** "completed", "current", "rejected" or "pending". */
  status?: string | null;
  at?: string | null;
}

export interface OrderDelivery extends ServerRecord {
  /** A `DeliveryStatus`. */
  status?: string | null;
  driver_name?: string | null;
  driver_phone?: string | null;
  estimated_delivery_at?: string | null;
  /** Of a group: one for each business. */
  pickups?: OrderGroupPickup[] | null;
  completed_pickups?: Amount;
  pickup_count?: Amount;
}

export type DeliveryStatus =
  | 'pending_driver'
  | 'driver_heading_to_business'
  | 'driver_arrived_at_business'
  | 'driver_heading_to_customer'
  | 'delivered';

/** One order with several businesses, which one driver brings together. */
export interface OrderGroup extends ServerRecord {
  id?: Id;
  /** What the customer calls it by. */
  public_code?: string | null;
  aggregate_status?: string | null;
  currency?: string | null;
  grand_total?: Amount;
  children_count?: Amount;
  business_count?: Amount;
  /** The part of each business. */
  orders?: MenuOrder[] | null;
  delivery?: OrderDelivery | null;
  multi_business_fee?: { amount?: Amount } | null;
}

export interface OrderGroupPickup extends ServerRecord {
  business_id?: Id;
  /** "delivery_picked" once the driver has it. */
  status?: string | null;
}
