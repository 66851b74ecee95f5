import { navigateFromNotification } from '@/core/navigation/navigationRef';
import { keyValueStore } from '@/platform/keyValueStore';
import type { DeviceNotification } from '@/platform/notificationTypes';

import { reportCampaignOpened } from './notificationsApi';
import type { PushPayload } from './pushPayload';
import { findPushTarget, type TapTarget } from './tapTarget';

const FOLLOWED_TAPS_ENTRY = 'followed_notification_taps';
const MOST_KEPT = 20;
let lastTap = '';

/**
 * Opens what a push message is about, once for each tap. The device hands the last tap over again
 * whenever it is asked. A run that starts from the list of recent apps gets the tap that opened the
 * app before, even if others came after it.
 */
export async function followPushTap({ id, sentAt, data }: DeviceNotification) {
  const tap = `${id} ${sentAt}`;
  if (tap === lastTap) return;
  lastTap = tap;
  const stored = await keyValueStore.get(FOLLOWED_TAPS_ENTRY).catch(() => null);
  const followed = stored?.split('\n') ?? [];
  if (followed.includes(tap)) return;
  const kept = [tap, ...followed].slice(0, MOST_KEPT).join('\n');
  keyValueStore.set(FOLLOWED_TAPS_ENTRY, kept).catch(() => undefined);
  routeNotificationTap(data);
}

export const routeNotificationTap = (payload: PushPayload) => followTap(findPushTarget(payload));

export function followTap({ destination, campaignId }: TapTarget) {
  if (campaignId) reportCampaignOpened(campaignId);
  if (destination) navigateFromNotification(destination);
}
