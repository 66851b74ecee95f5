/*
 * Joins the choices for one item with what the cart holds of it. Each render reads the lists from
 * the item, trims the kept choices to them and configures the item; the outcome is the identity by
 * which the cart is asked for a quantity. Choices and quantity are kept under the item's id, and
 * `choose`, `changeQuantity` and `add` work from the values of their render.
 */
import { useEffect, useState } from 'react';

import {
  adjustLatestMenuCartLineQuantity,
  getLatestMenuCartLine,
  useMenuCartLineQuantity,
} from '@/cart/lines/menuCartQuantities';
import type { MenuItem } from '@/core/records/menuItem';
import { useLocale } from '@/i18n/LocaleProvider';
import { useKeptState } from '@/kit/keptState';
import { useOneAtATime } from '@/kit/useOneAtATime';

import { configureItem } from './configureItem';
import { buildItemCartLine } from './itemCartLine';
import { keepPossible, NOTHING_CHOSEN, readChoiceLists, type ItemChoices } from './itemChoices';
import type { MenuItemSheetProps } from './itemSheetProps';

interface Sheet extends Pick<MenuItemSheetProps, 'details' | 'businessId' | 'isFashion' | 'onAdd'> {
  item: MenuItem;
}

export type ItemOrder = ReturnType<typeof useItemOrder>;

const ADDED_FLASH_MS = 1800;

/** What is chosen for the item of a sheet and how many of it, and its way into the cart. */
export function useItemOrder({ item, details, businessId, isFashion, onAdd }: Sheet) {
  const { locale } = useLocale();
  const lists = readChoiceLists(item, isFashion);
  const [chosen, setChosen] = useKeptState(`choices of ${item.id}`, NOTHING_CHOSEN);
  // `chosen` itself stays as it was, and is checked anew whenever the item changes, such as when
  // the full record brings the variants.
  const choices = keepPossible(chosen, lists);
  const configured = configureItem(item, lists, choices, details === 'success');

  // What is in the cart like this already is changed there; anything else is a new line.
  const identity = {
    businessId,
    itemId: item.id,
    variantId: configured.variant?.id,
    color: configured.variant?.color,
    size: configured.variant?.size,
    optionSelections: configured.optionSelections,
    comboSelections: configured.comboSelections,
  };
  const inCart = useMenuCartLineQuantity(identity);
  const [quantity, setQuantity] = useKeptState(`quantity of ${item.id}`, 1);
  const [justAdded, setJustAdded] = useState(false);
  useEffect(() => {
    if (!justAdded) return;
    const timer = setTimeout(() => setJustAdded(false), ADDED_FLASH_MS);
    return () => clearTimeout(timer);
  }, [justAdded]);

  function choose(changes: Partial<ItemChoices>) {
    const next = keepPossible({ ...choices, ...changes }, lists);
    // `keepPossible` builds a new object each time, so the contents are compared. Without this,
    // tapping what is chosen already would set the quantity back to 1.
    if (JSON.stringify(next) === JSON.stringify(choices)) return;
    setChosen(next);
    setQuantity(1);
    setJustAdded(false);
  }

  function changeQuantity(wanted: number) {
    // Counted from the number on show, which is the cart's if it has any: from 3 to 4 is a step of
    // 1.
    const step = wanted - (inCart || quantity);
    if (adjustLatestMenuCartLineQuantity(identity, step)) return;
    // For what isn't in the cart yet, where the quantity never falls below 1.
    setQuantity((before) => Math.max(1, before + step));
  }

  const adding = useOneAtATime(async () => {
    // `inCart` is as old as the render, so the cart is asked again just before a line is added.
    if (getLatestMenuCartLine(identity).quantity > 0) return false;
    const line = buildItemCartLine({ item, lists, choices, configured }, quantity, locale);
    // Quantity and choices stay as they are when nothing was added, ready for another try.
    if (!(await onAdd(line))) return false;
    setQuantity(1);
    setJustAdded(true);
    // The next combo begins anew.
    if (lists.isCombo) choose({ combo: {} });
    return true;
  });

  return {
    lists,
    choices,
    configured,
    choose,
    quantity: inCart || quantity,
    isInCart: inCart > 0,
    changeQuantity,
    /** Tells whether it is in the cart now. */
    add: adding.run,
    isAdding: adding.busy,
    justAdded: justAdded && inCart > 0,
  };
}
