import { readUserKey } from './useUserStore';

let signOuts = 0;

export const noteSignOut = () => void signOuts++;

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
