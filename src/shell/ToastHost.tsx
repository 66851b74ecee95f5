import { useEffect, useState } from 'react';
import Toast from 'react-native-toast-message';
import { create } from 'zustand';

import { toastConfig } from '@/core/chrome/toastConfig';
import { showAgain } from '@/platform/toast';
import { windowMetrics } from '@/platform/windowMetrics';

/** Below the status bar, which is high on phones with a camera in the screen. */
const TOP = (windowMetrics?.insets.top ?? 0) + 12;

/** Above the edge of the screen; each toast keeps clear of what stands at a screen's foot itself. */
const BOTTOM = (windowMetrics?.insets.bottom ?? 0) + 12;

/** The windows that can show toasts: the app's own, and one for each open sheet. */
const useWindows = create<symbol[]>(() => []);

/** Stands in every window. The newest one shows the toasts, and takes over what was being shown. */
export default function ToastHost() {
  const [own] = useState(() => Symbol());
  const isNewest = useWindows((windows) => windows.at(-1) === own);

  useEffect(() => {
    useWindows.setState((windows) => [...windows, own], true);
    return () => useWindows.setState((windows) => windows.filter((window) => window !== own), true);
  }, [own]);
  useEffect(() => {
    if (isNewest) showAgain();
  }, [isNewest]);

  return isNewest ? <Toast config={toastConfig} topOffset={TOP} bottomOffset={BOTTOM} /> : null;
}
