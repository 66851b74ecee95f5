/*
 * Runs the home page's categories against prepared answers and fake timers, so that retries and
 * the wait before the reveal can be checked at exact times. `show` renders them with a search
 * result made by hand.
 */
import { act, screen } from '@testing-library/react-native';

import { answerRequests, refuseConnection } from '../../../testing/answerRequests';
import { showScreen } from '../../../testing/showScreen';
import { restoreHomeCategories } from '../categories/homeCategoriesCopy';
import { HomeCategories } from './HomeCategories';

/**
 * The async form lets promises settle between timers, without which a retry would not get started.
 */
const wait = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
const refresh = { refreshing: false, onRefresh: () => undefined };

const show = (isSearch = false, data?: object[]) =>
  showScreen('HomeTab', () => (
    <HomeCategories found={{ isSearch, rows: { data } } as never} refresh={refresh} />
  ));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('without a network or anything kept, the known categories show after a while', async () => {
  answerRequests(refuseConnection);
  await show();
  await wait(1800);
  await wait(3400);
  // At 5200 ms the grid is still covered: the last try comes at 1800, and 3500 more are allowed,
  // which ends at 5300.
  expect(screen.queryByText('Market')).toBeNull();
  await wait(200);
  expect(screen.getAllByText(/^(Market|Pet Shop)$/)).toHaveLength(2);
  expect(screen.getAllByText('0+ businesses')).toHaveLength(9);
});

test('the categories are asked for three times, and all are kept while a search shows some', async () => {
  const all = [
    { id: 1, name: 'A' },
    { id: 2, name: 'B' },
  ];
  const start = Date.now();
  const asked: number[] = [];
  const answers = [{ status: 500, data: {} }, { data: { data: [] } }, { data: { data: all } }];
  // `push` returns the new length, so the first request gets `answers[0]`.
  answerRequests(() => answers[asked.push(Date.now() - start) - 1]!);
  await show(true, [{ id: 2 }]);
  await wait(5000);
  // An empty list is asked for again just like a failure, after 600 ms and then 1200.
  expect(asked).toEqual([0, 600, 1800]);
  expect(screen.queryByText('A')).toBeNull();
  expect(screen.getByText('B')).toBeTruthy();
  expect(await restoreHomeCategories('en')).toMatchObject(all.map((source) => ({ source })));
});
