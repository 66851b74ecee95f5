/*
 * Presses the button of a two-step change through the real hook and sender, with the answers held
 * back so that the change stays under way. `showButton` draws the hook; `holdAnswers` collects the
 * requests and lets them be answered later. Meanwhile the tests close the screen, open another or
 * sign in somebody else. They then check what was sent and who was told.
 */
import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';

import { answerRequests } from '../../../testing/answerRequests';
import { createClient, Providers } from '../../../testing/Providers';
import { saveSession } from '../session/sessionToken';
import { useUserStore } from '../session/useUserStore';
import { useServerChange } from './useServerChange';

jest.mock('@/core/session/AuthProvider', () => ({
  useAuth: () => jest.requireActual('../session/useUserStore').useUserStore(),
}));

/**
 * One client for all screens: through its mutation cache, a screen that is opened anew learns what
 * is on its way.
 */
const client = createClient();
const wrapper = ({ children }: { children: ReactNode }) => (
  <Providers client={client}>{children}</Providers>
);

async function signIn(id: number) {
  await saveSession(`session of ${id}`);
  useUserStore.getState().setUser({ id });
}
beforeEach(() => signIn(1));

/** A change of two steps, and what is told of it. */
function showButton() {
  const onDone = jest.fn();
  const onFailed = jest.fn();
  const { result, unmount } = renderHook(
    () =>
      useServerChange({
        of: ['shift'],
        async send(by, place: string) {
          await by.post('/look', {}, { ifLost: 'sendAgain' });
          return by.post('/start', { place }, { ifLost: 'sendAgain' });
        },
        part: String,
        onDone,
        onFailed,
      }),
    { wrapper },
  );
  return { button: result, unmount, onDone, onFailed };
}

/** Holds the answers back until the function that it gives is called. */
function holdAnswers() {
  let answer = () => {};
  const held = new Promise<void>((resolve) => (answer = resolve));
  const requests = answerRequests(() => held.then(() => ({ data: {} })));
  return { requests, answer: () => act(async () => answer()) };
}

test('what is on its way is sent once, also by its screen when that is opened again', async () => {
  const { requests, answer } = holdAnswers();
  const first = showButton();
  // Nothing is drawn between these taps, so the hook's own list of presses has to stop the second
  // "here". "there" is another part, and goes out.
  await act(async () => {
    first.button.current.run('here');
    first.button.current.run('here');
    first.button.current.run('there');
  });
  first.unmount();
  const again = showButton();
  expect(again.button.current.running).toEqual(['here', 'there']);
  await act(async () => again.button.current.run('here'));
  await answer();
  // One for "here" and one for "there"; the other two taps sent nothing.
  expect(requests.filter(({ url }) => url.endsWith('/start'))).toHaveLength(2);
  // Callbacks given to `useMutation` itself still run when its screen is gone.
  expect(first.onDone).toHaveBeenCalledTimes(2);
  expect(again.button.current.busy).toBe(false);
});

test('whoever signs in meanwhile neither does it nor hears of it, and can do the same', async () => {
  const { requests, answer } = holdAnswers();
  const { button, onDone, onFailed } = showButton();
  await act(async () => button.current.run('here'));
  await act(() => signIn(2));
  expect(button.current.busy).toBe(false);
  await act(async () => button.current.run('here'));
  await answer();
  // Both first steps, then only the second user's `/start`: the first sender has left by then and
  // sends no more.
  expect(requests.map(({ authorization }) => authorization)).toEqual([
    'Bearer session of 1',
    'Bearer session of 2',
    'Bearer session of 2',
  ]);
  expect(onDone).toHaveBeenCalledTimes(1);
  expect(onFailed).not.toHaveBeenCalled();
});

test('a change that its screen has let go of costs next to nothing until its answer comes', async () => {
  jest.useFakeTimers();
  const { answer } = holdAnswers();
  const { button, unmount } = showButton();
  await act(async () => button.current.run('here'));
  unmount();
  // While it is pending, a mutation without a screen sets a new timer after each `gcTime`: about
  // five here at 1000 ms, but one after the other without a pause at 0.
  const timers = jest.spyOn(globalThis, 'setTimeout');
  await act(() => jest.advanceTimersByTimeAsync(5000));
  expect(timers.mock.calls.length).toBeLessThan(10);
  jest.useRealTimers();
  await answer();
});
