/*
 * Tests how the settings of three moments are joined: as they were opened, as they were typed, and
 * as the server has them now. The drafts are made from records by the same functions that the form
 * uses. The dialog is mocked, so a test can tell whether the owner was asked, and answers by
 * pressing a button itself.
 */
import { textIn } from '@/i18n/i18n';
import { showDialog } from '@/platform/dialogs';

import { readOwnSettings } from '../records/menuSettings';
import { joinSettings } from './joinSettings';
import { newRule, settingsDraftOf, writeSettings } from './settingsDraft';

jest.mock('@/platform/dialogs');

const NEAR = { min_order: 0, max_order: 9999, delivery_price: 2000 };
const FAR = { min_order: 10000, max_order: null, delivery_price: 1000 };
const stored = (...delivery_rules: object[]) =>
  settingsDraftOf(readOwnSettings({ delivery_rules }, {}), null);
const opened = stored(NEAR, FAR);
const text = textIn('en');

test("what has arrived without an answer is the owner's own, and is there once", async () => {
  // This rule has an id from `makeClientId`, but read back from the server's list it is "rule-2".
  // Only its amounts can show that both are the same.
  const added = { ...newRule(), min_order: '50,000', delivery_price: '٠' };
  const typed = {
    ...opened,
    whatsapp: '٠٧٥٠',
    working_hours: opened.working_hours.map((day) => ({ ...day, open: '٩:30' })),
    delivery_rules: [...opened.delivery_rules, added],
  };
  // Plays a save that arrived though its answer did not: what was typed is written, and read back
  // as the server's present state.
  const now = settingsDraftOf(readOwnSettings(writeSettings(typed, '7'), {}), null);
  const joined = await joinSettings({ opened, typed, now }, text);
  // Three rules, not four: the added one isn't joined to itself.
  expect(joined).toMatchObject({ whatsapp: '0750', delivery_rules: [{}, {}, {}] });
  expect(showDialog).not.toHaveBeenCalled();
});

// Here the last rule costs 500 in one version, while the other has a single rule from 0 that costs
// 1000. The dialog shows the other's rules, and its last button keeps the typed ones as a whole
// list, with none of the other's mixed in.
test('rules that two phones have changed are those of one of them, whole', async () => {
  const [near, far] = opened.delivery_rules;
  const typed = { ...opened, delivery_rules: [near!, { ...far!, delivery_price: '500' }] };
  const answer = joinSettings({ opened, typed, now: stored({ ...FAR, min_order: 0 }) }, text);
  const [[dialog]] = jest.mocked(showDialog).mock.calls as [[Parameters<typeof showDialog>[0]]];
  expect(dialog.text).toBe('Delivery Rules: 0–∞: 1000');
  dialog.buttons.at(-1)!.onPress!();
  expect((await answer)?.delivery_rules).toEqual(typed.delivery_rules);
});
