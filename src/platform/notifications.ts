/*
 * Puts Expo's notification module behind the app's own interface, so callers handle plain messages
 * and strings instead of Expo's objects. Messages that arrive, that are tapped, or that were
 * tapped last all go through one converter, which fills in missing texts and data. Nothing is
 * stored here: permission, channels, subscriptions and scheduled messages are held by the device
 * and by Expo, and each call asks them anew.
 */
import * as Device from 'expo-device';
import * as Notifications from 'expo-notifications';

import type { DeviceNotification, DeviceNotifications } from './notificationTypes';

const IMPORTANCE = {
  high: Notifications.AndroidImportance.HIGH,
  max: Notifications.AndroidImportance.MAX,
};

export const deviceNotifications: DeviceNotifications = {
  isPhysicalDevice: Device.isDevice,

  showWhileOpen: () =>
    Notifications.setNotificationHandler({
      handleNotification: async () => ({
        shouldShowBanner: true,
        shouldShowList: true,
        shouldPlaySound: true,
        shouldSetBadge: true,
      }),
    }),

  async askPermission() {
    const known = await Notifications.getPermissionsAsync();
    // Anything short of a grant leads to a request, even an earlier refusal; the status is then
    // the one that request gives.
    const { status } = known.granted ? known : await Notifications.requestPermissionsAsync();
    return status;
  },

  isAllowed: async () => (await Notifications.getPermissionsAsync()).granted,

  // A channel has the device's own sound unless it names a file of the app.
  createChannel: ({ id, name, importance, vibration, lightColor, publicOnLockScreen }) =>
    Notifications.setNotificationChannelAsync(id, {
      name,
      importance: IMPORTANCE[importance],
      vibrationPattern: vibration,
      lightColor,
      lockscreenVisibility: publicOnLockScreen
        ? Notifications.AndroidNotificationVisibility.PUBLIC
        : undefined,
    }),

  getPushToken: async (projectId) =>
    (await Notifications.getExpoPushTokenAsync({ projectId })).data,

  async stopPush() {
    // Otherwise the push service would learn the device's next address by itself.
    await Notifications.setAutoServerRegistrationEnabledAsync(false);
    // Reached only once the step before has succeeded; if that rejects, the caller gets the error
    // and the device stays registered.
    await Notifications.unregisterForNotificationsAsync();
  },

  onReceived(listener) {
    const subscription = Notifications.addNotificationReceivedListener((notification) =>
      listener(read(notification)),
    );
    return () => subscription.remove();
  },

  onTapped(listener) {
    const subscription = Notifications.addNotificationResponseReceivedListener((response) =>
      listener(read(response.notification)),
    );
    return () => subscription.remove();
  },

  lastTapped() {
    try {
      const response = Notifications.getLastNotificationResponse();
      // Without a last tap, the null passes straight through.
      return response && read(response.notification);
    } catch {
      // Some makers' devices add things to a tap that can't be read.
      return null;
    }
  },

  dismiss: (id) => Notifications.dismissNotificationAsync(id),

  // Both run side by side, and a failure of one neither stops the other nor reaches the caller.
  clear: () =>
    Promise.allSettled([
      Notifications.dismissAllNotificationsAsync(),
      Notifications.cancelAllScheduledNotificationsAsync(),
    ]),

  schedule(message, seconds, channelId) {
    const type = Notifications.SchedulableTriggerInputTypes.TIME_INTERVAL;
    const now = channelId ? { channelId } : null;
    // With 5 seconds the message waits; with 1 or 0 it is shown at once, on the given channel if
    // there is one.
    return Notifications.scheduleNotificationAsync({
      content: { ...message, sound: 'default' },
      trigger: seconds > 1 ? { type, seconds, channelId } : now,
    });
  },

  cancelScheduled: (id) => Notifications.cancelScheduledNotificationAsync(id),
};

/**
 * The id is the request's own, so it fits dismissing and cancelling.
 */
function read({ date, request }: Notifications.Notification): DeviceNotification {
  const { title, body, data } = request.content;
  return {
    id: request.identifier,
    sentAt: date,
    title: title ?? '',
    body: body ?? '',
    data: data ?? {},
  };
}
