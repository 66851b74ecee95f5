/*
 * Chooses the pictures that stand for a business, from fixed lists of subjects. A business with a
 * menu is looked up by the kind of menu, any other by its first category, and the list is then
 * shuffled with the slug as the seed. Cover and photos both start from that same shuffled list, so
 * the three things on the cover are also the first three photos.
 */
import { BEAUTY_SALON, CAR_CARE, CLINIC, GYM } from './categories';
import { createChance } from '../random';
import type { Business, MenuKind } from '../directory/business';

/** The same for those who sell nothing from a menu, by their first category. */
const WITHOUT_MENU: Record<number, string[]> = {
  [BEAUTY_SALON]: ['scissors', 'nail-polish', 'lipstick', 'shower', 'lotion-bottle'],
  [CLINIC]: ['tooth', 'toothbrush', 'stethoscope'],
  [CAR_CARE]: ['automobile', 'bucket', 'wrench', 'sponge'],
  [GYM]: ['running-shoe', 'droplet', 't-shirt'],
};

/** What stands on the cover of a business, by what it sells, in the short form that `pictures` reads. */
const SHOWN: Record<MenuKind, [string, ...string[]]> = {
  grill: [
    'plate_kebab_bread_tomato_onion',
    'plate_tikka_rice_salad',
    'plate_chicken-tikka_saffron-rice',
    'bowl_lentils',
    'tray_dolma',
    'plate_wings_garlic',
  ],
  fishGrill: ['tray_fish_onion_lemon', 'plate_fish_rice_lemon', 'plate_salad', 'bowl_hummus'],
  burgers: ['board_hamburger_french-fries', 'hamburger', 'stuffed-flatbread', 'french-fries'],
  pizzas: [
    'pizza_basil',
    'pizza_pepperoni_olives',
    'pizza_peppers_mushrooms_tomatoes',
    'pizza_beef_onions_peppers',
  ],
  coffeeHouse: ['cup_latte', 'cup_turkish', 'plate_cookies', 'cup_matcha', 'cup_mocha'],
  teaHouse: ['cup_tea', 'plate_cookies', 'cup_saffron', 'cup_green-tea'],
  sweets: ['tray_baklava', 'tray_kunafa', 'tray_basbousa', 'plate_turkish-delight'],
  nuts: ['bowl_pistachios', 'bowl_walnuts', 'bowl_almonds', 'bowl_apricots', 'bowl_raisins'],
  cornerShop: ['heap_tomato', 'heap_lemon', 'heap_red-apple', 'carton_cow-face_2f78bf_Arin'],
  market: ['basket', 'heap_red-apple', 'carton_cow-face_2f78bf_Arin', 'can_tomato_b3402f_Zagros'],
  hypermarket: ['shopping-cart', 'heap_grapes', 'bottle_olive_3f8f3a_Baraka', 'heap_tomato'],
  bakery: ['heap_baguette-bread', 'bread', 'heap_flatbread', 'croissant'],
  healthy: [
    'bowl_salad_egg_cucumber',
    'bowl_chicken-tikka_rice_greens',
    'plate_lentils_greens_lemon',
  ],
  smokers: ['amphora', 'fire', 'box_coconut_3d3a40_Dukhan'],
  womenswear: [
    'dress_c2405f_flowers',
    'gown_8b5cc7_plain',
    'abaya_22222a_plain',
    'blouse_ec8fb5_dots',
  ],
  menswear: [
    'suit_1e3a8a_plain',
    'shirt_3b82f6_stripes',
    'jacket_92400e_plain',
    'hoodie_6b7280_plain',
  ],
  pharmacy: ['box_pill_2f86cf_Shifa', 'stethoscope', 'bottle_herb_6b8e3d_Kani', 'thermometer'],
  cosmetics: [
    'flacon_rose_c2405f_Hawraman',
    'lipstick',
    'nail-polish',
    'pump_chestnut_b9772f_Nergiz',
  ],
  pets: ['bag_fish_2f86cf_Pishi', 'cat-face', 'dog-face', 'parrot'],
  flowers: ['bouquet', 'heap_tulip', 'heap_rose', 'potted-plant'],
  electronics: ['mobile-phone', 'headphone', 'laptop', 'camera-with-flash'],
};

/** Three things that a business sells, beside each other; the same three each time. */
export function coverOf(business: Business): string {
  const shown = shownBy(business);
  // Only a business without a menu can come out empty here, since the type of `SHOWN` demands at
  // least one subject for each kind of menu.
  return shown.length > 0 ? shown.slice(0, 3).join('~') : business.picture;
}

/** Photos beside the cover, of one thing each. */
export function photosOf(business: Business): string[] {
  // The cut at five matters for a long list: a grill has six subjects, so one of them stays out,
  // and the slug decides which.
  const shown = shownBy(business);
  return business.menu ? shown.slice(0, 5) : shown;
}

function shownBy({ slug, menu, categoryIds }: Business): string[] {
  // A business without any category looks under 0, which is no category's id, and so gets an empty
  // list.
  const subjects = menu ? SHOWN[menu] : (WITHOUT_MENU[categoryIds[0] ?? 0] ?? []);
  // A new generator for each call, because one kept between calls would give the cover and the
  // photos different orders.
  const { between } = createChance(slug);
  // Every subject draws its number once, before the sort. Drawing inside the comparison would give
  // contradictory answers for the same pair.
  return subjects
    .map((subject) => ({ subject, order: between(0, 1) }))
    .sort((one, other) => one.order - other.order)
    .map(({ subject }) => subject);
}
