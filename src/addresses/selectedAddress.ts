import { readRecord } from '@/core/api/records';
import type { SavedAddress } from '@/core/records/savedAddress';
import { keyValueStore } from '@/platform/keyValueStore';

import { readAddress } from './readAddress';

export const CHECKOUT_SELECTED_ADDRESS_KEY = 'checkout:selectedAddress';

/** What a full device had no room for. */
let unkept: string | null = null;

/** Leaves the address that the customer chose for the checkout that sent them to choose. */
export async function handOverAddress(address: SavedAddress) {
  const chosen = JSON.stringify(address);
  unkept = null;
  await keyValueStore
    .set(CHECKOUT_SELECTED_ADDRESS_KEY, chosen)
    .catch(() => void (unkept = chosen));
}

/** The address that waits for a checkout. Whoever takes it forgets it, or it comes back. */
export async function readSelectedAddress(): Promise<SavedAddress | null> {
  const stored = unkept ?? (await keyValueStore.get(CHECKOUT_SELECTED_ADDRESS_KEY));
  return stored ? readAddress(readRecord(JSON.parse(stored))) : null;
}

export function forgetSelectedAddress() {
  unkept = null;
  return keyValueStore.remove(CHECKOUT_SELECTED_ADDRESS_KEY);
}
