/*
 * Checks which of several movers wins: the hand, the device or a chosen city. The platform's
 * location functions are mocked, while the code that locates through them is real. The tests hold
 * back the device's answer where the order matters, and read the outcome from the calls of `move`.
 */
import { act, renderHook } from '@testing-library/react-native';

import { askToLocate, getCurrentPosition, getLastPosition } from '@/platform/location';
import type { Position } from '@/platform/position';

import { useBusinessPoint } from './useBusinessPoint';

jest.mock('@/platform/location');

/**
 * The shop lies about 2 km from Duhok's point and so inside the hook's 15 km. Erbil is more than
 * 100 km away.
 */
const SHOP = { latitude: 36.85, longitude: 42.98 };
const DUHOK = { latitude: 36.867, longitude: 42.988 };
const ERBIL = { latitude: 36.191, longitude: 44.009 };

const move = jest.fn();
/**
 * Gives the hook as it was first rendered. As `move` is a mock, the point passed in stays the same
 * however often it is called.
 */
const pointAt = (position?: Position) =>
  renderHook(() => useBusinessPoint(position, move)).result.current;

beforeEach(() => {
  move.mockClear();
  jest.mocked(askToLocate).mockResolvedValue(true);
});

test('a point that was set by hand stays when the device answers late', async () => {
  let answer = (_: Position) => {};
  const fix = new Promise<Position>((resolve) => (answer = resolve));
  jest.mocked(getCurrentPosition).mockReturnValue(fix);
  const point = pointAt();
  await act(async () => {
    const search = point.requestUserLocation();
    // Setting the point by hand makes the running search stale. Its answer moves nothing, and
    // nothing is reported missing although the search didn't win.
    point.setByHand(SHOP);
    answer(ERBIL);
    expect(await search).toEqual({ isMissing: false });
  });
  expect(move.mock.calls).toEqual([[SHOP]]);
});

test('neither a refusal nor a device that knows nothing moves the point', async () => {
  const point = pointAt(SHOP);
  // Refuses once only. The second search is allowed again and gets as far as the device, which has
  // neither a present nor a last position.
  jest.mocked(askToLocate).mockResolvedValueOnce(false);
  const search = () => act(() => point.requestUserLocation());
  expect(await search()).toEqual({ isMissing: true });
  jest.mocked(getCurrentPosition).mockRejectedValue(new Error('No signal'));
  jest.mocked(getLastPosition).mockResolvedValue(null);
  expect(await search()).toEqual({ isMissing: true });
  expect(move).not.toHaveBeenCalled();
});

test('a chosen city moves only a point that lies elsewhere', async () => {
  // Two separate hooks, one with its point in the city and one far from it.
  const [near, far] = [pointAt(SHOP), pointAt(ERBIL)];
  await act(() => near.goToCity(Promise.resolve(DUHOK)));
  expect(move).not.toHaveBeenCalled();
  await act(() => far.goToCity(Promise.resolve(DUHOK)));
  expect(move.mock.calls).toEqual([[DUHOK]]);
});

// A fix inside the city refines its middle, so both moves happen in turn. A fix from elsewhere is
// ignored, and the city's middle stands.
test.each([
  ['in the city', SHOP, [DUHOK, SHOP]],
  ['elsewhere', ERBIL, [DUHOK]],
])('a device that is found %s after the city was chosen', async (_where, fix, moves) => {
  let answer = (_: Position) => {};
  const found = new Promise<Position>((resolve) => (answer = resolve));
  jest.mocked(getCurrentPosition).mockReturnValue(found);
  const point = pointAt();
  await act(async () => {
    // The device has to be asked before the city is chosen, since `goToCity` takes up only a
    // search that is already running.
    const search = point.requestUserLocation();
    const choice = point.goToCity(Promise.resolve(DUHOK));
    // Lets the city's move go through while the device is still silent.
    await new Promise(setImmediate);
    answer(fix);
    await Promise.all([search, choice]);
  });
  expect(move.mock.calls.flat()).toEqual(moves);
});
