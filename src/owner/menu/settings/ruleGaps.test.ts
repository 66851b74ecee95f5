/*
 * Runs `findRuleGaps` over a table of currencies, typed bounds and the gaps that should be found.
 * The rows cover blank bounds, rules out of order, overlaps, reversed bounds and cents.
 */
import type { Currency } from '@/i18n/money';

import { findRuleGaps, type Gap } from './ruleGaps';
import { newRule } from './settingsDraft';

test.each<[Currency, [min: string, max: string][], Gap[]]>([
  ['IQD', [['', '']], []],
  [
    'IQD',
    [
      ['15,000', ''],
      ['0', '١٤٩٩٩'],
    ],
    [],
  ],
  ['IQD', [['15000', '']], [{ from: 0, to: 14999 }]],
  // A rule that ends before it begins is for nobody.
  [
    'IQD',
    [
      ['0', '49999'],
      ['50000', '10000'],
    ],
    [{ from: 50000 }],
  ],
  [
    'IQD',
    [
      ['0', '30000'],
      ['5000', '9000'],
      ['40000', '50000'],
    ],
    [{ from: 30001, to: 39999 }, { from: 50001 }],
  ],
  [
    'USD',
    [
      ['0', '19.99'],
      ['20', '30'],
      ['31', ''],
    ],
    [{ from: 30.01, to: 30.99 }],
  ],
])('%s, %j: no rule for %j', (currency, bounds, gaps) => {
  // A rule from `newRule` has no currency, so its bounds are read purely as typed, with no stored
  // amount to compare them with.
  const rules = bounds.map(([min_order, max_order]) => ({ ...newRule(), min_order, max_order }));
  expect(findRuleGaps(rules, currency)).toEqual(gaps);
});
