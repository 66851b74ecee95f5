/** Messages that the phone shows (the modules of expo-notifications). */
import { device, done } from '../device';
import { ask, permission } from './permissions';

export const notifications = {
  ExpoNotificationPermissionsModule: {
    getPermissionsAsync: async () => permission('push'),
    requestPermissionsAsync: () => ask('push'),
  },
  /** NotificationsEmitter.kt */
  ExpoNotificationsEmitter: {
    getLastNotificationResponse: () => device.openedBy,
    clearLastNotificationResponse() {},
  },
  ExpoNotificationsHandlerModule: { handleNotificationAsync: async () => {} },
  ExpoNotificationChannelManager: {
    setNotificationChannelAsync: async (_id: string, channel: object) => channel,
  },
  ExpoNotificationScheduler: {
    async scheduleNotificationAsync(id: string, content: object) {
      done.push(`NOTIFY ${JSON.stringify(content)}`);
      device.messages.push(JSON.stringify(content));
      return id;
    },
    cancelScheduledNotificationAsync: async () => {},
    cancelAllScheduledNotificationsAsync: async () => {},
  },
  ExpoNotificationPresenter: {
    dismissNotificationAsync: async () => {},
    dismissAllNotificationsAsync: async () => void (device.messages.length = 0),
  },
  ExpoPushTokenManager: {
    getDevicePushTokenAsync: async () => 'token',
    unregisterForNotificationsAsync: async () => {},
  },
  NotificationsServerRegistrationModule: {
    getInstallationIdAsync: async () => 'phone',
    getRegistrationInfoAsync: async () => null,
    setRegistrationInfoAsync: async () => {},
  },
  ExpoBackgroundNotificationTasksModule: {},
  ExpoNotificationCategoriesModule: {},
  ExpoTopicSubscriptionModule: {},
  ExpoBadgeModule: {},
  ExpoNotificationChannelGroupManager: {},
};
