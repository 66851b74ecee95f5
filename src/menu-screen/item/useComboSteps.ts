/*
 * Keeps track of the slot that a combo is at. `press` passes a choice on to the item's order and,
 * after a required slot, sets a timer for the next step. A further press, `moveTo` or unmounting
 * stops that timer, so a late one can't move the customer again.
 */
import { useEffect, useRef } from 'react';

import type { MenuComboChoice, MenuComboSlot } from '@/core/records/menuItem';
import type { Id } from '@/core/records/serverRecord';
import { useKeptState } from '@/kit/keptState';

import { toggleComboChoice } from './itemChoices';
import type { ItemOrder } from './useItemOrder';

export type ComboSteps = ReturnType<typeof useComboSteps>;

/** So that the choice is seen before the next question takes its place. */
const ADVANCE_DELAY_MS = 200;

/** Leads through a combo, one slot after the other. */
export function useComboSteps(
  id: Id | undefined,
  { lists: { slots }, choices, choose }: ItemOrder,
) {
  const last = Math.max(0, slots.length - 1);
  const [wanted, setStep] = useKeptState(`step of ${id}`, 0);
  // The kept step may lie beyond the slots there are now: 3 with two slots becomes 1, and without
  // slots it is 0.
  const step = Math.min(wanted, last);
  const advance = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(advance.current), []);

  function moveTo(next: number) {
    clearTimeout(advance.current);
    setStep(Math.max(0, Math.min(last, next)));
  }

  function press(slot: MenuComboSlot, choice: MenuComboChoice) {
    const chosen = toggleComboChoice(slot, choice, choices.combo[slot.id]);
    choose({ combo: { ...choices.combo, [slot.id]: chosen } });
    clearTimeout(advance.current);
    // An optional slot stays in view, as a second tap may empty it again.
    if (slot.required && step < last) {
      advance.current = setTimeout(() => setStep(step + 1), ADVANCE_DELAY_MS);
    }
  }

  return { step, moveTo, press };
}
