import { useImperativeHandle, useState, type Ref } from 'react';

import { sourceOf } from '@/core/api/values';
import { useServerChange } from '@/core/api/useServerChange';
import { showAlert, showMessage } from '@/core/chrome/showAlert';
import type { Id, ServerRecord } from '@/core/records/serverRecord';
import { useLocale, useText } from '@/i18n/LocaleProvider';
import { useKeptState } from '@/kit/keptState';
import { showToast } from '@/platform/toast';

import { nameOfPlace, resolveOwnerItemSelection } from '../records/identity';
import type { OwnMenu } from '../records/ownMenu';
import { inTurnOf } from '../itemTurns';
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
import { findTwinIds, useKeptDraft } from './unfinishedItem';

/** What would become of the form if it were left. */
export type FormState = 'saved' | 'saving' | 'unsaved';

interface Options {
  edited: EditedItem;
  businessId: string;
  menu: OwnMenu;
  isFashion: boolean;
  state: Ref<() => FormState>;
  onSaved: () => void;
  /** Brings what is wrong into view. */
  onProblem: (problem: DraftProblem) => void;
}

/** What the form of an item holds, and its save. */
export function useItemEditor({ edited, businessId, menu, isFashion, state, ...events }: Options) {
  const text = useText();
  const { locale } = useLocale();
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
      // Later on, it can hold what this form has sent.
      menu,
      save: createItemSaver({
        businessId,
        isFashion,
        item,
        draft,
        sent: edited.wasSent ? { ...draft, ...edited.unsaved?.typed } : null,
        category,
        categories: menu.categories,
        loadCategories: () => loadOwnCategories(businessId),
      }),
      // A save goes on while another screen covers the form, which knows it by this on the way back.
      name: makeClientId('item'),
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

  const [twinIds, setTwinIds] = useKeptState<Id[] | undefined>('twins', undefined);
  useKeptDraft(typed, start.draft, businessId, edited, twinIds);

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

  const { run, busy } = useServerChange({
    of: ['menu item', businessId, edited.item?.id ?? start.name],
    send: (by) =>
      inTurnOf(edited.item?.id ?? start.name, () =>
        start.save(by, draft, {
          join: (versions) => joinItem(versions, { text, locale, categories: menu.categories }),
          onJoined: setDraft,
          onPictures: (pictures: PicturesDraft) => change({ pictures }),
          onVariants: (done: number, total: number) => setSynced({ done, total }),
        }),
      ),
    onDone(saved) {
      if (!saved) return;
      keepItem(saved);
      events.onSaved();
      tellPlace(saved);
    },
    onFailed: (error) =>
      showMessage(
        text,
        error instanceof ItemSaveError
          ? text(error.reason)
          : withReason(text, text('menuManagement.errorSaving'), error),
        // The form can have been left.
        { en: draft.name, ar: draft.name_ar, ku: draft.name_ku }[locale] || draft.name,
      ),
    onSettled() {
      setSynced(null);
      // Also after a failure: some of it can have been saved.
      void reload();
    },
  });
  useImperativeHandle(state, () => () => {
    if (busy) return 'saving';
    return JSON.stringify(typed) === JSON.stringify(start.draft) ? 'saved' : 'unsaved';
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
    if (!first) {
      if (!edited.item) setTwinIds(findTwinIds(start.menu, draft));
      return run();
    }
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
    busy,
    synced,
  };
}
