import { createContext, useContext, useEffect, useRef, useState, type ReactNode } from 'react';

import { LanguageContext, type ControlWords } from '@/kit/language';
import { firstDeviceLanguage } from '@/platform/deviceLanguages';
import { keyValueStore } from '@/platform/keyValueStore';
import { setPageLanguage } from '@/platform/pageLanguage';

import { getLocale, loadDictionary, setLocale, textIn, type TextLookup } from './i18n';
import {
  isRTL,
  normalizeAppLanguage,
  toContentLanguage,
  type AppLanguage,
  type ContentLanguage,
} from './languages';

const LOCALE_ENTRY = 'locale';

interface LocaleValue {
  locale: AppLanguage;
  /** True once the stored language was read; until then `locale` is English. */
  localeReady: boolean;
  /** Switches the app's language and remembers it. Takes a code or a name in any form. */
  changeLocale: (code: string) => Promise<void>;
}

const LocaleContext = createContext<LocaleValue | null>(null);

interface Props {
  children: ReactNode;
  /** Called at each switch, so that others can load what the new language needs. */
  onSwitch?: (locale: AppLanguage) => void;
}

export function LocaleProvider({ children, onSwitch }: Props) {
  const [locale, setState] = useState<AppLanguage>('en');
  const [localeReady, setReady] = useState(false);
  const lastSwitch = useRef<AppLanguage>(undefined);

  function apply(language: AppLanguage) {
    setLocale(language);
    setPageLanguage(toContentLanguage(language));
    setState(language);
  }

  useEffect(() => {
    readStartLanguage()
      .then(async (language) => {
        await loadDictionary(language);
        // A switch made in the meantime is the newer wish.
        if (!lastSwitch.current) apply(language);
      })
      .finally(() => setReady(true));
  }, []);

  async function changeLocale(code: string) {
    const language = normalizeAppLanguage(code);
    lastSwitch.current = language;
    await loadDictionary(language);
    if (lastSwitch.current !== language) return;
    apply(language);
    onSwitch?.(language);
    try {
      await keyValueStore.set(LOCALE_ENTRY, language);
    } catch (error) {
      console.warn('Error saving locale:', error);
    }
  }

  return (
    <LocaleContext value={{ locale, localeReady, changeLocale }}>
      <LanguageContext
        value={{
          language: locale,
          direction: isRTL(locale) ? 'rtl' : 'ltr',
          words: controlWords(lookups[locale]),
        }}
      >
        {children}
      </LanguageContext>
    </LocaleContext>
  );
}

export function useLocale() {
  const value = useContext(LocaleContext);
  if (!value) throw new Error('useLocale must be used within LocaleProvider');
  return value;
}

/**
 * What the backend calls the current language. The compiler takes what a hook gives for constant, and
 * keeps what was worked out with it.
 */
export const useContentLanguage = (): ContentLanguage => toContentLanguage(useLocale().locale);

const controlWords = (text: TextLookup): ControlWords => ({
  back: text('common.back'),
  checkConnection: text('common.checkConnection'),
  clear: text('common.clear'),
  close: text('common.close'),
  refresh: text('common.refresh'),
  retry: text('common.retry'),
  search: text('common.search'),
});

const currentTexts =
  (): TextLookup =>
  (...asked) =>
    textIn(getLocale())(...asked);

const lookups = { en: currentTexts(), ar: currentTexts(), ku: currentTexts() };

/**
 * The texts of the current language: `const text = useText()`, then `text('auth.login')`. The
 * lookup is another function in each language, so whatever was drawn with it is drawn again. All of
 * them speak the language of the moment: an answer can come after a switch.
 */
export const useText = () => lookups[useLocale().locale];

/** The stored language, else the device's, else English. */
export async function readStartLanguage(): Promise<AppLanguage> {
  try {
    return normalizeAppLanguage((await keyValueStore.get(LOCALE_ENTRY)) || firstDeviceLanguage());
  } catch (error) {
    console.warn('Error loading locale:', error);
    return 'en';
  }
}
