import type { Texts } from '../records';
import type { MenuItem } from './menu';

/** Letters that people write for each other, and marks that nobody types. */
const ALIKE: [RegExp, string][] = [
  [/[\u064B-\u0652\u0640\u200C]/g, ''],
  [/[أإآٱ]/g, 'ا'],
  [/[ىیې]/g, 'ي'],
  [/ک/g, 'ك'],
  [/[ةھە]/g, 'ه'],
  [/ڕ/g, 'ر'],
  [/ڵ/g, 'ل'],
  [/ۆ/g, 'و'],
  [/ێ/g, 'ي'],
];

export const fold = (text: string) =>
  ALIKE.reduce((folded, [letters, one]) => folded.replace(letters, one), text.toLowerCase())
    // Of Arabic and of Persian keyboards.
    .replace(/[٠-٩۰-۹]/g, (digit) => String(digit.charCodeAt(0) & 15))
    .trim();

const foldAll = ({ en, ar, ckb }: Texts) => fold(`${en} ${ar} ${ckb}`);

const searchTexts = new WeakMap<object, string>();

/** Finds what has every word of a question somewhere in its names, in any language. */
export function createSearch(question: string) {
  const words = fold(question).split(/\s+/).filter(Boolean);
  return (record: { name: Texts; about?: Texts } & Partial<Pick<MenuItem, 'barcode'>>) => {
    const text =
      searchTexts.get(record) ??
      `${foldAll(record.name)} ${record.about ? foldAll(record.about) : ''} ${record.barcode ?? ''}`;
    searchTexts.set(record, text);
    return words.every((word) => text.includes(word));
  };
}
