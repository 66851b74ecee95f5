import { getJson } from '@/core/api/getJson';
import { apiPath, deleteData, patchData, postData, putData } from '@/core/api/http';
import { firstListAt, isRecord, valueAt } from '@/core/api/records';
import { normalizePositiveId } from '@/core/records/positiveId';
import type { SavedAddress } from '@/core/records/savedAddress';
import type { Id } from '@/core/records/serverRecord';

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
  return firstListAt(reply, ['', 'data']).filter(hasId) as SavedAddress[];
}

/** Gives the server's answer, which has the saved record in it, or nothing. */
export async function saveAddress(payload: AddressPayload, id?: Id) {
  const { data } = await (id === undefined
    ? postData('/user/addresses', payload)
    : putData(pathOf(id), payload));
  return isRecord(data) ? data : null;
}

export const deleteAddress = (id: Id) => deleteData(pathOf(id));

export const setDefaultAddress = (id: Id) => patchData(`${pathOf(id)}/default`);

/** The record in the answer to a save. Without an id it's of no use to an order. */
export const readSavedAddress = (reply: unknown) =>
  ['', 'data', 'address'].map((place) => valueAt(reply, place)).find(hasId) as
    SavedAddress | undefined;

const hasId = (record: unknown) => !!normalizePositiveId(valueAt(record, 'id'));

function pathOf(id: Id) {
  const known = normalizePositiveId(id);
  if (!known) throw new Error('The address has no id.');
  return apiPath`/user/addresses/${known}`;
}
