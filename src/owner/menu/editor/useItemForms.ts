import { useState } from 'react';

import { useServerChange } from '@/core/api/useServerChange';
import { showMessage } from '@/core/chrome/showAlert';
import { dropDraft, findDrafts, keepDraft, readDraft } from '@/core/forms/drafts';
import type { Id } from '@/core/records/serverRecord';
import { useUserKey } from '@/core/session/userKey';
import { useText } from '@/i18n/LocaleProvider';
import { showToast } from '@/platform/toast';

import type { OwnItem } from '../records/ownMenu';
import { useSavedMenu } from '../useOwnMenu';
import { makeClientId } from '../variants/variantDraft';
import { withReason } from '../withReason';
import { leftOf, type ItemDraft } from './itemDraft';
import { saveItem, type SentItem } from './saveItem';

export interface EditedItem {
  /** Names what was typed into its form. */
  form: string;
  /** None for a new one. */
  item?: OwnItem;
}

interface SentForm extends SentItem {
  form: string;
  /** What its owner calls the item, */
  name: string;
  /** and the category that it moves to. */
  newPlace?: string;
}

const NO_PROGRESS = { form: '', done: 0, total: 0 };

export type ItemForms = ReturnType<typeof useItemForms>;

/**
 * The forms of a menu's items. One is open at most. Others can be on their way, and what was typed
 * into any of them stays until the server has it.
 */
export function useItemForms(businessId: Id) {
  const text = useText();
  const userKey = useUserKey();
  const { keepItem, reload } = useSavedMenu(businessId);
  const [edited, setEdited] = useState<EditedItem | null>(null);
  const [progress, setProgress] = useState(NO_PROGRESS);

  const { run, running } = useServerChange({
    of: ['menu item', businessId],
    part: ({ form }: SentForm) => form,
    send(by, sent) {
      const { form } = sent;
      let { typed } = sent;
      setProgress(NO_PROGRESS);
      function keep(left: Partial<ItemDraft>) {
        typed = left;
        keepDraft(userKey, form, left);
      }
      return saveItem(by, sent, {
        onHeldBack: () => keep({ ...typed, is_awaited: true }),
        onStored(item, itemId) {
          keepItem({ ...item, id: itemId });
          keep({ ...leftOf(typed), itemId });
        },
        onVariants: (variants) => setProgress({ form, ...variants }),
      });
    },
    onDone(_answer, { form, newPlace }) {
      dropDraft(userKey, form);
      setEdited((now) => (now?.form === form ? null : now));
      // An item that is put into another category than the open one would seem lost.
      if (newPlace) {
        const title = text('menuManagement.savedIn', '', { category: newPlace });
        showToast({ kind: 'success', title });
      }
    },
    onFailed(error, { form, name }) {
      const failure = withReason(text, error, 'menuManagement.errorSaving');
      const isHeldBack = readDraft<ItemDraft>(userKey, form)?.is_awaited;
      const words = [failure, isHeldBack && text('menuManagement.hiddenUntilSaved')];
      showMessage(text, words.filter(Boolean).join('\n'), name);
    },
    // Also after a failure: some of it can have been saved.
    onSettled: reload,
  });

  const kind = `${businessId}/menu item/`;

  /** What was typed before of an item, or of a new one that isn't on its way. */
  const findBegun = (item?: OwnItem) =>
    findDrafts<ItemDraft>(userKey, kind).find(({ form, typed: { itemId } }) =>
      item
        ? String(itemId) === String(item.id)
        : itemId === undefined && !running.some((sent) => sent.form === form),
    );

  const isOpen = ({ form }: { form: string }) => form === edited?.form;
  return {
    edited,
    open: (item?: OwnItem) =>
      setEdited({ form: findBegun(item)?.form ?? kind + makeClientId('form'), item }),
    /** Whether an item is hidden only until its variants are saved. */
    isAwaited: (item: OwnItem) => item.is_hidden && !!findBegun(item)?.typed.is_awaited,
    close: () => setEdited(null),
    save: run,
    /** Whether the open form is on its way, and how far. */
    busy: running.some(isOpen),
    progress: running.some(isOpen) && isOpen(progress) ? progress : null,
  };
}
