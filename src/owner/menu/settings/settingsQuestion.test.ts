/*
 * Tests which questions `askAboutPrices` puts together for a menu in dinars whose only delivery
 * rule begins at 10,000. The menu is read from server records, and a test varies its items, the
 * new currency and whether the rules are new.
 */
import { textIn } from '@/i18n/i18n';
import type { Currency } from '@/i18n/money';

import { readOwnMenu } from '../records/readOwnMenu';
import { settingsDraftOf } from './settingsDraft';
import { askAboutPrices } from './settingsQuestion';

const RULE = { min_order: 10000, max_order: null, delivery_price: 1000 };
const menuOf = (...items: object[]) =>
  readOwnMenu('7', {
    categories: { categories: [{ id: 1, name: 'Grill', items }] },
    overview: null,
    settings: { settings: { currency: 'IQD', delivery_rules: [RULE] } },
  });
const KEBAB = { id: 2, name: 'Kebab', price: 5000 };

/**
 * Non-breaking spaces and direction marks become plain spaces, so that the patterns below can
 * match the amounts.
 */
const ask = (menu: ReturnType<typeof menuOf>, currency: Currency, areRulesNew: boolean) =>
  askAboutPrices(
    { ...settingsDraftOf(menu.settings!, null), currency },
    { menu, areRulesNew },
    textIn('en'),
    'en',
  )?.question.replace(/\u00a0|\u200e/g, ' ');

test('a new currency and gaps in the rules are asked about at once, with what customers would pay', () => {
  // Water comes first but costs nothing, so the kebab has to serve as the example.
  const menu = menuOf({ id: 1, name: 'Water', price: 0 }, KEBAB);
  expect(ask(menu, 'IQD', false)).toBeUndefined();
  expect(ask(menu, 'USD', false)).toMatch(/Kebab costs +5,000 IQD now, and +\$5,000 then/);
  // The rule begins at 10,000, which leaves 0 to 9,999 uncovered.
  expect(ask(menu, 'IQD', true)).toMatch(/^No rule.*\n *0 – 9,999 IQD$/);
  expect(ask(menu, 'USD', true)).toMatch(/^All prices.*\n\nNo rule.*\n *0 – \$9,999/);
  // Without a price, there is nothing that the currency would change.
  expect(ask(menuOf(), 'USD', false)).toBeUndefined();
});
