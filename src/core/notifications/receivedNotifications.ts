import { create } from 'zustand';

import { deviceNotifications } from '@/platform/notifications';
import type { DeviceNotification } from '@/platform/notificationTypes';

import { getOrderId, type PushPayload } from './pushPayload';

export interface ReceivedNotification {
  id: string;
  title: string;
  body: string;
  data: PushPayload;
  /** Shared by all messages about one order. */
  notificationKey?: string;
  /** When it arrived, as ISO text. */
  date: string;
  read: boolean;
}

const MOST_KEPT = 50;

/** What arrived for the signed-in user in this run, newest first. */
export const useReceivedNotifications = create<{ notifications: ReceivedNotification[] }>(() => ({
  notifications: [],
}));

/** An order keeps one message, in this list as among those that the device shows: the newest. */
export function addReceivedNotification({ id, title, body, data }: DeviceNotification) {
  const orderId = getOrderId(data);
  const notificationKey = orderId ? `order_tracking_${orderId}` : undefined;
  const date = new Date().toISOString();
  const arrived = { id, title, body, data, notificationKey, date, read: false };

  const isReplaced = (other: ReceivedNotification) =>
    other.id === id || (!!notificationKey && other.notificationKey === notificationKey);
  const { notifications } = useReceivedNotifications.getState();
  for (const other of notifications.filter(isReplaced)) {
    if (other.id !== id) deviceNotifications.dismiss(other.id).catch(() => undefined);
  }
  change((known) => [arrived, ...known.filter((other) => !isReplaced(other))].slice(0, MOST_KEPT));
}

export const markAsRead = (id: string) =>
  change((known) => known.map((one) => (one.id === id ? { ...one, read: true } : one)));

export const markAllRead = () => change((known) => known.map((one) => ({ ...one, read: true })));

export const clearReceivedNotifications = () => change(() => []);

const change = (next: (known: ReceivedNotification[]) => ReceivedNotification[]) =>
  useReceivedNotifications.setState(({ notifications }) => ({
    notifications: next(notifications),
  }));
