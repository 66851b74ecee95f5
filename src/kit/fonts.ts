import poppinsLight from '@expo-google-fonts/poppins/300Light/Poppins_300Light.ttf';
import poppinsRegular from '@expo-google-fonts/poppins/400Regular/Poppins_400Regular.ttf';
import poppinsMedium from '@expo-google-fonts/poppins/500Medium/Poppins_500Medium.ttf';
import poppinsSemiBold from '@expo-google-fonts/poppins/600SemiBold/Poppins_600SemiBold.ttf';
import poppinsBold from '@expo-google-fonts/poppins/700Bold/Poppins_700Bold.ttf';

import rudawBold from '@/assets/fonts/rudawbold.ttf';
import yekanBold from '@/assets/fonts/YekanBakh-Bold.ttf';
import yekanLight from '@/assets/fonts/YekanBakh-Light.ttf';
import yekanRegular from '@/assets/fonts/YekanBakh-Regular.ttf';
import yekanSemiBold from '@/assets/fonts/YekanBakh-SemiBold.ttf';
import { useFontFiles } from '@/platform/fonts';

const FONT_FILES = {
  'YekanBakh-Regular': yekanRegular,
  'YekanBakh-Bold': yekanBold,
  'YekanBakh-SemiBold': yekanSemiBold,
  'YekanBakh-Light': yekanLight,
  RudawBold: rudawBold,
  Poppins_300Light: poppinsLight,
  Poppins_400Regular: poppinsRegular,
  Poppins_500Medium: poppinsMedium,
  Poppins_600SemiBold: poppinsSemiBold,
  Poppins_700Bold: poppinsBold,
};

type FontFamily = keyof typeof FONT_FILES;

export const useAppFonts = () => ({ fontsLoaded: useFontFiles(FONT_FILES) });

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
  const code = (language ?? '').trim().toLowerCase().split(/[-_]/)[0] || 'en';
  return ['ku', 'ckb', 'sorani', 'kurdish'].includes(code) ? 'ku' : code;
}
