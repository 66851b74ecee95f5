/*
 * Keeps a short copy of the last order's address on the phone, as JSON under one key, so that the
 * checkout can look for its id among the saved addresses when it chooses one.
 */
import { readAddress } from '@/addresses/readAddress';
import { valueAt } from '@/core/api/values';
import type { SavedAddress } from '@/core/records/savedAddress';
import { keyValueStore } from '@/platform/keyValueStore';

const ENTRY = 'ZIRUZI_LAST_MENU_ORDER_ADDRESS';

/** Remembers where the last order went. Never rejects. */
export async function saveLastOrderAddressToStorage(address: SavedAddress | null | undefined) {
  // Without an id nothing is written, so the address stored before stays.
  if (!address?.id) return;
  const { id, label, address: line, detected_address, detailed_address } = address;
  const record = {
    id,
    label: label || '',
    address: line || '',
    detected_address: detected_address || '',
    detailed_address: detailed_address || '',
  };
  await keyValueStore.set(ENTRY, JSON.stringify(record)).catch(() => undefined);
}

/** Never rejects. */
export async function getLastOrderAddressFromStorage(): Promise<SavedAddress | null> {
  try {
    // A missing entry is parsed as null; broken JSON throws and ends in the catch. Both give null.
    const record = JSON.parse((await keyValueStore.get(ENTRY)) ?? 'null');
    return valueAt(record, 'id') ? readAddress(record) : null;
  } catch {
    return null;
  }
}

export const forgetLastOrderAddress = () => keyValueStore.remove(ENTRY);
