import { findNew } from '@/core/api/changes';
import { loadFirst } from '@/core/api/failureReason';
import { getJson } from '@/core/api/getJson';
import { apiPath } from '@/core/api/http';
import type { Sender } from '@/core/api/sender';
import { firstListAt, isRecord, readEach, valueAt } from '@/core/api/values';
import { normalizePositiveId } from '@/core/records/positiveId';
import type { SavedAddress } from '@/core/records/savedAddress';
import type { Id } from '@/core/records/serverRecord';

import { readAddress } from './readAddress';

/** What the server is told of an address. */
export interface AddressPayload {
  label: string;
  address: string;
  detected_address: string;
  detailed_address: string;
  mobile: string;
  province_id: number;
  city_id: number;
  lat: string;
  lon: string;
}

/**
 * An answer without a list is how the server says that there are none. Nothing can be done with an
 * address that has no id.
 */
export async function fetchAddresses(signal?: AbortSignal) {
  const reply = await getJson('/user/addresses', undefined, { signal });
  return readEach(firstListAt(reply, ['', 'data']).filter(hasId), readAddress);
}

/**
 * Saves an address; without an `id`, a new one. `write` gets what is stored of it by now, which another
 * phone can have changed. Gives the address as it is then.
 */
export async function saveAddress(
  by: Sender,
  write: (stored?: SavedAddress) => AddressPayload,
  id?: Id,
): Promise<SavedAddress> {
  const stored = await loadFirst(fetchAddresses(), 'addresses.fetchError');
  const payload = write(stored.find((address) => String(address.id) === String(id)));
  if (id !== undefined) {
    await by.put(pathOf(id), payload);
    return readAddress({ ...payload, id });
  }
  const reply = await by.post('/user/addresses', payload, {
    ifLost: findNew(fetchAddresses, stored),
    holds: (answer) => !!findRecord(answer),
  });
  return readAddress({ ...payload, ...findRecord(reply) });
}

export const deleteAddress = (by: Sender, id: Id) => by.delete(pathOf(id));

export const setDefaultAddress = (by: Sender, id: Id) => by.patch(`${pathOf(id)}/default`);

/** The record in the answer to a save. */
const findRecord = (answer: unknown) =>
  ['', 'data', 'address']
    .map((place) => valueAt(answer, place))
    .filter(isRecord)
    .find(hasId);

const hasId = (record: unknown) => !!normalizePositiveId(valueAt(record, 'id'));

function pathOf(id: Id) {
  const known = normalizePositiveId(id);
  if (!known) throw new Error('The address has no id.');
  return apiPath`/user/addresses/${known}`;
}
