import { useSignOut } from '@/account/useSignOut';
import { resetToMain } from '@/core/navigation/resetToMain';
import { useAuth } from '@/core/session/AuthProvider';
import { useText } from '@/i18n/LocaleProvider';
import { useOneAtATime } from '@/kit/useOneAtATime';
import { showToast } from '@/platform/toast';

/** Signs out and returns to the customers' side of the app. */
export function usePanelSignOut() {
  const { logout } = useAuth();
  const text = useText();
  // It takes a moment where the server is slow, and nobody gets signed out twice.
  const { run: leave } = useOneAtATime(async () => {
    await logout();
    resetToMain('HomeTab');
    showToast({ kind: 'success', title: text('auth.logoutSuccess') });
  });
  return useSignOut({ leave: () => void leave() }).signOut;
}
