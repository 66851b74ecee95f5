import { readUserKey } from './useUserStore';

/** Tells later whether somebody else is signed in. */
export function watchUser() {
  const user = readUserKey();
  return () => {
    const now = readUserKey();
    return !!user && !!now && now !== user;
  };
}
