import { toInstant } from '@/catalogue/items/fields';
import { formatMenuPrice, roundMenuAmount } from '@/catalogue/items/prices';
import { isRecord } from '@/core/api/records';
import type { MenuSettings } from '@/core/records/menuOverview';
import type { ServerRecord } from '@/core/records/serverRecord';
import { formatDayAndTime } from '@/i18n/dates';
import type { TextLookup } from '@/i18n/i18n';
import { config, ZEZ_COLORS } from '@/kit/theme';

type Settings = MenuSettings | null | undefined;

/** The menu's settings, or a refusal laid over them. */
type Source = ServerRecord | null | undefined;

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
export function getOrderingBlockedReason(settings: Settings, subtotal: number) {
  const open =
    settings?.ordering_available ?? settings?.is_open_now ?? settings?.is_always_open ?? true;
  if (!open) return 'closed';
  return subtotal < getMinimumOrderAmount(settings) ? 'minimum' : null;
}

/** The menu's own minimum, else where its delivery begins; 0 when any order will do. */
export function getMinimumOrderAmount(settings: Settings) {
  const minimum = Number(settings?.minimum_order_amount);
  if (Number.isFinite(minimum) && minimum > 0) return minimum;
  const rules = Array.isArray(settings?.delivery_rules) ? settings.delivery_rules : [];
  const starts = rules.map((rule) => Number(rule.min_order ?? 0)).filter(Number.isFinite);
  return starts.length ? Math.max(0, Math.min(...starts)) : 0;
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
export function getBackendRestrictionSource(refusal: unknown, settings: Settings): ServerRecord {
  const body = isRecord(refusal) ? refusal : {};
  return {
    ...settings,
    ...body,
    current_day_hours: body.current_day_hours || body.today_hours || settings?.current_day_hours,
    today_hours: body.today_hours || body.current_day_hours || settings?.today_hours,
  };
}

/** Explains a restriction out of the menu's settings, or of the server's refusal. */
export function getOrderRestrictionDetails(
  reason: unknown,
  source: Source,
  subtotal: number,
  currency: string,
  text: TextLookup,
  language = 'en',
): OrderRestriction {
  const type = normalizeRestrictionReason(reason);
  const details =
    type === 'closed'
      ? explainClosed(source, text, language)
      : type === 'minimum'
        ? explainMinimum(source, subtotal, currency, text)
        : null;
  if (!details) return { type, title: '', body: '', infoRows: [], message: '' };
  const rows = details.infoRows.map(({ label, value }) => `${label}: ${value}`);
  return { type, ...details, message: [details.body, ...rows].join(' ') };
}

export const getOrderRestrictionMessage = (
  ...restriction: Parameters<typeof getOrderRestrictionDetails>
) => getOrderRestrictionDetails(...restriction).message;

function explainClosed(source: Source, text: TextLookup, language: string) {
  const hours = source?.current_day_hours || source?.today_hours;
  const opens = formatNextOpenAt(source?.next_open_at, language);
  return {
    title: text('menuPage.businessClosedTitle'),
    body: text('menuPage.businessClosedBody'),
    infoRows: [
      ...(hours ? [{ label: text('menuPage.openTodayLabel'), value: String(hours) }] : []),
      ...(opens ? [{ label: text('menuPage.opensAgainLabel'), value: opens }] : []),
    ],
    icon: 'ion:storefront-outline',
    accent: ZEZ_COLORS.danger,
    surface: config.colors.dangerSoft,
  };
}

function explainMinimum(source: Source, subtotal: number, currency: string, text: TextLookup) {
  const wanted = getMinimumOrderAmount(source);
  const reached = Number(source?.current_order_amount ?? subtotal) || 0;
  const current = formatMenuPrice(reached, currency);
  const minimum = formatMenuPrice(wanted, currency);
  const remaining = formatMenuPrice(roundMenuAmount(Math.max(0, wanted - reached)), currency);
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
    surface: '#FFFBEB',
  };
}

export function formatNextOpenAt(value: unknown, language = 'en') {
  const instant = toInstant(value);
  return instant === null ? '' : formatDayAndTime(new Date(instant), language);
}
