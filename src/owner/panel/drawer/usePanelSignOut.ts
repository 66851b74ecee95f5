import { postChange } from '@/core/api/changes';
import { resetToMain } from '@/core/navigation/resetToMain';
import { warnOfFailure } from '@/core/notifications/warnOfFailure';
import { useAuth } from '@/core/session/AuthProvider';
import { readSessionToken } from '@/core/session/sessionToken';
import { useText } from '@/i18n/LocaleProvider';
import { useOneAtATime } from '@/kit/useOneAtATime';
import { showToast } from '@/platform/toast';

/** Signs out and returns to the customers' side of the app. */
export function usePanelSignOut() {
  const { logout } = useAuth();
  const text = useText();
  // It takes a moment where the server is slow, and nobody gets signed out twice.
  const { run } = useOneAtATime(async () => {
    const token = await readSessionToken();
    // Clearing up still needs the session, so the server ends it last. Nobody waits for that.
    await logout();
    if (token) {
      postChange('/user/logout', {}, { token, ifLost: 'sendAgain', doneStatus: 401 }).catch(
        (error) => warnOfFailure('Logout API error:', error),
      );
    }
    resetToMain('HomeTab');
    showToast({ kind: 'success', title: text('auth.logoutSuccess') });
  });
  return run;
}
