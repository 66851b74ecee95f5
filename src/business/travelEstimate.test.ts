/*
 * Pins the wording and rounding of distances and travel times, and that an unknown place gives no
 * result at all.
 */
import { getDistanceInfo, getDistanceKm, getTravelEstimate } from './travelEstimate';

// The rows sit at the edges: 0.9996 km is below 1, so it stays in metres though it rounds to 1000.
// 9.99 km take 119.88 minutes on foot, which must become 2 hr and not 1 hr 60 min.
test.each([
  [0, '0 m away', '<1 min walk', '<1 min drive'],
  [0.25, '250 m away', '3 min walk', '<1 min drive'],
  [0.9996, '1000 m away', '12 min walk', '2 min drive'],
  [5, '5.0 km away', '1 hr walk', '9 min drive'],
  [7.5, '7.5 km away', '1 hr 30 min walk', '13 min drive'],
  [9.99, '10.0 km away', '2 hr walk', '17 min drive'],
])('%d km are "%s", "%s" and "%s"', (distanceKm, distanceLabel, walkingLabel, drivingLabel) => {
  const estimate = { distanceKm, distanceLabel, walkingLabel, drivingLabel };
  expect(getTravelEstimate(distanceKm)).toEqual(estimate);
});

test('measures between two places, and nothing from a place that is not known', () => {
  const [erbil, baghdad] = [
    { latitude: 36.19, longitude: 44.01 },
    { latitude: 33.3152, longitude: 44.3661 },
  ];
  expect(getDistanceInfo(erbil, baghdad)).toMatchObject({
    distanceLabel: '321.3 km away',
    walkingLabel: '64 hr 16 min walk',
    drivingLabel: '9 hr 11 min drive',
  });
  expect(getDistanceInfo(null, baghdad)).toBeUndefined();
  // One unreadable coordinate is enough, though the other three are fine.
  for (const unknown of [null, '', 'north']) {
    expect(getDistanceKm(36.19, '44.01', unknown, 44.3661)).toBeUndefined();
  }
});
