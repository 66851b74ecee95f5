import { useEffect, useEffectEvent, useRef } from 'react';

import { useIsChanging } from '@/core/api/useServerChange';
import { askFirst } from '@/core/chrome/askFirst';
import { useUserKey } from '@/core/session/userKey';
import { useText } from '@/i18n/LocaleProvider';
import { FullSheet } from '@/kit/FullSheet';

import type { OwnMenu } from '../records/ownMenu';
import type { EditedItem } from './editedItem';
import { takesVariants } from './itemDraft';
import { ItemEditor } from './ItemEditor';
import type { FormState } from './useItemEditor';
import { dropUnfinished, findUnfinished } from './unfinishedItem';

interface Props {
  /** Null while nothing is edited. */
  edited: EditedItem | null;
  businessId: string;
  menu: OwnMenu;
  /** Clothes have sizes and colours. */
  isFashion: boolean;
  /** The app or the session ended while this was being edited. */
  onRestore: (edited: EditedItem) => void;
  onClose: () => void;
  /** The answer can come when the form is closed already, and another one open. */
  onSaved: (edited: EditedItem) => void;
}

/** The form of an item, over the list that it came from. */
export function MenuItemForm({ edited, onRestore, onSaved, ...form }: Props) {
  const text = useText();
  const { onClose } = form;
  const isFashion = form.isFashion && takesVariants(edited?.item);
  const title = edited?.item
    ? text(isFashion ? 'menuManagement.editProduct' : 'menuManagement.editItem')
    : text(isFashion ? 'menuManagement.addProduct' : 'menuManagement.addItem');
  const userKey = useUserKey();
  const isOpen = !!edited;
  const isSaving = useIsChanging('menu item', form.businessId);
  const hasLooked = useRef(false);
  const drop = useEffectEvent(() => dropUnfinished(userKey, form.businessId));
  const look = useEffectEvent(() => {
    const unfinished = findUnfinished(userKey, form.businessId, form.menu);
    if (unfinished) onRestore(unfinished);
    else drop();
  });
  useEffect(() => {
    if (isOpen) hasLooked.current = true;
    else if (hasLooked.current) drop();
  }, [isOpen]);
  useEffect(() => {
    // Whoever has left the menu in the middle of a save and comes back would send it twice.
    if (hasLooked.current || isSaving) return;
    hasLooked.current = true;
    look();
  }, [isSaving]);

  const state = useRef<() => FormState>(null);

  /** Back is pressed by mistake, and also while a save is under way that can still fail. */
  function goBack() {
    const now = state.current?.();
    if (now !== 'saving' && now !== 'unsaved') return onClose();
    const isSaving = now === 'saving';
    askFirst(text, {
      title: text(isSaving ? 'menuManagement.savingItemTitle' : 'menuManagement.leaveItemTitle'),
      question: text(
        isSaving ? 'menuManagement.savingItemMessage' : 'menuManagement.leaveItemMessage',
      ),
      action: text('auth.leave'),
      refusal: text('auth.stay'),
      isFinal: true,
      onYes: onClose,
    });
  }

  return (
    <FullSheet open={!!edited} onClose={goBack} label={title}>
      {edited ? (
        <ItemEditor
          title={title}
          edited={edited}
          state={state}
          onBack={goBack}
          onSaved={() => onSaved(edited)}
          {...form}
          isFashion={isFashion}
        />
      ) : null}
    </FullSheet>
  );
}
