import { NOTIFICATION_CHANNELS } from '@/core/notifications/channels';
import type { MenuCartLine } from '@/core/records/cartLine';
import { i18n } from '@/i18n/i18n';
import { getAppState, onAppState } from '@/platform/appState';
import { keyValueStore } from '@/platform/keyValueStore';
import { deviceNotifications } from '@/platform/notifications';

import { isCartInDoubt } from '../checkout/orderAttempts';
import { createCartReminderLifecycle } from './cartReminderLifecycle';

/** Holds the id of the reminder that waits to be shown. */
const REMINDER_ENTRY = '@ziruzi_cart_reminder_notification_id';
/** Says that the customer was asked whether reminders may be shown. */
const ASKED_ENTRY = '@ziruzi_cart_reminder_asked';
const REMIND_AFTER_SECONDS = 300;
const CHANNEL = NOTIFICATION_CHANNELS.find(({ id }) => id === 'cart_reminders_v1')!;

const lifecycle = createCartReminderLifecycle({
  cancelScheduled,
  scheduleForBusiness,
  getAppState,
});
let listening = false;

/** Tells what the cart holds now. Never rejects. */
export function syncAbandonedCartReminder(
  items: MenuCartLine[] | null | undefined,
  businessId?: string | null,
) {
  if (!listening) onAppState((_foreground, state) => lifecycle.handleAppStateChange(state));
  listening = true;
  return lifecycle.sync(items, businessId).catch(() => 'failed' as const);
}

/** Withdraws the reminder of a cart that was left behind. Never rejects. */
export const cancelAbandonedCartReminder = () => lifecycle.cancel().catch(() => 'failed' as const);

/**
 * Asks once in the life of the app, while the customer fills a cart. When a reminder is due, the
 * app is out of sight and nobody could answer.
 */
export async function askToRemind() {
  try {
    if (await keyValueStore.get(ASKED_ENTRY)) return;
    await keyValueStore.set(ASKED_ENTRY, 'yes');
    await deviceNotifications.askPermission();
  } catch {
    // Then there are no reminders.
  }
}

async function cancelScheduled() {
  try {
    const id = await keyValueStore.get(REMINDER_ENTRY);
    if (id) await deviceNotifications.cancelScheduled(id);
  } catch {
    // Then the reminder is shown once more. Nobody has to be told.
  }
  await keyValueStore.remove(REMINDER_ENTRY).catch(() => undefined);
}

async function scheduleForBusiness({ businessId }: { businessId: string | null }) {
  try {
    // It may be on its way to the customer by now.
    if (await isCartInDoubt()) return false;
    if (!(await deviceNotifications.isAllowed())) return false;
    await deviceNotifications.createChannel(CHANNEL);
    const message = {
      title: i18n.t('notifications.abandonedCartTitle'),
      body: i18n.t('notifications.abandonedCartBody'),
      data: {
        type: 'abandoned_cart',
        legacyType: 'cart_reminder',
        target: 'cart',
        screen: businessId ? 'BusinessMenu' : 'Menus',
        businessId,
        channelId: CHANNEL.id,
      },
    };
    const id = await deviceNotifications.schedule(message, REMIND_AFTER_SECONDS, CHANNEL.id);
    await keyValueStore.set(REMINDER_ENTRY, id);
    return true;
  } catch {
    return false;
  }
}
