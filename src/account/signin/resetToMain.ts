import { navigationRef } from '@/core/navigation/navigationRef';
import type { TabName } from '@/core/navigation/routes';

/** Leaves the sign-in behind: the tabs become the only screen. */
export function resetToMain(screen?: TabName) {
  navigationRef.reset({ index: 0, routes: [{ name: 'Main', params: screen && { screen } }] });
}

/** Leads on who is signed in by now. Whoever has gone to another screen meanwhile stays there. */
export function leaveSignIn() {
  if (navigationRef.getRootState()?.routes.at(-1)?.name === 'Auth') resetToMain('UserTab');
}
