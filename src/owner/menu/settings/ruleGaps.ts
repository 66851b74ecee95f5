/*
 * Finds the order amounts that no delivery rule covers, and words them for the owner. The rules
 * become ranges sorted by their start, and one walk upwards from 0 notes each stretch that is
 * skipped.
 */
import type { TextLookup } from '@/i18n/i18n';
import { asAmount, CURRENCIES, formatMoney, type Currency } from '@/i18n/money';
import { formatNumber } from '@/i18n/numbers';

import { readRuleAmount, type RuleDraft } from './settingsDraft';

export interface Gap {
  from: number;
  /** Nothing when it has no end. */
  to?: number;
}

/** The amounts of orders that no rule is for: their delivery costs nothing. */
export function findRuleGaps(rules: readonly RuleDraft[], currency: Currency): Gap[] {
  // Counting in whole cents makes neighbours differ by exactly 1: a rule to 19.99 ends at 1999 and
  // one from 20 begins at 2000, so there is no gap.
  const parts = CURRENCIES[currency].hasCents ? 100 : 1;
  // A blank start means 0 and a blank end means no end. An amount that can't be read is NaN, which
  // fails the comparison, so that rule covers nothing here.
  const ranges = rules
    .map((rule) => ({
      from: Math.round((readRuleAmount(rule, 'min_order', currency) ?? 0) * parts),
      to: Math.round((readRuleAmount(rule, 'max_order', currency) ?? Infinity) * parts),
    }))
    .filter(({ from, to }) => from <= to)
    .sort((one, other) => one.from - other.from);
  const gaps: Gap[] = [];
  let next = 0;
  for (const { from, to } of ranges) {
    if (from > next) gaps.push({ from: next / parts, to: (from - 1) / parts });
    // An earlier rule may reach further than this one: after 0–30000, a rule for 5000–9000 must
    // leave `next` at 30001.
    next = Math.max(next, to + 1);
  }
  if (next < Infinity) gaps.push({ from: next / parts });
  return gaps;
}

/** Such as "0 – 14,999 IQD" or "50,001 IQD and more". */
export function describeGap({ from, to }: Gap, currency: Currency, text: TextLookup) {
  if (to !== undefined) {
    return asAmount(`${formatNumber(from)} – ${formatMoney(to, currency)}`);
  }
  return text('menuSettings.amountsFrom', undefined, {
    amount: asAmount(formatMoney(from, currency)),
  });
}
