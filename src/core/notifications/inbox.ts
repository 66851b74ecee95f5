import { firstListAt, firstText, isRecord, readId, readWord } from '@/core/api/values';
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

/** A reply without a list says that there are none. */
export const readInbox = (reply: ServerRecord): InboxNotification[] =>
  firstListAt(reply, ['data.data', 'data']).filter(isRecord).map(readRow);

const readRow = (row: ServerRecord): InboxNotification => ({
  id: readId(row.id) ?? '',
  type: firstText(row.type) || 'system',
  title: readWord(row.title),
  body: readWord(row.body, row.message),
  data: isRecord(row.data) ? row.data : {},
  read: !!row.read_at || row.read === true,
  created_at: firstText(row.created_at).slice(0, 10),
});
