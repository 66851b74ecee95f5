/*
 * Follows settings from the stored record to the draft, through the checks, and on to the body
 * that is sent. The shared `draft` is in dollars, with Monday closed and one delivery rule; the
 * tests change copies of it.
 */
import { textIn } from '@/i18n/i18n';

import { readOwnSettings } from '../records/menuSettings';
import {
  checkSettings,
  newRule,
  settingsDraftOf,
  writeSettings,
  type RuleDraft,
  type SettingsDraft,
} from './settingsDraft';

/**
 * The currency in small letters has to come out as "USD". `note` and the rule's `id` have no field
 * in the form, yet must survive a save.
 */
const stored = {
  currency: 'usd',
  working_hours: { monday: { open: '09:00', close: '12:00', is_closed: true, note: 'x' } },
  delivery_rules: [{ id: 4, min_order: '0.00', max_order: null, delivery_price: '3.50' }],
};
const draft = settingsDraftOf(readOwnSettings(stored, {}), null);
const withRule = (changes: Partial<RuleDraft>) => ({
  ...draft,
  delivery_rules: [{ ...draft.delivery_rules[0]!, ...changes }],
});

/**
 * Gives only the paths of what is wrong, not the messages.
 */
const findWrong = (form: SettingsDraft) => Object.keys(checkSettings(textIn('en'))(form));

test('all days are saved as they are shown, and amounts as they were typed', () => {
  const edited = {
    ...withRule({ delivery_price: '٢٫٥' }),
    whatsapp: '٠٧٥٠ 000',
    working_hours: draft.working_hours.map((day) =>
      day.name === 'friday' ? { ...day, open: '٩:30' } : day,
    ),
  };
  expect(findWrong(edited)).toEqual([]);
  // "0.00" is shown as "0", which still counts as untouched, so it goes back as the server sent
  // it. The edited price becomes the number 2.5.
  const body = writeSettings(edited, 7);
  expect(body).toMatchObject({ currency: 'USD', business_id: 7, whatsapp: '0750 000' });
  expect(body.delivery_rules).toEqual([
    { id: 4, min_order: '0.00', max_order: null, delivery_price: 2.5 },
  ]);
  // Only Monday was stored; the other six days were filled in when the settings were read.
  expect(Object.keys(body.working_hours)).toHaveLength(7);
  expect(body.working_hours.monday).toEqual({
    open: '09:00',
    close: '12:00',
    is_closed: true,
    note: 'x',
  });
  expect(body.working_hours.friday).toEqual({ open: '09:30', close: '22:00', is_closed: false });
});

test('what is no time or no amount is not saved', () => {
  // Hours end at 23, so this is wrong for each open day.
  const late = draft.working_hours.map((day) => ({ ...day, close: '25:00' }));
  // Nobody sees the times of a closed day.
  expect(findWrong({ ...draft, working_hours: late })).toEqual(
    draft.working_hours.flatMap(({ name, is_closed }) =>
      is_closed ? [] : `working_hours.${name}.close`,
    ),
  );
  expect(findWrong({ ...draft, working_hours: late, is_always_open: true })).toEqual([]);
  // The rule is named by its client id, which `settingsDraftOf` makes from its place in the list.
  expect(findWrong(withRule({ delivery_price: '2,5' }))).toEqual([
    'delivery_rules.rule-0.delivery_price',
  ]);
  // A blank maximum means that the rule has no upper end.
  expect(findWrong(withRule({ max_order: '' }))).toEqual([]);
  // Nothing was typed into this rule, so the defaults it was made from are written.
  expect(writeSettings({ ...draft, delivery_rules: [newRule()] }, '7').delivery_rules).toEqual([
    { min_order: 0, max_order: null, delivery_price: 0 },
  ]);
});

test('an amount with parts of a dinar is no amount, unless it is stored and in dinars', () => {
  const rule = { min_order: 0, max_order: null, delivery_price: 7.5 };
  const { delivery_rules, ...others } = settingsDraftOf(
    readOwnSettings({ currency: 'IQD', delivery_rules: [rule] }, {}),
    null,
  );
  const typed = { ...others, delivery_rules: [{ ...delivery_rules[0]!, min_order: '7.500' }] };
  expect(findWrong(typed)).toEqual([]);
  expect(writeSettings(typed, '7').delivery_rules).toEqual([{ ...rule, min_order: 7500 }]);
  expect(findWrong({ ...typed, currency: 'USD' })).toEqual(['delivery_rules.rule-0.min_order']);
  expect(findWrong({ ...draft, currency: 'IQD' })).toEqual([
    'delivery_rules.rule-0.delivery_price',
  ]);
});
