/*
 * Gathers what goes to the server about the user, the language, the time and the cart. The stores
 * and the clock are read anew on each call, and nothing is kept here between calls. One cart is
 * chosen first and then reduced to a few fields, with its business looked up in the several places
 * where a line may name it.
 */
import { useCartStore } from '@/cart/stores/useCartStore';
import { useMultiBusinessCartStore } from '@/cart/stores/useMultiBusinessCartStore';
import { readFiniteNumber } from '@/core/api/values';
import type { MenuCartLine } from '@/core/records/cartLine';
import type { SessionUser } from '@/core/session/sessionCheck';
import { commaIn } from '@/i18n/comma';
import { textIn } from '@/i18n/i18n';
import type { AppLanguage } from '@/i18n/languages';

import { idAt, textAt } from '../protocol/fields';
import { getMealPeriod } from './mealPeriods';
import { getUserDisplayName } from './userName';

/** What the server knows of the user's situation when it answers: as it is at this moment. */
export const buildRequestContext = (user: SessionUser | null, language: AppLanguage) => ({
  current_screen: 'ai_assistant',
  current_business_id: null,
  current_business_type: null,
  current_business_name: null,
  user_id: idAt(user, 'id', 'user_id', 'userId', 'data.id', 'info.id'),
  user_name: getUserDisplayName(user) || null,
  preferred_language: language,
  conversation_language: language,
  ...describeCart(getCartInUse(language)),
  city: null,
  ...buildAssistantTimeContext(new Date()),
  device_locale: language,
});

/**
 * All local fields come from the same moment, so the hour and the meal period agree. The sign of
 * the offset is turned because the platform counts minutes from local time to UTC: three hours
 * ahead of UTC gives -180 there and 180 here.
 */
export const buildAssistantTimeContext = (now: Date) => ({
  local_datetime: now.toISOString(),
  timezone: new Intl.DateTimeFormat().resolvedOptions().timeZone || null,
  utc_offset_minutes: -now.getTimezoneOffset(),
  local_hour: now.getHours(),
  local_weekday: now.getDay(),
  meal_period: getMealPeriod(now.getHours()).name,
});

interface CartInUse {
  lines: MenuCartLine[];
  businessId: string | null;
  /** All of those whose it is, when they are several. */
  owners?: string;
}

/** The cart that the next item goes into: the basket of several businesses while it holds anything. */
function getCartInUse(language: AppLanguage): CartInUse {
  // Reads the store once without subscribing, so this can run outside of a component.
  const { groups } = useMultiBusinessCartStore.getState();
  if (groups.length) {
    // A group without a name of its own takes the first one found in its lines, and is left
    // undefined if they have none.
    const names = groups.map(
      ({ businessName, items }) => businessName || namesIn(items, BUSINESS_NAMES)[0],
    );
    // The lines are those of all groups, but the id is that of the first group alone.
    return {
      lines: groups.flatMap(({ items }) => items),
      businessId: groups[0]!.businessId,
      // One of two names would stand for both.
      owners: names.every(Boolean)
        ? names.join(`${commaIn(language)} `)
        : textIn(language)('multiBusiness.restaurants', undefined, { count: names.length }),
    };
  }
  // No owners are given here, so describeCart looks for the name in the lines.
  const { items, businessId } = useCartStore.getState();
  return { lines: items, businessId };
}

/**
 * The count covers every line and the preview only the first five. Type and name are each the
 * first one found in any line, so they may come from different lines.
 */
export const describeCart = ({ lines, businessId, owners }: CartInUse) => ({
  cart_business_id: businessId,
  cart_business_type: namesIn(lines, BUSINESS_TYPES)[0] ?? null,
  cart_business_name: owners ?? namesIn(lines, BUSINESS_NAMES)[0] ?? null,
  cart_item_count: lines.reduce((count, line) => count + quantityOf(line), 0),
  cart_items_preview: lines.slice(0, 5).map((line) => ({
    id: idAt(line, 'item_id', 'id', 'menu_item_id'),
    name: textAt(line, 'name', 'title', 'item_name'),
    quantity: quantityOf(line),
    business_id: idAt(line, 'businessId', 'business_id', 'business.id'),
    category: textAt(line, 'category_name', 'categoryName', 'category.name'),
  })),
});

/** Lines that older versions of the app kept name their business in other places. */
const BUSINESS_TYPES = [
  'business_type',
  'businessType',
  'business.type',
  'business.sector',
  'business.category',
  'category_type',
  'categoryType',
];
const BUSINESS_NAMES = [
  'business_name',
  'businessName',
  'business.name',
  'restaurant_name',
  'store_name',
];

/**
 * Lines that name nothing are dropped, so the first entry is the first name found and not
 * necessarily that of the first line.
 */
const namesIn = (lines: MenuCartLine[], places: string[]) =>
  lines.map((line) => textAt(line, ...places)).filter(Boolean);

/**
 * A quantity of 0, or one that cannot be read, counts as one piece.
 */
const quantityOf = (line: MenuCartLine) => readFiniteNumber(line.qty) || 1;
