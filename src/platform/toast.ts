import Toast from 'react-native-toast-message';

interface ToastMessage {
  kind: 'success' | 'error' | 'info';
  title: string;
  text?: string;
  position?: 'top' | 'bottom';
  /** How long it stays, in milliseconds; 4000 when left out. */
  duration?: number;
}

export function showToast({ kind, title, text, position = 'top', duration }: ToastMessage) {
  Toast.show({ type: kind, text1: title, text2: text, position, visibilityTime: duration });
}
