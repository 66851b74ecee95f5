import { createNavigationContainerRef } from '@react-navigation/native';

import { openScreen, type Destination } from './destination';
import type { RootParams } from './routes';

/** Navigates from outside of screens. */
export const navigationRef = createNavigationContainerRef<RootParams>();

// No control leads to some screens. In development, the console opens them.
if (__DEV__) Object.assign(globalThis, { ziruzi: navigationRef });

let pending: Destination | null = null;

/**
 * Opens a screen for a tapped notification. When the app isn't ready yet, the latest such wish
 * waits until it is; then this returns false.
 */
export function navigateFromNotification(destination: Destination) {
  if (navigationRef.isReady()) {
    navigate(destination);
    return true;
  }
  pending = destination;
  return false;
}

/** Opens the screen that waited for the app to be ready. */
export function flushPendingNotificationNavigation() {
  if (!pending || !navigationRef.isReady()) return;
  const destination = pending;
  pending = null;
  navigate(destination);
}

/** The tabs exist once, so what is on top of them closes; any other screen opens on top. */
const navigate = (destination: Destination) =>
  openScreen(navigationRef, destination, { pop: destination.name === 'Main' });
