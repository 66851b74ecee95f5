import { isRecord } from '@/core/api/values';

import { isSame } from './changedFields';

/** A form as it was opened, as it is typed now, and as somebody else may have saved it since. */
export interface Versions<Values> {
  opened: Values;
  typed: Values;
  now: Values;
}

/** Something that both sides have changed, each in another way. */
export interface Clash {
  /** The names and keys that lead to it. */
  path: string[];
  /** What is saved now; nothing when it is gone. */
  theirs: unknown;
}

interface Joined<Values> {
  /** What only one side has changed is as that side has it. What clashes is as it was typed, */
  mine: Values;
  /** and here as it is saved. */
  theirs: Values;
  clashes: Clash[];
}

/**
 * Joins what was typed into a form with what others have saved meanwhile, so that a save changes
 * nothing but what was typed. Lists are joined row by row: rows are told by their `client_id` or
 * name, words and numbers by themselves.
 */
export function joinChanges<Values>(
  { opened, typed, now }: Versions<Values>,
  path: string[] = [],
): Joined<Values> {
  const agreed = (values: Values) => ({ mine: values, theirs: values, clashes: [] });
  if (isSame(typed, opened) || isSame(typed, now)) return agreed(now);
  if (isSame(now, opened)) return agreed(typed);

  const [before, here, there] = [partsOf(opened), partsOf(typed), partsOf(now)];
  if (!before || !here || !there) {
    return { mine: typed, theirs: now, clashes: [{ path, theirs: now }] };
  }
  const mine: Parts = new Map();
  const theirs: Parts = new Map();
  const clashes: Clash[] = [];
  for (const key of new Set([...here.keys(), ...there.keys()])) {
    const part = { opened: before.get(key), typed: here.get(key), now: there.get(key) };
    const place = [...path, key];
    if (here.has(key) && there.has(key)) {
      const joined = joinChanges(part, place);
      mine.set(key, joined.mine);
      theirs.set(key, joined.theirs);
      clashes.push(...joined.clashes);
    } else if (!before.has(key)) {
      // One side has added it.
      for (const side of [mine, theirs]) side.set(key, part.typed ?? part.now);
    } else if (here.has(key) && !isSame(part.typed, part.opened)) {
      mine.set(key, part.typed);
      clashes.push({ path: place, theirs: undefined });
    }
    // Else it is taken out: whoever does that means all of it.
  }
  return { mine: fromParts(typed, mine), theirs: fromParts(typed, theirs), clashes };
}

/** Values that mean something only together, such as a province and its city, by their names. */
export type Together<Values> = readonly (readonly (keyof Values)[])[];

/** The same for a form with such values: they are joined as one. */
export function joinForm<Values extends object>(
  { opened, typed, now }: Versions<Values>,
  together: Together<Values> = [],
): Joined<Values> {
  const bind = (values: Values) => {
    const bound: Partial<Values> = { ...values };
    for (const names of together) {
      for (const name of names) delete bound[name];
      // Rows without a name of their own aren't taken apart.
      Object.assign(bound, { [names[0]!]: names.map((name) => [values[name]]) });
    }
    return bound as Values;
  };
  const unbind = (bound: Values) => {
    const values = { ...bound };
    for (const names of together) {
      const parts = bound[names[0]!] as [never][];
      names.forEach((name, i) => ([values[name]] = parts[i]!));
    }
    return values;
  };
  const joined = joinChanges({ opened: bind(opened), typed: bind(typed), now: bind(now) });
  return { ...joined, mine: unbind(joined.mine), theirs: unbind(joined.theirs) };
}

type Parts = Map<string, unknown>;

/** The fields of a record, or the rows of a list by their keys; nothing for whatever is one piece. */
function partsOf(value: unknown): Parts | undefined {
  if (isRecord(value)) return new Map(Object.entries(value));
  if (!Array.isArray(value)) return undefined;
  const keys = value.map((row: unknown) =>
    isRecord(row) ? (row.client_id ?? row.name) : typeof row === 'object' ? undefined : row,
  );
  if (keys.some((key) => key === undefined)) return undefined;
  return new Map(value.map((row: unknown, i) => [String(keys[i]), row]));
}

const fromParts = <Values>(like: Values, parts: Parts) =>
  (Array.isArray(like) ? [...parts.values()] : Object.fromEntries(parts)) as Values;
