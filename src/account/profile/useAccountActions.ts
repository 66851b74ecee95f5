/*
 * Joins the session, the navigation and the confirm dialogs into two actions with a busy flag
 * each. Signing out goes through useSignOut, and deletion runs from askFirst through
 * useServerChange to logout and a toast.
 */
import { useNavigation } from '@react-navigation/native';

import { answerOf } from '@/core/api/answerOf';
import { useServerChange } from '@/core/api/useServerChange';
import { askFirst } from '@/core/chrome/askFirst';
import { deleteOwnAccount } from '@/core/session/accountDeletion';
import { useAuth } from '@/core/session/AuthProvider';
import { useText } from '@/i18n/LocaleProvider';
import { showToast } from '@/platform/toast';

import { useSignOut } from '../useSignOut';
import { useRoles } from './useRoles';

/** Signing out and deleting the account. Both ask first. */
export function useAccountActions() {
  const { logout } = useAuth();
  const navigation = useNavigation();
  const text = useText();

  const { signOut, busy: leaving } = useSignOut({
    isDriver: useRoles().isDriver,
    question: text('auth.logoutConfirm'),
    // Navigation doesn't wait for logout to finish, so sign-in opens at once.
    leave() {
      void logout();
      navigation.navigate('Auth');
    },
  });

  const { run: remove, busy: deleting } = useServerChange({
    of: ['account'],
    send: deleteOwnAccount,
    // The session ends before success is announced, and nothing here navigates.
    async onDone() {
      // The hub opens sign-in by itself when its user is gone.
      await logout();
      showToast({ kind: 'success', title: text('auth.deleteAccountSuccess') });
    },
    onFailed(error) {
      // A failure with an answer means the server refused. Without one the deletion may have gone
      // through, so the message must not claim that the account still exists.
      const key = answerOf(error) ? 'auth.deleteAccountFailed' : 'auth.accountMayBeDeleted';
      showToast({ kind: 'error', title: text(key) });
    },
  });

  const removeAccount = () =>
    askFirst(text, {
      title: text('auth.deleteAccountConfirmTitle'),
      question: text('auth.deleteAccountConfirmMessage'),
      action: text('auth.deleteAccount'),
      isFinal: true,
      onYes: remove,
    });

  return { leaving, deleting, signOut, removeAccount };
}
