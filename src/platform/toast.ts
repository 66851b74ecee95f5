import Toast from 'react-native-toast-message';

interface ToastMessage {
  kind: 'success' | 'error' | 'info';
  title: string;
  text?: string;
  position?: 'top' | 'bottom';
  /** How long it stays, in milliseconds. */
  duration?: number;
}

let shown: { message: ToastMessage; until: number } | undefined;

export function showToast(message: ToastMessage) {
  const { kind, title, text, position = 'top', duration = 4000 } = message;
  const toast = { message, until: Date.now() + duration };
  shown = toast;
  Toast.show({
    type: kind,
    text1: title,
    text2: text,
    position,
    visibilityTime: duration,
    onHide: () => {
      if (shown === toast) shown = undefined;
    },
  });
}

/** Shows the toast of this moment in another place, for the rest of its time. */
export function showAgain() {
  const rest = shown ? shown.until - Date.now() : 0;
  if (shown && rest > 0) showToast({ ...shown.message, duration: rest });
}
