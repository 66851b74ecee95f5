import { useSignOut } from '@/account/useSignOut';
import { resetToMain } from '@/core/navigation/resetToMain';
import { useAuth } from '@/core/session/AuthProvider';
import { useText } from '@/i18n/LocaleProvider';
import { showToast } from '@/platform/toast';

/** Signs out and returns to the customers' side of the app. */
export function usePanelSignOut() {
  const { logout } = useAuth();
  const text = useText();
  return useSignOut({
    leave() {
      void logout();
      resetToMain('HomeTab');
      showToast({ kind: 'success', title: text('auth.logoutSuccess') });
    },
  }).signOut;
}
