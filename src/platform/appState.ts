import { AppState } from 'react-native';

/** "active" in the foreground, "background" when nothing of the app is seen. */
export const getAppState = (): string => AppState.currentState;

/** Tells each time the app comes to the foreground or leaves it; gives the function that ends it. */
export function onAppState(callback: (foreground: boolean, state: string) => void) {
  const subscription = AppState.addEventListener('change', (state) =>
    callback(state === 'active', state),
  );
  return () => subscription.remove();
}

export const onForeground = (callback: () => void) =>
  onAppState((foreground) => foreground && callback());
