import { AppState } from 'react-native';

/** Tells each time the app comes to the foreground or leaves it; gives the function that ends it. */
export function onAppState(callback: (foreground: boolean) => void) {
  const subscription = AppState.addEventListener('change', (state) => callback(state === 'active'));
  return () => subscription.remove();
}

export const onForeground = (callback: () => void) =>
  onAppState((foreground) => foreground && callback());
