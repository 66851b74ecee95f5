import { create } from 'zustand';

/** How often a picture is tried again, each time after a longer while. */
const MOST_RETRIES = 2;
const RETRY_MS = 2500;

const useFailedPictures = create<{ addresses: ReadonlySet<string> }>(() => ({
  addresses: new Set(),
}));

const retries = new Map<string, number>();
const timers = new Map<string, ReturnType<typeof setTimeout>>();

export const useHasFailed = (address: string | null = '') =>
  useFailedPictures(({ addresses }) => !!address && addresses.has(address));

/** Everything that shows the picture does without it, until it is tried again. */
export function reportImageLoadFailure(address: string) {
  setFailed((addresses) => addresses.add(address));
  const granted = retries.get(address) ?? 0;
  if (granted >= MOST_RETRIES || timers.has(address)) return;
  retries.set(address, granted + 1);
  const timer = setTimeout(
    () => {
      timers.delete(address);
      setFailed((addresses) => addresses.delete(address));
    },
    RETRY_MS * (granted + 1),
  );
  timers.set(address, timer);
}

/** Gives all pictures another chance: the network may be back. */
export function forgetFailedPictures() {
  for (const timer of timers.values()) clearTimeout(timer);
  timers.clear();
  retries.clear();
  setFailed((addresses) => addresses.clear());
}

function setFailed(change: (addresses: Set<string>) => void) {
  const addresses = new Set(useFailedPictures.getState().addresses);
  change(addresses);
  useFailedPictures.setState({ addresses });
}
