import { navigateFromNotification } from '@/core/navigation/navigationRef';
import { keyValueStore } from '@/platform/keyValueStore';
import type { DeviceNotification } from '@/platform/notificationTypes';

import { reportCampaignOpened } from './notificationsApi';
import type { PushPayload } from './pushPayload';
import { findPushTarget, type TapTarget } from './tapTarget';

const LAST_TAP_ENTRY = 'last_notification_tap';
let lastTap = '';

/**
 * Opens what a push message is about, once for each tap. The device hands the last tap over again
 * whenever it is asked, and even to a later run that starts from the list of recent apps.
 */
export async function followPushTap({ id, sentAt, data }: DeviceNotification) {
  const tap = `${id} ${sentAt}`;
  if (tap === lastTap) return;
  lastTap = tap;
  const followed = await keyValueStore.get(LAST_TAP_ENTRY).catch(() => null);
  if (followed === tap) return;
  keyValueStore.set(LAST_TAP_ENTRY, tap).catch(() => undefined);
  routeNotificationTap(data);
}

export const routeNotificationTap = (payload: PushPayload) => followTap(findPushTarget(payload));

export function followTap({ destination, campaignId }: TapTarget) {
  if (campaignId) reportCampaignOpened(campaignId);
  if (destination) navigateFromNotification(destination);
}
