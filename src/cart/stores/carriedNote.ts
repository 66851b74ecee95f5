/** A note that was written in the basket for the one business whose cart it has become. */
let carried: { businessId: string; note: string } | undefined;

/** The next opening of that business's cart begins with the note. */
export function carryNote(businessId: string, note: string) {
  carried = { businessId, note };
}

export const readCarriedNote = (businessId: string) =>
  carried?.businessId === businessId ? carried.note : '';

export function forgetCarriedNote() {
  carried = undefined;
}
