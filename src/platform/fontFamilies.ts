/** The packaged faces. Each file is called as its family, since Android finds it by that name. */
export const FONT_FAMILIES = [
  'YekanBakh-Regular',
  'YekanBakh-Bold',
  'YekanBakh-SemiBold',
  'YekanBakh-Light',
  'RudawBold',
  'Poppins_300Light',
  'Poppins_400Regular',
  'Poppins_500Medium',
  'Poppins_600SemiBold',
  'Poppins_700Bold',
] as const;

export type FontFamily = (typeof FONT_FAMILIES)[number];
