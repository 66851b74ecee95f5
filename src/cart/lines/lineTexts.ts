import type { MenuCartLine } from '@/core/records/cartLine';
import type { AppLanguage } from '@/i18n/languages';

// A line keeps the texts of the language in which it was added, and most know the others too.

export const nameOfLine = ({ names, name }: MenuCartLine, language: AppLanguage) =>
  names?.[language] || name;

/** What was chosen. */
export const labelOfLine = ({ labels, label }: MenuCartLine, language: AppLanguage) =>
  labels?.[language] || label;

export const businessOfLine = (
  { businessNames, businessName }: MenuCartLine,
  language: AppLanguage,
) => businessNames?.[language] || businessName;
