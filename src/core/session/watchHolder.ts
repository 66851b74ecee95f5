import { readUserKey } from './useUserStore';

let signOuts = 0;

export const noteSignOut = () => void signOuts++;

/** Tells later whether somebody else is signed in, who shall hear nothing of what was asked now. */
export function watchUser() {
  const user = readUserKey();
  return () => {
    const now = readUserKey();
    // Whoever is known only now was there before.
    return !!user && !!now && now !== user;
  };
}

/** The same for what whoever signs out shall hear nothing of either. */
export function watchHolder() {
  const isNextUser = watchUser();
  const count = signOuts;
  return () => signOuts !== count || isNextUser();
}
