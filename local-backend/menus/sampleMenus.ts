/*
 * Turns the seed of a business's menu into a full menu with numbered categories, items, variants
 * and options, and keeps the result for later calls. The kind of menu comes from the list of
 * businesses and picks the seed. Building walks the categories in order and gathers their items in
 * one flat list; combos are filled in a second pass, and the arranging is left to arrangeMenu.
 */
import { businesses } from '../data/businesses';
import { menuSeeds } from '../data/menus';
import type { CategorySeed, ItemSeed, OptionGroupSeed } from '../data/menus/seed';
import type { MenuKind } from '../directory/business';
import { arrangeMenu } from './arrangeMenu';
import type { Menu, MenuCategory, MenuItem, OptionGroup } from './menu';

const menus = new Map<number, Menu>();

/** The menu that a business has at the start, put together when it is first asked for. */
export function sampleMenu(businessId: number): Menu | undefined {
  // A business that isn't in the list and one without a kind of menu both end in undefined, and
  // nothing is stored for them.
  const kind = businesses.find(({ id }) => id === businessId)?.menu;
  if (!kind) return undefined;
  const menu = menus.get(businessId) ?? buildMenu(businessId, kind);
  // Later calls get this same object, so a change made to it would show for whoever asks next. A
  // build that throws stores nothing and is tried again.
  menus.set(businessId, menu);
  return menu;
}

/** Ids begin with that of the business, so that no two menus share one. */
function buildMenu(businessId: number, kind: MenuKind): Menu {
  const { currency, template, categories: seeds } = menuSeeds[kind]();
  const allItems: MenuItem[] = [];
  // Categories and subcategories share this counter. For business 7, a first category with two
  // subcategories takes 701 to 703, and the next category gets 704. More than 100 would run into
  // the numbers of business 8.
  let categoryId = businessId * 100;

  function addCategory({ name, icon, items, subCategories = [] }: CategorySeed): MenuCategory {
    categoryId += 1;
    // The counter moves on with the subcategories below, so the category's own id has to be held
    // here.
    const id = categoryId;
    for (const item of items) addItem(item, id);
    return {
      id,
      name,
      icon,
      items: [],
      subCategories: subCategories.map((sub) => {
        // Items of a subcategory carry both ids, the parent's as their category and this one as
        // their subcategory.
        categoryId += 1;
        for (const item of sub.items) addItem(item, id, categoryId);
        return { id: categoryId, name: sub.name, items: [], subCategories: [] };
      }),
    };
  }

  function addItem(seed: ItemSeed, category: number, subCategoryId?: number) {
    // Positions start at 1 and run through the whole menu, not per category. The third item of
    // business 7 gets id 70003 and barcode 6260000070003, and its first variant gets 7000301.
    const position = allItems.length + 1;
    const id = businessId * 10_000 + position;
    const { options = [], variants = [], combo, ...rest } = seed;
    allItems.push({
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
    });
  }

  const categories = seeds.map(addCategory);
  // This has to come after the categories are mapped, because that mapping is what fills allItems.
  // Until then the combos have no items to point to.
  fillCombos(seeds, allItems);
  // The categories go in with empty item lists; the items travel beside them in allItems and refer
  // to them by id.
  return arrangeMenu({ businessId, currency: currency ?? 'IQD', template, categories, allItems });
}

/**
 * Groups are numbered from ten times the item id, while options run on across the groups. For item
 * 70003 the groups are 700031 and 700032; if the first has two options, the second begins with
 * option 7000303.
 */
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
  // Choices are matched by the exact English name. If two items share one, the later item wins.
  const idsByName = new Map(items.map(({ id, name }) => [name.en, id]));
  const combos = seeds.flatMap((seed) => seed.items).filter(({ combo }) => combo);
  for (const { name, combo } of combos) {
    // This compares the name objects themselves, not their texts. It works because addItem spreads
    // the seed, which keeps the same name object on the item.
    const item = items.find((one) => one.name === name);
    if (!item || !combo) continue;
    item.comboSlots = combo.slots.map((slot, index) => ({
      id: item.id * 10 + index + 1,
      name: slot.name,
      optional: slot.optional,
      choiceIds: slot.choices.map((choice) => {
        const id = idsByName.get(choice.item);
        // A misspelt choice stops the whole menu from being built, at the first request for it,
        // rather than leaving a gap in the combo.
        if (!id) throw new Error(`${name.en} offers ${choice.item}, which isn't on the menu`);
        return id;
      }),
    }));
  }
}
