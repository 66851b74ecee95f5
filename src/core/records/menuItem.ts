import type { Amount, Flag, Id, ServerRecord } from './serverRecord';

/**
 * A product of a menu, as the server sends it. Endpoints name the same fact differently, so its
 * names, prices, pictures and choices are read through `src/catalogue`; what stands here are the
 * usual names.
 */
export interface MenuItem extends ServerRecord {
  id?: Id;
  business_id?: Id;
  name?: string | null;
  name_en?: string | null;
  name_ar?: string | null;
  name_ku?: string | null;
  description?: string | null;
  price?: Amount;
  final_price?: Amount;
  old_price?: Amount;
  discount_type?: string | null;
  discount_value?: Amount;
  discount_percent?: Amount;
  image?: string | null;
  image_urls?: MenuImageUrls | null;
  /** Further pictures. */
  images?: MenuItemImage[] | null;
  category_id?: Id | null;
  sort_order?: Amount;
  is_available_now?: Flag;
  available_again_at?: string | null;
  schedule_mode?: string | null;
  schedule?: MenuSchedule | null;
  is_combo?: Flag;
  combo_slots?: MenuComboSlot[] | null;
  has_option_groups?: Flag;
  option_groups?: MenuOptionGroup[] | null;
  has_variants?: Flag;
  variants?: MenuVariant[] | null;
}

/** The addresses of one picture, by the size that each of them has. */
export type MenuImageUrls = {
  [Size in 'thumbnail' | 'card' | 'detail' | 'original' | 'optimized' | 'webp']?: string | null;
};

export interface MenuItemImage extends ServerRecord {
  id?: Id;
  image?: string | null;
  image_urls?: MenuImageUrls | null;
  is_primary?: Flag;
  sort_order?: Amount;
}

/** One purchasable variant of an item, such as a dress in red and M. */
export interface MenuVariant extends ServerRecord {
  id?: Id;
  label?: string | null;
  /** Takes the place of the item's price. */
  price?: Amount;
  /** Nothing means that it isn't counted. */
  stock?: Amount;
  size?: string | null;
  color?: string | null;
  image?: string | null;
  options?: VariantOption[] | null;
}

export interface VariantOption extends ServerRecord {
  /** "size", "weight", "color", "volume", "flavor", "material" or "custom". */
  type?: string | null;
  value?: string | null;
  unit?: string | null;
}

interface LabelledRecord extends ServerRecord {
  label?: string | null;
  label_ar?: string | null;
  label_ku?: string | null;
  name?: string | null;
  name_ar?: string | null;
  name_ku?: string | null;
}

/** Choices that change an item and its price, such as its size or its extras. */
export interface MenuOptionGroup extends LabelledRecord {
  id?: Id;
  sort_order?: Amount;
  /** With "override", the chosen option's price replaces the item's; else it is added. */
  pricing_mode?: string | null;
  /** With "single", at most one option. */
  selection_type?: string | null;
  required?: Flag;
  min_select?: Amount;
  /** Nothing means as many as there are. */
  max_select?: Amount;
  options?: MenuOption[] | null;
}

export interface MenuOption extends LabelledRecord {
  id?: Id;
  price?: Amount;
  stock?: Amount;
  image?: string | null;
}

/** A place in a combo that one of several items fills. */
export interface MenuComboSlot extends LabelledRecord {
  id?: Id;
  sort_order?: Amount;
  required?: Flag;
  choices?: MenuComboChoice[] | null;
}

export interface MenuComboChoice extends LabelledRecord {
  id?: Id;
  choice_item_id?: Id;
  image?: string | null;
  global_category?: LabelledRecord | null;
}

/** Opening hours by day of the week, in Baghdad's time. */
export type MenuSchedule = Record<string, MenuScheduleDay | null | undefined>;

export interface MenuScheduleDay extends ServerRecord {
  /** "HH:MM". Closing before opening means on the next day. */
  open?: string | null;
  close?: string | null;
  is_closed?: Flag;
}

/** A category of one business's menu, with the first of its items. */
export interface MenuCategory extends ServerRecord {
  id?: Id;
  name?: string | null;
  name_ar?: string | null;
  name_ku?: string | null;
  slug?: string | null;
  /** An emoji, or the address of a picture. */
  icon?: string | null;
  items?: MenuItem[] | null;
  sub_categories?: MenuCategory[] | null;
  total_count?: Amount;
  /** There are more items than these. */
  has_more?: Flag;
}
