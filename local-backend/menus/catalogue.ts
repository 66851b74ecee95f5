import { businesses } from '../data/businesses';
import { menuSeeds } from '../data/menus';
import type { CategorySeed, ItemSeed, OptionGroupSeed, VariantSeed } from '../data/menus/seed';
import type { Texts } from '../records';

export interface Menu {
  businessId: number;
  currency: 'IQD' | 'USD';
  template?: string;
  categories: MenuCategory[];
  /** All items in the order of the menu. */
  items: MenuItem[];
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

const menus = new Map<number, Menu>();

/** The menu of a business, put together when it is first asked for; nothing for one without. */
export function findMenu(businessId: number): Menu | undefined {
  const kind = businesses.find(({ id, unfinished }) => id === businessId && !unfinished)?.menu;
  if (!kind) return undefined;
  const menu = menus.get(businessId) ?? buildMenu(businessId, kind);
  menus.set(businessId, menu);
  return menu;
}

/** Ids begin with that of the business, so that no two menus share one. */
function buildMenu(businessId: number, kind: keyof typeof menuSeeds): Menu {
  const {
    currency = 'IQD',
    template,
    categories: seeds,
  } = menuSeeds[kind]() as ReturnType<(typeof menuSeeds)['electronics']>;
  const items: MenuItem[] = [];
  let categoryId = businessId * 100;

  function addCategory(seed: CategorySeed): MenuCategory {
    categoryId += 1;
    const id = categoryId;
    const own = seed.items.map((item) => addItem(item, id));
    const subCategories = (seed.subCategories ?? []).map((sub) => {
      categoryId += 1;
      const subId = categoryId;
      const subItems = sub.items.map((item) => addItem(item, id, subId));
      return { id: subId, name: sub.name, items: subItems, subCategories: [] };
    });
    const all = [...own, ...subCategories.flatMap((sub) => sub.items)];
    return { id, name: seed.name, icon: seed.icon, items: all, subCategories };
  }

  function addItem(seed: ItemSeed, category: number, subCategoryId?: number): MenuItem {
    const position = items.length + 1;
    const id = businessId * 10_000 + position;
    const { options = [], variants = [], combo, ...rest } = seed;
    const item: MenuItem = {
      ...rest,
      id,
      businessId,
      categoryId: category,
      subCategoryId,
      position,
      barcode: `626${String(id).padStart(10, '0')}`,
      optionGroups: numberOptions(id, options),
      variants: variants.map((variant, index) => ({ ...variant, id: id * 100 + index + 1 })),
      comboSlots: [],
      offered: combo?.offered,
    };
    items.push(item);
    return item;
  }

  const categories = seeds.map(addCategory);
  fillCombos(seeds, items);
  const byId = new Map(items.map((item) => [item.id, item]));
  return { businessId, currency, template, categories, items, find: (id) => byId.get(id) };
}

function numberOptions(itemId: number, groups: OptionGroupSeed[]): OptionGroup[] {
  let optionId = itemId * 100;
  return groups.map((group, index) => ({
    ...group,
    id: itemId * 10 + index + 1,
    options: group.options.map((option) => {
      optionId += 1;
      return { ...option, id: optionId };
    }),
  }));
}

/** Combos name other items of their menu, so they are filled when all items have their ids. */
function fillCombos(seeds: CategorySeed[], items: MenuItem[]) {
  const idsByName = new Map(items.map(({ id, name }) => [name.en, id]));
  const combos = seeds.flatMap((seed) => seed.items).filter(({ combo }) => combo);
  for (const { name, combo } of combos) {
    const item = items.find((one) => one.name === name);
    if (!item || !combo) continue;
    item.comboSlots = combo.slots.map((slot, index) => ({
      id: item.id * 10 + index + 1,
      name: slot.name,
      optional: slot.optional,
      choiceIds: slot.choices.map((choice) => {
        const id = idsByName.get(choice.item);
        if (!id) throw new Error(`${name.en} offers ${choice.item}, which isn't on the menu`);
        return id;
      }),
    }));
  }
}
