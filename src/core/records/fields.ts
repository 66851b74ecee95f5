import { firstText } from '@/core/api/records';

import type { ServerRecord } from './serverRecord';

export const isPresent = (value: unknown) => value !== undefined && value !== null;

export const isFilled = (value: unknown) => isPresent(value) && value !== '';

/** The first value that counts, among the names under which the server sends one fact. */
export function firstOf(
  record: ServerRecord | null | undefined,
  names: readonly string[],
  counts: (value: unknown) => boolean = isPresent,
): unknown {
  if (!record) return undefined;
  for (const name of names) if (counts(record[name])) return record[name];
  return undefined;
}

/** The first of the fields that has words in it. */
export function firstTextOf(record: ServerRecord, names: readonly string[]) {
  for (const name of names) {
    const text = firstText(record[name]);
    if (text) return text;
  }
  return '';
}

/** An amount or a count; 0 for what isn't a number, or is below 0. */
export function toAmount(value: unknown) {
  const number = Number(value);
  return Number.isFinite(number) ? Math.max(0, number) : 0;
}

/** A number or its text; nothing when there is none. What can't be read is no number. */
export const readNumber = (value: unknown) => (isFilled(value) ? Number(value) : undefined);

/** A number or its text; nothing for whatever is none. */
export function readFiniteNumber(value: unknown) {
  const isWritten = typeof value === 'string' && value.trim() !== '';
  const number = typeof value === 'number' || isWritten ? Number(value) : NaN;
  return Number.isFinite(number) ? number : undefined;
}

/** A list as it is; an empty one for whatever is none. */
export function toList<T>(value: readonly T[] | null | undefined): readonly T[];
export function toList(value: unknown): readonly unknown[];
export function toList(value: unknown) {
  return Array.isArray(value) ? value : [];
}

/** Whether nothing is left of an option or variant. Without a number nobody counts it. */
export const isSoldOut = (stock: unknown) => isFilled(stock) && Number(stock) <= 0;
