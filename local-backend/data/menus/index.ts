/*
 * Maps each kind of business to a function that returns its menu. Most entries hand out an object
 * that was built on import, while the three groceries are put together anew at each call, since
 * nothing is kept here. The record type demands an entry for each kind, so a new kind won't
 * compile without a menu.
 */
import type { MenuKind } from '../../directory/business';
import { coffeeHouse, teaHouse } from './cafes';
import { cosmetics, pets, pharmacy } from './care';
import { menswear, womenswear } from './fashion';
import { burgers, pizzas } from './fastFood';
import { electronics, flowers } from './gifts';
import { fishGrill, grill } from './grill';
import { grocery } from './grocery';
import { bakery, healthy, smokers } from './healthy';
import type { MenuSeed } from './seed';
import { nuts, sweets } from './sweets';

/** What the businesses sell. A menu is put together when somebody first opens it. */
export const menuSeeds: Record<MenuKind, () => MenuSeed> = {
  grill: () => grill,
  fishGrill: () => fishGrill,
  burgers: () => burgers,
  pizzas: () => pizzas,
  coffeeHouse: () => coffeeHouse,
  teaHouse: () => teaHouse,
  sweets: () => sweets,
  nuts: () => nuts,
  // Ends within the first round of 312 offers, so packed goods come in one brand each and the last
  // few goods are left out.
  cornerShop: () => grocery(300),
  // Runs into the eighth round of brands: seven rounds give 1800.
  market: () => grocery(2000),
  // Reaches the twelfth round, still below the 3536 that the goods and brands can give.
  hypermarket: () => grocery(3000),
  bakery: () => bakery,
  healthy: () => healthy,
  smokers: () => smokers,
  womenswear,
  menswear,
  pharmacy: () => pharmacy,
  cosmetics: () => cosmetics,
  pets: () => pets,
  flowers: () => flowers,
  electronics: () => electronics,
};
