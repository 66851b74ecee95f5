import { Alert } from 'react-native';

import type { Dialog } from './dialogTypes';

/** Asks the user something. The phone's back button answers like the cancel button. */
export function showDialog({ title, text, buttons, onDismiss }: Dialog) {
  const cancel = buttons.find((button) => button.style === 'cancel');
  Alert.alert(title, text, buttons, {
    cancelable: !!cancel,
    onDismiss: cancel?.onPress ?? onDismiss,
  });
}
