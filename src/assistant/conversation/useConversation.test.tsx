/*
 * Checks that an answer which arrives after sign-out changes neither the chat nor the app's
 * language. The request is held open by hand, so that the cleanups run between question and
 * answer.
 */
import { act, renderHook } from '@testing-library/react-native';

import { runSignOutCleanups } from '@/core/session/signOutCleanup';
import { getLocale } from '@/i18n/i18n';

import { answerRequests } from '../../../testing/answerRequests';
import { Providers } from '../../../testing/Providers';
import { useConversation } from './useConversation';

jest.mock('@/core/session/AuthProvider', () => ({ useAuth: () => ({ user: null }) }));

test('an answer that comes after its user has left reaches nobody', async () => {
  // This answer also asks for a switch to Kurdish, so a late one that got through would show in
  // the locale too.
  const meta = { language_changed: true, new_language: 'ku' };
  let answer = () => {};
  answerRequests(
    () =>
      new Promise((resolve) => {
        answer = () => resolve({ data: { reply: 'بەڵێ', meta } });
      }),
  );
  const { result } = renderHook(() => useConversation('1'), { wrapper: Providers });
  await act(async () => result.current.ask({ message: 'Speak Kurdish' }));
  // Proves that the question is still open when the sign-out runs.
  expect(result.current.isWaiting).toBe(true);
  await act(() => runSignOutCleanups(null));
  await act(async () => answer());
  expect(result.current.messages).toEqual([]);
  expect(getLocale()).toBe('en');
});
