import { toInstant } from '@/core/records/instant';

/** A day as the device writes it, such as 3/5/2026; "" for what is no date. */
export function formatShortDate(value: unknown) {
  const instant = toInstant(value);
  return instant === null ? '' : deviceFormat.format(instant);
}

const deviceFormat = new Intl.DateTimeFormat();
