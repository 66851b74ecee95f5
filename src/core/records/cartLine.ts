import type { Currency } from '@/i18n/money';

import type { Localized } from './localized';
import type { DeliveryRule } from './menuOverview';
import type { Id } from './serverRecord';

/** What is chosen in one group of options. */
export interface MenuOptionSelection {
  option_group_id: number;
  /** Each once, in ascending order. */
  option_ids: number[];
}

/** What is chosen for one place of a combo. */
export interface MenuComboSelection {
  slot_id: number;
  choice_item_id: number;
}

/** One line of a cart: an item with its choices, and how many of it. */
export interface MenuCartLine {
  item_id?: Id;
  /** In the language in which it was added. */
  name?: string | null;
  /** For one, after discounts and with its choices, in the menu's currency. */
  price?: number | null;
  qty?: number;
  variant_id?: Id | null;
  /** One line about what was chosen. */
  label?: string | null;
  color?: string | null;
  size?: string | null;
  option_selections?: MenuOptionSelection[];
  option_selection_key?: string;
  option_selection_label?: string | null;
  combo_selections?: MenuComboSelection[];
  combo_selection_key?: string;
  combo_selection_label?: string | null;
  is_available_now?: boolean | null;
  available_again_at?: string | null;
  /** The path or the address of a picture. */
  image?: string | null;
  businessId?: Id;
  businessName?: string | null;
  businessType?: string | null;
  /** Null while nobody knows them. */
  deliveryRules?: DeliveryRule[] | null;
  /** The currency of the menu that it comes from. */
  currency?: Currency;
  /** Its texts in each language, for whoever changes theirs. Lines from elsewhere lack them. */
  names?: Localized;
  labels?: Localized;
  businessNames?: Localized;
}
