import type { Versions } from './joinChanges';

/** What was typed over a stored record and isn't saved yet. */
export interface Unsaved<Values> {
  typed: Partial<Values>;
  /** What stood there before, by which a save knows what others have changed since. */
  opened: Partial<Values>;
}

export const NOTHING_UNSAVED = { typed: {}, opened: {} };

export function typeOver<Values extends object>(
  { typed, opened }: Unsaved<Values>,
  stored: Values,
  changes: Partial<Values>,
): Unsaved<Values> {
  const before = pick(stored, (field) => field in changes);
  return { typed: { ...typed, ...changes }, opened: { ...before, ...opened } };
}

/** What has changed since something was sent is still unsaved. */
export function withoutSaved<Values extends object>(
  { typed, opened }: Unsaved<Values>,
  sent: Partial<Values>,
): Unsaved<Values> {
  const left = pick(typed, (field, value) => !(field in sent) || sent[field] !== value);
  return { typed: left, opened: pick(opened, (field) => field in left) };
}

export const versionsOf = <Values extends object>(
  { typed, opened }: Unsaved<Values>,
  now: Values,
): Versions<Values> => ({ opened: { ...now, ...opened }, typed: { ...now, ...typed }, now });

function pick<Values extends object>(
  values: Values,
  isWanted: (field: keyof Values, value: unknown) => boolean,
) {
  const wanted = Object.entries(values).filter(([field, value]) =>
    isWanted(field as keyof Values, value),
  );
  return Object.fromEntries(wanted) as Partial<Values>;
}
