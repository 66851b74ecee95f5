import type { ItemSeed, OptionGroupSeed, VariantSeed } from '../data/menus/seed';
import type { Texts } from '../records';

/** A menu, as it is kept. Menus and items are replaced, never changed in place. */
export interface Menu {
  businessId: number;
  currency: 'IQD' | 'USD';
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
  isHidden?: boolean;
  isDeleted?: boolean;
}

export type Variant = VariantSeed & { id: number };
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
