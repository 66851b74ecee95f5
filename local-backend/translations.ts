import type { Language, Texts } from './records';

/** The language that a request names. */
export const languageOf = (query: URLSearchParams) => languageNamed(query.get('language'));

/** The app may say "ku" where records say "ckb". */
export function languageNamed(name: unknown): Language {
  if (name === 'ar') return 'ar';
  return name === 'ckb' || name === 'ku' ? 'ckb' : 'en';
}

/** A text in one language, and beside it the map of all three. */
export function translated<Field extends string>(field: Field, texts: Texts, language: Language) {
  return {
    [field]: texts[language],
    [`${field}_translations`]: texts,
  } as Record<Field, string> & Record<`${Field}_translations`, Texts>;
}

/** A text under its own name in English, and in each language with that language's ending. */
export function inAllLanguages<Field extends string>(field: Field, { en, ar, ckb }: Texts) {
  return { [field]: en, [`${field}_en`]: en, [`${field}_ar`]: ar, [`${field}_ku`]: ckb } as Record<
    Field | `${Field}_${'en' | 'ar' | 'ku'}`,
    string
  >;
}
