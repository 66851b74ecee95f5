import type { MessageKey, TextLookup } from '@/i18n/i18n';

import type { Versions } from '../../joinChanges';
import { joinOrAsk } from '../../joinOrAsk';
import { tidyAmount } from '../records/typedAmount';
import { RULE_FIELDS, type RuleDraft, type SettingsDraft } from './settingsDraft';

/** What to save of the settings that somebody else may have saved meanwhile; see `joinOrAsk`. */
export function joinSettings({ opened, typed, now }: Versions<SettingsDraft>, text: TextLookup) {
  const [mine, theirs] = [typed.delivery_rules, now.delivery_rules];
  // A save whose answer got lost has brought them already. Only this phone's names for them differ.
  const delivery_rules = describeRules(mine) === describeRules(theirs) ? mine : theirs;
  return joinOrAsk(
    { opened, typed, now: { ...now, delivery_rules } },
    {
      text,
      nameOf: (path) => nameSetting(text, path),
      wordsOf: ({ path: [field], theirs: value }) =>
        field === 'delivery_rules' ? describeRules((value as RuleDraft[][][]).flat(2)) : '',
      // The first rule that fits an order counts, so a rule says nothing without the others.
      together: [['banner', 'pickedBanner', 'bannerRemoved'], ['delivery_rules']],
    },
  );
}

const describeRules = (rules: readonly RuleDraft[]) =>
  rules
    .map((rule) => {
      const [from, to, price] = RULE_FIELDS.map((field) => tidyAmount(rule[field]));
      return `${from || 0}–${to || '∞'}: ${price || 0}`;
    })
    .join(' / ');

const LABELS: Record<string, MessageKey> = {
  open: 'menuSettings.opens',
  close: 'menuSettings.closes',
  currency: 'menuSettings.currency',
  whatsapp: 'menuSettings.whatsapp',
  banner: 'menuSettings.menuBanner',
  delivery_rules: 'menuSettings.deliveryRules',
};

/** What owners call a setting, by the names that lead to it in the form's draft: a day has two. */
const nameSetting = (text: TextLookup, [field = '', day, part = '']: string[]) =>
  day
    ? `${text(`menuSettings.${day}` as MessageKey)} · ${text(LABELS[part]!)}`
    : text(LABELS[field]!);
