import { isSame } from '@/core/forms/changedFields';

import type { Registration } from './registration';

/** How each refused registration was when this run of the app first saw it. */
const seen = new Map<string, Registration>();

export function noteRefusal(registration: Registration) {
  const id = String(registration.id);
  if (!registration.is_rejected) seen.delete(id);
  else if (!seen.has(id)) seen.set(id, registration);
}

/** Whether nothing of a refused registration was mended since, as far as is known here. */
export const isAsRefused = (registration: Registration) =>
  isSame(seen.get(String(registration.id)), registration);
