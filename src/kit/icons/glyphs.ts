/** Icons that the app draws with a glyph of another set. */
export const glyphs: Record<string, string | undefined> = {
  'logos:whatsapp-icon': 'ion:logo-whatsapp',
  'line-md:loading-twotone-loop': 'ion:reload-outline',
  'material-symbols:check-small-rounded': 'ion:checkmark',
  'material-symbols-light:check-small-rounded': 'ion:checkmark',
};
