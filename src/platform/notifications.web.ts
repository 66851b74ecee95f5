import type { DeviceNotifications } from './notificationTypes';

const nothing = async () => undefined;
const noMessages = () => () => {};

/** A browser gets no messages, and shows none. */
const none: DeviceNotifications = {
  isPhysicalDevice: false,
  showWhileOpen() {},
  askPermission: async () => 'denied',
  isAllowed: async () => false,
  createChannel: nothing,
  getPushToken: () => Promise.reject(new Error('A browser gets no push messages')),
  stopPush: nothing,
  onReceived: noMessages,
  onTapped: noMessages,
  lastTapped: () => null,
  dismiss: nothing,
  clear: nothing,
  schedule: () => Promise.reject(new Error('A browser shows no messages')),
  cancelScheduled: nothing,
};

/** A test can have brought messages of its own, which it plays. */
const { deviceNotifications: brought } = window as { deviceNotifications?: DeviceNotifications };

export const deviceNotifications = brought ?? none;
