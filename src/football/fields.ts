// The challenge's server names one fact in many ways. All readers go by the same three tests.

/** Whether a field says something. The server has many ways to say nothing: "0" and [] are two. */
export const saysSomething = (value: unknown) =>
  Array.isArray(value) ? value.length > 0 : !!value && value !== '0';

/** The first value that says something. */
export const firstPresent = (...values: unknown[]) => values.find(saysSomething);

/** The first value that is there at all, also when it is 0 or false. */
export const firstNotNull = (...values: unknown[]) => values.find((value) => value != null);

/** A number, or the text of one; the fallback for all that is none. */
export function safeNumber(value: unknown, fallback = 0) {
  const number = typeof value === 'object' && value ? NaN : Number(value);
  return Number.isFinite(number) ? number : fallback;
}

/** True comes as true, 1 or "1", false as false, 0 or "0"; null is what nobody knows yet. */
export function readVerdict(value: unknown) {
  if (value === true || value === 1 || value === '1') return true;
  if (value === false || value === 0 || value === '0') return false;
  return null;
}
