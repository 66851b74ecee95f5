/** Texts of a record, prepared for being searched again and again. */
export interface FoldedTexts {
  /** As they are written. */
  texts: readonly string[];
  /** The same, normalised. */
  keys: readonly string[];
  /** The keys, each between two line breaks: one look tells whether any of them starts with a query. */
  lines: string;
}

export function foldTexts(
  texts: readonly string[],
  normalize: (text: string) => string,
): FoldedTexts {
  if (!texts.length) return NOTHING;
  const keys = texts.map(normalize);
  return { texts, keys, lines: ['', ...keys, ''].join('\n') };
}

const NOTHING: FoldedTexts = { texts: [], keys: [], lines: '' };
