import type { MenuCartLine } from '@/core/records/cartLine';
import { createTurns } from '@/platform/inTurn';

/** "active", "background", or something between the two. */
type AppState = string;

interface Device {
  cancelScheduled: () => Promise<unknown>;
  /** Gives false when no reminder will come. */
  scheduleForBusiness: (cart: { businessId: string | null }) => Promise<unknown>;
  getAppState: () => AppState;
}

type ReminderOutcome = 'cancelled' | 'deferred' | 'unchanged' | 'not_scheduled' | 'scheduled';

/**
 * Decides when a reminder waits to be shown: while the app is away and its cart holds something.
 * One step ends before the next begins, however quickly the cart and the app change.
 */
export function createCartReminderLifecycle(device: Device) {
  let items: MenuCartLine[] = [];
  let businessId: string | null = null;
  /** The cart that the waiting reminder is about; unknown after a start. */
  let scheduled: string | null | undefined;
  const inTurn = createTurns();

  async function withdraw(): Promise<ReminderOutcome> {
    await device.cancelScheduled();
    scheduled = null;
    return 'cancelled';
  }

  async function reconcileNow(appState: AppState): Promise<ReminderOutcome> {
    if (!items.length || appState === 'active') {
      return scheduled === null ? 'cancelled' : withdraw();
    }
    if (appState !== 'background') return 'deferred';
    const cart = reminderFingerprint(items, businessId);
    if (cart === scheduled) return 'unchanged';
    await withdraw();
    if ((await device.scheduleForBusiness({ businessId })) === false) return 'not_scheduled';
    scheduled = cart;
    return 'scheduled';
  }

  const reconcile = (appState = device.getAppState()) => inTurn(() => reconcileNow(appState));

  return {
    reconcile,
    handleAppStateChange: (appState: AppState) => void reconcile(appState).catch(() => undefined),
    sync(newItems: MenuCartLine[] | null | undefined, newBusinessId: string | null = null) {
      items = newItems ?? [];
      businessId = newBusinessId;
      return reconcile();
    },
    cancel: () => inTurn(withdraw),
  };
}

/** Other choices of the same items are no reason to begin the wait anew. */
const reminderFingerprint = (items: MenuCartLine[], businessId: string | null) =>
  JSON.stringify({
    businessId,
    items: items.map((line) => [line.item_id ?? null, Number(line.qty) || 0]),
  });
