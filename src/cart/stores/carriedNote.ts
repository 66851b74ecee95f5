/** A note for a business that its cart's next opening begins with. */
let carried: { businessId: string; note: string } | undefined;

/**
 * Keeps what was written where the app itself leads away from it: out of the basket that has become
 * one business's cart, or to the sign-in in the middle of an order.
 */
export function carryNote(businessId: string, note: string) {
  carried = { businessId, note };
}

export const readCarriedNote = (businessId: string) =>
  carried?.businessId === businessId ? carried.note : '';

export function forgetCarriedNote() {
  carried = undefined;
}
