import type { Direction } from './direction';

/** Without it, the browser guesses a text's direction from its first letter. */
export const textDirection = (direction: Direction) => ({ dir: direction });
