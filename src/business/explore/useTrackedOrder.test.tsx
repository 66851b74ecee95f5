import { act, screen } from '@testing-library/react-native';
import { Text } from 'react-native';

import { answerRequests } from '../../../testing/answerRequests';
import { showScreen } from '../../../testing/showScreen';
import { useTrackedOrder } from './useTrackedOrder';

jest.mock('@/core/session/userKey', () => ({ useUserKey: () => '1' }));

const route = { selectedOrderId: 57 };

function Tracked() {
  const { order, orders } = useTrackedOrder(route);
  return <Text>{`${order?.id} of ${orders.length}`}</Text>;
}

test('a message’s order is followed once the list has it, until it has come to its end', async () => {
  jest.useFakeTimers();
  const on = (id: number) => ({ id, status: 'pending', created_at: `2026-03-05 14:${id}:00` });
  let data: object[] = [on(58), on(57)];
  answerRequests(() => ({ data }));
  const poll = () => act(() => jest.advanceTimersByTimeAsync(5100));
  await showScreen('Main', () => <Tracked />);
  await poll();
  expect(screen.getByText('57 of 2')).toBeTruthy();

  data = [on(59), on(58)];
  await poll();
  expect(screen.getByText('59 of 2')).toBeTruthy();
  for (const failure of [{ status: 500 }, { data: { message: 'Try later' } }]) {
    answerRequests(() => failure);
    await poll();
    expect(screen.getByText('59 of 2')).toBeTruthy();
  }
  answerRequests(() => ({ data: [] }));
  await poll();
  expect(screen.getByText('undefined of 0')).toBeTruthy();
});
