/**
 * Keeps a sentence of an unknown language in order. Without it, an English one in an Arabic page
 * would show its full stop in front.
 */
export const isolated = (text: string) => `\u2068${text}\u2069`;
