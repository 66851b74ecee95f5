import {
  askToLocate,
  getCurrentPosition,
  getLastPosition,
  mayLocate,
  offersLocation,
} from './location';
import type { LocatedPosition, Position } from './position';

interface Search {
  /** Whether the user may be asked for anything; otherwise they have to have allowed it already. */
  asks?: boolean;
  /** Whether a place where the device was before will do: never, if need be, or before any search. */
  last?: 'never' | 'otherwise' | 'first';
}

const LONGEST_SEARCH_MS = 10000;
/** For whoever takes an old place gladly. */
const SHORT_SEARCH_MS = 1800;

/** Where the device is, to about a hundred metres; null when user or device won't tell. */
export async function locate(search?: Search): Promise<Position | null> {
  const fix = await findFix(search);
  return fix && { latitude: fix.latitude, longitude: fix.longitude };
}

/** The same, with how far off it can be: users can have allowed the device to tell no more. */
export async function findFix({
  asks = true,
  last = 'never',
}: Search = {}): Promise<LocatedPosition | null> {
  try {
    if (!offersLocation || !(await (asks ? askToLocate() : mayLocate()))) return null;
    if (last === 'first')
      return (await getLastPosition()) ?? (await getCurrentPosition(SHORT_SEARCH_MS, { asks }));
    const found = getCurrentPosition(LONGEST_SEARCH_MS, { asks });
    return await (last === 'otherwise' ? found.catch(getLastPosition) : found);
  } catch {
    return null;
  }
}
