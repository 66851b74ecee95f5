import { findNew } from '@/core/api/changes';
import { loadFirst, NotSent } from '@/core/api/failureReason';
import type { Sender } from '@/core/api/sender';
import { getJson } from '@/core/api/getJson';
import { BackendError } from '@/core/api/http';
import { readEach } from '@/core/api/values';
import type { Id } from '@/core/records/serverRecord';

import { contentOf } from '../ownBusiness';
import {
  getFinishedBusinessById,
  getOpenBusiness,
  type OnProgress,
} from '../panel/businessPanelApi';
import { readCategories } from './categories/categoryTree';
import { readRegistration, type Registration } from './registration';

/** These two count as saved only when the server says exactly 200. */
const STRICT_STEPS = [6, 7];

/**
 * Saves one step of the open registration, which the first one opens; the server has got as far as
 * `reached` before. Gives the business as it is then.
 */
export async function saveStep(
  by: Sender,
  step: number,
  body: object,
  { reached, onProgress }: { reached: number; onProgress?: OnProgress },
) {
  async function findSaved() {
    const { data } = await getOpenBusiness();
    return (readRegistration(data)?.step ?? 0) > reached ? data : undefined;
  }
  const saved = await by.post('/panel/business/add', body, {
    onProgress,
    successStatus: STRICT_STEPS.includes(step) ? 200 : undefined,
    // An earlier step leads the server nowhere.
    ifLost: step < reached ? 'sendAgain' : findSaved,
  });
  return readRegistration(saved);
}

export async function fetchBusiness(id: Id) {
  const business = readRegistration((await getFinishedBusinessById(id)).data);
  if (!business) throw new BackendError('No business came');
  return business;
}

/** The same for a change of it, which goes over what is stored by then. */
export const loadBusiness = (id: Id) =>
  loadFirst(fetchBusiness(id), 'businessManagement.errors.fetchData');

export type Lists = Pick<Registration, 'portfolio' | 'gallery' | 'prices' | 'staff'>;

/**
 * Asks whether something new has arrived in one of the lists of a business. What it held before is
 * asked for too: the list on the screen may lack what was added last, which would count as the new.
 */
export async function findAdded<List extends keyof Lists>(
  business: Id,
  list: List,
  isIt: (row: Lists[List][number]) => boolean,
) {
  const load = async (): Promise<Lists[List][number][]> => (await fetchBusiness(business))[list];
  return findNew(load, (await loadBusiness(business))[list], isIt);
}

/** What is edited of a business, as it is now. Taken as it was, it would undo what others have changed. */
export function findStored<Row extends { id?: Id }>(rows: readonly Row[], id?: Id) {
  const found = rows.find((row) => row.id === id);
  if (!found) throw new NotSent('businessManagement.errors.fetchData');
  return found;
}

/** The categories of the directory, or only those of a business. */
export async function fetchCategories(businessId?: Id) {
  const reply = await getJson('/panel/business/category/list', { business_id: businessId });
  if (!Array.isArray(contentOf(reply))) throw new BackendError('No list of categories came');
  return readCategories(readEach(contentOf(reply), (category) => category));
}

export const deleteBanner = (by: Sender, business_id: Id) =>
  by.postDeletion('/panel/business/delete-banner', { business_id });
