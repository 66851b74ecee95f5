import { firstText, firstTextOf, isRecord, readId } from '@/core/api/values';
import type { Localized } from '@/core/records/localized';
import { readLocalized } from '@/core/records/readLocalized';
import type { ServerRecord } from '@/core/records/serverRecord';

import { toMenuLanguage } from './menuLanguage';

/** Where a name in one language stands: in the record of translations, else in a field of its own. */
const NAMES: Record<string, { translations: string[]; fields: string[] }> = {
  en: {
    translations: ['en'],
    fields: ['name_en', 'title_en', 'english_name', 'name_english', 'en'],
  },
  ar: {
    translations: ['ar'],
    fields: ['name_ar', 'title_ar', 'arabic_name', 'name_arabic', 'ar'],
  },
  ku: {
    translations: ['ckb', 'ku'],
    fields: [
      'name_ku',
      'title_ku',
      'name_ckb',
      'title_ckb',
      'kurdish_name',
      'name_kurdish',
      'ku',
      'ckb',
    ],
  },
  tr: { translations: [], fields: ['name_tr', 'title_tr', 'tr'] },
};

const PLAIN_NAMES = ['name', 'title'];

/** The name of an item or a category. Arabic and Kurdish readers get the plain one before English. */
export function getName(record: ServerRecord | null | undefined, lang: string) {
  if (!record) return '';
  const language = toMenuLanguage(lang);
  return (
    nameIn(record, language) ||
    firstTextOf(record, PLAIN_NAMES) ||
    (language === 'en' ? '' : nameIn(record, 'en'))
  );
}

/** A name in whatever language there is one. */
export const getAnyName = (record: ServerRecord | null | undefined) =>
  getName(record, 'en') || getName(record, 'ku') || getName(record, 'ar');

/** The text of an option, of a combo's choice, or of the category that such choices belong to. */
export function getLocalizedItemOptionText(option: ServerRecord | null | undefined, lang: string) {
  const language = toMenuLanguage(lang);
  const suffix = ['ar', 'ku', 'tr'].includes(language) ? `_${language}` : '';
  // Such as "Large", or 42.
  const text = readId(
    option?.[`label${suffix}`] ?? option?.[`name${suffix}`],
    option?.display_label,
    option?.display_name,
    option?.label,
    option?.name,
  );
  return String(text ?? '').trim();
}

/** A name as it is drawn: without the emoji that it starts with. Those inside and behind it stay. */
export const stripEmoji = (text: string | null | undefined) =>
  (text ?? '').replace(LEADING_EMOJI, '').trim();

/** The same, in each language. */
export const stripEmojis = (name: Localized) =>
  readLocalized((language) => stripEmoji(name[language]));

// A pictograph can consist of several, held together by joiners.
const LEADING_EMOJI = /^(?:[\s\u2600-\u26FF\u{1F300}-\u{1FFFF}][\u200D\uFE0F]*)+/u;

function nameIn(record: ServerRecord, language: string) {
  const names = NAMES[language];
  if (!names) return '';
  const translations = record.name_translations;
  if (isRecord(translations)) {
    for (const key of names.translations) {
      const entry = translations[key];
      const text = firstText(isRecord(entry) ? entry.name : entry);
      if (text) return text;
    }
  }
  return firstTextOf(record, names.fields);
}
