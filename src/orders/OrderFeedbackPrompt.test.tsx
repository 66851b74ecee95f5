/*
 * Tests the feedback prompt from the outside: what it asks the server, what it draws and what it
 * stores. Each test calls open, which signs in user 1, answers the requests and draws the prompt,
 * and then moves a fake clock with pass until the sheet is due. The session and the toasts are
 * mocked, while the key-value store and the checkout marks are reached through the same modules
 * that the app uses.
 */
import { act, fireEvent, render, renderHook, screen } from '@testing-library/react-native';

import { answerRequests, neverAnswer } from '../../testing/answerRequests';
import { Providers } from '../../testing/Providers';
import { useAuth } from '@/core/session/AuthProvider';
import { keyValueStore } from '@/platform/keyValueStore';
import { showToast } from '@/platform/toast';

import { requestFeedbackCheck } from './feedbackCheck';
import { useCheckoutMark } from './openCheckouts';
import { OrderFeedbackPrompt } from './OrderFeedbackPrompt';

// signIn decides what useAuth returns. The mocked showToast draws nothing here, but its calls can
// be read afterwards.
jest.mock('@/core/session/AuthProvider');
jest.mock('@/platform/toast');

/**
 * Either an answer that is ready, or a promise, with which a test decides itself when the answer
 * arrives, if at all.
 */
type Answer = { status?: number; data?: unknown } | Promise<{ data: unknown }>;

/**
 * With null the user becomes null too, since id && { id } stops at the null.
 */
const signIn = (id: number | null) =>
  jest.mocked(useAuth).mockReturnValue({ user: id && { id }, loading: false } as never);
/**
 * Moving the clock inside act lets timers, promises and the redraws they cause settle before the
 * next check. pass(0) moves no time and only lets waiting work finish.
 */
const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));

/** Draws the prompt for a user with these orders to rate, whose rating is answered like this. */
async function open(pending: object[], answer: Answer = { data: {} }) {
  // The clock has to be a fake one before the prompt is drawn, or its first delay would run in
  // real time.
  jest.useFakeTimers();
  signIn(1);
  // A POST is the rating being sent; whatever else is asked gets the list of orders to rate.
  const requests = answerRequests(({ method }) =>
    method === 'POST' ? answer : { data: { data: pending } },
  );
  const { rerender } = render(<OrderFeedbackPrompt />, { wrapper: Providers });
  return { requests, redraw: () => rerender(<OrderFeedbackPrompt />) };
}

test('it looks for orders soon after the start, and then not too often', async () => {
  const { requests } = await open([]);
  // The first request leaves at 600 ms exactly: none at 599, one a millisecond later. The other
  // tests pass 700 to be past it.
  await pass(599);
  expect(requests).toHaveLength(0);
  await pass(1);
  expect(requests).toHaveLength(1);

  // Asks for a check and returns how many requests there have been in all, not how many this one
  // caused.
  const ask = async (force: boolean) => {
    requestFeedbackCheck('test', force);
    await pass(0);
    return requests.length;
  };
  // A forced check needs 12000 ms since the last request, an unforced one 60000. Each is tried one
  // millisecond too early and then on time, which also shows that a refused check doesn't start
  // the wait anew.
  await pass(11999);
  expect(await ask(true)).toBe(1);
  await pass(1);
  expect(await ask(true)).toBe(2);
  await pass(59999);
  expect(await ask(false)).toBe(2);
  await pass(1);
  expect(await ask(false)).toBe(3);
});

test('an order that was put off makes way for the next, and all goes with its user', async () => {
  // Order 5 is put off for another minute. The 'soon' of order 6 is no time, so it must not hold
  // that order back. The first entry of the list has no id at its top level and is passed over,
  // which leaves #6 to be shown.
  await keyValueStore.set('ziruzi-order-feedback-later-5', String(Date.now() + 60000));
  await keyValueStore.set('ziruzi-order-feedback-later-6', 'soon');
  const { redraw } = await open([{ order: { id: 4 } }, { id: 5 }, { id: 6 }]);
  await pass(700);
  screen.getByText('#6');

  // Another user means another key on the prompt, so the sheet is gone with the redraw and the new
  // user's orders are looked for after a delay of their own.
  signIn(2);
  await act(async () => redraw());
  expect(screen.queryByText('#6')).toBeNull();

  await pass(700);
  fireEvent.press(screen.getByText('Maybe later'));
  await pass(100);
  expect(screen.queryByText('#6')).toBeNull();
  // The stored value is the time until which the order rests. 3.9 hours are 14,040,000 ms; the
  // check stays below four hours because the clock has moved on since the press.
  const until = Number(await keyValueStore.get('ziruzi-order-feedback-later-6'));
  expect(until - Date.now()).toBeGreaterThan(3.9 * 3600000);
});

