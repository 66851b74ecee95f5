/*
 * Holds the words around buying again in English, Arabic and Kurdish, and words an order count
 * with those of the chosen language.
 */
import { countNouns } from '@/i18n/countedNouns';

import { textsIn } from '../items/languageTexts';

/**
 * Each language brings its own function for counts above one, because they don't form them alike.
 */
export interface BuyAgainCopy {
  title: string;
  subtitle: string;
  /** For what was ordered once. */
  single: string;
  times: (count: number) => string;
}

export const getBuyAgainCopy = (lang: string): BuyAgainCopy => textsIn(COPY, lang);

/** How often an item was ordered, for its card; "" when nobody knows. */
export function formatBuyAgainCount(count: number | null | undefined, lang: string) {
  // Unknown, zero, NaN and negative counts all give no text. 1 gives the fixed phrase, and 4 in
  // English gives "4 times".
  if (!count || count <= 0) return '';
  const copy = getBuyAgainCopy(lang);
  return count > 1 ? copy.times(count) : copy.single;
}

const COPY = {
  en: {
    title: 'Buy again',
    subtitle: 'Items you ordered before',
    single: 'Ordered before',
    times: (count: number) => `${count} times`,
  },
  ar: {
    title: 'اطلب مرة أخرى',
    subtitle: 'أصناف سبق أن طلبتها',
    single: 'طلبته من قبل',
    // The Arabic noun changes its form with the number, so countNouns picks it; the other two
    // languages keep one word.
    times: (count: number) => countNouns('{count} {count|=مرتان|مرات|مرة}', { count }),
  },
  ku: {
    title: 'دووبارە داوا بکەرەوە',
    subtitle: 'ئەو بابەتانەی پێشتر داوات کردوون',
    single: 'پێشتر داوات کردووە',
    times: (count: number) => `${count} جار`,
  },
};
