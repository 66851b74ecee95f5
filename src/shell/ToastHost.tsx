import Toast from 'react-native-toast-message';

import { toastConfig } from '@/core/chrome/toastConfig';

export default function ToastHost() {
  return <Toast config={toastConfig} />;
}
