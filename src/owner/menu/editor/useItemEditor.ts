import { useIsMutating, useMutation, useQueryClient } from '@tanstack/react-query';
import { useImperativeHandle, useState, type Ref } from 'react';

import { sourceOf } from '@/core/api/records';
import { showAlert, showMessage } from '@/core/chrome/showAlert';
import type { ServerRecord } from '@/core/records/serverRecord';
import { watchUser } from '@/core/session/userKey';
import { useLocale, useText } from '@/i18n/LocaleProvider';
import { useKeptState } from '@/kit/keptState';
import { showToast } from '@/platform/toast';

import { nameOfPlace, resolveOwnerItemSelection } from '../records/identity';
import type { OwnMenu } from '../records/ownMenu';
import { loadOwnCategories } from '../loadOwnMenu';
import { useSavedMenu } from '../useOwnMenu';
import { withReason } from '../withReason';
import { emptyVariant, makeClientId, type VariantDraft } from '../variants/variantDraft';
import type { EditedItem } from './editedItem';
import { draftOf, newItemDraft, withLowestPrice, type ItemDraft } from './itemDraft';
import type { PicturesDraft } from './itemPictures';
import { findProblems, type DraftProblem } from './itemProblems';
import { createItemSaver, ItemSaveError } from './itemSaver';
import { joinItem } from './joinItem';
import { useKeptDraft } from './unfinishedItem';

interface Options {
  edited: EditedItem;
  businessId: string;
  menu: OwnMenu;
  isFashion: boolean;
  isUnsaved: Ref<() => boolean>;
  onSaved: () => void;
  /** Brings what is wrong into view. */
  onProblem: (problem: DraftProblem) => void;
}

/** What the form of an item holds, and its save. */
export function useItemEditor({
  edited,
  businessId,
  menu,
  isFashion,
  isUnsaved,
  ...events
}: Options) {
  const text = useText();
  const { locale } = useLocale();
  const client = useQueryClient();
  const { keepItem, reload } = useSavedMenu(businessId);
  /** The form as it was opened, and what saves it. */
  const [start] = useKeptState('start', () => {
    const { item, category } = edited;
    const draft = {
      ...(item ? draftOf(item, category, menu.categories, isFashion) : newItemDraft(isFashion)),
      ...edited.unsaved?.opened,
    };
    return {
      draft,
      save: createItemSaver({
        businessId,
        isFashion,
        item,
        draft,
        category,
        categories: menu.categories,
        loadCategories: () => loadOwnCategories(businessId),
      }),
      // A save goes on while another screen covers the form, which knows it by this on the way back.
      mutationKey: [makeClientId('save')],
    };
  });
  const [typed, setDraft] = useKeptState<ItemDraft>('draft', {
    ...start.draft,
    ...edited.unsaved?.typed,
  });
  const draft = withLowestPrice(typed, edited.item);
  const [tried, setTried] = useState(false);
  const [synced, setSynced] = useState<{ done: number; total: number } | null>(null);
  const problems = tried ? findProblems(draft, isFashion) : [];

  useKeptDraft(typed, start.draft, businessId, edited);
  useImperativeHandle(isUnsaved, () => () => JSON.stringify(typed) !== JSON.stringify(start.draft));

  const change = (changes: Partial<ItemDraft>) => setDraft((before) => ({ ...before, ...changes }));

  /** A picture can be picked while others are taken away. */
  const changePictures = (update: (pictures: PicturesDraft) => PicturesDraft) =>
    setDraft((before) => ({ ...before, pictures: update(before.pictures) }));

  const changeVariants = (update: (rows: VariantDraft[]) => VariantDraft[]) =>
    setDraft((before) => ({ ...before, variants: update(before.variants) }));

  const changeVariant = (client_id: string, changes: Partial<VariantDraft>) =>
    changeVariants((rows) =>
      rows.map((row) => (row.client_id === client_id ? { ...row, ...changes } : row)),
    );

  const removeVariant = (client_id: string) =>
    changeVariants((rows) => {
      const left = rows.filter((row) => row.client_id !== client_id);
      return left.length ? left : [emptyVariant(isFashion ? [] : undefined)];
    });

  const { mutationKey } = start;
  const { mutate } = useMutation({
    mutationKey,
    onMutate: () => watchUser(),
    mutationFn: () =>
      start.save(draft, {
        join: (versions) => joinItem(versions, { text, locale, categories: menu.categories }),
        onJoined: setDraft,
        onPictures: (pictures: PicturesDraft) => change({ pictures }),
        onVariants: (done: number, total: number) => setSynced({ done, total }),
      }),
    onSuccess(saved, _, hasChangedHands) {
      if (!saved) return;
      keepItem(saved);
      events.onSaved();
      if (!hasChangedHands()) tellPlace(saved);
    },
    onError(error, _, hasChangedHands) {
      if (hasChangedHands?.()) return;
      showMessage(
        text,
        error instanceof ItemSaveError
          ? text(error.reason)
          : withReason(text, text('menuManagement.errorSaving'), error),
      );
    },
    onSettled() {
      setSynced(null);
      // Also after a failure: some of it can have been saved.
      void reload();
    },
  });

  /** An item that is put into another category than the open one would seem lost. */
  function tellPlace(saved: ServerRecord) {
    const { categories } = menu;
    const { parentId, subId } = resolveOwnerItemSelection(saved, categories.map(sourceOf));
    const { global_category_id, sub_category_id } = start.draft;
    if (parentId === global_category_id && subId === sub_category_id) return;
    const category = nameOfPlace(categories, [parentId, subId], locale);
    showToast({ kind: 'success', title: text('menuManagement.savedIn', '', { category }) });
  }

  function save() {
    const [first] = findProblems(draft, isFashion);
    if (!first) return client.isMutating({ mutationKey }) ? undefined : mutate();
    setTried(true);
    events.onProblem(first);
    showAlert(text, first.text);
  }

  return {
    draft,
    change,
    changePictures,
    changeVariants,
    changeVariant,
    removeVariant,
    problems,
    save,
    busy: useIsMutating({ mutationKey }) > 0,
    synced,
  };
}
