import { coverOf } from '../data/covers';
import type { Business } from '../directory/business';
import { findBusiness } from '../directory/businesses';
import type { State } from '../state';
import type { Menu } from './menu';

import { inAllLanguages } from '../translations';
import { readOpenness } from './hours';

interface DeliveryRule {
  min_order: number;
  max_order: number | null;
  delivery_price: number;
}

const RULES: Record<Menu['currency'], DeliveryRule[]> = {
  IQD: [
    { min_order: 0, max_order: 14_999, delivery_price: 2000 },
    { min_order: 15_000, max_order: 39_999, delivery_price: 1000 },
    { min_order: 40_000, max_order: null, delivery_price: 0 },
  ],
  USD: [
    { min_order: 0, max_order: 49.99, delivery_price: 2.5 },
    { min_order: 50, max_order: null, delivery_price: 0 },
  ],
};
const MINIMUM_ORDER = { IQD: 3000, USD: 5 };
/** How often the app asks again what can be ordered. */
const REFRESH_SECONDS = 30;

/** The terms on which a business takes orders, now. */
export function readTerms({ businessId, currency }: Menu, state: State) {
  return {
    ...readOpenness(findBusiness(state, businessId), state),
    minimumOrder: MINIMUM_ORDER[currency],
    deliveryRules: RULES[currency],
  };
}

/** The parts of a menu that aren't its items. */
export function describeMenuSettings(menu: Menu, state: State) {
  const terms = readTerms(menu, state);
  return {
    business: describeMenuBusiness(findBusiness(state, menu.businessId)),
    settings: {
      currency: menu.currency,
      menu_active: terms.isMenuActive,
      is_open_now: terms.isOpen,
      is_always_open: !terms.hours && terms.isOpen,
      ordering_available: terms.isOpen && terms.isMenuActive,
      minimum_order_amount: terms.minimumOrder,
      delivery_rules: terms.deliveryRules,
      working_hours: terms.hours?.schedule ?? null,
      today_hours: terms.hours?.text ?? null,
      next_open_at: terms.nextOpening,
      refresh_after_seconds: REFRESH_SECONDS,
    },
    delivery_rules: terms.deliveryRules,
    menu_template: menu.template ?? 'default',
    currency: menu.currency,
  };
}

function describeMenuBusiness(business: Business) {
  const { id, slug, name, menu, picture, phone } = business;
  return {
    id,
    slug,
    ...inAllLanguages('name', name),
    business_type: TYPES[menu ?? 'market'],
    logo: `pictures/logo/${picture}.svg`,
    banner: `pictures/banner/${coverOf(business)}.svg`,
    phone,
    refresh_after_seconds: REFRESH_SECONDS,
  };
}

const TYPES: Record<NonNullable<Business['menu']>, string> = {
  grill: 'restaurant',
  fishGrill: 'restaurant',
  burgers: 'restaurant',
  pizzas: 'restaurant',
  coffeeHouse: 'cafe',
  teaHouse: 'cafe',
  sweets: 'sweets',
  nuts: 'sweets',
  cornerShop: 'market',
  market: 'market',
  hypermarket: 'market',
  bakery: 'bakery',
  healthy: 'restaurant',
  smokers: 'smokers',
  womenswear: 'fashion',
  menswear: 'fashion',
  pharmacy: 'pharmacy',
  cosmetics: 'cosmetics',
  pets: 'pet shop',
  flowers: 'flowers',
  electronics: 'electronics',
};
