/*
 * Checks both sides of each tier's edge, and that a balance of -450 keeps progress at 0 while
 * needing 3,450 to silver.
 */
import { tierStanding } from './tiers';

test.each([
  [-450, 'basic', 'silver', 0, 3450],
  [0, 'basic', 'silver', 0, 3000],
  [2999, 'basic', 'silver', 2999 / 3000, 1],
  [3000, 'silver', 'gold', 0, 7000],
  [6500, 'silver', 'gold', 0.5, 3500],
  [9999, 'silver', 'gold', 6999 / 7000, 1],
  [10000, 'gold', null, 1, 0],
])('%d points are %s', (points, tier, nextTier, progress, pointsToNext) => {
  expect(tierStanding(points)).toMatchObject({ tier, nextTier, progress, pointsToNext });
});
