import { describeOptions } from '@/catalogue/options/variants';
import { answerOf } from '@/core/api/answerOf';
import type { Sender } from '@/core/api/sender';
import { readEach, readId, readRecord } from '@/core/api/values';
import type { Id, ServerRecord } from '@/core/records/serverRecord';

import {
  addMenuVariant,
  changeMenuVariant,
  deleteMenuVariant,
  deleteMenuVariantOption,
} from '../ownMenuApi';
import type { SavedVariant } from './savedVariants';
import type { VariantDraft } from './variantDraft';

/** Hears how many of the variants are saved. */
export type OnSynced = (done: number, total: number) => void;

/** What the server has of a row. */
interface Known {
  id: Id;
  optionIds: Id[];
  /** As it was sent last; nothing when that isn't known. */
  body?: string;
}

/**
 * Brings an item's variants on the server in step with the rows of its form. It remembers what has
 * arrived: a second run sends only what is missing, and a variant that nobody touched isn't sent at
 * all, so that its stock stays as the orders of the last minutes have left it.
 */
export function createVariantSync(
  rows: readonly VariantDraft[],
  saved: readonly SavedVariant[],
  item: ServerRecord,
) {
  const known = new Map<string, Known>();
  /** What went out of new variants without an id coming back, by their rows and in that order. */
  const nameless = new Map<string, string>();
  const listed = new Set(variantIdsOf(item));
  let hasBegun = false;
  for (const { id, client_id, options } of rows) {
    const variant = saved.find((one) => one.client_id === client_id);
    if (id) known.set(client_id, { id, optionIds: idsOf(options), body: bodyOf(variant) });
  }

  function learn(client_id: string, variant: Known) {
    known.set(client_id, variant);
    listed.add(String(variant.id));
    nameless.delete(client_id);
  }

  /** Finds out which of the nameless ones are there. Others may have added some, too. */
  function findArrived(itemNow: ServerRecord) {
    const variants = readEach(itemNow.variants, (variant) => variant);
    for (const [client_id, body] of [...nameless]) {
      const found = variants.find(
        (variant) => !listed.has(String(readId(variant.id) ?? '')) && isMadeOf(variant, body),
      );
      const id = readId(found?.id);
      if (id) learn(client_id, { id, optionIds: [], body });
    }
  }

  async function sync(
    by: Sender,
    itemId: Id,
    rowsNow: readonly VariantDraft[],
    variants: readonly SavedVariant[],
    onSynced: OnSynced,
  ): Promise<ServerRecord[]> {
    hasBegun = true;
    const left = new Map(rowsNow.map((row) => [row.client_id, row]));
    let refusal: unknown;

    /** What is gone already is no failure. Another refusal is told once all the rest is saved. */
    async function remove(request: () => Promise<unknown>) {
      try {
        await request();
        return true;
      } catch (error) {
        const answer = answerOf(error);
        if (!answer) throw error;
        if (answer.status === 404) return true;
        refusal ??= error;
        return false;
      }
    }

    for (const client_id of [...nameless.keys()]) {
      if (!left.has(client_id)) nameless.delete(client_id);
    }
    for (const [client_id, { id }] of [...known]) {
      if (left.has(client_id)) continue;
      if (await remove(() => deleteMenuVariant(by, itemId, id))) known.delete(client_id);
    }

    for (const [done, variant] of variants.entries()) {
      const { client_id } = variant;
      const before = known.get(client_id);
      const optionIds = idsOf(left.get(client_id)?.options ?? []);
      const removed = before?.optionIds.filter((id) => !optionIds.includes(id)) ?? [];
      const body = bodyOf(variant)!;
      if (before?.body === body && !removed.length) continue;
      onSynced(done, variants.length);

      const stubborn: Id[] = [];
      for (const id of removed) {
        const isGone = await remove(() => deleteMenuVariantOption(by, itemId, before!.id, id));
        if (!isGone) stubborn.push(id);
      }
      const payload = {
        ...(JSON.parse(body) as object),
        deleted_option_ids: removed,
        deleted_options: removed,
      };
      let id = before?.id;
      if (id) await changeMenuVariant(by, itemId, id, payload);
      else id = await add(by, itemId, client_id, body, payload);
      if (id) learn(client_id, { id, optionIds: [...optionIds, ...stubborn], body });
    }
    if (refusal) throw refusal;
    return [...known.values()].flatMap(({ id, body }) =>
      body ? { id, ...(JSON.parse(body) as object) } : [],
    );
  }

  async function add(by: Sender, itemId: Id, client_id: string, body: string, payload: object) {
    nameless.set(client_id, body);
    try {
      const answer = await addMenuVariant(by, itemId, payload);
      return readId(readRecord(readRecord(answer).data || answer).id);
    } catch (error) {
      if (answerOf(error)) nameless.delete(client_id);
      throw error;
    }
  }

  return { sync, findArrived, isUnsure: () => nameless.size > 0, hasBegun: () => hasBegun };
}

const variantIdsOf = ({ variants }: ServerRecord) =>
  readEach(variants, ({ id }) => String(readId(id) ?? ''));

/** Whether a variant is the one that was sent so, by its price and what it is called. */
function isMadeOf(variant: ServerRecord, body: string) {
  const sent = readRecord(JSON.parse(body));
  const [name, sentName] = [variant, sent].map(describeOptions);
  return (
    Number(variant.price) === sent.price &&
    (!sent.label || variant.label === sent.label) &&
    (!name || name === sentName)
  );
}

const idsOf = (options: readonly { id?: Id }[]) => options.flatMap(({ id }) => id ?? []);

function bodyOf(variant: SavedVariant | undefined) {
  if (!variant) return undefined;
  const { label, label_ar, label_ku, label_tr, price, stock, size, color, image, options } =
    variant;
  return JSON.stringify({
    label: label || null,
    label_ar: label_ar || null,
    label_ku: label_ku || null,
    label_tr: label_tr || null,
    price,
    stock,
    // Only clothes have these.
    ...(size !== undefined && { size: size || null, color: color || null, image }),
    options: options.map(({ unit, ...option }) => ({ ...option, unit: unit || null })),
  });
}
