import { getJson } from '@/core/api/getJson';
import { BackendError, postData, type BackendResponse } from '@/core/api/http';
import { postAction, refuseWebPage } from '@/core/api/postAction';
import { readEach } from '@/core/api/records';
import type { Id } from '@/core/records/serverRecord';

import { contentOf } from '../ownBusiness';
import { readCategories } from './categories/categoryTree';
import { readRegistration } from './registration';

export type OnProgress = (share: number) => void;

const ADD = '/panel/business/add';

/** These two count as saved only when the server says exactly 200. */
const STRICT_STEPS = [6, 7];

/** Saves one step of the open registration; the first one opens it. Gives the business as it is then. */
export async function saveStep(step: number, body: object, onProgress?: OnProgress) {
  const response = await postData(ADD, body, { onProgress });
  if (STRICT_STEPS.includes(step) && response.status !== 200) {
    throw new BackendError(`Status ${response.status}`, undefined, response);
  }
  return readRegistration(refuseWebPage(ADD, response));
}

/** The categories of the directory, or only those of a business. */
export async function fetchCategories(businessId?: Id) {
  const reply = await getJson('/panel/business/category/list', { business_id: businessId });
  if (!Array.isArray(contentOf(reply))) throw new BackendError('No list of categories came');
  return readCategories(readEach(contentOf(reply), (category) => category));
}

/** A business's own words and numbers, once it is registered. */
export const editInformation = (form: FormData, onProgress: OnProgress) =>
  postAction('/panel/business/edit', form, { onProgress });

export const deleteBanner = (business_id: Id) =>
  postAction('/panel/business/delete-banner', { business_id });

/** Rejects where a web page has answered in place of the server, which then has heard nothing. */
export const answered = async (answer: Promise<BackendResponse>) =>
  refuseWebPage('the owner panel', await answer);
