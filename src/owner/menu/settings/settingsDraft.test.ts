import { readOwnSettings } from '../records/menuSettings';
import {
  isReadable,
  newRule,
  settingsDraftOf,
  writeSettings,
  type RuleDraft,
} from './settingsDraft';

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

test('all days are saved as they are shown, and amounts as they were typed', () => {
  const edited = {
    ...withRule({ delivery_price: '٢٫٥' }),
    whatsapp: '٠٧٥٠ 000',
    working_hours: draft.working_hours.map((day) =>
      day.name === 'friday' ? { ...day, open: '٩:30' } : day,
    ),
  };
  expect(isReadable(edited)).toBe(true);
  const body = writeSettings(edited, '7');
  expect(body).toMatchObject({ currency: 'USD', business_id: '7', whatsapp: '0750 000' });
  expect(body.delivery_rules).toEqual([
    { id: 4, min_order: '0.00', max_order: null, delivery_price: 2.5 },
  ]);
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
  const late = draft.working_hours.map((day) => ({ ...day, close: '25:00' }));
  expect(isReadable({ ...draft, working_hours: late })).toBe(false);
  expect(isReadable({ ...draft, working_hours: late, is_always_open: true })).toBe(true);
  expect(isReadable(withRule({ delivery_price: '2,5' }))).toBe(false);
  expect(isReadable(withRule({ max_order: '' }))).toBe(true);
  expect(writeSettings({ ...draft, delivery_rules: [newRule()] }, '7').delivery_rules).toEqual([
    { min_order: 0, max_order: null, delivery_price: 0 },
  ]);
});
