import { categories } from '../data/categories';
import type { Business } from '../directory/business';
import type { Menu, MenuItem } from '../menus/menu';
import type { Texts } from '../records';
import type { Topic } from './understand';
import { toWords, Vocabulary } from './words';

export interface ItemTexts {
  item: MenuItem;
  /** The name, its categories, and what is said of it, each in all languages. */
  name: string;
  groups: string;
  about: string;
  /** For notions. */
  english: string;
}

/** What stands in menus and over doors, to tell what a question means by its words. */
const names = new Vocabulary();
const abouts = new Vocabulary();

/** A word as menus write it, in the right spelling; nothing when nobody has such a thing. */
export function spell({ word, finds, isMeal }: Topic & { word?: string }): Known | undefined {
  if (finds) return { finds, isMeal };
  const known = [...names.find(word!), ...abouts.find(word!)];
  const words = known.length ? known : names.guess(word!);
  return words.length ? { words: words.map((one) => ` ${one} `), typed: ` ${word} ` } : undefined;
}

export type Known =
  | { finds: RegExp; isMeal?: boolean; words?: undefined }
  | { words: string[]; typed: string; finds?: undefined; isMeal?: undefined };

const mentions = (texts: string, { words }: { words: string[] }) =>
  words.some((word) => texts.includes(word));

/** From so many points on, an item is called so. */
export const BY_NAME = 3;

/** An item's name tells more than its category, and that more than its description. */
export function rate({ name, groups, about, english, item }: ItemTexts, known: Known): number {
  if (known.finds?.test(item.name.en.toLowerCase())) return BY_NAME;
  if (known.finds) return known.finds.test(english) ? 2 : 0;
  if (name.includes(known.typed)) return 4;
  return mentions(name, known)
    ? BY_NAME
    : mentions(groups, known)
      ? 2
      : mentions(about, known)
        ? 1
        : 0;
}

const menuTexts = new WeakMap<Menu, ItemTexts[]>();

/** Menus are replaced when they change, so their texts are folded once. */
export function readMenu(menu: Menu) {
  const known = menuTexts.get(menu);
  if (known) return known;
  const categoryNames = new Map(
    menu.categories.flatMap(({ id, name, subCategories }) => [
      [id, name] as const,
      ...subCategories.map((sub) => [sub.id, sub.name] as const),
    ]),
  );
  const texts = menu.items.map((item) => {
    const groups = [item.subCategoryId, item.categoryId].flatMap(
      (id) => categoryNames.get(id ?? 0) ?? [],
    );
    return {
      item,
      name: joinAll([item.name]),
      groups: joinAll(groups),
      about: joinAll(item.about ? [item.about] : []),
      english: [item.name, ...groups, item.about].map((text) => text?.en.toLowerCase()).join(' '),
    };
  });
  for (const { name, groups, about } of texts) {
    names.add(name + groups);
    abouts.add(about);
  }
  menuTexts.set(menu, texts);
  return texts;
}

/** Whether a place is called so, or has that trade. */
export function isAbout(business: Business, known: Known) {
  const texts = [business.name, ...tradesOf(business)];
  return known.finds
    ? known.finds.test(texts.map(({ en }) => en.toLowerCase()).join(' '))
    : mentions(joinAll(texts), known);
}

export function readPlace(business: Business) {
  names.add(joinAll([business.name, ...tradesOf(business)]));
  return [business.name.en, business.name.ar, business.name.ckb].map(toWords);
}

const tradesOf = ({ categoryIds }: Business) =>
  categories.filter(({ id }) => categoryIds.includes(id)).map(({ name }) => name);

const joinAll = (texts: Texts[]) =>
  toWords(texts.map(({ en, ar, ckb }) => `${en} ${ar} ${ckb}`).join(' '));
