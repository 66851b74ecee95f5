import { roundMenuAmount } from '@/catalogue/items/prices';
import { readMenuSettings } from '@/catalogue/menus/readMenuSettings';
import { readRecord, sourceOf } from '@/core/api/values';
import { toInstant } from '@/core/records/instant';
import type { MenuSettings } from '@/core/records/menuOverview';
import { BAGHDAD } from '@/i18n/clocks';
import { formatDayAndTime } from '@/i18n/dates';
import type { TextLookup } from '@/i18n/i18n';
import { type Currency, formatMoney } from '@/i18n/money';
import { config, ZEZ_COLORS } from '@/kit/theme';

/** The menu's settings, or a refusal laid over them. */
type Terms = MenuSettings | null | undefined;

/** Why a business takes no order, as the customer reads it. Without a message there is nothing to say. */
export interface OrderRestriction {
  type: string;
  title: string;
  body: string;
  infoRows: { label: string; value: string }[];
  /** All of it in one line. */
  message: string;
  icon?: string;
  accent?: string;
  surface?: string;
}

/** What stands in the way of an order now: "closed", "minimum", or nothing. */
export function getOrderingBlockedReason(terms: Terms, subtotal: number) {
  if (terms && !terms.takes_orders) return 'closed';
  return subtotal < (terms?.minimum_order_amount ?? 0) ? 'minimum' : null;
}

/** The codes with which the server refuses an order for the same reasons. */
const REASONS: Record<string, 'closed' | 'minimum'> = {
  business_closed: 'closed',
  menu_inactive: 'closed',
  minimum_order_not_met: 'minimum',
};

export const isKnownOrderRestrictionCode = (code: unknown) =>
  Object.hasOwn(REASONS, String(code ?? ''));

export const normalizeRestrictionReason = (reason: unknown) =>
  isKnownOrderRestrictionCode(reason) ? REASONS[String(reason)]! : String(reason ?? '');

/** What a refusal says holds over the menu's settings. */
export function getBackendRestrictionSource(refusal: unknown, terms: Terms) {
  const body = readRecord(refusal);
  const hours = body.current_day_hours || body.today_hours || terms?.today_hours;
  return readMenuSettings({ ...sourceOf(terms), ...body, current_day_hours: hours });
}

/** Explains a restriction out of the menu's settings, or of the server's refusal. */
export function getOrderRestrictionDetails(
  reason: unknown,
  terms: Terms,
  subtotal: number,
  currency: Currency,
  text: TextLookup,
  language = 'en',
): OrderRestriction {
  const type = normalizeRestrictionReason(reason);
  const details =
    type === 'closed'
      ? explainClosed(terms, text, language)
      : type === 'minimum'
        ? explainMinimum(terms, subtotal, currency, text)
        : null;
  if (!details) return { type, title: '', body: '', infoRows: [], message: '' };
  const rows = details.infoRows.map(({ label, value }) => `${label}: ${value}`);
  return { type, ...details, message: [details.body, ...rows].join(' ') };
}

function explainClosed(terms: Terms, text: TextLookup, language: string) {
  const hours = terms?.today_hours;
  const opens = formatNextOpenAt(terms?.next_open_at, language);
  return {
    title: text('menuPage.businessClosedTitle'),
    body: text('menuPage.businessClosedBody'),
    infoRows: [
      ...(hours ? [{ label: text('menuPage.openTodayLabel'), value: hours }] : []),
      ...(opens ? [{ label: text('menuPage.opensAgainLabel'), value: opens }] : []),
    ],
    icon: 'ion:storefront-outline',
    accent: ZEZ_COLORS.danger,
    surface: config.colors.dangerSoft,
  };
}

function explainMinimum(terms: Terms, subtotal: number, currency: Currency, text: TextLookup) {
  const wanted = terms?.minimum_order_amount ?? 0;
  const reached = terms?.current_order_amount ?? subtotal;
  const current = formatMoney(reached, currency);
  const minimum = formatMoney(wanted, currency);
  const remaining = formatMoney(roundMenuAmount(Math.max(0, wanted - reached)), currency);
  return {
    title: text('menuPage.minimumOrderTitle'),
    body: text('menuPage.minimumOrderBody', '', { minimum, remaining }),
    infoRows: [
      { label: text('menuPage.currentOrderLabel'), value: current },
      { label: text('menuPage.minimumOrderLabel'), value: minimum },
      { label: text('menuPage.remainingOrderLabel'), value: remaining },
    ],
    icon: 'ion:cart-outline',
    accent: config.colors.warning,
    surface: config.colors.warningSoft,
  };
}

export const formatNextOpenAt = (value: unknown, language = 'en') =>
  formatDayAndTime(toInstant(value), language, BAGHDAD);

// No screen calls what follows yet.

export const getOrderRestrictionMessage = (
  ...restriction: Parameters<typeof getOrderRestrictionDetails>
) => getOrderRestrictionDetails(...restriction).message;
