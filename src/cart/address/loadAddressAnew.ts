import { addressesQuery } from '@/addresses/useAddresses';
import { queryClient } from '@/core/api/queryClient';
import type { SavedAddress } from '@/core/records/savedAddress';
import { readUserKey } from '@/core/session/useUserStore';
import { within } from '@/platform/within';

import { findAddress } from './addressChoice';

const LONGEST_MS = 10000;

/**
 * An address as the server has it now; nothing when it has gone. It can have been edited on another
 * phone. Where nobody can tell, it stays the known one.
 */
export async function loadAddressAnew(known: SavedAddress) {
  const query = { ...addressesQuery(readUserKey()), staleTime: 0 };
  const addresses = await within(LONGEST_MS, queryClient.fetchQuery(query)).catch(() => null);
  return addresses ? findAddress(addresses, known.id) : known;
}

/** Whether an order would go to the same door. What one of them doesn't say is no difference. */
export const isSameAddress = (one: SavedAddress, other: SavedAddress) =>
  DOOR.every((part) => {
    const [a, b] = [one[part], other[part]].map((value) => value && JSON.stringify(value));
    return !a || !b || a === b;
  });

const DOOR = [
  'label',
  'address',
  'detected_address',
  'detailed_address',
  'street_name',
  'street_no',
  'floor',
  'flat_no',
  'mobile',
  'position',
] as const;
