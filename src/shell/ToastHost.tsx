import Toast from 'react-native-toast-message';

import { toastConfig } from '@/core/chrome/toastConfig';
import { windowMetrics } from '@/platform/windowMetrics';

/** Below the status bar, which is high on phones with a camera in the screen. */
const TOP = (windowMetrics?.insets.top ?? 0) + 12;

export default function ToastHost() {
  return <Toast config={toastConfig} topOffset={TOP} />;
}
