/*
 * Reads and updates the inbox that hangs on each person. A row counts as unread while its read_at
 * is null, and the unread count is worked out from the rows each time, so there is no counter to
 * keep in step. The function notify is the way in for new messages.
 */
import { ok, pageOf, refuse, refuseFields, type SignedInHandler, wholeNumber } from '../protocol';
import type { InboxRow, Person } from '../records';

export const listNotifications: SignedInHandler = ({ person, query }) =>
  ok(
    person.inbox.length
      ? { data: pageOf(person.inbox, query, 50), unread_count: countUnread(person) }
      : {},
  );

export const countUnreadNotifications: SignedInHandler = ({ person }) =>
  ok({ unread_count: countUnread(person) });

export const markRead: SignedInHandler = ({ person, params }) => {
  const row = person.inbox.find(({ id }) => String(id) === params.id);
  if (!row) return refuse(404, 'There is no such notification.');
  // A row that was read before keeps its first time, so marking it twice changes nothing.
  row.read_at ??= new Date().toISOString();
  return ok({ unread_count: countUnread(person) });
};

export const markAllRead: SignedInHandler = ({ person }) => {
  for (const row of person.inbox) row.read_at ??= new Date().toISOString();
  return ok({ unread_count: 0 });
};

export const reportCampaignOpened: SignedInHandler = ({ body }) =>
  wholeNumber(body.campaign_id)
    ? ok({ message: 'Thank you.' })
    : refuseFields({ campaign_id: 'The campaign is missing.' });

/** Puts a new message at the top of somebody's inbox. */
export function notify(person: Person, message: Partial<InboxRow>): InboxRow {
  // The id comes after the spread, so one in the message can't replace it. It is the highest id so
  // far plus one, or 1 in an empty inbox.
  const row: InboxRow = {
    type: 'system',
    title: '',
    body: '',
    data: {},
    read_at: null,
    created_at: new Date().toISOString(),
    ...message,
    id: Math.max(0, ...person.inbox.map(({ id }) => id)) + 1,
  };
  person.inbox.unshift(row);
  return row;
}

function countUnread(person: Person): number {
  return person.inbox.filter(({ read_at }) => read_at === null).length;
}
