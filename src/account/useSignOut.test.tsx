/*
 * Presses Logout in a small screen and checks what the user is asked, what is sent and whether
 * `leave` runs. The dialog is a mock, so `agree` stands in for the user: it reads the latest
 * question and presses its second button. Requests get their answers from each test.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { Text } from 'react-native';

import { showDialog } from '@/platform/dialogs';

import { answerRequests } from '../../testing/answerRequests';
import { settle } from '../../testing/settle';
import { showScreen } from '../../testing/showScreen';
import { useSignOut } from './useSignOut';

jest.mock('@/core/session/AuthProvider', () => ({ useAuth: () => ({ user: { id: 5 } }) }));
jest.mock('@/platform/dialogs', () => ({ showDialog: jest.fn() }));

const leave = jest.fn();

function Profile({ isDriver }: { isDriver: boolean }) {
  const { signOut } = useSignOut({ leave, question: 'Sure?', isDriver });
  return <Text onPress={signOut}>Logout</Text>;
}

/** What is asked after a press, until it is agreed to. */
async function agree() {
  // Reads the last call, so a second `agree` in the same test answers the follow-up dialog and not
  // the first one again.
  const { text, buttons } = jest.mocked(showDialog).mock.lastCall![0];
  await act(async () => buttons[1]!.onPress!());
  await settle();
  return text;
}

// `leave` and the dialog mock are shared, so calls left from one test would distort the counts of
// the next.
beforeEach(() => jest.clearAllMocks());

test.each([true, false])('a shift ends before its driver signs out: %p', async (arrives) => {
  // Any GET reports a running shift; other methods stand for the attempt to end it, which succeeds
  // or is refused with a 403.
  const requests = answerRequests(({ method }) =>
    method === 'GET'
      ? { data: { on_shift: true } }
      : arrives
        ? { data: '' }
        : { status: 403, data: { message: 'No' } },
  );
  await showScreen('Profile', () => <Profile isDriver />);
  fireEvent.press(screen.getByText('Logout'));
  expect(await agree()).toMatch(/^You're still on shift/);
  expect(requests.filter(({ url }) => url.endsWith('shift/end'))).toHaveLength(1);
  // A refused end must hold the driver back: `leave` waits until a second dialog, which admits the
  // doubt, is agreed to as well.
  expect(leave).toHaveBeenCalledTimes(arrives ? 1 : 0);
  if (arrives) return;
  expect(await agree()).toMatch(/^We couldn't confirm that your shift has ended/);
  expect(leave).toHaveBeenCalled();
});

test.each([
  [true, "You still have an order to deliver. You're still on shift."],
  [false, 'You still have an order to deliver. Sure?'],
])('who still has an order to deliver is told; on shift: %p', async (on_shift, words) => {
  // One empty object in the list of active groups is enough to count as an order to deliver. Other
  // addresses answer with an empty list.
  answerRequests(({ url }) => ({
    data: url.endsWith('/current') ? { on_shift } : url.endsWith('order-groups/active') ? [{}] : [],
  }));
  await showScreen('Profile', () => <Profile isDriver />);
  fireEvent.press(screen.getByText('Logout'));
  expect(await agree()).toContain(words);
  expect(leave).toHaveBeenCalled();
});

test('whoever has no shift is asked the usual question', async () => {
  // The server would report a shift if asked. The empty list of requests at the end proves that
  // `isDriver` alone prevents the question.
  const requests = answerRequests(() => ({ data: { on_shift: true } }));
  await showScreen('Profile', () => <Profile isDriver={false} />);
  fireEvent.press(screen.getByText('Logout'));
  expect(await agree()).toBe('Sure?');
  expect(leave).toHaveBeenCalled();
  expect(requests).toEqual([]);
});
