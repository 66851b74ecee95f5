/*
 * Lists the notification channels that are created on the device, in this order, before its push
 * token is fetched.
 */
import { ZEZ_COLORS } from '@/kit/theme';
import type { NotificationChannel } from '@/platform/notificationTypes';

/**
 * Pauses and vibrations alternate in milliseconds, beginning with a pause: here it starts at once,
 * 250 on, 250 off, 250 on.
 */
const SHORT = [0, 250, 250, 250];
/**
 * Spread first in each channel, so a channel's own values win.
 */
const shared = { vibration: SHORT, lightColor: ZEZ_COLORS.purple, publicOnLockScreen: true };

/** Whoever sends a message names its channel. The device keeps what the user has set for one. */
export const NOTIFICATION_CHANNELS: NotificationChannel[] = [
  { ...shared, id: 'default', name: 'Default', importance: 'max', publicOnLockScreen: false },
  {
    ...shared,
    id: 'delivery_orders_v2',
    name: 'Delivery Orders',
    importance: 'max',
    vibration: [0, 500, 250, 500],
  },
  { ...shared, id: 'general_marketing_v1', name: 'Ziruzi Updates', importance: 'high' },
  {
    ...shared,
    id: 'customer_orders_v1',
    name: 'Order Updates',
    importance: 'high',
    vibration: [0, 400, 200, 400],
  },
  { ...shared, id: 'cart_reminders_v1', name: 'Cart Reminders', importance: 'high' },
];
