/**
 * The money that a driver has typed. Nothing unless it is a whole number without signs: "007",
 * "12.5" and "12,500" can all mean something else than they say.
 */
export function parseCollectedAmount(value: unknown): number | null {
  const text = String(value ?? '').trim();
  const amount = /^(0|[1-9]\d*)$/.test(text) ? Number(text) : NaN;
  return Number.isSafeInteger(amount) ? amount : null;
}

/**
 * What is due, as it would be typed: "15000.00" of the server is "15000". A discount can leave half
 * dinars, which nobody can pay.
 */
export const toAmountText = (due?: number) => (due === undefined ? '' : String(Math.round(due)));
