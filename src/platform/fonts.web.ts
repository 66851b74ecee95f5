/**
 * Registers packaged font files under their family names. The browser fetches a file when a text
 * first needs it, so nobody waits for the faces of other languages.
 */
export async function registerFonts(files: Record<string, number | string>) {
  if (document.getElementById('app-fonts')) return;
  const style = document.createElement('style');
  style.id = 'app-fonts';
  style.textContent = Object.entries(files)
    .map(
      ([family, file]) =>
        `@font-face{font-family:"${family}";src:url("${file}") format("truetype");font-display:swap}`,
    )
    .join('\n');
  document.head.append(style);
}
