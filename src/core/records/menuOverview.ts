import type { Currency } from '@/i18n/money';

import type { Localized } from './localized';
import type { MenuCategory, MenuItem } from './menuItem';
import type { ReadRecord } from './serverRecord';

/** One business's menu: its terms, and its categories with their first items. */
export interface MenuOverview {
  business: MenuBusiness | null;
  settings: MenuSettings | null;
  currency: Currency;
  /** Null when they couldn't be read. */
  delivery_rules: DeliveryRule[] | null;
  /** It is shown with sizes, colours and their filters. */
  is_fashion: boolean;
  /** Whoever opens it has to be over 21. */
  is_for_smokers: boolean;
  categories: MenuCategory[];
  /** Stands above the menu. */
  featured_combo: MenuItem | null;
  /** Today's, as its owner writes them. */
  hours: string;
  /** Nothing when the menu doesn't say. */
  status: 'open' | 'closed' | 'unavailable' | null;
  is_always_open: boolean;
  /** In seconds. */
  refresh_after: number;
}

export interface MenuBusiness extends ReadRecord {
  name: Localized;
  /** As it calls itself, in whatever language. Carts keep this one. */
  plain_name: string;
}

/** On which terms a business takes orders. */
export interface MenuSettings extends ReadRecord {
  takes_orders: boolean;
  /** 0 when any order will do. */
  minimum_order_amount: number;
  /** What an order came to that was refused. */
  current_order_amount?: number;
  /** As its owner writes them. */
  today_hours: string;
  next_open_at: string;
}

/** What delivery costs for orders of a value between two bounds, both included. */
export interface DeliveryRule {
  min_order: number;
  /** Null means without end. */
  max_order: number | null;
  delivery_price: number;
}
