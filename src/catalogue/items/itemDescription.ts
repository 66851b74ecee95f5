/*
 * Finds the description of an item in one language among the many fields a record may keep it in.
 * The language is first brought to the app's own code, which picks a row of spellings and field
 * names. Translation records are searched before fields of a single language, then come the plain
 * texts, and English is the last resort. An empty string means that nothing was found, and it lets
 * each step pass on to the next.
 */
import { firstText, firstTextOf, isRecord, sourceOf } from '@/core/api/values';
import type { MenuItem } from '@/core/records/menuItem';
import type { ServerRecord } from '@/core/records/serverRecord';
import type { AppLanguage } from '@/i18n/languages';

import { toMenuLanguage } from './menuLanguage';

const PLAIN = [
  'card_description',
  'cardDescription',
  'description',
  'short_description',
  'shortDescription',
  'details',
  'subtitle',
  'summary',
];

/** Records of translations, from the one that counts most. */
const MAPS = [
  'card_description_translations',
  'cardDescriptionTranslations',
  'description_translations',
  'descriptionTranslations',
  'short_description_translations',
  'shortDescriptionTranslations',
  'summary_translations',
  'summaryTranslations',
  'subtitle_translations',
  'subtitleTranslations',
  'description_i18n',
  'descriptionI18n',
  'localized_descriptions',
  'localizedDescriptions',
  'descriptions',
  'details_translations',
  'detailsTranslations',
];

/** Where the text stands in a translation that is a record of its own. */
const TEXTS_OF_ENTRY = [
  'description',
  'short_description',
  'shortDescription',
  'text',
  'value',
  'details',
  'subtitle',
  'summary',
];

/**
 * The rows are found by what toMenuLanguage returns, so "ckb" arrives here as "ku". The order of
 * keys matters: a Kurdish text under "ckb" is taken before one under "ku". A language without a
 * row has no texts of its own and goes straight to the plain ones.
 */
const LANGUAGES: Record<string, { keys: string[]; fields: string[] }> = {
  en: {
    keys: ['en', 'english'],
    fields: [
      'card_description_en',
      'description_en',
      'description_english',
      'short_description_en',
      'shortDescription_en',
      'details_en',
      'subtitle_en',
    ],
  },
  ar: {
    keys: ['ar', 'arabic'],
    fields: [
      'card_description_ar',
      'description_ar',
      'description_arabic',
      'short_description_ar',
      'shortDescription_ar',
      'details_ar',
      'subtitle_ar',
    ],
  },
  ku: {
    keys: ['ckb', 'ku', 'sorani', 'kurdish'],
    fields: [
      'card_description_ku',
      'card_description_ckb',
      'description_ku',
      'description_ckb',
      'description_kurdish',
      'short_description_ku',
      'short_description_ckb',
      'shortDescription_ku',
      'shortDescription_ckb',
      'details_ku',
      'details_ckb',
      'subtitle_ku',
      'subtitle_ckb',
    ],
  },
  tr: {
    keys: ['tr', 'turkish'],
    fields: [
      'card_description_tr',
      'description_tr',
      'short_description_tr',
      'shortDescription_tr',
      'details_tr',
      'subtitle_tr',
    ],
  },
};

/** What an item says about itself, found by the same order of languages as its name. */
export function getItemDescription(menuItem: MenuItem, lang: string) {
  const item = sourceOf(menuItem);
  const language = toMenuLanguage(lang);
  // The operator must be || because a failed search gives '' and not null. For English the last
  // step is left out, as the first has already looked there.
  return (
    descriptionIn(item, language) ||
    firstTextOf(item, PLAIN) ||
    (language === 'en' ? '' : descriptionIn(item, 'en'))
  );
}

/** For where there is room: the whole text, and not what an owner wrote for a card. */
export const getLongDescription = (item: MenuItem, language: AppLanguage) =>
  firstTextOf(sourceOf(item), [`description_${language}`, 'description']);

function descriptionIn(item: ServerRecord, language: string) {
  const places = LANGUAGES[language];
  if (!places) return '';
  for (const name of MAPS) {
    const map = item[name];
    if (!isRecord(map)) continue;
    // All spellings of the language are tried in one map before the next map is opened. So
    // card_description_translations.arabic wins over description_translations.ar, although "ar" is
    // the earlier spelling.
    for (const key of places.keys) {
      const entry = map[key];
      // A translation is either the text itself or a record that holds it, such as { text: '...'
      // }. A blank one doesn't end the search.
      const text = isRecord(entry) ? firstTextOf(entry, TEXTS_OF_ENTRY) : firstText(entry);
      if (text) return text;
    }
  }
  // Reached only when no map had a text, so description_ar never hides a translation that is in a
  // map.
  return firstTextOf(item, places.fields);
}
