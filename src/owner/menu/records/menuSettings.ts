import { getMenuCurrency } from '@/catalogue/items/prices';
import {
  firstText,
  isPresent,
  isRecord,
  readEach,
  readRecord,
  readWord,
  valueAt,
} from '@/core/api/values';
import { readFlag } from '@/core/records/explicitFlags';
import type { ServerRecord } from '@/core/records/serverRecord';

import { MENU_WEEK_DAYS, type OpenDay, type OwnSettings } from './ownMenu';

export const DEFAULT_HOURS = { open: '09:00', close: '22:00', is_closed: false };
export const DEFAULT_RULE = { min_order: 0, max_order: null, delivery_price: 0 };

const STORED = ['currency', 'whatsapp', 'is_active', 'working_hours', 'delivery_rules'];
const SETTINGS = ['settings', 'setting', 'menu_settings', 'menu_setting'];
const IN_BUSINESS = ['business.settings', 'business.menu_settings'];
const PLACES = [...SETTINGS, ...IN_BUSINESS];

/** The settings in the answer to a request for them, wherever they stand; empty without any. */
export function getMenuSettingsPayload(body: unknown): ServerRecord {
  const places = [...PLACES, ...PLACES.map((path) => `data.${path}`)];
  const data = isRecord(body) && body.data ? body.data : {};
  const found = [...places.map((path) => valueAt(body, path)), data, body].filter(isRecord);
  return found.find(({ currency }) => currency) ?? found[0] ?? {};
}

export const readOwnSettings = (settings: ServerRecord, menu: unknown): OwnSettings => ({
  are_stored: STORED.some((name) => isPresent(settings[name])) && areReadable(settings),
  currency: getMenuCurrency(settings.currency ? { settings } : menu),
  whatsapp: readWord(settings.whatsapp),
  is_active: readFlag(settings.is_active) ?? true,
  is_always_open: readFlag(settings.is_always_open) ?? false,
  working_hours: readWeek(settings.working_hours),
  delivery_rules: readRules(settings.delivery_rules),
});

function areReadable({ delivery_rules, working_hours }: ServerRecord) {
  const week = parsed(working_hours ?? {});
  const isWeek = isRecord(week)
    ? Object.values(week).every(isRecord)
    : // As some servers write an empty record.
      Array.isArray(week) && !week.length;
  return isWeek && Array.isArray(parsed(delivery_rules ?? []));
}

/** A day that the server doesn't know is shown, and then saved, as it usually is. */
function readWeek(hours: unknown): OpenDay[] {
  const week = readRecord(parsed(hours));
  return MENU_WEEK_DAYS.map((name) => {
    const { open, close, is_closed, ...rest } = readRecord(week[name]);
    return {
      name,
      // Some servers add the seconds.
      open: firstText(open).slice(0, 5) || DEFAULT_HOURS.open,
      close: firstText(close).slice(0, 5) || DEFAULT_HOURS.close,
      is_closed: readFlag(is_closed) ?? false,
      rest,
    };
  });
}

function readRules(rules: unknown): ServerRecord[] {
  const list = readEach(parsed(rules), (rule) => rule);
  return list.length ? list : [DEFAULT_RULE];
}

/** Some servers send lists and records as they were sent to them: as JSON text. */
function parsed(value: unknown): unknown {
  if (typeof value !== 'string') return value;
  try {
    return JSON.parse(value);
  } catch {
    return undefined;
  }
}