test('it never covers a checkout, where an order may be on its way', async () => {
  // The mark is held by a hook in a tree of its own. Unmounting it shows the sheet without another
  // wait, as the order was already found and only kept closed.
  const checkout = renderHook(() => useCheckoutMark(true));
  await open([{ id: 7 }]);
  await pass(700);
  expect(screen.queryByText('#7')).toBeNull();
  checkout.unmount();
  screen.getByText('#7');
});

// The columns are the name, the server's answer to the rating, the kind of toast expected and
// whether the sheet stays. A page of HTML comes without an error status, yet must not count as a
// rating received.
test.each([
  ['closes with thanks', { data: {} }, 'success', false],
  ['closes without a word when it was rated before', { status: 409 }, undefined, false],
  ['keeps what was typed when it fails', { status: 500 }, 'error', true],
  ["keeps it when a hotel's page answers", { data: '<html>' }, 'error', true],
])('a rating %s', async (_case, answer, toast, stays) => {
  const { requests } = await open([{ id: 8 }], answer);
  await pass(700);
  // Several taps fall into one act, on the button as it was found before them, like a double tap
  // that is faster than the redraw.
  const send = async (taps = 1) => {
    const button = screen.getByText('Submit feedback');
    await act(async () => {
      for (let tap = 0; tap < taps; tap++) fireEvent.press(button);
    });
    await pass(100);
  };
  // Two stars need a reason or a comment, and two spaces are no comment, so nothing may be sent
  // yet.
  fireEvent.press(screen.getByLabelText('2 of 5 stars'));
  fireEvent.changeText(screen.getByLabelText('Tell us more'), '  ');
  await send();
  expect(requests.filter(({ method }) => method === 'POST')).toEqual([]);

  fireEvent.press(screen.getByText('Other'));
  fireEvent.press(screen.getByText('Late delivery'));
  await send(2);
  // Two taps give one request. The reasons keep the order in which they were pressed, and the
  // blank comment goes out as null.
  const sent = requests.filter(({ method }) => method === 'POST').map(({ body }) => body);
  expect(sent).toEqual([{ rating: 2, reasons: ['other', 'lateDelivery'], comment: null }]);
  expect(jest.mocked(showToast).mock.lastCall?.[0].kind).toBe(toast);
  expect(!!screen.queryByText('#8')).toBe(stays);
  if (stays) expect(screen.getByLabelText('2 of 5 stars')).toBeChecked();
});

test('nothing more is typed into a rating that is on its way', async () => {
  await open([{ id: 9 }], neverAnswer());
  await pass(700);
  fireEvent.press(screen.getByLabelText('5 of 5 stars'));
  await act(async () => fireEvent.press(screen.getByText('Submit feedback')));
  // The answer never comes, so the form remains locked: neither the other star nor the text may
  // get through.
  fireEvent.press(screen.getByLabelText('1 of 5 stars'));
  fireEvent.changeText(screen.getByLabelText('Tell us more'), 'Cold');
  expect(screen.getByLabelText('5 of 5 stars')).toBeChecked();
  expect(screen.queryByDisplayValue('Cold')).toBeNull();
});

test('a rating that arrives late closes no later question', async () => {
  // The function given to new Promise runs at once, so arrive is already the real resolve when the
  // test calls it. The empty one only gives the variable its type.
  let arrive = (_answer: { data: unknown }) => {};
  await open([{ id: 12 }, { id: 13 }], new Promise((resolve) => (arrive = resolve)));
  await pass(700);
  fireEvent.press(screen.getByLabelText('5 of 5 stars'));
  await act(async () => fireEvent.press(screen.getByText('Submit feedback')));
  // Order 12 is put off while its rating is still under way. After the 12000 ms that a forced
  // check needs, the next look finds order 13.
  fireEvent.press(screen.getByText('Maybe later'));
  await pass(12000);
  requestFeedbackCheck('test', true);
  await pass(700);
  screen.getByText('#13');
  // Now the answer for order 12 arrives, and the question about order 13 has to survive it.
  await act(async () => arrive({ data: {} }));
  await pass(700);
  screen.getByText('#13');
});

// Forgets the toasts of the test before. Otherwise the row that expects none would find the thanks
// of the row above it.
beforeEach(() => jest.clearAllMocks());
