import { getData } from '@/core/api/http';
import { refusesSession } from '@/core/api/refusesSession';
import { useAuth } from '@/core/session/AuthProvider';
import { isUser } from '@/core/session/sessionCheck';
import { readSessionToken, removeSession, saveSession } from '@/core/session/sessionToken';
import type { MessageKey } from '@/i18n/i18n';
import { useText } from '@/i18n/LocaleProvider';
import { showToast } from '@/platform/toast';

import { leaveSignIn } from './leaveSignIn';
import { useSingleRequest } from './useSingleRequest';

/** The sign-in that has its token, but no user yet. It goes on when the form is closed. */
let unfinished: { token: string; question: AbortController } | undefined;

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
  const token = useSingleRequest(requestToken);
  const completion = useSingleRequest(async (issued: string) => {
    const question = new AbortController();
    unfinished = { token: issued, question };
    await saveSession(issued);
    const { signal } = question;
    const { data: user } = await getData('/user/userinfo', undefined, { token: issued, signal });
    if (!isUser(user)) throw new Error();
    unfinished = undefined;
    await login(issued, user);
    showToast({ kind: 'success', title: text(successKey), duration: 3000 });
    leaveSignIn();
  });

  function signIn(values: Values, onError: (error: Error, issued: boolean) => void) {
    function complete(issued: string) {
      completion.mutate(issued, {
        onError(error) {
          if (refusesSession(error)) token.reset();
          onError(error, true);
        },
      });
    }
    if (token.data) complete(token.data);
    else token.mutate(values, { onSuccess: complete, onError: (error) => onError(error, false) });
  }

  return { signIn, busy: token.isPending || completion.isPending };
}

/** Whoever goes to another step may want to be somebody else, so no late answer signs them in. */
export async function abandonSignIn() {
  if (!unfinished) return;
  const { token, question } = unfinished;
  unfinished = undefined;
  question.abort();
  if ((await readSessionToken()) === token) await removeSession();
}
