import type { Currency } from '../../../src/i18n/money';
import type { Texts } from '../../records';

/** A menu as it is written down; ids and all that follows from it are added when it is first asked for. */
export interface MenuSeed {
  currency?: Currency;
  /** Clothes have a layout of their own. */
  template?: 'fashion_catalog';
  categories: CategorySeed[];
}

export interface CategorySeed {
  name: Texts;
  /** An emoji, which also stands for the category without a picture. */
  icon: string;
  items: ItemSeed[];
  subCategories?: { name: Texts; items: ItemSeed[] }[];
}

export interface ItemSeed {
  name: Texts;
  about?: Texts;
  price: number;
  /** What its picture shows, in the short form that `pictures` reads. */
  picture: string;
  discount?: { type: 'percent' | 'fixed'; value: number };
  options?: OptionGroupSeed[];
  variants?: VariantSeed[];
  combo?: ComboSeed;
  barcode?: string;
}

export interface OptionGroupSeed {
  name: Texts;
  /** The chosen option's price replaces that of the item. */
  replacesPrice?: boolean;
  required?: boolean;
  /** More than one may be chosen, at most this many. */
  upTo?: number;
  options: { name: Texts; price: number; stock?: number; picture?: string }[];
}

export interface VariantSeed {
  size: string;
  color: string;
  hex: string;
  price: number;
  stock: number;
  picture: string;
}

interface ComboSeed {
  /** When it is offered, in hours from the start of the backend; always, when left out. */
  offered?: { from: number; to: number };
  slots: { name: Texts; optional?: boolean; choices: ComboChoiceSeed[] }[];
}

interface ComboChoiceSeed {
  /** The English name of the item of this menu. */
  item: string;
}

type Triple = [en: string, ar: string, ckb: string];

export const text = (en: string, ar: string, ckb: string): Texts => ({ en, ar, ckb });

export function category(icon: string, name: Triple, items: ItemSeed[]): CategorySeed {
  return { icon, name: text(...name), items };
}

export function item(
  name: Triple,
  price: number,
  picture: string,
  about?: Triple,
  more?: Partial<ItemSeed>,
): ItemSeed {
  return { name: text(...name), price, picture, about: about && text(...about), ...more };
}

export const percentOff = (value: number) => ({ discount: { type: 'percent' as const, value } });
export const amountOff = (value: number) => ({ discount: { type: 'fixed' as const, value } });
