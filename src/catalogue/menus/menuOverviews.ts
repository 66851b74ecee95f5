import { queryOptions } from '@tanstack/react-query';

import { fetchBusinessMenuOverview, fetchBusinessMenuOverviewLite } from '@/core/api/menuApi';
import { queryClient } from '@/core/api/queryClient';
import { normalizeBusinessId } from '@/core/records/positiveId';
import type { Id, ServerRecord } from '@/core/records/serverRecord';

import { mergeMenuAvailabilityOverview } from '../hours/availability';
import { getMenuCategoryDirectImageUri } from '../pictures/imageAddresses';
import { prefetchRemoteImageUris } from '../pictures/imagePrefetch';
import { keepMenuCopy, readMenuCopy } from './menuCopies';
import { listCategories, takeMenuOverview } from './menuOverviewShape';
import { keepNewestAnswers } from './newestAnswers';

type BusinessId = Id | null | undefined;

const FRESH_MS = 5 * 60 * 1000;
const MOST_MENUS = 20;

/** For both requests together: nobody looks at an empty screen for longer. */
const LONGEST_WAIT_MS = 30000;

const ALL_MENUS = ['menu-overview'];

/**
 * A business's menu as the server sent it, by the id as `normalizeBusinessId` gives it. Whoever shows
 * it reads it with `readMenuOverview`.
 */
export const menuOverviewQuery = (businessId: string | null) =>
  queryOptions({
    queryKey: [...ALL_MENUS, businessId],
    queryFn: ({ signal }) => loadMenuOverview(businessId!, signal),
    enabled: !!businessId,
    staleTime: FRESH_MS,
    gcTime: Infinity,
  });

/**
 * Loads a menu into memory as soon as a finger touches its card, unless a fresh one is there. Gives
 * the best one that there is then, and never rejects.
 */
export async function prefetchMenuOverview(
  businessId: BusinessId,
  { force = false, imageLimit = 12 } = {},
): Promise<ServerRecord | null> {
  const id = normalizeBusinessId(businessId);
  if (!id) return null;
  const query = menuOverviewQuery(id);
  const overview = await (force ? fetchAnew(id) : queryClient.fetchQuery(query)).catch(
    () => queryClient.getQueryData(query.queryKey) ?? getPersistedMenuOverview(id),
  );
  const categories = listCategories(overview?.categories);
  prefetchRemoteImageUris(categories.map(getMenuCategoryDirectImageUri), imageLimit, 4);
  return overview;
}

/**
 * The menu as the device kept it. It goes into memory with its true age, so whoever shows it asks
 * the server as well.
 */
export async function getPersistedMenuOverview(businessId: BusinessId) {
  const id = normalizeBusinessId(businessId);
  const copy = id && (await readMenuCopy(id));
  if (!copy) return null;
  const { queryKey } = menuOverviewQuery(id);
  if (!queryClient.getQueryData(queryKey)) {
    queryClient.setQueryData(queryKey, copy.data, { updatedAt: copy.timestamp });
  }
  return copy.data;
}

/** Forgets one menu, or all. */
export const clearMenuOverviewCache = (businessId?: BusinessId) =>
  queryClient.removeQueries({
    queryKey: businessId ? menuOverviewQuery(normalizeBusinessId(businessId)).queryKey : ALL_MENUS,
  });

/** When a menu last said what can be ordered. */
export const menuAvailabilityQuery = (businessId: string | null) => ({
  queryKey: ['menu-availability', businessId],
  queryFn: () => refreshMenuAvailability(businessId!),
});

/** Asks what can be ordered now, and brings the menu in memory up to date with it. */
async function refreshMenuAvailability(businessId: string) {
  const fresh = await fetchBusinessMenuOverviewLite(businessId, { preview_per_category: 0 });
  const { queryKey } = menuOverviewQuery(businessId);
  const state = queryClient.getQueryState(queryKey);
  if (state?.data) {
    const merged = mergeMenuAvailabilityOverview(state.data, fresh);
    queryClient.setQueryData(queryKey, merged, { updatedAt: state.dataUpdatedAt });
  }
  return Date.now();
}

/** The newest request decides: one that is still running ends with its answer. */
function fetchAnew(businessId: string) {
  const query = queryClient.defaultQueryOptions(menuOverviewQuery(businessId));
  return queryClient
    .getQueryCache()
    .build(queryClient, query)
    .fetch(query, { cancelRefetch: true });
}

async function loadMenuOverview(businessId: string, signal: AbortSignal) {
  keepNewestAnswers(ALL_MENUS, MOST_MENUS);
  if (!queryClient.getQueryData(menuOverviewQuery(businessId).queryKey)) {
    void getPersistedMenuOverview(businessId);
  }
  const begun = Date.now();
  const reply = await fetchBusinessMenuOverviewLite(businessId, {}, signal).catch((error) => {
    const timeLeft = begun + LONGEST_WAIT_MS - Date.now();
    if (signal.aborted || timeLeft <= 0) throw error;
    return fetchBusinessMenuOverview(businessId, signal, timeLeft);
  });
  const menu = takeMenuOverview(reply);
  keepMenuCopy(businessId, menu);
  queryClient.setQueryData(menuAvailabilityQuery(businessId).queryKey, Date.now());
  return menu;
}

// No screen calls what follows yet.

/** The menu in memory, as long as it is fresh. */
export function getMenuOverviewFromCache(businessId: BusinessId): ServerRecord | null {
  const { queryKey } = menuOverviewQuery(normalizeBusinessId(businessId));
  const state = queryClient.getQueryState(queryKey);
  return state?.data && Date.now() - state.dataUpdatedAt < FRESH_MS ? state.data : null;
}
