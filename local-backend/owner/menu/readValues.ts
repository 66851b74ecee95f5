/** An amount from 0 on, sent as a number or as text; nothing for anything else. */
export function amountOf(value: unknown): number | undefined {
  const number = typeof value === 'string' && value.trim() ? Number(value) : value;
  return typeof number === 'number' && number >= 0 && number < Infinity ? number : undefined;
}

/** A switch comes as true, 1 or "1". */
export const isOn = (value: unknown) => value === true || Number(value) === 1 || value === 'true';

/** Forms send lists and records as JSON text. */
export function parsed(value: unknown): unknown {
  if (typeof value !== 'string') return value;
  try {
    return JSON.parse(value);
  } catch {
    return undefined;
  }
}
