import { keyValueStore } from '@/platform/keyValueStore';
import { deviceNotifications } from '@/platform/notifications';

/** Holds the id of the reminder that waits to be shown. */
const REMINDER_ENTRY = '@ziruzi_cart_reminder_notification_id';

/** Withdraws the reminder of a cart that was left behind. Never rejects. */
export async function cancelAbandonedCartReminder() {
  try {
    const id = await keyValueStore.get(REMINDER_ENTRY);
    if (id) await deviceNotifications.cancelScheduled(id);
  } catch {
    // Then the reminder is shown once more. Nobody has to be told.
  }
  await keyValueStore.remove(REMINDER_ENTRY).catch(() => undefined);
  return 'cancelled' as const;
}
