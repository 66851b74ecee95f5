/*
 * Runs the whole sign-in screen inside real navigation, session and query providers, with the
 * server replaced by answerRequests. Helpers fill fields and press buttons by their visible names,
 * then move fake time forward so that replies arrive. The tests follow people through the steps
 * and watch the route, the stored token and the number of requests, mainly where answers are late,
 * lost or repeated.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { QueryClientProvider } from '@tanstack/react-query';
import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { answerRequests, refuseConnection } from '../../../testing/answerRequests';
import { queryClient } from '@/core/api/queryClient';
import { navigationRef } from '@/core/navigation/navigationRef';
import type { RootParams } from '@/core/navigation/routes';
import { AuthProvider } from '@/core/session/AuthProvider';
import { readSessionToken, removeSession, saveSession } from '@/core/session/sessionToken';
import { useUserStore } from '@/core/session/useUserStore';
import { LocaleProvider } from '@/i18n/LocaleProvider';
import { showDialog } from '@/platform/dialogs';

import LoginScreen from './LoginScreen';

jest.mock('@/platform/dialogs', () => ({ showDialog: jest.fn() }));

const Stack = createNativeStackNavigator<RootParams>();
const Nothing = () => null;

/**
 * Timers move inside act, so that state changes caused by replies are drawn before the next line
 * looks at the screen.
 */
const wait = (ms = 100) => act(() => jest.advanceTimersByTimeAsync(ms));
const press = (text: string) => fireEvent.press(screen.getByRole('button', { name: text }));
const fill = (label: string, text: string) =>
  fireEvent.changeText(screen.getByLabelText(label), text);
const goBack = () => act(() => navigationRef.goBack());
const route = () => navigationRef.getRootState()?.routes.at(-1);

/**
 * Starts with 'Auth' on top of 'Main', so that going back from the first step has somewhere to
 * lead. The closing wait lets the session check settle.
 */
async function openSignIn(params?: RootParams['Auth']) {
  render(
    <QueryClientProvider client={queryClient}>
      <LocaleProvider>
        <AuthProvider>
          <NavigationContainer
            ref={navigationRef}
            initialState={{ index: 1, routes: [{ name: 'Main' }, { name: 'Auth', params }] }}
          >
            <Stack.Navigator>
              <Stack.Screen name="Main" component={Nothing} />
              <Stack.Screen name="Auth" component={LoginScreen} />
              <Stack.Screen name="BusinessMenu" component={Nothing} />
            </Stack.Navigator>
          </NavigationContainer>
        </AuthProvider>
      </LocaleProvider>
    </QueryClientProvider>,
  );
  await wait();
}

async function enterPhone(phone: string) {
  fill('Phone Number', phone);
  press('Login or Register');
  await wait();
}

async function enterPassword() {
  fill('Password', 'ziruzi123');
  press('Confirm and Continue');
  await wait();
}

// The stored session outlasts a test, so a token left by one would sign in the next.
beforeEach(async () => {
  jest.useFakeTimers();
  jest.mocked(showDialog).mockClear();
  await removeSession();
});

/**
 * A reply that takes the given time. The timer is a fake one, so it resolves when wait moves past
 * it.
 */
const later = (ms: number, data: object) =>
  new Promise<object>((resolve) => setTimeout(resolve, ms, { data }));

test('a second tap before the phone has drawn the first one asks nothing again', async () => {
  const requests = answerRequests(() => later(500, { step: 'login' }));
  await openSignIn();
  fill('Phone Number', '07500000001');
  const button = screen.getByRole('button', { name: 'Login or Register' });
  // Both presses fall into one act, so the second meets the button as it was before the first was
  // drawn. A guard that relies on the drawn disabled state would let it through.
  act(() => {
    fireEvent.press(button);
    fireEvent.press(button);
  });
  await wait(1000);
  expect(requests).toHaveLength(1);
  expect(screen.getByLabelText('Password')).toBeVisible();
});

