import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';

import { useAuth } from '@/core/session/AuthProvider';
import { watchUser } from '@/core/session/userKey';
import { useText } from '@/i18n/LocaleProvider';
import { showDialog } from '@/platform/dialogs';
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
    showDialog({
      title: text('auth.deleteAccountConfirmTitle'),
      text: text('auth.deleteAccountConfirmMessage'),
      buttons: [
        { text: text('common.cancel'), style: 'cancel' },
        { text: text('auth.deleteAccount'), style: 'destructive', onPress: remove },
      ],
    });

  return { leaving, deleting, signOut, removeAccount };
}
