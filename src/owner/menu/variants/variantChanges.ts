import { changedFields } from '@/core/forms/changedFields';

import { emptyVariant, type VariantDraft } from './variantDraft';

/**
 * What was typed over an item's variants, by their `client_id`: the fields that are stored otherwise,
 * or null for a variant that is taken out. A new one is there whole.
 */
export type VariantChanges = Record<string, Partial<VariantDraft> | null>;

/** There is always a row to fill in. */
export const FIRST_ROW: VariantDraft = { ...emptyVariant(), client_id: 'first' };

/** The variants as they shall be. Others may have changed what is stored, such as its stock. */
export function changedVariants(stored: readonly VariantDraft[], changes: VariantChanges) {
  const left = stored.flatMap((row) => {
    const change = changes[row.client_id];
    if (change === null) return [];
    return change ? { ...row, ...change } : row;
  });
  return [...left, ...Object.values(changes).filter(isNew)];
}

const isNew = (change: VariantChanges[string] | undefined): change is VariantDraft =>
  !!change?.client_id;

export const addVariants = (changes: VariantChanges, rows: readonly VariantDraft[]) => ({
  ...changes,
  ...Object.fromEntries(rows.map((row) => [row.client_id, row])),
});

export function changeVariant(
  changes: VariantChanges,
  stored: readonly VariantDraft[],
  client_id: string,
  fields: Partial<VariantDraft>,
): VariantChanges {
  const before = changes[client_id];
  const row = stored.find((one) => one.client_id === client_id);
  if (!row) return { ...changes, [client_id]: { ...(before ?? FIRST_ROW), ...fields } };
  const changed = changedFields({ ...before, ...fields }, row);
  return Object.keys(changed).length
    ? { ...changes, [client_id]: changed }
    : without(changes, client_id);
}

export function removeVariant(
  changes: VariantChanges,
  stored: readonly VariantDraft[],
  client_id: string,
): VariantChanges {
  const isStored = stored.some((row) => row.client_id === client_id);
  return isStored ? { ...changes, [client_id]: null } : without(changes, client_id);
}

const without = (changes: VariantChanges, ...ids: string[]) =>
  Object.fromEntries(Object.entries(changes).filter(([id]) => !ids.includes(id)));

interface Opened {
  stored: readonly VariantDraft[];
  normalize: (rows: readonly VariantDraft[]) => { client_id: string }[];
}

/** Without new ones that are stored by now. */
export function withoutArrived(changes: VariantChanges, { stored, normalize }: Opened) {
  const added = Object.values(changes).filter(isNew);
  const idsOf = (rows: readonly VariantDraft[]) =>
    normalize(rows).map(({ client_id }) => client_id);
  const missing = idsOf([...stored, ...added]);
  const arrived = idsOf(added).filter((id) => !missing.includes(id));
  return arrived.length ? without(changes, ...arrived) : changes;
}
