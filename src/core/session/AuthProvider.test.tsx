import { act, renderHook } from '@testing-library/react-native';

import { answerRequests, refuseConnection } from '../../../testing/answerRequests';
import { AuthProvider, useAuth } from './AuthProvider';
import { saveSession } from './sessionToken';

let mockReturnToApp: () => void;
jest.mock('@/platform/appState', () => ({
  onAppState: () => () => undefined,
  onForeground: (callback: () => void) => {
    mockReturnToApp = callback;
    return () => undefined;
  },
}));

test('who was signed in is known again once the backend can be reached', async () => {
  jest.useFakeTimers();
  await saveSession('A');
  answerRequests(refuseConnection);
  const { result } = renderHook(useAuth, { wrapper: AuthProvider });
  await act(() => jest.advanceTimersByTimeAsync(60000));
  expect(result.current.user).toBeNull();

  answerRequests(() => ({ data: { id: 1 } }));
  await act(async () => mockReturnToApp());
  expect(result.current.user).toEqual({ id: 1 });
});
