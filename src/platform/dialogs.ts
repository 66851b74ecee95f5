import { Alert } from 'react-native';

import { noteCover } from './cover';
import type { Dialog } from './dialogTypes';

/** Asks the user something. The phone's back button answers like the cancel button. */
export function showDialog({ title, text, buttons, onDismiss }: Dialog) {
  const cancel = buttons.find((button) => button.style === 'cancel');
  const watched = buttons.map((button) => ({
    ...button,
    onPress() {
      noteCover();
      button.onPress?.();
    },
  }));
  Alert.alert(title, text, watched, {
    cancelable: !!cancel,
    onDismiss: cancel?.onPress ?? onDismiss,
  });
}
