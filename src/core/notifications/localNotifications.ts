/*
 * Hands messages to the device to show after a delay, and offers two ready-made booking messages
 * built on that. A failed scheduling is logged rather than passed on, so callers can't learn of
 * it.
 */
import { deviceNotifications } from '@/platform/notifications';

import type { PushPayload } from './pushPayload';
import { warnOfFailure } from './warnOfFailure';

/** Without a channel of its own, the message comes through the device's default one. */
export async function scheduleLocalNotification(
  title: string,
  body: string,
  data: PushPayload = {},
  seconds = 1,
  channelId?: string,
) {
  try {
    await deviceNotifications.schedule({ title, body, data }, seconds, channelId);
  } catch (error) {
    warnOfFailure('Schedule notification error:', error);
  }
}

export const notifyBookingConfirmed = (businessName: string, date: string) =>
  scheduleLocalNotification(
    'Booking Confirmed! ✅',
    `Your booking at ${businessName} on ${date} has been confirmed.`,
    { type: 'booking_confirmed' },
  );

/**
 * The hours serve both the text and the delay: the default 24 becomes 86,400 seconds, counted from
 * the call.
 */
export const notifyBookingReminder = (businessName: string, hours = 24) =>
  scheduleLocalNotification(
    'Booking Reminder 🔔',
    `Your appointment at ${businessName} is in ${hours} hours.`,
    { type: 'booking_reminder' },
    hours * 3600,
  );
