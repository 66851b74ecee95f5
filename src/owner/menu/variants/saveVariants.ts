import { answerOf } from '@/core/api/answerOf';
import { findNew } from '@/core/api/changes';
import type { Sender } from '@/core/api/sender';
import { isSame } from '@/core/forms/changedFields';
import type { Id } from '@/core/records/serverRecord';

import {
  addMenuVariant,
  changeMenuVariant,
  deleteMenuVariant,
  deleteMenuVariantOption,
} from '../ownMenuApi';
import type { SavedVariant } from './savedVariants';
import type { VariantDraft } from './variantDraft';

interface Variants {
  /** The rows as the server has them, and as they shall be. */
  stored: readonly VariantDraft[];
  rows: readonly VariantDraft[];
  /** What it lacks of them. */
  missing: readonly SavedVariant[];
  normalize: (rows: readonly VariantDraft[]) => SavedVariant[];
  /** Asks for those that it has by then. */
  load: () => Promise<VariantDraft[]>;
}

/**
 * Sends what an item's variants on the server lack, one after the other. What nobody has touched isn't
 * sent, so that its stock stays as the orders of the last minutes have left it.
 */
export async function saveVariants(
  by: Sender,
  itemId: Id,
  { stored, rows, missing, normalize, load }: Variants,
  onProgress: (progress: { done: number; total: number }) => void,
) {
  let refusal: unknown;
  /** A refused removal is told once all the rest is saved. */
  const remove = (request: Promise<unknown>) =>
    request.catch((error: unknown) => {
      if (!answerOf(error)) throw error;
      refusal ??= error;
    });

  for (const { id, client_id } of stored) {
    const isLeft = rows.some((row) => row.client_id === client_id);
    if (id && !isLeft) await remove(deleteMenuVariant(by, itemId, id));
  }
  for (const [done, variant] of missing.entries()) {
    onProgress({ done, total: missing.length });
    const isIt = (row: VariantDraft) => row.client_id === variant.client_id;
    const { id } = variant;
    if (!id) {
      const row = rows.find(isIt)!;
      const saysSame = (found: VariantDraft) => {
        const [one, other] = normalize([found, row]);
        return one?.id === found.id && !other;
      };
      await addMenuVariant(by, itemId, write(variant), findNew(load, stored, saysSame));
      continue;
    }
    const removed = (stored.find(isIt)?.options ?? []).flatMap((option) =>
      option.id && !variant.options.some((left) => left.id === option.id) ? option.id : [],
    );
    for (const optionId of removed) {
      await remove(deleteMenuVariantOption(by, itemId, id, optionId));
    }
    await changeMenuVariant(by, itemId, id, write(variant, removed));
  }
  if (refusal) throw refusal;
}

export const findMissing = (stored: readonly SavedVariant[], wanted: readonly SavedVariant[]) =>
  wanted.filter((variant) => {
    const before = stored.find(({ client_id }) => client_id === variant.client_id);
    return !before || !isSame(write(before), write(variant));
  });

function write(variant: SavedVariant, removed: Id[] = []) {
  const { label, label_ar, label_ku, label_tr, price, stock, size, color, image } = variant;
  return {
    label: label || null,
    label_ar: label_ar || null,
    label_ku: label_ku || null,
    label_tr: label_tr || null,
    price,
    stock,
    // Only clothes have these.
    ...(size !== undefined && { size: size || null, color: color || null, image }),
    options: variant.options.map(({ unit, ...option }) => ({ ...option, unit: unit || null })),
    deleted_option_ids: removed,
    deleted_options: removed,
  };
}
