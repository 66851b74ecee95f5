import { FREE_SIZE_VALUE, isFreeSizeValue } from './freeSize';

/** One label for each size, however owners and the server write it: "xx-large" is "2XL". */
export function normalizeSizeLabel(size: unknown) {
  const text = String(size ?? '').trim();
  if (isFreeSizeValue(text)) return FREE_SIZE_VALUE;
  const written = text.toLowerCase().replace(/\s+/g, ' ');
  const compact = written.replace(/[-_\s]/g, '');
  return (
    LETTER_SIZES.get(written) ??
    LETTER_SIZES.get(compact) ??
    kidsLabel(written) ??
    text.toUpperCase()
  );
}

/** Two sizes with one key are the same size. The label is taken as it is written. */
export function sizeKey(size: unknown) {
  if (isFreeSizeValue(size)) return 'FREE_SIZE';
  const key = String(size ?? '')
    .trim()
    .toUpperCase();
  return key === 'XXL' ? '2XL' : key;
}

/** The key of sizes that come from different sources. */
export const fashionFilterSizeKey = (size: unknown) => sizeKey(normalizeSizeLabel(size));

/** Whether a size is a plain number, as trousers and shoes have. */
export const isNumericOnlySize = (size: unknown) => /^\d+(\.\d+)?$/.test(String(size ?? '').trim());

export const isKidsAgeSize = (size: unknown) =>
  /^(NB|\d+-\d+M|\d+Y|YOUTH .*)$/.test(normalizeSizeLabel(size));

/** Whether a size is a letter size of grown-ups, or fits everybody. */
export const isAdultAlphaSize = (size: unknown) =>
  /^(FREE_SIZE|XXS|XS|S|M|L|[0-5]?XL)$/.test(sizeKey(size));

const LETTER_SIZES = new Map(
  Object.entries({
    XXS: ['xxs', 'xxsmall', 'extra extra small'],
    XS: ['xs', 'xsmall', 'extra small'],
    S: ['s', 'small'],
    M: ['m', 'med', 'medium'],
    L: ['l', 'large'],
    XL: ['xl', 'xlarge', 'extra large'],
    '0XL': ['0xl'],
    '1XL': ['1xl'],
    '2XL': ['2xl', '2x', 'xxl', 'xxlarge'],
    '3XL': ['3xl', '3x', 'xxxl', 'xxxlarge'],
    '4XL': ['4xl', '4x', 'xxxxl', 'xxxxlarge'],
    '5XL': ['5xl', '5x', 'xxxxxl', 'xxxxxlarge'],
  }).flatMap(([label, forms]) => forms.map((form) => [form, label] as const)),
);

function kidsLabel(written: string) {
  if (written === 'nb' || written.includes('newborn')) return 'NB';
  const months = /^(\d+) ?[-–] ?(\d+) ?(m|mo|mos|months?)$/.exec(written);
  if (months) return `${months[1]}-${months[2]}M`;
  const years = /^(\d+) ?(y|yrs?|years?)$/.exec(written) ?? /^([2-5])t$/.exec(written);
  if (years) return `${years[1]}Y`;
  const youth = /^youth ?(xs|s|m|l|xl)$/.exec(written);
  return youth && `YOUTH ${youth[1]!.toUpperCase()}`;
}
