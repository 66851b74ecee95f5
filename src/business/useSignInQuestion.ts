import { useNavigation } from '@react-navigation/native';

import { askFirst } from '@/core/chrome/askFirst';
import type { MessageKey } from '@/i18n/i18n';
import { useText } from '@/i18n/LocaleProvider';
import { showDialog } from '@/platform/dialogs';

/** Tells guests what they have to sign in for, and takes them there. */
export function useSignInQuestion() {
  const text = useText();
  const navigation = useNavigation();
  const openSignIn = () => navigation.navigate('Auth');
  return {
    sendToSignIn: (reason: MessageKey) =>
      showDialog({
        title: text(reason),
        buttons: [{ text: text('common.ok'), onPress: openSignIn }],
      }),
    /** Guests may also stay. */
    offerSignIn: (reason: MessageKey) =>
      askFirst(text, { title: text(reason), action: text('auth.login'), onYes: openSignIn }),
  };
}
