import { useEffect, useEffectEvent, useState } from 'react';

import { showAlert } from '@/core/chrome/showAlert';
import { useDraft } from '@/core/forms/drafts';
import type { Id } from '@/core/records/serverRecord';
import { useLocale, useText } from '@/i18n/LocaleProvider';

import { nameOfPlace } from '../records/identity';
import { isItem } from '../records/menuChanges';
import type { OwnMenu } from '../records/ownMenu';
import {
  changeVariant,
  removeVariant,
  withoutArrived,
  type VariantChanges,
} from '../variants/variantChanges';
import type { VariantDraft } from '../variants/variantDraft';
import { fillItem, openItem } from './filledItem';
import { draftOf, newItemDraft, type ItemDraft } from './itemDraft';
import type { PicturesDraft } from './itemPictures';
import { findProblems, type DraftProblem } from './itemProblems';
import type { EditedItem, ItemForms } from './useItemForms';

interface Options {
  edited: EditedItem;
  businessId: Id;
  menu: OwnMenu;
  isFashion: boolean;
  save: ItemForms['save'];
  /** Brings what is wrong into view. */
  onProblem: (problem: DraftProblem) => void;
}

/** Later on, it would come as a surprise. */
const KEPT_FOR_MS = 60 * 60 * 1000;

/** What the form of an item holds: the item as it is stored, and what was typed over it. */
export function useItemEditor({ edited, businessId, menu, isFashion, save, onProblem }: Options) {
  const text = useText();
  const { locale } = useLocale();
  const { form } = edited;
  const { typed, itemId, stored, opened } = useStoredItem(edited, menu, isFashion);
  const isAwaited = !!typed.is_awaited;
  const draft = useDraft<ItemDraft>(
    form,
    isAwaited ? { ...stored, is_hidden: false } : stored,
    isAwaited ? undefined : KEPT_FOR_MS,
  );
  const { change: type } = draft;
  const filled = fillItem(opened, draft.values);

  const [tried, setTried] = useState(false);
  const problems = tried ? findProblems(filled) : [];

  const change = (changes: Partial<ItemDraft>) => type({ ...changes, itemId });
  /** For what can come while something else is changed, such as a photo that was picked. */
  const changePictures = (update: (pictures: PicturesDraft) => PicturesDraft) =>
    type((now) => ({ pictures: update(now.pictures), itemId }));
  const changeVariants = (update: (variants: VariantChanges) => VariantChanges) =>
    type((now) => ({ variants: update(now.variants), itemId }));

  // An earlier save can have ended before it was whole.
  const forgetArrived = useEffectEvent(() => {
    const { variants } = draft.values;
    const left = withoutArrived(variants, opened);
    if (left !== variants) change({ variants: left });
  });
  useEffect(() => forgetArrived(), [opened]);

  /** Nobody shall have to remember that the item is still to be shown. */
  const drop = () =>
    draft.settle({ ...typed, ...(isAwaited && { itemId: undefined, is_awaited: undefined }) });

  function submit() {
    const [first] = findProblems(filled);
    if (first) {
      setTried(true);
      onProblem(first);
      return showAlert(text, first.text);
    }
    const { name, name_ar, name_ku, place } = draft.values;
    save({
      form,
      businessId,
      isFashion,
      currency: menu.currency,
      // Where nothing was typed, it isn't named yet, and would be sent as a new one.
      typed: { ...typed, itemId },
      name: { en: name, ar: name_ar, ku: name_ku }[locale] || name,
      newPlace: typed.place && nameOfPlace(menu.categories, [place.category, place.part], locale),
    });
  }

  return {
    filled,
    changed: draft.changed,
    drop,
    change,
    changePictures,
    changeVariants,
    changeVariant: (client_id: string, fields: Partial<VariantDraft>) =>
      changeVariants((now) => changeVariant(now, opened.stored, client_id, fields)),
    removeVariant: (client_id: string) =>
      changeVariants((now) => removeVariant(now, opened.stored, client_id)),
    problems,
    submit,
  };
}

/** A hook of its own: what it gives is read when the item changes, and not with each letter. */
function useStoredItem({ form, item: known }: EditedItem, menu: OwnMenu, isFashion: boolean) {
  const typed = useDraft<Partial<ItemDraft>>(form, {}).values;
  // The server can have a new item by now, though not all of it.
  const itemId = typed.itemId ?? known?.id;
  const item = findItem(menu, itemId) ?? known;
  return {
    typed,
    itemId,
    stored: item ? draftOf(item, menu.categories, isFashion) : newItemDraft(isFashion),
    opened: openItem({ isFashion, currency: menu.currency }, item),
  };
}

const findItem = ({ categories }: OwnMenu, id: ItemDraft['itemId']) =>
  id === undefined
    ? undefined
    : categories.flatMap(({ items }) => items).find((item) => isItem(item, id));
