/*
 * Works out the terms on which a business takes orders and describes them, with the business
 * itself, for the app. The terms combine the opening state with a minimum and delivery rules that
 * depend on the menu's currency. They are read anew from the state at each call, and pricing a
 * basket uses the same terms, so what the menu shows is what an order is held to.
 */
import type { Business, DeliveryRule } from '../directory/business';
import { findBusiness } from '../directory/businesses';
import { bannerOf, logoOf } from '../directory/describeBusiness';
import type { State } from '../state';
import type { Menu } from './menu';

import { inAllLanguages } from '../translations';
import { CURRENCY_TERMS } from './currencies';
import { readOpenness } from './hours';

/** How often the app asks again what can be ordered. */
const REFRESH_SECONDS = 30;

/** The terms on which a business takes orders, now. */
export function readTerms({ businessId, currency }: Menu, state: State) {
  const business = findBusiness(state, businessId);
  const { minimumOrder, deliveryRules } = CURRENCY_TERMS[currency];
  // A business's own delivery rules replace those of the currency as a whole; the two lists aren't
  // merged. Even an empty list of its own counts.
  return {
    ...readOpenness(business, state),
    minimumOrder,
    deliveryRules: business.deliveryRules ?? deliveryRules,
  };
}

/**
 * Renames the fields for the app and keeps the order of the rules, which matters because a basket
 * takes the first rule that fits.
 */
export const describeRules = (rules: DeliveryRule[]) =>
  rules.map(({ minimum, maximum, price }) => ({
    min_order: minimum,
    max_order: maximum,
    delivery_price: price,
  }));

/** The parts of a menu that aren't its items. */
export function describeMenuSettings(menu: Menu, state: State) {
  const terms = readTerms(menu, state);
  const business = findBusiness(state, menu.businessId);
  const rules = describeRules(terms.deliveryRules);
  // The rules, the currency and the refresh time appear in more than one place of the answer,
  // taken from the same values so that they agree. A business counts as always open only if it has
  // no hours and is open now; without hours but closed, it doesn't. Ordering needs both an open
  // business and an active menu.
  return {
    business: describeMenuBusiness(business),
    settings: {
      currency: menu.currency,
      menu_active: terms.isMenuActive,
      is_open_now: terms.isOpen,
      is_always_open: !terms.hours && terms.isOpen,
      ordering_available: terms.isOpen && terms.isMenuActive,
      minimum_order_amount: terms.minimumOrder,
      delivery_rules: rules,
      whatsapp: business.menuWhatsapp ?? business.phone,
      menu_banner_url: business.menuBanner ?? null,
      working_hours: terms.hours?.schedule ?? null,
      today_hours: terms.hours?.text ?? null,
      next_open_at: terms.nextOpening,
      refresh_after_seconds: REFRESH_SECONDS,
    },
    delivery_rules: rules,
    menu_template: menu.template ?? 'default',
    currency: menu.currency,
  };
}

function describeMenuBusiness(business: Business) {
  const { id, slug, name, phone } = business;
  return {
    id,
    slug,
    ...inAllLanguages('name', name),
    business_type: businessTypeOf(business),
    logo: logoOf(business),
    banner: bannerOf(business),
    menu_banner_url: business.menuBanner ?? null,
    phone,
    refresh_after_seconds: REFRESH_SECONDS,
  };
}

/**
 * A business without a kind of menu counts as a market. TYPES stands further down, which works
 * because it is read only when this is called.
 */
export const businessTypeOf = ({ menu }: Business) => TYPES[menu ?? 'market'];

/**
 * The Record type makes the compiler ask for an entry here whenever a new kind of menu is added.
 */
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
