import { navigationRef } from '@/core/navigation/navigationRef';
import { resetToMain } from '@/core/navigation/resetToMain';

/** Leads on who is signed in by now. Whoever has gone to another screen meanwhile stays there. */
export function leaveSignIn() {
  if (navigationRef.getRootState()?.routes.at(-1)?.name === 'Auth') resetToMain('UserTab');
}
