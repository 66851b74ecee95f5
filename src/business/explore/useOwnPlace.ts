import { useEffect, useState } from 'react';

import { openAppSettings } from '@/platform/links';
import {
  askToLocate,
  canAskToLocate,
  getCurrentPosition,
  offersLocation,
} from '@/platform/location';
import type { Position } from '@/platform/position';

const LONGEST_SEARCH_MS = 10000;

/** Where the user is, asked for once when the map opens, and again when they wish. */
export function useOwnPlace() {
  const [busy, setBusy] = useState(offersLocation);
  const [place, setPlace] = useState<Position | null>();
  function show(found: Position | null) {
    setBusy(false);
    // A search that fails leaves the last place.
    setPlace((known) => found ?? known ?? null);
  }
  useEffect(() => {
    if (offersLocation) void locate().then(show);
  }, []);

  return {
    position: place ?? undefined,
    busy,
    /** The user was asked, and still nobody knows. */
    missing: place === null,
    /** Asks again, or opens the settings where the device no longer asks. */
    async enable() {
      if (!offersLocation) return;
      if (!(await canAskToLocate().catch(() => true))) return openAppSettings();
      setBusy(true);
      show(await locate());
    },
  };
}

/** Null when the user or the device won't tell. */
async function locate() {
  try {
    return (await askToLocate()) ? await getCurrentPosition(LONGEST_SEARCH_MS) : null;
  } catch {
    return null;
  }
}
