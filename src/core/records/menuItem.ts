import type { Localized } from './localized';
import type { Id, ReadRecord } from './serverRecord';

/** A product of a menu. */
export interface MenuItem extends ReadRecord {
  id?: Id;
  business_id?: Id;
  name: Localized;
  /** Before the discount. What the server writes and nobody can read is no number. */
  price?: number;
  /** After the discount: what it costs. */
  final_price?: number;
  /** "fixed" for an amount, "" for none, and anything else for percent. */
  discount_type: string;
  discount_value?: number;
  discount_percent?: number;
  /** As the cart keeps it. How an item is drawn, `getItemPictures` tells. */
  image: string | null;
  is_featured: boolean;
  is_popular: boolean;
  // Yes, no, or nothing when the server doesn't say.
  is_available_now: boolean | null;
  is_combo: boolean | null;
  has_option_groups: boolean | null;
  has_variants: boolean | null;
  available_again_at: string | null;
  /** Something has to be chosen before it can be added to a cart. */
  has_choices: boolean;
}

/** What there is to choose for an item. The whole record tells it, and lists only announce it. */
export interface MenuItemChoices {
  variants: MenuVariant[];
  option_groups: MenuOptionGroup[];
  combo_slots: MenuComboSlot[];
}

/** One purchasable variant of an item, such as a dress in red and M. */
export interface MenuVariant {
  id?: Id;
  label: Localized;
  /** Takes the place of the item's price. Nothing means that it costs what the item does. */
  price?: number;
  /** Nothing means that nobody counts it. */
  stock?: number;
  size: string;
  /** As its owner wrote it, by which it is chosen. */
  color: string;
  color_name: Localized;
}

/** Choices that change an item and its price, such as its size or its extras. */
export interface MenuOptionGroup {
  id: number;
  label: Localized;
  sort_order: number;
  /** With "override", the chosen option's price replaces the item's; else it is added. */
  pricing_mode: string;
  /** With "single", at most one option. */
  selection_type: string;
  required: boolean;
  min_select: number;
  /** Null means as many as there are. */
  max_select: number | null;
  options: MenuOption[];
}

export interface MenuOption {
  id: number;
  label: Localized;
  price: number;
  /** Nothing means that nobody counts it. */
  stock?: number;
  /** The complete address of a picture. */
  image: string | null;
}

/** A place in a combo that one of several items fills. */
export interface MenuComboSlot {
  id: number;
  label: Localized;
  sort_order: number;
  required: boolean;
  choices: MenuComboChoice[];
}

export interface MenuComboChoice {
  /** Of the item that it stands for. */
  choice_item_id: number;
  label: Localized;
  /** The complete address of a picture. */
  image: string | null;
  /** Choices with one key are of one kind; "" for those without. */
  category: { key: string; label: Localized };
}

/** A category of one business's menu. */
export interface MenuCategory extends ReadRecord {
  id?: Id;
  name: Localized;
  /** An emoji. */
  icon: string;
  /** The complete address of its own picture. */
  image: string | null;
  sub_categories: MenuCategory[];
  total_count: number;
  /** There are more items than came with the menu. */
  has_more: boolean;
}
