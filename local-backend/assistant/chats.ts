/*
 * Serves a signed-in person's chats with the assistant, from sending a question to rating its
 * answer. All handlers work on the one list that chatsOf gives for the state, and lookups match
 * the person's id too, so somebody else's chat or answer gets the same 404 as one that doesn't
 * exist. A question goes through converse, which adds both messages to the chat, and the describe
 * functions then turn the stored records into the replies' field names.
 */
import { randomUUID } from 'node:crypto';

import { isRecord, ok, refuse, refuseFields, type SignedInHandler, wholeNumber } from '../protocol';
import type { Person } from '../records';
import { keep, type State } from '../state';
import { languageNamed } from '../translations';
import { converse } from './conversation';
import type { Chat, ChatMessage } from './records';
import { sampleChats } from './sampleChats';

/**
 * Has to give the same array each time for one state, because sendMessage pushes into it and
 * deleteChat splices it in place.
 */
const chatsOf = keep(sampleChats);

const findChat = (state: State, person: Person, id: unknown) =>
  chatsOf(state).find((chat) => chat.id === id && chat.personId === person.id);

const NO_CHAT = refuse(404, 'There is no such chat.');
const LONGEST_TITLE = 60;
const SECTORS = ['market', 'restaurant', 'cafe', 'all'] as const;

export const sendMessage: SignedInHandler = ({ person, body }, state) => {
  const text = String(body.message ?? '').trim();
  if (!text) return refuseFields({ message: 'Please ask something.' });
  // A missing or empty id starts a new chat, but an id that finds nothing is refused instead of
  // quietly starting one.
  const sessionId = body.session_uuid ?? body.session_id;
  const chat = sessionId ? findChat(state, person, sessionId) : startChat(text, person);
  if (!chat) return NO_CHAT;
  const message = converse(
    chat,
    {
      text,
      person,
      language: languageNamed(body.preferred_language ?? body.locale),
      clientId: body.client_message_id ? String(body.client_message_id) : undefined,
      sector: SECTORS.find((sector) => sector === body.selected_intent),
      quickAction: body.quick_action ? String(body.quick_action) : undefined,
      context: isRecord(body.context) ? body.context : {},
    },
    state,
  );
  // A new chat is stored only after converse has returned, so a failure there leaves no empty chat
  // in the list.
  if (!chatsOf(state).includes(chat)) chatsOf(state).push(chat);
  return ok({ data: describeAnswer(message, text), session: describeChat(chat) });
};

const startChat = (question: string, { id }: Person): Chat => ({
  id: randomUUID(),
  personId: id,
  title: question.slice(0, LONGEST_TITLE),
  messages: [],
});

/**
 * The answer may be asserted because converse sets one on the message it returns. The answer's own
 * meta is spread last and wins: 3 items and 2 businesses give a count of 5, unless that meta
 * brings its own count.
 */
function describeAnswer({ id, answer }: ChatMessage, query: string) {
  const { items = [], businesses = [], meta } = answer!;
  return {
    ...answer,
    query,
    message_id: id,
    needs_clarification: !!answer!.clarification,
    detected_intent: null,
    detected_category: null,
    meta: { limit: 10, count: items.length + businesses.length, canonical_query: query, ...meta },
  };
}

/**
 * A chat without messages has no preview and is dated 1970, which puts it last in listChats.
 */
const describeChat = ({ id, title, messages }: Chat) => ({
  session_uuid: id,
  title,
  last_message_preview: messages.at(-1)?.text.slice(0, 100),
  message_count: messages.length,
  last_message_at: new Date(messages.at(-1)?.at ?? 0).toISOString(),
});

export const listChats: SignedInHandler = ({ person, query }, state) => {
  const mine = chatsOf(state).filter(({ personId }) => personId === person.id);
  // ISO times in UTC have the same layout, so comparing them as text sorts by time. The limit is
  // applied after this, so it cuts off the oldest chats.
  const rows = mine
    .map(describeChat)
    .sort((one, other) => other.last_message_at.localeCompare(one.last_message_at));
  return ok({ sessions: rows.slice(0, wholeNumber(query.get('limit')) ?? 30) });
};

export const readChat: SignedInHandler = ({ person, params }, state) => {
  const chat = findChat(state, person, params.id);
  if (!chat) return NO_CHAT;
  return ok({ session: describeChat(chat), messages: chat.messages.map(describeMessage) });
};

/**
 * Spreading an undefined answer adds nothing, so a person's own message ends at created_at.
 */
function describeMessage({ id, clientId, role, text, at, answer }: ChatMessage) {
  return {
    id,
    client_message_id: clientId ?? null,
    role,
    content: text,
    created_at: new Date(at).toISOString(),
    ...(answer && {
      result_type: answer.result_type,
      items_preview: answer.items ?? [],
      businesses_preview: answer.businesses ?? [],
      cart: answer.cart ?? null,
      clarification: answer.clarification ?? null,
      suggested_actions: answer.suggested_actions ?? [],
      search_scope: answer.search_scope ?? null,
      meta: answer.meta ?? {},
    }),
  };
}

export const deleteChat: SignedInHandler = ({ person, params }, state) => {
  const chat = findChat(state, person, params.id);
  if (!chat) return NO_CHAT;
  // The index can't be -1, which would remove the last chat, since findChat took the chat from
  // this same list.
  chatsOf(state).splice(chatsOf(state).indexOf(chat), 1);
  return ok({});
};

/**
 * These are the stored messages themselves, not copies, so setting or deleting a rating on one
 * changes the chat.
 */
const answersOf = ({ id }: Person, state: State) =>
  chatsOf(state)
    .filter(({ personId }) => personId === id)
    .flatMap(({ messages }) => messages.filter(({ answer }) => answer));

export const rateAnswer: SignedInHandler = ({ person, params, body }, state) => {
  const message = answersOf(person, state).find(({ id }) => id === wholeNumber(params.id));
  if (!message) return refuse(404, 'There is no such answer.');
  if (body.rating !== 'up' && body.rating !== 'down') {
    return refuseFields({ rating: 'Please say whether it helped.' });
  }
  message.rating = body.rating;
  return ok({});
};

export const forgetRating: SignedInHandler = ({ person, params }, state) => {
  const message = answersOf(person, state).find(({ id }) => id === wholeNumber(params.id));
  if (!message) return refuse(404, 'There is no such answer.');
  delete message.rating;
  return ok({});
};

/** The cart is the phone's own, so nothing changes here. */
export const confirmProposal: SignedInHandler = ({ person, params }, state) => {
  // Looks through all the person's answers, so a proposal from an older chat can still be
  // confirmed until that chat is deleted.
  const isMine = answersOf(person, state).some(({ answer }) => {
    const proposal = answer?.meta?.cart_action_proposal;
    return isRecord(proposal) && proposal.proposal_id === params.id;
  });
  return isMine ? ok({}) : refuse(404, 'There is no such proposal.');
};
