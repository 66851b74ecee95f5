import { queryOptions } from '@tanstack/react-query';

import { BackendError, postQuestion } from '@/core/api/http';
import { isRecord } from '@/core/api/values';

import type { BusinessProfile } from '../record/businessProfile';
import { readBusinessProfile } from '../record/readBusinessProfile';

/** Trying again wouldn't help: there is no such business. */
export class BusinessNotFound extends Error {}

/** A business in all languages, so that another one asks for nothing. */
export const businessQuery = (id: string) =>
  queryOptions({
    queryKey: ['business', id],
    queryFn: ({ signal }) => fetchBusiness(id, signal),
  });

export async function fetchBusiness(id: string, signal?: AbortSignal): Promise<BusinessProfile> {
  const path = '/main/business-id';
  const { data } = await postQuestion(path, { id }, { auth: false, signal }).catch(explainFailure);
  if (typeof data === 'string') throw new BackendError(`No JSON from ${path}`);
  const business = isRecord(data) && 'data' in data ? data.data : data;
  if (!isRecord(business) || !(business.id || business.name)) {
    throw new BusinessNotFound('Invalid business data received');
  }
  return readBusinessProfile(business);
}

function explainFailure(error: unknown): never {
  const response = error instanceof BackendError ? error.response : undefined;
  if (!response) throw error;
  const message = `Business fetch failed: ${response.status}`;
  throw response.status === 404
    ? new BusinessNotFound(message)
    : new BackendError(message, undefined, response);
}
