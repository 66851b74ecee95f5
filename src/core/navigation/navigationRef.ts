import { createNavigationContainerRef } from '@react-navigation/native';

import type { RootParams, RouteName } from './routes';

/** Navigates from outside of screens. */
export const navigationRef = createNavigationContainerRef<RootParams>();

/** A screen to open, with its parameters. */
export type Destination = {
  [Name in RouteName]: { name: Name; params?: RootParams[Name] };
}[RouteName];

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
function navigate({ name, params }: Destination) {
  // The types of `navigate` can't follow a name and its parameters through a union.
  const open = navigationRef.navigate as (name: string, params?: object, options?: object) => void;
  open(name, params, { pop: name === 'Main' });
}
