import { getFontFamily } from './fonts';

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
