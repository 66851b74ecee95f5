import { answerOf } from '@/core/api/answerOf';
import { BackendError } from '@/core/api/BackendError';
import { getJson } from '@/core/api/getJson';
import { apiPath, deleteData, patchData, postData, putData } from '@/core/api/http';
import { expectList, isRecord, readEach, valueAt } from '@/core/api/records';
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

/** Nothing can be done with an address that has no id. */
export async function fetchAddresses(signal?: AbortSignal) {
  const reply = await getJson('/user/addresses', undefined, { signal });
  return readEach(expectList(reply, ['', 'data']).filter(hasId), readAddress);
}

/**
 * Gives the server's answer, which has the saved record in it, or nothing. When no answer comes, the
 * list tells whether the address has arrived: another try would store it twice.
 */
export async function saveAddress(payload: AddressPayload, id?: Id): Promise<unknown> {
  try {
    const { data } = await (id === undefined
      ? postData('/user/addresses', payload)
      : putData(pathOf(id), payload));
    refusePage(data);
    return data;
  } catch (error) {
    const saved = await findUnanswered(error, (address) => holds(address, payload, id));
    if (saved) return saved;
    throw error;
  }
}

/** As with a save, the list tells what became of it when no answer comes. */
export async function deleteAddress(id: Id) {
  try {
    const { data } = await deleteData(pathOf(id));
    refusePage(data);
  } catch (error) {
    if (answerOf(error)) throw error;
    const left = await fetchAddresses().catch(() => null);
    if (!left || left.some((address) => String(address.id) === String(id))) throw error;
  }
}

export const setDefaultAddress = (id: Id) => patchData(`${pathOf(id)}/default`);

/** The record in the answer to a save. Without an id it's of no use to an order. */
export function readSavedAddress(reply: unknown) {
  const saved = ['', 'data', 'address'].map((place) => valueAt(reply, place)).find(hasId);
  return isRecord(saved) ? readAddress(saved) : undefined;
}

/** A network that wants a log-in answers in the server's place, with a page. */
function refusePage(data: unknown) {
  if (typeof data === 'string' && data) throw new BackendError('No JSON for an address');
}

async function findUnanswered(error: unknown, isIt: (address: SavedAddress) => boolean) {
  if (answerOf(error)) return undefined;
  return (await fetchAddresses().catch(() => [])).find(isIt);
}

/** Whether it is what was sent. The server may write the texts of the place in its own way. */
const holds = (address: SavedAddress, payload: AddressPayload, id?: Id) =>
  (id === undefined || String(address.id) === String(id)) &&
  address.position?.latitude === Number(payload.lat) &&
  address.position.longitude === Number(payload.lon) &&
  address.mobile === payload.mobile &&
  address.detailed_address === payload.detailed_address;

const hasId = (record: unknown) => !!normalizePositiveId(valueAt(record, 'id'));

function pathOf(id: Id) {
  const known = normalizePositiveId(id);
  if (!known) throw new Error('The address has no id.');
  return apiPath`/user/addresses/${known}`;
}
