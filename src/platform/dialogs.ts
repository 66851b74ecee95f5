import { Alert } from 'react-native';

import { isCoverNew, noteCover } from './cover';
import type { Dialog } from './dialogTypes';

/** Asks the user something. The phone's back button answers like the cancel button. */
export function showDialog(dialog: Dialog) {
  const { title, text, buttons, onDismiss } = dialog;
  const cancel = buttons.find((button) => button.style === 'cancel');

  const close = (answer?: () => void) => () => {
    // The second of two quick taps was meant for what the dialog covers.
    if (isCoverNew()) return showDialog(dialog);
    noteCover();
    answer?.();
  };
  noteCover();
  Alert.alert(
    title,
    text,
    buttons.map((button) => ({ ...button, onPress: close(button.onPress) })),
    { cancelable: !!cancel, onDismiss: close(cancel?.onPress ?? onDismiss) },
  );
}