test('who is known after all is led on', async () => {
  await saveSession('A');
  answerRequests(() => later(2000, { id: 1 }));
  await openSignIn();
  // Only 100 ms of the 2000 have passed, so the saved token alone must not lead on. The user has
  // to arrive first.
  expect(route()?.name).toBe('Auth');
  await wait(2000);
  expect(route()).toMatchObject({ name: 'Main', params: { screen: 'UserTab' } });
});

test('who had to sign in for an order finds the cart again, above the user tab', async () => {
  answerRequests(({ url }) => ({
    data: url.endsWith('/user/auth') ? { step: 'login' } : { token: 'A', id: 1 },
  }));
  const cart = { businessId: 101, openCart: true };
  await openSignIn({ returnToRoute: 'BusinessMenu', returnToParams: cart });
  await enterPhone('07500000001');
  await enterPassword();
  // Sign-in itself is gone from the stack, so going back from the cart leads to the user tab.
  expect(navigationRef.getRootState()?.routes).toMatchObject([
    { name: 'Main', params: { screen: 'UserTab' } },
    { name: 'BusinessMenu', params: cart },
  ]);
});

test.each(['Edit', 'back'])('after "%s", a late answer signs nobody in', async (way) => {
  // The phone number serves as the token, which lets the reply about the user depend on who asks:
  // 07500000001 becomes '+9647500000001' and waits 3000 ms, the other number 50 ms.
  answerRequests(({ url, body, authorization }) => {
    if (url.endsWith('/user/auth')) return { data: { step: 'login' } };
    if (url.endsWith('/user/verifypass')) return { data: { token: (body as UserBody).phone } };
    return authorization === 'Bearer +9647500000001'
      ? later(3000, { id: 1 })
      : later(50, { id: 2 });
  });
  await openSignIn();
  await enterPhone('07500000001');
  await enterPassword();
  if (way === 'back') goBack();
  else press(way);
  // The first user's reply is still on its way here, yet no token may be left behind.
  await wait();
  expect(await readSessionToken()).toBeNull();

  await enterPhone('07500000002');
  await enterPassword();
  // Long enough for the first user's reply to come in after the second user's. The second must
  // still be the one signed in.
  await wait(5000);
  expect([useUserStore.getState().user, await readSessionToken()]).toEqual([
    { id: 2 },
    '+9647500000002',
  ]);
});

test('the back button goes one step back, and asks before a registration is left', async () => {
  const requests = answerRequests(() => ({ data: { step: 'register' } }));
  await openSignIn();
  await enterPhone('07500000009');
  goBack();
  // The code sent a moment ago is still good, so this entry adds no request to the count below.
  await enterPhone('07500000009');
  // The six digits go into the first box at once, as a paste would, and are submitted without a
  // press.
  fill('Verification code 1', '123456');
  await wait();
  fill('First Name', 'Rozhin');

  goBack();
  const buttons = jest.mocked(showDialog).mock.lastCall?.[0].buttons;
  expect(buttons?.map(({ text }) => text)).toEqual(['Stay', 'Leave']);
  expect(screen.getByLabelText('First Name').props.value).toBe('Rozhin');
  // The second button is 'Leave', which returns to the phone number and not out of the screen.
  act(() => buttons?.[1]?.onPress?.());
  expect(screen.getByLabelText('Phone Number')).toBeVisible();

  // As was said, a new code is sent.
  await enterPhone('07500000009');
  // One request from the first entry and one after leaving the registration. The repeat in between
  // made none.
  expect(requests.filter(({ url }) => url.endsWith('/user/auth'))).toHaveLength(2);
  goBack();
  goBack();
  expect(route()?.name).toBe('Main');
});

