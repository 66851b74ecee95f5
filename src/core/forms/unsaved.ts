import { isSame } from './changedFields';
import type { Versions } from './joinChanges';

/** What was typed over a stored record and isn't saved yet. */
export interface Unsaved<Values> {
  typed: Partial<Values>;
  /** What stood there before, by which a save knows what others have changed since. */
  opened: Partial<Values>;
}

export const NOTHING_UNSAVED = { typed: {}, opened: {} };

/** What was typed and taken back is no change: there, others may save something else. */
export function typeOver<Values extends object>(
  unsaved: Unsaved<Values>,
  stored: Values,
  changes: Partial<Values>,
): Unsaved<Values> {
  const typed = { ...unsaved.typed, ...changes };
  const opened = { ...pick(stored, (field) => field in changes), ...unsaved.opened };
  return only({ typed, opened }, (field) => !isSame(typed[field], opened[field]));
}

/** What has changed since something was sent is still unsaved, and stands over what was sent. */
export function withoutSaved<Values extends object>(
  { typed, opened }: Unsaved<Values>,
  sent: Partial<Values>,
): Unsaved<Values> {
  return only(
    { typed, opened: { ...opened, ...sent } },
    (field) => !(field in sent) || !isSame(typed[field], sent[field]),
  );
}

export const versionsOf = <Values extends object>(
  { typed, opened }: Unsaved<Values>,
  now: Values,
): Versions<Values> => ({ opened: { ...now, ...opened }, typed: { ...now, ...typed }, now });

function only<Values extends object>(
  { typed, opened }: Unsaved<Values>,
  isWanted: (field: keyof Values) => boolean,
): Unsaved<Values> {
  const left = pick(typed, isWanted);
  return { typed: left, opened: pick(opened, (field) => field in left) };
}

export function pick<Values extends object>(
  values: Values,
  isWanted: (field: keyof Values) => boolean,
) {
  const wanted = Object.entries(values).filter(([field]) => isWanted(field as keyof Values));
  return Object.fromEntries(wanted) as Partial<Values>;
}
