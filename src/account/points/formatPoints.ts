const grouped = new Intl.NumberFormat('en-US');

/** Points are written alike in every language: 1,234,567. */
export const formatPoints = (points: number) => grouped.format(points);

/** A change of the balance, with its sign: +150 or -500. */
export const formatPointsChange = (points: number) =>
  (points > 0 ? '+' : '') + formatPoints(points);
