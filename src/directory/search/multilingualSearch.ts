import { isRecord, sourceOf } from '@/core/api/values';
import { inPortions } from '@/core/records/inPortions';
import { perRecord } from '@/core/records/perRecord';
import type { ReadRecord, ServerRecord } from '@/core/records/serverRecord';
import { createLetterFolder, LETTER_FORMS } from '@/i18n/arabicLetters';
import { foldTexts, type FoldedTexts } from '@/i18n/foldedTexts';
import { ensureArray } from '@/i18n/utilities';

type TextsOf = (record: ServerRecord | null | undefined) => string[];

interface SuggestionOptions {
  limit?: number;
  /** The texts that may be suggested; without it, all by which a record can be found. */
  getSuggestionFields?: TextsOf;
  getExtraFields?: TextsOf;
}

const foldLetters = createLetterFolder(LETTER_FORMS);

/**
 * A text as the directory is searched: without case, and in one form for each Arabic letter. Menus
 * forgive more: see `normalizeSearchText`.
 */
export const normalizeDirectoryText = (text: unknown) =>
  foldLetters(String(text ?? '').toLowerCase())
    .replace(/\s+/g, ' ')
    .trim();

/** 2 when a text of the record starts with the query, 1 when one contains it, else 0. */
export function rankSearchItem(
  record: ReadRecord,
  query: string,
  extraFields: readonly string[] = [],
) {
  const wanted = normalizeDirectoryText(query);
  return wanted ? rankRecord(record, wanted, extraFields) : 0;
}

/** The records that a query finds, the best first. Without a query, all of them. */
export function filterAndRankSearch<Item extends ReadRecord>(
  records: readonly Item[],
  query: string,
  getExtraFields?: (record: Item) => string[],
): Item[] {
  const wanted = normalizeDirectoryText(query);
  if (!wanted) return [...records];
  const ranked: Item[][] = [[], [], []];
  for (const record of records) {
    ranked[rankRecord(record, wanted, getExtraFields?.(record))]!.push(record);
  }
  return [...ranked[2]!, ...ranked[1]!];
}

/** Makes a test of records: whether the query finds them. Without a query, it finds all. */
export function createFinder(query: string, getTexts: TextsOf = getMultilingualSearchFields) {
  const wanted = normalizeDirectoryText(query);
  return (record: ReadRecord) => !wanted || scoreOf(foldedTexts(record, getTexts), wanted) > 0;
}

/** Texts of the records that complete the query, then those that contain it. */
export function getSearchSuggestions(
  query: string,
  records: readonly ReadRecord[],
  { limit, getSuggestionFields, getExtraFields }: SuggestionOptions = {},
) {
  const wanted = normalizeDirectoryText(query);
  if (!wanted) return [];
  const seen = new Set<string>();
  const ranked: string[][] = [[], [], []];
  for (const record of records) {
    const sources = [foldedTexts(record, getSuggestionFields ?? getMultilingualSearchFields)];
    if (getExtraFields && !getSuggestionFields)
      sources.push(fold(getExtraFields(sourceOf(record))));
    for (const source of sources) {
      if (!scoreOf(source, wanted)) continue;
      source.keys.forEach((key, i) => {
        if (!key.includes(wanted) || seen.has(key)) return;
        seen.add(key);
        ranked[key.startsWith(wanted) ? 2 : 1]!.push(source.texts[i]!.trim());
      });
    }
  }
  return [...ranked[2]!, ...ranked[1]!].slice(0, limit || 6);
}

/** Reads the texts of many records beside other work, so that the first key press finds them ready. */
export const prepareSearch = (
  records: readonly ReadRecord[],
  texts: TextsOf[] = [getMultilingualSearchFields, getNameSuggestionFields],
) =>
  inPortions(records, (record) => {
    for (const getTexts of texts) foldedTexts(record, getTexts);
  });

/** All texts by which a record of the directory can be found. */
export function getMultilingualSearchFields(record: ServerRecord | null | undefined) {
  return [
    ...textsOf(record, [...NAMES, 'slug', 'barcode', 'sku', 'categoryName', ...DESCRIPTIONS]),
    ...translationsOf(record, [...NAME_MAPS, 'description_translations']),
    ...categoryTexts(record?.category || record?.categories),
    ...ensureArray(record?.cats).flatMap((link) =>
      isRecord(link)
        ? [
            ...textsOf(link, CATEGORY_TEXTS),
            ...translationsOf(link, ['name_translations']),
            ...categoryTexts(link.categories || link.category),
          ]
        : [],
    ),
  ];
}

/** The names and titles alone, which read well as suggestions. */
export function getNameSuggestionFields(record: ServerRecord | null | undefined) {
  const category = record?.category || record?.categories;
  return [
    ...textsOf(record, NAMES),
    ...translationsOf(record, NAME_MAPS),
    ...textsOf(category, ['name', 'title']),
    ...translationsOf(category, NAME_MAPS),
  ];
}

const inAllLanguages = (field: string) => [field, `${field}_en`, `${field}_ar`, `${field}_ku`];

const NAMES = [...inAllLanguages('name'), ...inAllLanguages('title')];
const DESCRIPTIONS = inAllLanguages('description');
const NAME_MAPS = ['name_translations', 'title_translations'];
const CATEGORY_TEXTS = ['name', 'title', 'slug'];

const categoryTexts = (category: unknown) => [
  ...textsOf(category, CATEGORY_TEXTS),
  ...translationsOf(category, NAME_MAPS),
];

const translationsOf = (record: unknown, maps: string[]) =>
  isRecord(record) ? maps.flatMap((map) => textsOf(record[map], ['en', 'ar', 'ku', 'ckb'])) : [];

const textsOf = (record: unknown, fields: string[]) =>
  isRecord(record) ? fields.flatMap((field) => String(record[field] ?? '').trim() || []) : [];

const fold = (texts: readonly string[]) => foldTexts(texts, normalizeDirectoryText);

function rankRecord(record: ReadRecord, wanted: string, extraFields: readonly string[] = []) {
  const score = scoreOf(foldedTexts(record, getMultilingualSearchFields), wanted);
  return extraFields.length ? Math.max(score, scoreOf(fold(extraFields), wanted)) : score;
}

function scoreOf({ lines }: FoldedTexts, query: string) {
  if (!lines.includes(query)) return 0;
  return lines.includes(`\n${query}`) ? 2 : 1;
}

// Each text is folded once for each record, not once for each key press.
const foldedBy = perRecord((getTexts: TextsOf) =>
  perRecord((record: ServerRecord) => fold(getTexts(record))),
);

const foldedTexts = (record: ReadRecord, getTexts: TextsOf) => foldedBy(getTexts)(sourceOf(record));
