import { navigateFromNotification } from '@/core/navigation/navigationRef';
import { hasStoredToken } from '@/core/session/sessionToken';
import { keyValueStore } from '@/platform/keyValueStore';
import type { DeviceNotification } from '@/platform/notificationTypes';

import { reportCampaignOpened } from './notificationsApi';
import type { PushPayload } from './pushPayload';
import { findPushTarget, type TapTarget } from './tapTarget';

const FOLLOWED_TAPS_ENTRY = 'followed_notification_taps';
const MOST_KEPT = 20;
let lastTap = '';

/** Opens what a push message is about, once for each tap. */
export async function followPushTap(message: DeviceNotification) {
  if (await takeTap(message)) routeNotificationTap(message.data);
}

/**
 * A guest's tap only opens the app, and nothing after a later sign-in either. Who has a session that
 * couldn't be checked yet is no guest.
 */
export async function dropGuestTap(message: DeviceNotification) {
  if (!(await hasStoredToken())) await takeTap(message);
}

/**
 * Gives whether a tap is new. The device hands the last tap over again whenever it is asked. A run
 * that starts from the list of recent apps gets the tap that opened the app before, even if others
 * came after it.
 */
async function takeTap({ id, sentAt }: DeviceNotification) {
  const tap = `${id} ${sentAt}`;
  if (tap === lastTap) return false;
  lastTap = tap;
  const stored = await keyValueStore.get(FOLLOWED_TAPS_ENTRY).catch(() => null);
  const followed = stored?.split('\n') ?? [];
  if (followed.includes(tap)) return false;
  const kept = [tap, ...followed].slice(0, MOST_KEPT).join('\n');
  keyValueStore.set(FOLLOWED_TAPS_ENTRY, kept).catch(() => undefined);
  return true;
}

export const routeNotificationTap = (payload: PushPayload) => followTap(findPushTarget(payload));

export function followTap({ destination, campaignId }: TapTarget) {
  if (campaignId) reportCampaignOpened(campaignId);
  if (destination) navigateFromNotification(destination);
}
