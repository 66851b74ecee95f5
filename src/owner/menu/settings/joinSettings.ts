import type { Versions } from '@/core/forms/joinChanges';
import { joinOrAsk } from '@/core/forms/joinOrAsk';
import type { MessageKey, TextLookup } from '@/i18n/i18n';

import { tidySettings, type RuleDraft, type SettingsDraft } from './settingsDraft';

/** What to save of the settings that somebody else may have saved meanwhile; see `joinOrAsk`. */
export function joinSettings({ opened, typed, now }: Versions<SettingsDraft>, text: TextLookup) {
  // What has arrived without an answer isn't taken for somebody else's.
  const tidy = tidySettings(typed);
  const [mine, theirs] = [tidy.delivery_rules, now.delivery_rules];
  const delivery_rules = describeRules(mine) === describeRules(theirs) ? mine : theirs;
  return joinOrAsk(
    { opened, typed: tidy, now: { ...now, delivery_rules } },
    {
      text,
      nameOf: (path) => nameSetting(text, path),
      wordsOf: (field, saved) =>
        field === 'delivery_rules' ? describeRules(saved.delivery_rules) : undefined,
      // The first rule that fits an order counts, so a rule says nothing without the others.
      together: [['banner'], ['delivery_rules']],
    },
  );
}

const describeRules = (rules: readonly RuleDraft[]) =>
  rules
    .map((rule) => `${rule.min_order || 0}–${rule.max_order || '∞'}: ${rule.delivery_price || 0}`)
    .join(' / ');

const LABELS: Record<string, MessageKey> = {
  open: 'menuSettings.opens',
  close: 'menuSettings.closes',
  currency: 'menuSettings.currency',
  whatsapp: 'menuSettings.whatsapp',
  banner: 'menuSettings.menuBanner',
  delivery_rules: 'menuSettings.deliveryRules',
  working_hours: 'menuSettings.workingHours',
  is_always_open: 'menuSettings.alwaysOpen',
};

/** What owners call a setting, by the names that lead to it in the form's draft: a day has two. */
export const nameSetting = (text: TextLookup, [field = '', day, part = '']: string[]) =>
  day
    ? `${text(`menuSettings.${day}` as MessageKey)} · ${text(LABELS[part]!)}`
    : text(LABELS[field]!);
