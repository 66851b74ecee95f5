import type { MenuItem } from '@/core/records/menuItem';
import type { Localized } from '@/core/records/localized';
import type { ReadRecord, ServerRecord } from '@/core/records/serverRecord';
import type { Currency } from '@/i18n/money';

/** A menu as its owner edits it: whole, and with what is hidden from customers. */
export interface OwnMenu extends ReadRecord {
  categories: OwnCategory[];
  currency: Currency;
  /** The address of the picture above it, which it can have from its business, */
  banner: string | null;
  /** and of one that was made for it. */
  own_banner: string | null;
  /** Null when they couldn't be read: then nobody may save them. */
  settings: OwnSettings | null;
}

export interface OwnCategory extends ReadRecord {
  /** Tells it from the others. */
  key: string;
  /** By which an item names it. */
  id: string;
  name: Localized;
  /** An emoji. */
  icon: string;
  sub_categories: OwnSubCategory[];
  items: OwnItem[];
}

export type OwnSubCategory = Omit<OwnCategory, 'items' | 'sub_categories'>;

export interface OwnItem extends MenuItem {
  /** An emoji, for an item without a picture. */
  icon: string;
  is_hidden: boolean;
}

/** On which terms a business takes orders, and what its menu looks like. */
export interface OwnSettings {
  /** Else the usual ones stand in for some: nobody has saved any yet, or they couldn't be read. */
  are_stored: boolean;
  currency: Currency;
  whatsapp: string;
  /** Customers can see the menu. */
  is_active: boolean;
  is_always_open: boolean;
  /** All seven days, in the order of `MENU_WEEK_DAYS`. */
  working_hours: OpenDay[];
  delivery_rules: ServerRecord[];
}

export interface OpenDay {
  name: WeekDay;
  /** Both as "09:00". */
  open: string;
  close: string;
  is_closed: boolean;
  /** What else the server keeps of the day; it goes back with it. */
  rest: ServerRecord;
}

/** The week begins on Saturday. */
export const MENU_WEEK_DAYS = [
  'saturday',
  'sunday',
  'monday',
  'tuesday',
  'wednesday',
  'thursday',
  'friday',
] as const;
export type WeekDay = (typeof MENU_WEEK_DAYS)[number];
