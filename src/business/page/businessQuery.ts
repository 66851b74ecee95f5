/*
 * Asks the backend for one business and turns the answer into a BusinessProfile. Failures are
 * sorted on the way: BusinessNotFound for a business that isn't there, other errors for what may
 * pass.
 */
import { queryOptions } from '@tanstack/react-query';

import { answerOf } from '@/core/api/answerOf';
import { bodyOf } from '@/core/api/getJson';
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
    // The signal lets cancelQueries, which useFollow calls after a change, end a request that is
    // under way.
    queryFn: ({ signal }) => fetchBusiness(id, signal),
  });

export async function fetchBusiness(id: string, signal?: AbortSignal): Promise<BusinessProfile> {
  const asked = postQuestion('/main/business-id', { id }, { auth: false, signal });
  const data = bodyOf(await asked.catch(explainFailure));
  // The record comes bare or inside data. A null inside data is taken as it is, and so ends as not
  // found below.
  const business = isRecord(data) && 'data' in data ? data.data : data;
  if (!isRecord(business) || !(business.id || business.name)) {
    throw new BusinessNotFound('Invalid business data received');
  }
  return readBusinessProfile(business);
}

function explainFailure(error: unknown): never {
  // Without a response, as when the connection is refused, the error goes on unchanged.
  const response = error instanceof BackendError ? error.response : undefined;
  if (!response) throw error;
  const message = `Business fetch failed: ${response.status}`;
  throw answerOf(error)?.status === 404
    ? new BusinessNotFound(message)
    : new BackendError(message, undefined, response);
}
