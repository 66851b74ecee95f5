import { openScreen } from '@/core/navigation/destination';
import { navigationRef } from '@/core/navigation/navigationRef';
import { resetToMain } from '@/core/navigation/resetToMain';
import type { RootParams } from '@/core/navigation/routes';

/**
 * Leads on who is signed in by now: to the user tab, and above it to what they had to sign in for.
 * Whoever has gone to another screen meanwhile stays there.
 */
export function leaveSignIn() {
  const form = navigationRef.getRootState()?.routes.at(-1);
  if (form?.name !== 'Auth') return;
  const { returnToRoute: name, returnToParams: params } = (form.params as RootParams['Auth']) ?? {};
  resetToMain('UserTab');
  if (name) openScreen(navigationRef, { name, params });
}
