import type { DeviceNotification, DeviceNotifications } from '@/platform/notificationTypes';

type Listener = Parameters<DeviceNotifications['onTapped']>[0];

export type NotificationsDouble = ReturnType<typeof createNotificationsDouble>;

/** Stands in for the device's notifications: records what the app asks for, and plays messages. */
export function createNotificationsDouble() {
  const received = new Set<Listener>();
  const tapped = new Set<Listener>();
  const asked: { what: string; with?: unknown }[] = [];
  let last: DeviceNotification | null = null;
  let count = 0;

  /** What the device answers. A test can change it. */
  const device = {
    isPhysical: false,
    permission: 'granted' as string | Promise<string>,
    pushToken: 'push-token',
  };

  const note = async (what: string, value?: unknown) => void asked.push({ what, with: value });

  const deviceNotifications: DeviceNotifications = {
    get isPhysicalDevice() {
      return device.isPhysical;
    },
    showWhileOpen: () => void note('show while open'),
    async askPermission() {
      note('permission');
      return device.permission;
    },
    isAllowed: async () => (await device.permission) === 'granted',
    createChannel: (channel) => note('channel', channel),
    async getPushToken(projectId) {
      note('push token', projectId);
      return device.pushToken;
    },
    stopPush: () => note('stop push'),
    onReceived: (listener) => listen(received, listener),
    onTapped: (listener) => listen(tapped, listener),
    lastTapped: () => last,
    dismiss: (id) => note('dismiss', id),
    clear: () => note('clear'),
    async schedule(message, seconds, channelId) {
      note('schedule', { ...message, seconds, channelId });
      return `scheduled-${asked.length}`;
    },
    cancelScheduled: (id) => note('cancel', id),
  };

  const complete = (message: Partial<DeviceNotification>): DeviceNotification => ({
    id: `message-${++count}`,
    sentAt: Date.now(),
    title: '',
    body: '',
    data: {},
    ...message,
  });

  return {
    deviceNotifications,
    device,
    asked,
    /** A message arrives while the app is open. */
    receive(message: Partial<DeviceNotification>) {
      const arrived = complete(message);
      received.forEach((listener) => listener(arrived));
    },
    /** The user taps a message. Before the app listens, it is the tap that opened the app. */
    tap(message: Partial<DeviceNotification>) {
      const touched = complete(message);
      last = touched;
      tapped.forEach((listener) => listener(touched));
    },
  };
}

function listen(listeners: Set<Listener>, listener: Listener) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}
