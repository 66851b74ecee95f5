import { firstDeviceLanguage } from '@/platform/deviceLanguages';

import { countNouns } from './countedNouns';
import type { ar } from './dictionaries/ar';
import type { en } from './dictionaries/en';
import { startParts } from './dictionaries/en/startParts';
import { inParts } from './dictionaries/inParts';
import type { ku } from './dictionaries/ku';

type Dictionary = { [key: string]: string | Dictionary };

/** Every key of the English dictionary, such as "auth.login". */
export type MessageKey = Paths<typeof en>;
type Paths<T> = {
  [K in keyof T & string]: T[K] extends string ? K : `${K}.${Paths<T[K]>}`;
}[keyof T & string];

/** A key with a text in each language. */
export type TranslatedKey = MessageKey & Paths<typeof ar> & Paths<typeof ku>;

/** Keys that the English dictionary lacks. The screens that look them up bring a fallback. */
type KeyWithoutText = 'menuPage.rejectionReason';

type Values = Record<string, string | number>;

/**
 * The text of a key. The values fill its {name} and {{name}} placeholders. The fallback serves
 * where no dictionary holds the key.
 */
export type TextLookup = (
  key: MessageKey | KeyWithoutText,
  fallback?: string,
  values?: Values,
) => string;

interface Options {
  /** Looks the key up in this language instead of the current one. */
  locale?: string;
  /** Returned for a key that no dictionary holds. */
  defaultValue?: string;
  /** Fills the text's {{name}} placeholders. */
  [name: string]: string | number | undefined;
}

// English stands in for what other languages lack. What the first screens say is part of the start;
// the rest comes with the later screens, and other languages when their turn comes.
const dictionaries: Record<string, Dictionary> = { en: inParts(startParts) };
const loaders: Record<string, () => Promise<Dictionary>> = {
  ar: async () => (await import('./dictionaries/ar')).ar,
  ku: async () => (await import('./dictionaries/ku')).ku,
};

export function completeEnglish(complete: typeof en) {
  dictionaries.en = complete;
}

/** Makes a language's texts ready. Without them, the lookups answer in English. */
export async function loadDictionary(locale: string) {
  if (dictionaries[locale] || !loaders[locale]) return;
  try {
    dictionaries[locale] = await loaders[locale]();
  } catch (error) {
    console.warn('Error loading texts:', (error as Error).message);
  }
}

/** Looks texts up in the current language, else in English. Components use `useText` instead. */
export const i18n = {
  locale: firstDeviceLanguage() as string,

  t(key: string, { locale = getLocale(), defaultValue, ...values }: Options = {}): string {
    const found = findText(locale, key);
    if (found === undefined) return defaultValue ?? `[missing "${locale}.${key}" translation]`;
    return fill(found, values, /\{\{\s*(\w+)\s*\}\}/g);
  },
};

export const getLocale = (): string => i18n.locale;

export function setLocale(locale: string) {
  i18n.locale = locale;
}

/** The lookup of one language. */
export function textIn(locale: string): TextLookup {
  return (key, fallback = '', values = {}) =>
    interpolateTranslation(
      findText(locale, key) || fallback,
      locale === 'en' ? values : keepAmountsInOrder(values),
    );
}

/** Behind Arabic letters, "4,800 IQD" would turn round into "IQD 4,800". */
function keepAmountsInOrder(values: Values): Values {
  const kept: Values = {};
  for (const name in values) {
    const value = values[name]!;
    kept[name] = /^[-+$\d].*[$%a-z]/i.test(String(value)) ? `\u200E${value}` : value;
  }
  return kept;
}

/** Puts values in the places of their {names} and {{names}}. */
export const interpolateTranslation = (text: string | null | undefined, values: Options) =>
  fill(text ?? '', values, /\{?\{\s*(\w+)\s*\}\}?/g);

function fill(text: string, values: Options, placeholders: RegExp) {
  if (!text.includes('{')) return text;
  return countNouns(text, values).replace(placeholders, (placeholder, name: string) =>
    String(values[name] ?? placeholder),
  );
}

const findText = (locale: string, key: string) => lookUp(locale, key) ?? lookUp('en', key);

function lookUp(locale: string, key: string) {
  let found: string | Dictionary | undefined = dictionaries[locale];
  for (const part of key.split('.')) {
    if (typeof found !== 'object' || !Object.hasOwn(found, part)) return undefined;
    found = found[part];
  }
  return typeof found === 'string' ? found : undefined;
}
