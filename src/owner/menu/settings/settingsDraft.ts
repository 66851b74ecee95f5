import type { Id, ServerRecord } from '@/core/records/serverRecord';
import { normalizeDigits } from '@/i18n/digits';
import type { TextLookup } from '@/i18n/i18n';
import type { Currency } from '@/i18n/money';
import type { useHeldForm } from '@/kit/useForm';
import { appendFile } from '@/platform/formFile';
import type { PickedMedia } from '@/platform/pickedMedia';

import { DEFAULT_HOURS, DEFAULT_RULE } from '../records/menuSettings';
import type { OpenDay, OwnSettings } from '../records/ownMenu';
import { readTypedPrice } from '../records/typedAmount';
import { makeClientId } from '../variants/variantDraft';

/** The settings in their form, with amounts and times as they were typed. */
export interface SettingsDraft extends Omit<OwnSettings, 'delivery_rules'> {
  delivery_rules: RuleDraft[];
  /** The address of the one that was made for the menu, or a picture that takes its place. */
  banner: string | PickedMedia | null;
}

export type SettingsForm = Omit<ReturnType<typeof useHeldForm<SettingsDraft, string>>, 'scroller'>;

export interface RuleDraft {
  client_id: string;
  min_order: string;
  max_order: string;
  delivery_price: string;
  /** As the server sent it, and in which currency. What nobody touches goes back like that. */
  stored: ServerRecord;
  currency?: Currency;
}

export const RULE_FIELDS = ['min_order', 'max_order', 'delivery_price'] as const;

export const settingsDraftOf = (settings: OwnSettings, banner: string | null): SettingsDraft => ({
  ...settings,
  delivery_rules: settings.delivery_rules.map((rule, i) =>
    ruleDraftOf(rule, `rule-${i}`, settings.currency),
  ),
  banner,
});

export const newRule = () => ruleDraftOf(DEFAULT_RULE, makeClientId('rule'));

const ruleDraftOf = (stored: ServerRecord, client_id: string, currency?: Currency): RuleDraft => ({
  client_id,
  min_order: storedText(stored.min_order),
  max_order: storedText(stored.max_order),
  delivery_price: storedText(stored.delivery_price),
  stored,
  currency,
});

const storedText = (amount: unknown) => {
  if (amount === null || amount === undefined || amount === '') return '';
  return String(Number.isFinite(Number(amount)) ? Number(amount) : amount);
};

/** An amount of a rule, in the currency that the menu shall have; see `readTypedPrice`. */
export const readRuleAmount = (
  rule: RuleDraft,
  field: (typeof RULE_FIELDS)[number],
  currency: Currency,
) =>
  readTypedPrice(
    rule[field],
    currency,
    rule.currency === currency ? storedText(rule.stored[field]) : undefined,
  );

const TIME = /^([01]?\d|2[0-3]):[0-5]\d$/;

const isTime = (typed: string) => TIME.test(normalizeDigits(typed).trim());

/** What can't be read, by the names that lead to it: "working_hours.friday.open". */
export const checkSettings =
  (text: TextLookup) =>
  ({ working_hours, delivery_rules, is_always_open, currency }: SettingsDraft) => {
    const errors: Record<string, string> = {};
    for (const day of is_always_open ? [] : working_hours) {
      for (const field of day.is_closed ? [] : (['open', 'close'] as const)) {
        if (isTime(day[field])) continue;
        errors[`working_hours.${day.name}.${field}`] = text('menuSettings.wrongTime');
      }
    }
    for (const rule of delivery_rules) {
      for (const field of RULE_FIELDS) {
        if (!Number.isNaN(readRuleAmount(rule, field, currency))) continue;
        errors[`delivery_rules.${rule.client_id}.${field}`] = text('menuSettings.wrongAmount');
      }
    }
    return errors;
  };

export function writeSettings(draft: SettingsDraft, businessId: Id) {
  const { currency, whatsapp, is_active, is_always_open } = draft;
  return {
    currency,
    // No chat opens with a number in Arabic digits.
    whatsapp: normalizeDigits(whatsapp),
    is_active,
    is_always_open,
    working_hours: Object.fromEntries(draft.working_hours.map((day) => [day.name, writeDay(day)])),
    delivery_rules: draft.delivery_rules.map((rule) => writeRule(rule, currency)),
    business_id: businessId,
  };
}

const writeDay = ({ open, close, is_closed, rest }: OpenDay) => ({
  ...rest,
  open: writeTime(open, DEFAULT_HOURS.open),
  close: writeTime(close, DEFAULT_HOURS.close),
  is_closed,
});

/** The times of a day that is closed aren't seen, so nobody could mend them. */
const writeTime = (typed: string, usual: string) =>
  isTime(typed) ? normalizeDigits(typed).trim().padStart(5, '0') : usual;

function writeRule(rule: RuleDraft, currency: Currency): ServerRecord {
  const edited = RULE_FIELDS.filter((field) => rule[field] !== storedText(rule.stored[field]));
  return {
    ...rule.stored,
    ...Object.fromEntries(edited.map((field) => [field, readRuleAmount(rule, field, currency)])),
  };
}

export const isPicked = (banner: SettingsDraft['banner']): banner is PickedMedia =>
  !!banner && typeof banner === 'object';

/** For a new banner, or the end of one. */
export function writeSettingsForm(draft: SettingsDraft, businessId: Id) {
  const { currency, whatsapp, is_always_open, is_active, ...rest } = writeSettings(
    draft,
    businessId,
  );
  const form = new FormData();
  form.append('business_id', String(businessId));
  form.append('currency', currency);
  form.append('whatsapp', whatsapp);
  form.append('is_always_open', is_always_open ? '1' : '0');
  form.append('is_active', is_active ? '1' : '0');
  form.append('delivery_rules', JSON.stringify(rest.delivery_rules));
  form.append('working_hours', JSON.stringify(rest.working_hours));
  form.append('_method', 'PUT');
  const { banner } = draft;
  if (isPicked(banner)) appendFile(form, 'menu_banner', banner, `menu-banner-${Date.now()}.jpg`);
  if (!banner) {
    form.append('remove_menu_banner', '1');
    form.append('remove_banner', '1');
  }
  return form;
}
