import type { MenuCategory, MenuItem, MenuSchedule } from './menuItem';
import type { Amount, Flag, Id, ServerRecord } from './serverRecord';

/** One business's menu: its settings, its categories with their first items, its combos. */
export interface MenuOverview extends ServerRecord {
  business?: MenuBusiness | null;
  settings?: MenuSettings | null;
  categories?: MenuCategory[] | null;
  featured_combos?: MenuItem[] | null;
  delivery_rules?: DeliveryRule[] | null;
  /** "fashion_catalog" is shown with sizes, colours and their filters. */
  menu_template?: string | null;
  currency?: string | null;
}

export interface MenuBusiness extends ServerRecord {
  id?: Id;
  name?: string | null;
  business_type?: string | null;
}

export interface MenuSettings extends ServerRecord {
  /** "IQD" or "USD". */
  currency?: string | null;
  menu_active?: Flag;
  is_always_open?: Flag;
  is_open_now?: Flag;
  next_open_at?: string | null;
  working_hours?: MenuSchedule | null;
  minimum_order_amount?: Amount;
  delivery_rules?: DeliveryRule[] | null;
  refresh_after_seconds?: Amount;
}

/** What delivery costs for orders of a value between two bounds, both included. */
export interface DeliveryRule extends ServerRecord {
  min_order?: Amount;
  /** Nothing means without end. */
  max_order?: Amount;
  delivery_price?: Amount;
}
