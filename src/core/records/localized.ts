import type { AppLanguage } from '@/i18n/languages';

/** What a record says in each language of the app; "" where it says nothing at all. */
export type Localized = Record<AppLanguage, string>;
