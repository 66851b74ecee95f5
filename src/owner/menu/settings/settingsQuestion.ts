/*
 * Puts together what an owner should be asked about prices: an example of what a new currency does
 * to an item, and the order amounts that no delivery rule covers. Each is added only if it
 * applies, and both end up in one question under the title of the first.
 */
import type { TextLookup } from '@/i18n/i18n';
import type { AppLanguage } from '@/i18n/languages';
import { asAmount, formatMoney, type Currency } from '@/i18n/money';

import type { OwnMenu } from '../records/ownMenu';
import { describeGap, findRuleGaps } from './ruleGaps';
import type { SettingsDraft } from './settingsDraft';

interface Question {
  title: string;
  question: string;
}

/** What customers would pay that their owner may not have meant; nothing where all is clear. */
export function askAboutPrices(
  { currency, delivery_rules }: SettingsDraft,
  { menu, areRulesNew }: { menu: OwnMenu; areRulesNew: boolean },
  text: TextLookup,
  locale: AppLanguage,
): Question | undefined {
  const questions: Question[] = [];
  // A menu without any price has no example, so a new currency alone then raises no question.
  const example = currency === menu.currency ? undefined : findPrice(menu);
  if (example) {
    // The number isn't converted, only written with another currency: 5,000 IQD becomes $5,000.
    const write = (code: Currency) => asAmount(formatMoney(example.price, code));
    questions.push({
      title: text('menuSettings.newCurrencyTitle'),
      question: text('menuSettings.newCurrency', undefined, {
        item: example.name[locale],
        before: write(menu.currency),
        after: write(currency),
      }),
    });
  }
  // Gaps are looked for in the new currency, and only if the caller says that the rules are new.
  const gaps = areRulesNew ? findRuleGaps(delivery_rules, currency) : [];
  if (gaps.length) {
    questions.push({
      title: text('menuSettings.noRuleTitle'),
      question: [
        text('menuSettings.noRule'),
        ...gaps.map((gap) => describeGap(gap, currency, text)),
      ].join('\n'),
    });
  }
  // With an empty list this is undefined, which means there is nothing to ask.
  return (
    questions[0] && {
      title: questions[0].title,
      question: questions.map(({ question }) => question).join('\n\n'),
    }
  );
}

/**
 * The price after a discount counts where there is one, and items that cost 0 are passed over.
 */
const findPrice = ({ categories }: OwnMenu) =>
  categories
    .flatMap(({ items }) => items)
    .map(({ name, price, final_price = price }) => ({ name, price: final_price }))
    .find(({ price }) => price);
