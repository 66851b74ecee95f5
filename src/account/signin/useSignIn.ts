import { BackendError, getData } from '@/core/api/http';
import { isRecord } from '@/core/api/records';
import { navigationRef } from '@/core/navigation/navigationRef';
import { useAuth } from '@/core/session/AuthProvider';
import { saveSession } from '@/core/session/sessionToken';
import type { MessageKey } from '@/i18n/i18n';
import { useText } from '@/i18n/LocaleProvider';
import { showToast } from '@/platform/toast';

import { resetToMain } from './resetToMain';
import { useStepRequest } from './useStepRequest';

/**
 * Ends every way of signing in: asks for a token, and with it signs the user in and opens the user
 * tab. A code serves only once, so when a token was issued and the rest failed, the next try goes
 * on from there; `issued` tells the failure's handler.
 */
export function useSignIn<Values>(
  requestToken: (values: Values) => Promise<string>,
  successKey: MessageKey,
) {
  const text = useText();
  const { login } = useAuth();
  const token = useStepRequest(requestToken);
  const completion = useStepRequest(async (issued: string) => {
    await saveSession(issued);
    const { data: user } = await getData('/user/userinfo', undefined, { token: issued });
    if (!isRecord(user)) throw new Error();
    await login(issued, user);
    showToast({ kind: 'success', title: text(successKey), duration: 3000 });
    // Whoever has gone on to another screen meanwhile stays there.
    if (navigationRef.getRootState()?.routes.at(-1)?.name === 'Auth') resetToMain('UserTab');
  });

  function signIn(values: Values, onError: (error: Error, issued: boolean) => void) {
    function complete(issued: string) {
      completion.mutate(issued, {
        onError(error) {
          if (isRefused(error)) token.reset();
          onError(error, true);
        },
      });
    }
    if (token.data) complete(token.data);
    else token.mutate(values, { onSuccess: complete, onError: (error) => onError(error, false) });
  }

  return { signIn, busy: token.isPending || completion.isPending };
}

const isRefused = (error: Error) =>
  error instanceof BackendError && [401, 403].includes(error.response?.status ?? 0);
