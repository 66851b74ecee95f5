export type Direction = 'ltr' | 'rtl';

/** A text begins where the view that it stands in does. How it runs, `inDirection` sees to. */
export const textDirection = (_direction: Direction | 'auto') => ({});

/** A text in another language begins where the others do. */
export const alignAnyLanguage = (_direction: Direction) => ({});

/** On a phone, "right" means the end: in Arabic, a text that asks for it would stand at the left. */
export const alignStart = (_direction: Direction) => ({});

/** What is typed runs as its field does until there is a letter: a phone number, to its end. */
export const typedDirection = (direction: Direction) => ({ direction });

/** The first letter that has a direction; those of a line from the right are a group. */
const DIRECTED =
  /[A-Za-zÀ-ÖØ-öø-ʸ\u200e]|([\u05d0-\u05ea\u0620-\u064a\u066e-\u06d5\u06fa-\u08ff\ufb1d-\ufdff\ufe70-\ufefc\u200f])/;

const MARKS = { ltr: '\u200e', rtl: '\u200f' };

/**
 * A phone lets a text run as its first letter does, and as its view without one: "KFC" would turn
 * round the Arabic sentence that it begins, and an Arabic screen "+964 750 000 0001". A mark that
 * nobody sees, before it, is its first letter. `around` is how the app runs.
 */
export function inDirection(text: string, direction: Direction | 'auto', around: Direction) {
  const letter = DIRECTED.exec(text);
  const wanted = direction !== 'auto' ? direction : letter ? undefined : 'ltr';
  const runs = !letter ? around === 'ltr' && 'ltr' : letter[1] ? 'rtl' : 'ltr';
  return !text || !wanted || wanted === runs ? text : MARKS[wanted] + text;
}
