import type { Direction } from './direction';

/** Without it, the browser guesses a text's direction from its first letter; so does "auto". */
export const textDirection = (direction: Direction | 'auto') => ({ dir: direction });

/**
 * A text that runs against the app's direction would begin at the other side, and each line after
 * the first would run as the first one does.
 */
export const alignAnyLanguage = (direction: Direction) => ({
  textAlign: direction === 'rtl' ? ('right' as const) : ('left' as const),
  unicodeBidi: 'plaintext',
});

/** A text that begins where its field does, whatever surrounds the field. */
export const alignStart = (direction: Direction) => ({
  textAlign: direction === 'rtl' ? ('right' as const) : ('left' as const),
});

/** The field's own `dir` sees to it. */
export const typedDirection = (_direction: Direction) => ({});

/** The browser is told how a text runs. */
export const inDirection = (text: string, _direction: Direction | 'auto', _around: Direction) =>
  text;
