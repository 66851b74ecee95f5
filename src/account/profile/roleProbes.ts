import { getJson } from '@/core/api/getJson';
import { BackendError } from '@/core/api/http';

import { getBusinessAccessResult, getDeliveryAccessResult } from './roles';

const ownsOne = (reply: unknown) => getBusinessAccessResult(reply).hasAccess;

/** Asks about finished businesses, and only when that fails about one still in registration. */
export async function loadBusinessAccess() {
  try {
    return ownsOne(await getJson('/panel/business/get-finished-business'));
  } catch (failure) {
    const registers = await probe('/panel/business/get-open-business', ownsOne);
    // That somebody registers no business doesn't say that they own none.
    return registers || refused(failure);
  }
}

export const loadDriverAccess = () =>
  probe('/driver/profile', (reply) => getDeliveryAccessResult(reply).hasDriver);

/** Rejects when there was no answer to the question. */
const probe = (path: string, read: (reply: unknown) => boolean) =>
  getJson(path).then(read).catch(refused);

/** The server refuses those who don't have a role. Any other failure says nothing about it. */
function refused(failure: unknown) {
  const status = failure instanceof BackendError ? failure.response?.status : undefined;
  if (status && status < 500) return false;
  throw failure;
}
