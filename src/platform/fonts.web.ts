import poppinsLight from '@expo-google-fonts/poppins/300Light/Poppins_300Light.ttf';
import poppinsRegular from '@expo-google-fonts/poppins/400Regular/Poppins_400Regular.ttf';
import poppinsMedium from '@expo-google-fonts/poppins/500Medium/Poppins_500Medium.ttf';
import poppinsSemiBold from '@expo-google-fonts/poppins/600SemiBold/Poppins_600SemiBold.ttf';
import poppinsBold from '@expo-google-fonts/poppins/700Bold/Poppins_700Bold.ttf';

import rudawBold from '@/assets/fonts/RudawBold.ttf';
import yekanBold from '@/assets/fonts/YekanBakh-Bold.ttf';
import yekanLight from '@/assets/fonts/YekanBakh-Light.ttf';
import yekanRegular from '@/assets/fonts/YekanBakh-Regular.ttf';
import yekanSemiBold from '@/assets/fonts/YekanBakh-SemiBold.ttf';

import type { FontFamily } from './fontFamilies';

/**
 * The key type asks for a file for each name in `FONT_FAMILIES`, so a family that is added there
 * doesn't compile until it has one here.
 */
const FILES: Record<FontFamily, number> = {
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

/**
 * Names the packaged faces to the browser. It fetches a file when a text first needs it, so nobody
 * waits, and nobody loads the faces of other languages.
 */
export function registerFonts() {
  const style = document.createElement('style');
  // Styles have to use the family exactly as the key has it, such as Poppins_700Bold. With `swap`,
  // a text shows in another face until its file has come.
  style.textContent = Object.entries(FILES)
    .map(
      ([family, file]) =>
        `@font-face{font-family:"${family}";src:url("${file}") format("truetype");font-display:swap}`,
    )
    .join('\n');
  // Nothing looks for an earlier element, so each further call would add the same rules again.
  document.head.append(style);
}
