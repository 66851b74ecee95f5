import { useState } from 'react';

/**
 * Registers packaged font files under their family names. The browser fetches a file when a text
 * first needs it, so nobody waits, and nobody loads the faces of other languages.
 */
export function useFontFiles(files: Record<string, number>) {
  const [registered] = useState(() => addFontFaces(files));
  return registered;
}

function addFontFaces(files: Record<string, number>) {
  const style = document.createElement('style');
  style.textContent = Object.entries(files)
    .map(
      ([family, file]) =>
        `@font-face{font-family:"${family}";src:url("${file}") format("truetype");font-display:swap}`,
    )
    .join('\n');
  document.head.append(style);
  return true;
}
