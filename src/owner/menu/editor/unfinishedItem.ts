import { useEffect, useEffectEvent } from 'react';

import { isRecord } from '@/core/api/records';
import type { Id } from '@/core/records/serverRecord';
import { useUserKey } from '@/core/session/userKey';
import { keepOnDevice } from '@/platform/keepOnDevice';
import { isStillThere } from '@/platform/pickedFiles';

import type { OwnMenu } from '../records/ownMenu';
import { readTypedAmount } from '../records/typedAmount';
import type { EditedItem } from './editedItem';
import type { ItemDraft } from './itemDraft';

/** The form that is open, as far as it is filled in. */
interface Unfinished {
  userKey: string | null;
  businessId: string;
  /** None for a new item. */
  itemId?: Id;
  categoryKey?: string;
  typed: Partial<ItemDraft>;
  at: number;
}

const device = keepOnDevice('unfinished_menu_item', 600);

/**
 * Keeps what is filled in for as long as the form is open: a phone ends apps that it doesn't show,
 * even below the photos that they let the user pick.
 */
export function useKeptDraft(
  draft: ItemDraft,
  stored: ItemDraft,
  businessId: string,
  { item, category }: EditedItem,
) {
  const userKey = useUserKey();
  const keep = useEffectEvent(() => {
    const typed = Object.entries(draft).filter(
      ([name, value]) => value !== stored[name as keyof ItemDraft],
    );
    if (!typed.length) return;
    device.saveSoon({
      userKey,
      businessId,
      itemId: item?.id,
      categoryKey: category?.key,
      typed: Object.fromEntries(typed),
      at: Date.now(),
    } satisfies Unfinished);
  });
  useEffect(() => keep(), [draft]);
  useEffect(() => () => device.saveNow(), []);
}

const HOUR = 60 * 60 * 1000;

/** What an owner was about to do to a menu when the app ended. Later on, it would come as a surprise. */
export async function restoreUnfinished(
  userKey: string | null,
  businessId: string,
  { categories }: OwnMenu,
): Promise<EditedItem | null> {
  const form = (await device.restore())?.content as Unfinished | undefined;
  if (!isRecord(form) || form.userKey !== userKey || form.businessId !== businessId) return null;
  if (Date.now() - form.at > HOUR) return null;
  const { itemId, categoryKey, typed } = form;
  const category = categories.find(({ key }) => key === categoryKey);
  const item = category?.items.find(({ id }) => id === itemId);
  // The app can have ended just before the answer.
  const price = readTypedAmount(typed.price ?? '');
  const isSaved = categories.some(({ items }) =>
    items.some((one) => one.name.en === typed.name && one.price === price),
  );
  if (itemId ? !item : isSaved) return null;
  return { item, category, typed: withoutLostPictures(typed) };
}

function withoutLostPictures({ pictures, ...typed }: Partial<ItemDraft>): Partial<ItemDraft> {
  const files = pictures?.added.map(({ file }) => file) ?? [];
  if (pictures?.file) files.push(pictures.file);
  return pictures && files.every(isStillThere) ? { ...typed, pictures } : typed;
}
