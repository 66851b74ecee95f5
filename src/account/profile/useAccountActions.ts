import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';

import { askFirst } from '@/core/chrome/askFirst';
import { useAuth } from '@/core/session/AuthProvider';
import { watchUser } from '@/core/session/watchHolder';
import { useText } from '@/i18n/LocaleProvider';
import { showToast } from '@/platform/toast';

import { useSignOut } from '../useSignOut';
import { useRoles } from './useRoles';

/** Signing out and deleting the account. Both ask first. */
export function useAccountActions() {
  const { logout, deleteAccount } = useAuth();
  const navigation = useNavigation();
  const text = useText();
  const [deleting, setDeleting] = useState(false);

  const { signOut, busy: leaving } = useSignOut({
    isDriver: useRoles().isDriver,
    question: text('auth.logoutConfirm'),
    leave() {
      void logout();
      navigation.navigate('Auth');
    },
  });

  async function remove() {
    setDeleting(true);
    const isNextUser = watchUser();
    // The hub opens sign-in by itself when its user is gone.
    const deleted = await deleteAccount().then(
      () => true,
      () => false,
    );
    setDeleting(false);
    if (isNextUser()) return;
    showToast(
      deleted
        ? { kind: 'success', title: text('auth.deleteAccountSuccess') }
        : { kind: 'error', title: text('auth.deleteAccountFailed') },
    );
  }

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
