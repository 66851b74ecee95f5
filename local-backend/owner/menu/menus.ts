/*
 * Shows owners their menu, its items and its settings. The handlers get their menu through
 * forOwnMenu and, apart from readOwnMenu, which returns the customers' overview, add what
 * customers don't see. describeOwnItem joins active and idle variants into one list, so
 * has_variants is what tells whether they are on sale.
 */
import type { Week } from '../../directory/business';
import { describeWholeItem } from '../../menus/describeItem';
import { WEEKDAYS } from '../../menus/hours';
import { readOverview } from '../../menus/menus';
import { describeMenuSettings, describeRules, readTerms } from '../../menus/settings';
import { ok } from '../../protocol';
import { inAllLanguages } from '../../translations';
import { forOwnMenu } from './ownMenu';

/** As customers see it. */
export const readOwnMenu = forOwnMenu((menu, request, state) =>
  readOverview({ ...request, params: { businessId: String(menu.businessId) } }, state),
);

/** All that is on a menu, whole and with what is hidden. */
export const listOwnCategories = forOwnMenu((menu, _request, state) => {
  // Deleted items are left out, while hidden ones stay so that the owner can show them again.
  const items = menu.allItems.filter(({ isDeleted }) => !isDeleted);
  return ok({
    data: menu.categories.map((category) => ({
      id: category.id,
      business_id: menu.businessId,
      ...inAllLanguages('name', category.name),
      icon: category.icon ?? null,
      sub_categories: category.subCategories.map(({ id, name }) => ({
        id,
        ...inAllLanguages('name', name),
      })),
      items: items
        .filter(({ categoryId }) => categoryId === category.id)
        .map((item) => describeOwnItem(item, state)),
    })),
  });
});

export const listOwnItems = forOwnMenu((menu, { query }, state) => {
  // Without is_hidden both kinds are listed; 1 gives the hidden ones and any other value the
  // visible ones.
  const isHidden = query.has('is_hidden') ? query.get('is_hidden') === '1' : undefined;
  const items = menu.allItems.filter(
    (item) => !item.isDeleted && (isHidden === undefined || (item.isHidden ?? false) === isHidden),
  );
  // When no item fits, data is an empty object and not an empty list.
  return ok(items.length > 0 ? items.map((item) => describeOwnItem(item, state)) : {});
});

/** Variants that are kept for later show only here. */
export const describeOwnItem: typeof describeWholeItem = (item, state) => ({
  ...describeWholeItem(
    { ...item, variants: [...item.variants, ...(item.idleVariants ?? [])] },
    state,
  ),
  has_variants: item.variants.length > 0,
});

/**
 * A business that never set is_always_open counts as always open when it has neither a week nor
 * hours.
 */
export const readOwnSettings = forOwnMenu((menu, _request, state, business) => {
  const { settings } = describeMenuSettings(menu, state);
  const terms = readTerms(menu, state);
  return ok({
    settings: {
      ...settings,
      is_active: terms.isMenuActive,
      is_always_open: business.isAlwaysOpen ?? !(business.week || business.hours),
      working_hours: describeDays(terms.hours?.schedule, business.week),
      delivery_rules: describeRules(terms.deliveryRules),
    },
  });
});

/** All seven days, from Saturday on, also of somebody who never closes. */
function describeDays(
  schedule: Record<string, object> | undefined,
  week: Week | undefined,
): Record<string, object> {
  // WEEKDAYS starts with Thursday, so its first two days move to the end.
  const days = [...WEEKDAYS.slice(2), ...WEEKDAYS.slice(0, 2)];
  return Object.fromEntries(
    days.map((day) => {
      const { open, close, isClosed } = week?.[day] ?? USUAL_DAY;
      // The schedule in force wins, then the owner's saved week, then USUAL_DAY, so each day has
      // hours to edit.
      return [day, schedule?.[day] ?? { open, close, is_closed: isClosed }];
    }),
  );
}

export const USUAL_DAY = { open: '09:00', close: '22:00', isClosed: false };
