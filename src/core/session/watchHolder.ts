import { getUserKey } from './sessionCheck';
import { useUserStore } from './useUserStore';

let signOuts = 0;

export const noteSignOut = () => void signOuts++;

/** The key of the signed-in user, for code that runs outside of components. */
export const readUserKey = () => getUserKey(useUserStore.getState().user);

/** Tells later whether whoever has the phone now has signed out, or somebody else has signed in. */
export function watchHolder() {
  const user = readUserKey();
  const count = signOuts;
  return () => {
    const now = readUserKey();
    // Whoever is known only now was there before.
    return signOuts !== count || (!!user && !!now && now !== user);
  };
}
