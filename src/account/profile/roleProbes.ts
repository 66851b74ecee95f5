import { answerOf } from '@/core/api/answerOf';
import { getJson } from '@/core/api/getJson';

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
  if (answerOf(failure)) return false;
  throw failure;
}
