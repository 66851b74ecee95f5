/** The languages of the app. "ku" is Kurdish Sorani. */
export type AppLanguage = 'en' | 'ar' | 'ku';

/** The backend's and the geocoder's name for an app language. */
export type ContentLanguage = 'en' | 'ar' | 'ckb';

const NAMES: Record<string, AppLanguage> = {
  en: 'en',
  english: 'en',
  ar: 'ar',
  arabic: 'ar',
  ku: 'ku',
  ckb: 'ku',
  kurdish: 'ku',
  sorani: 'ku',
};

/** Understands codes, names and regional forms, such as "CKB", "Arabic" and "en-US". */
export function normalizeAppLanguage(value: unknown, fallback: AppLanguage = 'en'): AppLanguage {
  const name = String(value ?? '')
    .trim()
    .toLowerCase()
    .split(/[-_,;]/)[0]!;
  return NAMES[name] ?? fallback;
}

export function toContentLanguage(language: AppLanguage): ContentLanguage {
  return language === 'ku' ? 'ckb' : language;
}

export const isRTL = (language: string) => language === 'ar' || language === 'ku';
