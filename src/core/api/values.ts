import type { Id, ReadRecord, ServerRecord } from '@/core/records/serverRecord';

// The server names one fact in many ways, and writes numbers as texts. Readers make typed records of
// its answers with the help of these.

export const isRecord = (value: unknown): value is ServerRecord =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/** Reads the records of a list; none for what is no list. */
export const readEach = <T>(
  list: unknown,
  read: (record: ServerRecord, index: number) => T,
): T[] => (Array.isArray(list) ? list.filter(isRecord).map(read) : []);

/** The first value that is a record, else an empty one. */
export const readRecord = (...values: unknown[]): ServerRecord => values.find(isRecord) ?? {};

/** What the server sent of a record that was read. For readers only. */
export const sourceOf = (record: ReadRecord | null | undefined) => readRecord(record?.source);

// Single values.

/** The first value that can be an id: a number, or a text with something in it. */
export const readId = (...values: unknown[]) => values.find(isId);

const isId = (value: unknown): value is Id =>
  !!value && (typeof value === 'number' || typeof value === 'string');

/** The first value that says something, also as a number: phones, codes and sizes come as both. */
export const readWord = (...values: unknown[]) =>
  String(values.find((value) => readId(value) && String(value).trim()) ?? '').trim();

/** The first value that is a text with something in it, without the blanks around it; else "". */
export function firstText(...values: unknown[]) {
  for (const value of values) {
    const text = typeof value === 'string' ? value.trim() : '';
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

/** A number or its text; nothing for whatever is none, such as "0x10" or "12,500". */
export function readFiniteNumber(value: unknown) {
  const isWritten = typeof value === 'string' && WRITTEN_NUMBER.test(value.trim());
  const number = typeof value === 'number' || isWritten ? Number(value) : NaN;
  return Number.isFinite(number) ? number : undefined;
}

const WRITTEN_NUMBER = /^[+-]?(\d+\.?\d*|\.\d+)(e[+-]?\d+)?$/i;

/** The same where nothing at all counts as 0, and whatever is no number as the fallback. */
export function safeNumber(value: unknown, fallback = 0) {
  const isNothing = value === null || (typeof value === 'string' && !value.trim());
  if (isNothing || typeof value === 'boolean') return Number(value);
  return readFiniteNumber(value) ?? fallback;
}

export const isPresent = (value: unknown) => value !== undefined && value !== null;

export const isFilled = (value: unknown) => isPresent(value) && value !== '';

/** Whether nothing is left of an option or variant. Without a number nobody counts it. */
export const isSoldOut = (stock: unknown) => isFilled(stock) && Number(stock) <= 0;

// A fact that has several names.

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

// A fact that stands in several places.

/** What stands at a path of names in a reply, such as "data.orders"; "" is the reply itself. */
export function valueAt(reply: unknown, path: string): unknown {
  if (!path) return reply;
  let value = reply;
  for (const name of path.split('.')) value = isRecord(value) ? value[name] : undefined;
  return value;
}

export const firstRecordAt = (reply: unknown, paths: string[]) =>
  paths.map((path) => valueAt(reply, path)).find(isRecord);

/** The first list among the paths. Without any, there is nothing yet: servers leave out empty lists. */
export const firstListAt = (reply: unknown, paths: string[]): unknown[] =>
  paths.map((path) => valueAt(reply, path)).find(Array.isArray) ?? [];

/** The list of a reply: itself, its `data`, its `data.data`, or under one of the names in either. */
export const extractApiList = (reply: unknown, names: string[] = []) =>
  firstListAt(reply, [
    ...['', 'data', 'data.data'],
    ...names.flatMap((name) => [name, `data.${name}`]),
  ]);

/** A list as it is; an empty one for whatever is none. */
export function toList<T>(value: readonly T[] | null | undefined): readonly T[];
export function toList(value: unknown): readonly unknown[];
export function toList(value: unknown) {
  return Array.isArray(value) ? value : [];
}
