import { deviceNotifications } from '@/platform/notifications';
import { settings } from '@/platform/settings';

import { NOTIFICATION_CHANNELS } from './channels';
import { unlessAborted } from './unlessAborted';
import { warnOfFailure } from './warnOfFailure';

/** The push service's request has no time limit of its own, and a sign-out waits until it ends. */
const LONGEST_WAIT_MS = 30000;

let saidNotPhysical = false;
/** The question whether messages may be shown, for as long as the user leaves it open. */
let question: Promise<string> | undefined;

/**
 * The address of this device for push messages, once the user allows them; null without one. Takes
 * a signal that it is no longer wanted.
 */
export async function getDevicePushToken(signal: AbortSignal) {
  if (!deviceNotifications.isPhysicalDevice) {
    if (!saidNotPhysical) {
      console.warn('Push notifications require a physical device; skipping token registration.');
    }
    saidNotPhysical = true;
    return null;
  }
  const pushToken = await askDevice(signal);
  if (!pushToken && !signal.aborted) console.warn('Push token registration returned no token.');
  return pushToken;
}

async function askDevice(signal: AbortSignal) {
  try {
    question ??= deviceNotifications.askPermission().finally(() => (question = undefined));
    const permission = await unlessAborted(signal, question);
    if (!permission) return null;
    if (permission !== 'granted') {
      console.warn(`Notification permission is not granted: ${permission}`);
      return null;
    }
    for (const channel of NOTIFICATION_CHANNELS) await deviceNotifications.createChannel(channel);
    if (settings.pushProjectId) {
      const silence = new Promise<null>((end) => setTimeout(end, LONGEST_WAIT_MS, null));
      return await Promise.race([
        deviceNotifications.getPushToken(settings.pushProjectId),
        silence,
      ]);
    }
    console.warn('The push project id is missing.');
  } catch (error) {
    warnOfFailure('Push token error:', error);
  }
  return null;
}
