import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';

import { useAuth } from '@/core/session/AuthProvider';
import { useText } from '@/i18n/LocaleProvider';
import { showDialog } from '@/platform/dialogs';
import { showToast } from '@/platform/toast';

/** Signing out and deleting the account. Both ask first. */
export function useAccountActions() {
  const { logout, deleteAccount } = useAuth();
  const navigation = useNavigation();
  const text = useText();
  const [deleting, setDeleting] = useState(false);

  function ask(title: string, question: string, action: string, onConfirm: () => void) {
    showDialog({
      title,
      text: question,
      buttons: [
        { text: text('common.cancel'), style: 'cancel' },
        { text: action, style: 'destructive', onPress: onConfirm },
      ],
    });
  }

  function signOut() {
    ask(text('common.confirm'), text('auth.logoutConfirm'), text('navigation.logout'), () => {
      logout();
      navigation.navigate('Auth');
    });
  }

  function removeAccount() {
    ask(
      text('auth.deleteAccountConfirmTitle'),
      text('auth.deleteAccountConfirmMessage'),
      text('auth.deleteAccount'),
      async () => {
        setDeleting(true);
        // The hub opens sign-in by itself when its user is gone.
        const deleted = await deleteAccount().then(
          () => true,
          () => false,
        );
        setDeleting(false);
        showToast(
          deleted
            ? { kind: 'success', title: text('auth.deleteAccountSuccess') }
            : { kind: 'error', title: text('auth.deleteAccountFailed') },
        );
      },
    );
  }

  return { deleting, signOut, removeAccount };
}