// The same rule is checked for two separate paths, since registration and recovery ask for their
// codes at different addresses.
test.each([
  ['a registration', '/user/auth', 'Login or Register'],
  ['a new password', '/user/lostpassvcode', 'Send Verification Code'],
])('the same number leads back to the code of %s', async (_what, path, button) => {
  const isRecovery = path === '/user/lostpassvcode';
  const requests = answerRequests(({ url }) => {
    const wasSent = requests.filter((request) => request.url === url).length > 1;
    return wasSent
      ? { status: 429, data: { message: 'Please wait.' } }
      : { data: { step: 'register' } };
  });
  const askForCode = async (phone: string) => {
    fill('Phone Number', phone);
    press(button);
    await wait();
  };
  await openSignIn();
  if (isRecovery) press('Did you forget your password?');
  await askForCode('07500000008');
  await wait(30_000);
  goBack();
  await askForCode('07500000008');
  expect(screen.getByLabelText('Verification code 1')).toBeVisible();
  // Another code can be asked for as soon as before.
  expect(screen.getByRole('timer')).toHaveTextContent('01:00');
  // The second entry of the number was served from what is already known. A different number,
  // below, does ask the server.
  expect(requests).toHaveLength(1);

  goBack();
  await askForCode('07500000007');
  expect(requests).toHaveLength(2);
});

const askToWait = { status: 429, data: { message: 'Please wait.', time: 60 } };

// In both cases the first request gets no answer and the second does. A 429 then suggests that the
// unheard request had sent a code, so the step for entering it opens.
test.each([
  ['leads on by its step', () => later(25_000, { step: 'login' }), 'Password'],
  ['leads to the code, if one was sent unheard', () => askToWait, 'Verification code 1'],
])('a late answer about a number %s', async (_case, answer, field) => {
  let isHeard = false;
  const requests = answerRequests(() => (isHeard ? answer() : refuseConnection()));
  await openSignIn();
  await enterPhone('07500000006');
  expect(screen.getByRole('alert')).toHaveTextContent('Check your connection and try again.');
  isHeard = true;
  await enterPhone('07500000006');
  // Outlasts the 25 seconds of the slow reply, which must still be accepted.
  await wait(30_000);
  expect(screen.getByLabelText(field)).toBeVisible();
  expect(requests).toHaveLength(2);
});

// The same 429 as above, but with no unheard request before it. No code can be assumed, so the
// phone step stays and counts down from the 60 seconds in the reply.
test('whoever has to wait for a code without having one sees how long', async () => {
  answerRequests(() => askToWait);
  await openSignIn();
  await enterPhone('07500000005');
  expect(screen.getByRole('timer')).toHaveTextContent('01:00');
  expect(screen.queryByLabelText('Verification code 1')).toBeNull();
});

test('a code that was accepted unheard is called used up, not wrong', async () => {
  let answer: () => object = () => ({ data: { step: 'register' } });
  // The arrow looks up answer at the time of a request, so assigning a new function changes the
  // server's behaviour midway.
  const requests = answerRequests(() => answer());
  await openSignIn();
  await enterPhone('07500000004');
  answer = refuseConnection;
  fill('Verification code 1', '123456');
  await wait();
  // The server calls the code wrong because it may have been used by the attempt whose reply was
  // lost. The alert has to say so.
  answer = () => ({ status: 422, data: { message: 'This code is wrong' } });
  press('Confirm and Continue');
  await wait();
  expect(screen.getByRole('alert')).toHaveTextContent(/^This code may have been accepted already/);
  // One request for the phone number and two for the code.
  expect(requests).toHaveLength(3);
  answer = () => ({ data: { step: 'register' } });
  press('Resend Code');
  await wait();
  expect(requests.at(-1)?.url).toMatch(/auth$/);
});

// Recovery moves on to the code even when the connection fails, and resending still works from
// there: two requests, neither answered.
test('a code for a new password can arrive though no answer did', async () => {
  const requests = answerRequests(refuseConnection);
  await openSignIn();
  press('Did you forget your password?');
  fill('Phone Number', '07500000003');
  press('Send Verification Code');
  await wait();
  expect(screen.getByLabelText('Verification code 1')).toBeVisible();
  press('Resend Code');
  await wait();
  expect(requests).toHaveLength(2);
});

/**
 * The part of a request's body that the tests read.
 */
interface UserBody {
  phone: string;
}
