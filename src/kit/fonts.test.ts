/*
 * Holds the app's configuration, the list of font families and the choice of a face to one
 * another. The first test compares files with names, the second runs languages and weights through
 * `getFontFamily`.
 */
import { existsSync } from 'node:fs';
import { parse } from 'node:path';

import appConfig from '../../app.config';
import { FONT_FAMILIES } from '@/platform/fontFamilies';

import { getFontFamily } from './fonts';

test('Android finds each face in the installed app by its name', () => {
  // The configuration is searched as one string, so paths are found at whatever depth a plugin
  // holds them.
  const files = JSON.stringify(appConfig.plugins).match(/[^"]+\.ttf/g)!;
  expect(files.filter((file) => !existsSync(file))).toEqual([]);
  // Sorted, so order doesn't count, but a missing, additional or doubled face fails.
  expect(files.map((file) => parse(file).name).sort()).toEqual([...FONT_FAMILIES].sort());
});

test.each([
  ['ar', 'bold', 'YekanBakh-Bold'],
  ['ar', 'medium', 'YekanBakh-Regular'],
  ['fr', 'bold', 'YekanBakh-Bold'],
  ['ku', 'light', 'RudawBold'],
  ['ckb-IQ', 'regular', 'RudawBold'],
  ['en-US', 'semiBold', 'Poppins_600SemiBold'],
  ['EN', 'medium', 'Poppins_500Medium'],
  ['en', 'thin', 'Poppins_300Light'],
  ['en', '700', 'Poppins_400Regular'],
  [null, 'bold', 'Poppins_700Bold'],
])('a text in %p, %p, is set in %p', (language, weight, family) => {
  expect(getFontFamily(language, weight)).toBe(family);
});
