import { findFacts } from '@/core/records/orderFacts';
import { DELIVERY_WORDS, findDeliveryWords } from '@/core/records/orderWords';
import type { MessageKey } from '@/i18n/i18n';

/** Whether the driver is under way with a task, so that others follow where they are. */
export const shouldShareDriverLocationForOrder = (task: { delivery_status: string }) =>
  !!findFacts(task.delivery_status)?.hasDriver;

interface StatusStyle {
  label?: MessageKey;
  color: string;
  background: string;
  icon: string;
}

/** One that the app doesn't know looks like a task that waits, and is called by its own words. */
export const describeStatus = (status: string): StatusStyle =>
  findDeliveryWords(status)?.driver ?? {
    ...DELIVERY_WORDS.pending_driver.driver,
    label: undefined,
  };

/** A status in words: "driver heading to customer". */
export const formatStatus = (status: string, fallback = '-') =>
  status.trim().replaceAll('_', ' ') || fallback;
