import { readRecord } from '@/core/api/records';
import type { SavedAddress } from '@/core/records/savedAddress';
import { keyValueStore } from '@/platform/keyValueStore';

import { readAddress } from './readAddress';

export const CHECKOUT_SELECTED_ADDRESS_KEY = 'checkout:selectedAddress';

/** Leaves the address that the customer chose for the checkout that sent them to choose. */
export const handOverAddress = (address: SavedAddress) =>
  keyValueStore.set(CHECKOUT_SELECTED_ADDRESS_KEY, JSON.stringify(address));

/** The address that waits for a checkout. Whoever takes it forgets it, or it comes back. */
export async function readSelectedAddress(): Promise<SavedAddress | null> {
  const stored = await keyValueStore.get(CHECKOUT_SELECTED_ADDRESS_KEY);
  return stored ? readAddress(readRecord(JSON.parse(stored))) : null;
}

export const forgetSelectedAddress = () => keyValueStore.remove(CHECKOUT_SELECTED_ADDRESS_KEY);
