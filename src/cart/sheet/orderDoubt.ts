import { keyValueStore } from '@/platform/keyValueStore';

/** Stands while an order is on its way, and stays when no answer comes or the app is closed. */
const ENTRY = '@menu_order_in_doubt';

export const beginOrderDoubt = () => keyValueStore.set(ENTRY, 'yes').catch(() => undefined);

export const endOrderDoubt = () => keyValueStore.remove(ENTRY).catch(() => undefined);

/** Whether the last order may have arrived without the customer knowing it. */
export const isOrderInDoubt = () =>
  keyValueStore.get(ENTRY).then(
    (entry) => !!entry,
    () => false,
  );
