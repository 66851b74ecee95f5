import { readRecord } from '@/core/api/values';
import type { SavedAddress } from '@/core/records/savedAddress';
import { openEntry } from '@/platform/deviceEntry';
import { keyValueStore } from '@/platform/keyValueStore';

import { readAddress } from './readAddress';

export const CHECKOUT_SELECTED_ADDRESS_KEY = 'checkout:selectedAddress';

const entry = openEntry(keyValueStore, CHECKOUT_SELECTED_ADDRESS_KEY);

/** Leaves the address that the customer chose for the checkout that sent them to choose. */
export const handOverAddress = (address: SavedAddress) =>
  entry.set(JSON.stringify(address)).catch(() => undefined);

/** The address that waits for a checkout. Whoever takes it forgets it, or it comes back. */
export async function readSelectedAddress(): Promise<SavedAddress | null> {
  const stored = await entry.get();
  return stored ? readAddress(readRecord(JSON.parse(stored))) : null;
}

export const forgetSelectedAddress = () => entry.remove();
