/*
 * Checks useTrackedOrder on a fake clock: that polls with equal answers cause no drawing, and
 * which order is followed as the list changes, fails or runs empty.
 */
import { act, screen } from '@testing-library/react-native';
import { memo, type ComponentType } from 'react';
import { Text } from 'react-native';

import { answerRequests } from '../../../testing/answerRequests';
import { showScreen } from '../../../testing/showScreen';
import { useTrackedOrder } from './useTrackedOrder';

jest.mock('@/core/session/userKey', () => ({ useUserKey: () => '1' }));

/**
 * Kept outside the components, because new params count as a new choice by the route.
 */
const route = { selectedOrderId: 57 };

function Followed({ shown: Shown }: { shown: ComponentType<object> }) {
  const { order, orders, driver, loading, failed } = useTrackedOrder(route);
  return <Shown {...{ order, orders, driver, loading, failed }} />;
}

function Tracked() {
  const { order, orders } = useTrackedOrder(route);
  return <Text>{`${order?.id} of ${orders.length}`}</Text>;
}

test('a poll with unchanged answers draws nothing anew', async () => {
  jest.useFakeTimers();
  const requests = answerRequests(() => ({ data: [{ id: 57, status: 'pending' }] }));
  const drawn: unknown[] = [];
  // Memo draws again when a prop has changed identity, so an entry in drawn means that the hook
  // gave out something new.
  const Shown = memo((props: object) => {
    drawn.push(props);
    return null;
  });
  await showScreen('Main', () => <Followed shown={Shown} />);
  await act(() => jest.advanceTimersByTimeAsync(100));
  // Empties both arrays in place, so that the first load doesn't count. The 15.1 seconds that
  // follow hold three polls of 5 seconds.
  drawn.length = requests.length = 0;
  await act(() => jest.advanceTimersByTimeAsync(15_100));
  expect([requests.length, drawn.length]).toEqual([3, 0]);
});

test('a message’s order is followed once the list has it, until it has come to its end', async () => {
  jest.useFakeTimers();
  // The id serves as the minute, so a higher id is a newer order.
  const on = (id: number) => ({ id, status: 'pending', created_at: `2026-03-05 14:${id}:00` });
  let data: object[] = [on(58), on(57)];
  answerRequests(() => ({ data }));
  const poll = () => act(() => jest.advanceTimersByTimeAsync(5100));
  await showScreen('Main', () => <Tracked />);
  await poll();
  // 58 is newer, but the route names 57.
  expect(screen.getByText('57 of 2')).toBeTruthy();

  data = [on(59), on(58)];
  await poll();
  // 57 has left the list, so the newest takes its place. The failed poll after it changes nothing;
  // an empty list leaves no order.
  expect(screen.getByText('59 of 2')).toBeTruthy();
  answerRequests(() => ({ status: 500 }));
  await poll();
  expect(screen.getByText('59 of 2')).toBeTruthy();
  answerRequests(() => ({ data: [] }));
  await poll();
  expect(screen.getByText('undefined of 0')).toBeTruthy();
});
