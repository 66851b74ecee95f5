import { BackendError, getData } from '@/core/api/http';

import { getBusinessAccessResult, getDeliveryAccessResult } from './roles';

/** Asks about finished businesses, and only when that fails about one still in registration. */
export const loadBusinessAccess = () =>
  probe(async () => {
    const finished = await getData('/panel/business/get-finished-business').catch(() => null);
    const { data } = finished ?? (await getData('/panel/business/get-open-business'));
    return getBusinessAccessResult(data).hasAccess;
  });

export const loadDriverAccess = () =>
  probe(async () => getDeliveryAccessResult((await getData('/driver/profile')).data).hasDriver);

/** The server refuses those who don't have a role. Any other failure says nothing about it. */
async function probe(ask: () => Promise<boolean>) {
  try {
    return await ask();
  } catch (error) {
    const status = error instanceof BackendError ? error.response?.status : undefined;
    if (status && status < 500) return false;
    throw error;
  }
}
