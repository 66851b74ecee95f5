import type { Currency } from '../../src/i18n/money';
import type { ItemSeed, OptionGroupSeed, VariantSeed } from '../data/menus/seed';
import type { Texts } from '../records';

/** A menu, as it is kept. Menus and items are replaced, never changed in place. */
export interface Menu {
  businessId: number;
  currency: Currency;
  template?: string;
  categories: MenuCategory[];
  /** What customers see, in the order of the menu. */
  items: MenuItem[];
  /** Also what is hidden or was taken off, since earlier orders name it. */
  allItems: MenuItem[];
  find(itemId: number): MenuItem | undefined;
}

export interface MenuCategory {
  id: number;
  name: Texts;
  icon?: string;
  items: MenuItem[];
  subCategories: MenuCategory[];
}

export interface MenuItem extends Omit<ItemSeed, 'options' | 'variants' | 'combo'> {
  id: number;
  businessId: number;
  categoryId: number;
  subCategoryId?: number;
  position: number;
  barcode: string;
  optionGroups: OptionGroup[];
  variants: Variant[];
  comboSlots: ComboSlot[];
  /** When it can be ordered, in hours from the backend's start; always, when left out. */
  offered?: { from: number; to: number };
  /** Set once its owner has hidden or shown it, so that open menus learn of it. */
  isHidden?: boolean;
  isDeleted?: boolean;
  isFeatured?: boolean;
  /** Further pictures that its owner has sent; those of the variants, when left out. */
  images?: ItemImage[];
  /** Variants that its owner keeps for later. */
  idleVariants?: Variant[];
}

export interface ItemImage {
  id: number;
  picture: string;
}

export interface Variant extends Omit<VariantSeed, 'stock'> {
  id: number;
  /** Nothing when nobody counts it. */
  stock: number | null;
  /** As its owner wrote it, or left it empty. Without one, it goes by size and colour. */
  label?: Texts;
  /** For those who read Turkish; the app itself doesn't speak it. */
  turkishLabel?: string;
  options?: VariantOption[];
}

/** Such as the weight 500 g. */
export interface VariantOption {
  id: number;
  type: string;
  value: string;
  unit: string;
}
export type OptionGroup = Omit<OptionGroupSeed, 'options'> & {
  id: number;
  options: (OptionGroupSeed['options'][number] & { id: number })[];
};

export interface ComboSlot {
  id: number;
  name: Texts;
  optional?: boolean;
  choiceIds: number[];
}
