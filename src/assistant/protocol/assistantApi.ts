/*
 * Holds the calls to the assistant's part of the server: questions, feedback, cart proposals, kept
 * chats and a search of the menus. What changes something goes through the Sender that the caller
 * passes in, and what just reads goes through getJson. Questions, chats and searches come back
 * through the readers of readAnswers, so callers do not handle raw bodies. Ids in paths go through
 * apiPath, which encodes them, and those of messages and proposals are first checked for being
 * blank.
 */
import type { Sender } from '@/core/api/sender';
import { getJson } from '@/core/api/getJson';
import { apiPath, BackendError } from '@/core/api/http';
import { firstListAt, isRecord, valueAt } from '@/core/api/values';
import type { Id, ServerRecord } from '@/core/records/serverRecord';
import type { AppLanguage } from '@/i18n/languages';

import { toRecord } from './fields';
import { mapStoredAiMessages, readReply, readSession, toSession } from './readAnswers';

/** One earlier message, as the server is reminded of it. */
export interface AssistantHistoryEntry {
  role: 'user' | 'assistant';
  content: string;
  result_type: string | null;
  canonical_query: string | null;
  timestamp: number | null;
  meta?: ServerRecord;
}

export interface AssistantQuestion {
  message: string;
  language: AppLanguage;
  context: ServerRecord;
  history: AssistantHistoryEntry[];
  /** Without one, the question begins a chat. */
  sessionId?: string;
  /** What the phone calls the question's bubble. */
  clientMessageId: string;
  intent?: string;
  quickAction?: string;
}

export async function sendAssistantMessage(by: Sender, question: AssistantQuestion) {
  const { language, context, history, sessionId, intent } = question;
  // Trimmed once, so that the server and readReply get the same words.
  const message = question.message.trim();
  // Undefined fields drop out when the body becomes JSON, so what is optional needs no branches.
  // The language goes out under three names and the session under two; they are filled from one
  // value each and must stay in step.
  const body = {
    message,
    locale: language,
    preferred_language: language,
    conversation_language: language,
    context: { ...context, selected_intent: intent },
    conversation_history: history.length ? history : undefined,
    session_id: sessionId,
    session_uuid: sessionId,
    client_message_id: question.clientMessageId,
    selected_intent: intent,
    quick_action: question.quickAction,
  };
  const reply = await by.post('/assistant/message', body, {
    ifLost: { because: 'Whoever gets no answer asks again.' },
    // The parts may stand at the top or under "data", and one of them is enough. {"data":
    // {"reply": "Here"}} passes by its inner record, while {"success": false} fails both ways and
    // the call rejects.
    holds: (data) => [data, valueAt(data, 'data')].some(isAnswer),
  });
  return readReply(reply, message);
}

/** Whatever has none of these, such as "success: false", says nothing about the question. */
const isAnswer = (value: unknown) =>
  Array.isArray(value) || ANSWER_PARTS.some((name) => (valueAt(value, name) ?? null) !== null);

/**
 * A part counts unless it is null or missing, so an empty list of items or needs_clarification:
 * false is still an answer.
 */
const ANSWER_PARTS = ['reply', 'result_type', 'items', 'businesses', 'needs_clarification', 'meta'];

export async function submitMessageFeedback(
  by: Sender,
  messageId: Id,
  rating: 'up' | 'down',
  comment = '',
) {
  // Built first, so a blank id rejects before anything is sent.
  const path = apiPath`/assistant/messages/${requireId(messageId, 'feedback_message_id_missing')}/feedback`;
  // Trimming before the cut keeps leading spaces from using up the 500 characters. A comment of
  // just spaces becomes empty and is then left out of the body.
  const written = comment.trim().slice(0, 500);
  const feedback = { rating, comment: written || undefined };
  await by.post(path, feedback, { ifLost: 'sendAgain' });
}

export async function deleteMessageFeedback(by: Sender, messageId: Id) {
  // A blank id is no failure here: there is nothing to delete, so null is returned without a
  // request.
  const id = String(messageId).trim();
  return id ? by.delete(apiPath`/assistant/messages/${id}/feedback`) : null;
}

/** Tells the server that the item which it proposed is in the cart. */
export async function confirmCartActionProposal(by: Sender, proposalId: Id) {
  const id = requireId(proposalId, 'cart_proposal_id_missing');
  const path = apiPath`/assistant/cart-proposals/${id}/confirm`;
  await by.post(path, {}, { ifLost: { because: 'The item is in the cart all the same.' } });
}

/** The chats that the server keeps of the user, newest first. */
export async function listAiSessions({
  limit = 30,
  signal,
}: { limit?: number; signal?: AbortSignal } = {}) {
  const body = await getJson('/assistant/sessions', { limit }, { signal });
  // The list is looked for in several places, in this order. Rows that are not records are dropped
  // before toSession reads them, and the server's order is kept, as nothing is sorted here.
  const rows = firstListAt(body, ['sessions', 'data.sessions', 'data', '']);
  return rows.filter(isRecord).map(toSession);
}

export async function getAiSession(sessionId: string) {
  const body = await getJson(apiPath`/assistant/sessions/${sessionId}`);
  return {
    session: readSession(body),
    messages: mapStoredAiMessages(firstListAt(body, ['messages', 'data.messages', 'data'])),
  };
}

export const deleteAiSession = (by: Sender, sessionId: string) =>
  by.delete(apiPath`/assistant/sessions/${sessionId}`);

interface MenuSearch {
  language: AppLanguage;
  /** 1 to 10; 10 without it. */
  limit?: number;
  businessId?: Id;
  categoryId?: Id;
  city?: string;
  intent?: string;
  discounted?: boolean;
  includeUnavailable?: boolean;
}

function requireId(id: Id, code: string) {
  // Made a string before the check, so a numeric 0 becomes "0" and passes, while "  " throws. The
  // code also serves as the message of the error.
  const text = String(id).trim();
  if (!text) throw new BackendError(code, code);
  return text;
}

// No screen calls what follows yet.

export const renameAiSession = (by: Sender, sessionId: string, title: string) =>
  by.patch(apiPath`/assistant/sessions/${sessionId}`, { title });

/** Looks for items in all menus, without a chat. */
export async function searchAssistantMenu(question: string, search: MenuSearch) {
  const message = question.trim();
  const { language, limit, businessId, categoryId, city, intent } = search;
  // The limit is cut to a whole number and held between 1 and 10: 3.7 gives 3, -4 gives 1 and 25
  // gives 10. Zero counts as not given and becomes 10.
  const params = {
    q: message,
    language,
    limit: Math.min(10, Math.max(1, Math.trunc(limit || 10))),
    business_id: businessId,
    category_id: categoryId,
    city,
    intent,
    discounted: search.discounted,
    include_unavailable: search.includeUnavailable,
  };
  const body = await getJson('/assistant/menu-search', params, { auth: false });
  // The result type stands before the spread, so it is a default: one that the body brings along
  // replaces it.
  return readReply({ result_type: 'items', ...toRecord(body) }, message).answer;
}
