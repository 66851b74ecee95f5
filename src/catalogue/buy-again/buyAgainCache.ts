import { queryOptions } from '@tanstack/react-query';

import { fetchBuyAgainItems } from '@/core/api/menuApi';
import { queryClient } from '@/core/api/queryClient';
import { normalizeBusinessId } from '@/core/records/positiveId';
import type { Id } from '@/core/records/serverRecord';
import { readUserKey } from '@/core/session/useUserStore';

import { prefetchRemoteImageUris } from '../pictures/imagePrefetch';
import { getBuyAgainImageUri, parseBuyAgainRows } from './buyAgainItems';

type BusinessId = Id | null | undefined;

const FRESH_MS = 3 * 60 * 1000;
const MOST_PICTURES = 12;

/** What a user ordered before at a business, as the server sends it. Guests ordered nothing. */
export const buyAgainQuery = (businessId: string | null, userKey: string | null) =>
  queryOptions({
    queryKey: ['buy-again', businessId, userKey],
    queryFn: ({ signal }) => fetchBuyAgainItems(businessId!, signal),
    enabled: !!businessId && !!userKey,
    staleTime: FRESH_MS,
  });

/** Loads the signed-in user's items with their pictures, unless they are there. Never rejects. */
export async function prefetchMenuBuyAgain(businessId: BusinessId) {
  const query = currentQuery(businessId);
  if (!query.enabled) return null;
  const reply = await queryClient.fetchQuery(query).catch(() => null);
  prefetchRemoteImageUris(parseBuyAgainRows(reply).map(getBuyAgainImageUri), MOST_PICTURES, 4);
  return reply;
}

const currentQuery = (businessId: BusinessId) =>
  buyAgainQuery(normalizeBusinessId(businessId), readUserKey());

// No screen calls what follows yet.

export function getMenuBuyAgainFromCache(businessId: BusinessId) {
  const state = queryClient.getQueryState(currentQuery(businessId).queryKey);
  return state && Date.now() - state.dataUpdatedAt <= FRESH_MS ? (state.data ?? null) : null;
}

export const setMenuBuyAgainCache = (businessId: BusinessId, reply: unknown) =>
  queryClient.setQueryData(currentQuery(businessId).queryKey, reply);
