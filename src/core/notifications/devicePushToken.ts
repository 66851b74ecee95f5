import { deviceNotifications } from '@/platform/notifications';
import { settings } from '@/platform/settings';

import { NOTIFICATION_CHANNELS } from './channels';
import { warnOfFailure } from './warnOfFailure';

let saidNotPhysical = false;

/** The address of this device for push messages, once the user allows them; null without one. */
export async function getDevicePushToken() {
  if (!deviceNotifications.isPhysicalDevice) {
    if (!saidNotPhysical) {
      console.warn('Push notifications require a physical device; skipping token registration.');
    }
    saidNotPhysical = true;
    return null;
  }
  const pushToken = await askDevice();
  if (!pushToken) console.warn('Push token registration returned no token.');
  return pushToken;
}

async function askDevice() {
  try {
    const permission = await deviceNotifications.askPermission();
    if (permission !== 'granted') {
      console.warn(`Notification permission is not granted: ${permission}`);
      return null;
    }
    for (const channel of NOTIFICATION_CHANNELS) await deviceNotifications.createChannel(channel);
    if (settings.pushProjectId) {
      return await deviceNotifications.getPushToken(settings.pushProjectId);
    }
    console.warn('The push project id is missing.');
  } catch (error) {
    warnOfFailure('Push token error:', error);
  }
  return null;
}
