/*
 * Turns the server's answer for a menu into the record that the menu's screen works with. The
 * business and the settings are first checked to be records and become null otherwise, and the
 * parts read from them follow suit. Reading goes through perRecord, so the same answer object
 * gives the same result object, and useMenuOverview can hand the reader to its query as select.
 * The refresh period travels along in the result and sets how often that hook polls.
 */
import { firstText, isRecord, readEach, valueAt } from '@/core/api/values';
import { isForSmokers } from '@/core/records/categoryKey';
import { isSet } from '@/core/records/explicitFlags';
import type { MenuOverview } from '@/core/records/menuOverview';
import { perRecord } from '@/core/records/perRecord';
import { readLocalized } from '@/core/records/readLocalized';
import type { ServerRecord } from '@/core/records/serverRecord';

import { readMenuCategory } from '../categories/readMenuCategory';
import { findFeaturedCombo } from '../combos/findFeaturedCombo';
import { getCompactMenuHoursText, getCompactMenuStatusTone } from '../hours/availabilityTexts';
import { getName } from '../items/itemNames';
import { getMenuCurrency } from '../items/prices';
import { readDeliveryRules } from './deliveryRules';
import { readMenuSettings } from './readMenuSettings';

/** Reads the answer that a menu's screen begins with. What didn't change in it stays the same record. */
export const readMenuOverview = perRecord((menu: ServerRecord): MenuOverview => {
  const business = isRecord(menu.business) ? menu.business : null;
  const settings = isRecord(menu.settings) ? menu.settings : null;
  // Settings can be null here, and taking fields out of null would throw. The empty record leaves
  // both flags undefined instead.
  const { is_always_open, is_open_now } = settings ?? {};
  // Read before the result is put together, because the featured combo is looked up in these very
  // records.
  const categories = readEach(menu.categories, readMenuCategory);
  // Delivery rules at the top of the answer win over those in the settings. Only null or a missing
  // field falls through, so an empty list at the top stays empty.
  return {
    business: business && {
      source: business,
      name: readLocalized((language) => getName(business, language)),
      plain_name: firstText(business.name),
    },
    settings: settings && readMenuSettings(settings),
    currency: getMenuCurrency(menu),
    delivery_rules: readDeliveryRules(
      menu.delivery_rules ?? valueAt(settings, 'delivery_rules') ?? [],
    ),
    is_fashion: menu.menu_template === 'fashion_catalog',
    is_for_smokers: isForSmokers(KINDS.map((place) => valueAt(business, place))),
    categories,
    featured_combo: findFeaturedCombo(categories, menu.featured_combos),
    hours: getCompactMenuHoursText(settings, business),
    status: settings && getCompactMenuStatusTone(settings, business, is_always_open, is_open_now),
    is_always_open: isSet(is_always_open),
    refresh_after: getMenuRefreshPeriod(menu),
  };
});

/** Where it says what kind of business it is. */
const KINDS = ['business_type', 'category', 'category.slug', 'category.name'];

/** In seconds, as the menu or the business wishes. */
export function getMenuRefreshPeriod({ settings, business }: ServerRecord) {
  // The order matters: the wish of the menu's settings is looked at before that of the business.
  const wishes = [settings, business].map((one) => valueAt(one, 'refresh_after_seconds'));
  // The first wish that isn't empty or 0 counts, even when it is no number: then 30 applies and
  // the business isn't asked. The result stays within 15 to 60.
  return Math.min(60, Math.max(15, Number(wishes.find(Boolean)) || 30));
}
