import { isRecord, valueAt } from '@/core/api/values';
import { saysYes } from '@/core/records/explicitFlags';
import type { Id, ServerRecord } from '@/core/records/serverRecord';

import type { Localized } from './records';

/** The first of some places with something in it, as a text without the blanks around it; else "". */
export function textAt(record: unknown, ...paths: string[]) {
  for (const path of paths) {
    const value = valueAt(record, path);
    const text = typeof value === 'string' || typeof value === 'number' ? `${value}`.trim() : '';
    if (text) return text;
  }
  return '';
}

/** The first of some places that holds an id. The server has ids of 0. */
export function idAt(record: unknown, ...paths: string[]): Id | null {
  for (const path of paths) {
    const value = valueAt(record, path);
    if (typeof value === 'number' || (typeof value === 'string' && value.trim())) return value;
  }
  return null;
}

/** The server says yes in many ways. */
export const isTruthyFlag = (value: unknown) => saysYes(value, 'yes', 'available');

/** A name or description in each language; who has none in theirs reads another. */
export function readNameOrOther(record: unknown, field: string, ...others: string[]): Localized {
  const plain = textAt(record, field, ...others);
  const arabic = textAt(record, `${field}_ar`);
  const kurdish = textAt(record, `${field}_ku`);
  return { en: plain || arabic || kurdish, ar: arabic || plain, ku: kurdish || plain };
}

/** Stored chats hold some lists and records as JSON texts. */
function unpack(value: unknown): unknown {
  if (typeof value !== 'string') return value;
  try {
    return JSON.parse(value);
  } catch {
    return undefined;
  }
}

/** The records of a list, which can also stand in the `data` of a record. */
export function toRecords(value: unknown): ServerRecord[] {
  const unpacked = unpack(value);
  const list = isRecord(unpacked) ? unpacked.data : unpacked;
  return Array.isArray(list) ? list.filter(isRecord) : [];
}

export function toRecord(value: unknown): ServerRecord {
  const unpacked = unpack(value);
  return isRecord(unpacked) ? unpacked : {};
}
