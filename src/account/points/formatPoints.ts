/**
 * Points are written alike in every language: 1,234,567. Written by hand, since the platform's own
 * number formats take longer to load than all the rest of a screen.
 */
export const formatPoints = (points: number) =>
  String(Math.round(points)).replace(/\B(?=(\d{3})+$)/g, ',');

/** A change of the balance, with its sign: +150 or -500. */
export const formatPointsChange = (points: number) =>
  (points > 0 ? '+' : '') + formatPoints(points);
