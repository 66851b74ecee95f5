/*
 * Chooses a font family from a language and a weight, and registers the fonts as soon as it is
 * imported. The language is cut down to a short code that picks the table; a weight the table
 * lacks gets the regular face.
 */
import type { FontFamily } from '@/platform/fontFamilies';
import { registerFonts } from '@/platform/fonts';

registerFonts();

const LATIN: Record<string, FontFamily> = {
  bold: 'Poppins_700Bold',
  semibold: 'Poppins_600SemiBold',
  '600': 'Poppins_600SemiBold',
  medium: 'Poppins_500Medium',
  '500': 'Poppins_500Medium',
  light: 'Poppins_300Light',
  thin: 'Poppins_300Light',
  '300': 'Poppins_300Light',
};

/**
 * Without an entry for medium, that weight ends as `YekanBakh-Regular`. French takes this table
 * too.
 */
const ARABIC: Record<string, FontFamily> = {
  bold: 'YekanBakh-Bold',
  semibold: 'YekanBakh-SemiBold',
  '600': 'YekanBakh-SemiBold',
  light: 'YekanBakh-Light',
  '300': 'YekanBakh-Light',
};

/** The face for a language and a weight. Kurdish has one face for all weights. */
export function getFontFamily(language?: string | null, weight = 'regular'): FontFamily {
  const locale = normalizeFontLocale(language);
  const name = weight.toLowerCase();
  if (locale === 'ku') return 'RudawBold';
  if (locale === 'en') return LATIN[name] ?? 'Poppins_400Regular';
  return ARABIC[name] ?? 'YekanBakh-Regular';
}

export function normalizeFontLocale(language?: string | null) {
  // "ckb-IQ" becomes "ckb"; null or blanks leave an empty piece, hence "en".
  const code = (language ?? '').trim().toLowerCase().split(/[-_]/)[0] || 'en';
  return ['ku', 'ckb', 'sorani', 'kurdish'].includes(code) ? 'ku' : code;
}
