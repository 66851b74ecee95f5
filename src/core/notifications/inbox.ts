import { BackendError } from '@/core/api/http';
import { isRecord, readId, valueAt } from '@/core/api/records';
import type { Id, ServerRecord } from '@/core/records/serverRecord';

import type { PushPayload } from './pushPayload';

/** A message in the signed-in user's inbox. */
export interface InboxNotification {
  id: Id;
  type: string;
  title: string;
  body: string;
  data: PushPayload;
  read: boolean;
  /** The day it was sent, such as "2025-03-21". */
  created_at: string;
}

/** A reply without a list is a failure: its reader may have messages. */
export function readInbox(reply: ServerRecord): InboxNotification[] {
  const rows = valueAt(reply, 'data.data') || reply.data;
  if (!Array.isArray(rows)) throw new BackendError('The inbox answered without a list.');
  return rows.filter(isRecord).map(readRow);
}

const readRow = (row: ServerRecord): InboxNotification => ({
  id: readId(row.id) ?? '',
  type: toText(row.type) || 'system',
  title: toText(row.title),
  body: toText(row.body || row.message),
  data: isRecord(row.data) ? row.data : {},
  read: !!row.read_at || row.read === true,
  created_at: toText(row.created_at).slice(0, 10),
});

const toText = (value: unknown) => String(value ?? '');
