import { postData } from '@/core/api/http';
import { resetToMain } from '@/core/navigation/resetToMain';
import { useAuth } from '@/core/session/AuthProvider';
import { readSessionToken } from '@/core/session/sessionToken';
import { useText } from '@/i18n/LocaleProvider';
import { showToast } from '@/platform/toast';

/** Signs out and returns to the customers' side of the app. */
export function usePanelSignOut() {
  const { logout } = useAuth();
  const text = useText();
  return async () => {
    const token = await readSessionToken();
    // Clearing up still needs the session, so the server ends it last. Nobody waits for that.
    await logout();
    if (token) {
      postData('/user/logout', {}, { token }).catch(() =>
        console.warn('The server was not told of the sign-out.'),
      );
    }
    resetToMain('HomeTab');
    showToast({ kind: 'success', title: text('auth.logoutSuccess') });
  };
}
