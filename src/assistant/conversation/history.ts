/*
 * Turns the end of a chat into the entries that go to the server with the next question. Greetings
 * and the app's own messages are left out first, then the last few are taken, described, and
 * dropped if blank. The notes of an answer pass through a list of allowed names, which also limits
 * their length.
 */
import { isRecord } from '@/core/api/values';
import type { ServerRecord } from '@/core/records/serverRecord';

import type { AssistantHistoryEntry } from '../protocol/assistantApi';
import type { AssistantMessage } from './messages';

/**
 * Counted before blank messages are dropped, so fewer than eight entries can go out.
 */
const LENGTH = 8;
const LONGEST_TEXT = 2000;

/** What the server is reminded of with the next question: the end of the conversation. */
export const buildConversationHistory = (
  messages: readonly AssistantMessage[],
): AssistantHistoryEntry[] =>
  messages
    .filter(({ role, isGreeting }) => (role === 'user' || role === 'assistant') && !isGreeting)
    .slice(-LENGTH)
    .map(describeMessage)
    .filter(({ content }) => content.trim());

function describeMessage({ role, text, createdAt, answer }: AssistantMessage) {
  const meta = sanitizeConversationHistoryMeta(answer?.meta);
  return {
    role: role === 'assistant' ? role : 'user',
    content: text.slice(0, LONGEST_TEXT),
    result_type: answer?.resultType ?? null,
    canonical_query: answer?.canonicalQuery || null,
    timestamp: createdAt,
    ...(meta && { meta }),
  } satisfies AssistantHistoryEntry;
}

/** The server's notes that it wants back, and the longest text of each. */
const KEPT_NOTES = {
  source: 80,
  reason: 80,
  recipe_name: 80,
  recipe_label: 140,
  recipe_intent: 80,
  think_room_version: 80,
  awaiting_recipe_ingredient_selection: 0,
  selected_ingredient_groups: 80,
  detected_category: 80,
  result_type: 80,
};

/** Leaves all but a few short notes at home; nothing when none of them is there. */
export function sanitizeConversationHistoryMeta(meta: unknown): ServerRecord | null {
  if (!isRecord(meta)) return null;
  const kept: ServerRecord = {};
  for (const [name, longest] of Object.entries(KEPT_NOTES)) {
    // Only the record's own fields count, not what it inherits.
    if (!Object.hasOwn(meta, name)) continue;
    const value = keepNote(name, meta[name], longest);
    // A note that is false is kept; only undefined leaves it out.
    if (value !== undefined) kept[name] = value;
  }
  return Object.keys(kept).length ? kept : null;
}

function keepNote(name: string, value: unknown, longest: number) {
  if (name === 'awaiting_recipe_ingredient_selection') return !!value;
  if (name !== 'selected_ingredient_groups') return shorten(value, longest);
  if (!Array.isArray(value)) return undefined;
  // Groups that cannot be shortened vanish from the list, but still count among the first eight.
  const groups = value.slice(0, 8).flatMap((group) => shorten(group, longest) ?? []);
  return groups.length ? groups : undefined;
}

function shorten(value: unknown, longest: number) {
  if (!['string', 'number', 'boolean'].includes(typeof value)) return undefined;
  // Runs of white space become one space before the cut, so they use up none of the length. The
  // number 0 stays as text, while a blank text becomes undefined.
  return String(value).replace(/\s+/g, ' ').trim().slice(0, longest) || undefined;
}
