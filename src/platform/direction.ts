export type Direction = 'ltr' | 'rtl';

/** A text follows the view that it stands in. */
export const textDirection = (_direction: Direction) => ({});
