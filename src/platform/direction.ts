export type Direction = 'ltr' | 'rtl';

/** A text follows the view that it stands in. */
export const textDirection = (_direction: Direction | 'auto') => ({});

/** A text in another language begins where the others do. */
export const alignAnyLanguage = (_direction: Direction) => ({});
