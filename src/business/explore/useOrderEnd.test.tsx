/*
 * Joins useTrackedOrder and useOrderEnd on a fake clock, and changes the server's list between
 * polls to see which dialogs follow.
 */
import { act, screen } from '@testing-library/react-native';

import type { Dialog } from '@/platform/dialogTypes';

import { answerRequests } from '../../../testing/answerRequests';
import { showScreen } from '../../../testing/showScreen';
import { useOrderEnd } from './useOrderEnd';
import { useTrackedOrder } from './useTrackedOrder';

const mockDialog = jest.fn();
jest.mock('@/platform/dialogs', () => ({ showDialog: (dialog: Dialog) => mockDialog(dialog) }));
jest.mock('@/core/session/userKey', () => ({ useUserKey: () => '1' }));

/**
 * One object for all renders: useTrackedOrder compares its params by identity and would set state
 * without end if they were new each time.
 */
const route = {};

function Followed() {
  useOrderEnd(useTrackedOrder(route).order);
  return null;
}

test('whoever follows an order on the map is told how it ended, and led to it', async () => {
  jest.useFakeTimers();
  const order = {
    id: 57,
    status: 'pending',
    business: { name: 'Dukan' },
    created_at: '2026-03-05',
  };
  // A day older than 57 in spite of its higher id, so 57 is followed first.
  const other = { id: 58, status: 'pending', created_at: '2026-03-04' };
  let data: object[] = [order, other];
  answerRequests(() => ({ data }));
  const poll = () => act(() => jest.advanceTimersByTimeAsync(5100));
  await showScreen('Main', () => <Followed />);
  await poll();
  expect(mockDialog).not.toHaveBeenCalled();

  data = [{ ...order, status: 'business_rejected', rejection_reason: 'No bread' }, other];
  await poll();
  // A second poll with the same rejected order must not tell of it again.
  await poll();
  expect(mockDialog).toHaveBeenCalledTimes(1);
  const dialog: Dialog = mockDialog.mock.lastCall[0];
  expect(dialog).toMatchObject({
    title: 'Your order was rejected',
    text: 'Dukan · \u200e#57\nRejection Reason: No bread',
  });

  // Since 57 ended, 58 has been the followed one, so its delivery is told too.
  data = [{ ...other, status: 'delivered' }];
  await poll();
  expect(mockDialog).toHaveBeenCalledTimes(2);
  expect(mockDialog.mock.lastCall[0].title).toBe('Your order was delivered');
  // This is still the first dialog; its second button leads to the orders.
  await act(async () => dialog.buttons[1]!.onPress!());
  screen.getByText('At MyOrders {}');
});
