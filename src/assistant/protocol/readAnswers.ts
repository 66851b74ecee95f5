/*
 * Turns what the server sends, a fresh reply or a stored chat, into the answers, messages and
 * sessions that the app shows. Both ways first settle the kind of the answer and collect its raw
 * lists, then hand them to `readAnswer`, which builds the cards, and add the fields in which they
 * differ. The time passed along becomes the time of the prices: the server's present time for a
 * reply, the message's own time for a stored one. Fields are looked up under several spellings,
 * and unusable values mostly end as an empty text, an empty list or null.
 */
import { firstListAt, firstRecordAt, isRecord, readFiniteNumber, valueAt } from '@/core/api/values';
import { serverNow } from '@/core/api/serverClock';
import { toInstant } from '@/core/records/instant';
import type { ServerRecord } from '@/core/records/serverRecord';
import { normalizeAppLanguage, type AppLanguage } from '@/i18n/languages';

import { idAt, isTruthyFlag, textAt, toRecord, toRecords } from './fields';
import { readClarificationOptions, readRecipeActions, readSuggestedActions } from './readChoices';
import {
  readBusiness,
  readCart,
  readIngredientGroups,
  readItem,
  readProposal,
} from './readPreviews';
import type {
  AssistantAnswer,
  AssistantReply,
  AssistantSession,
  AssistantStoredMessage,
  ResultType,
} from './records';

/**
 * The order matters: `STORED_TYPES` takes the first four by position, so a new kind put among them
 * changes which kinds a stored answer may claim.
 */
const RESULT_TYPES: readonly ResultType[] = [
  'businesses',
  'items',
  'clarification',
  'cart',
  'assistant_message',
  'unsupported_or_openai_later',
];
const STORED_TYPES = RESULT_TYPES.slice(0, 4);

/**
 * Ignores case but not blanks. A missing value becomes the text 'undefined', which matches no
 * kind, so the callers' fallbacks apply.
 */
const findType = (value: unknown, types: readonly ResultType[]) =>
  types.find((type) => type === String(value).toLowerCase());

/** The answer to a question. What the server says may stand in `data`, the chat beside it. */
export function readReply(body: unknown, question: string): AssistantReply {
  // Only a record in `data` is unwrapped. With a list there, the body itself stays the reply, and
  // the path 'data' below can still find the items.
  const reply = isRecord(valueAt(body, 'data')) ? toRecord(valueAt(body, 'data')) : body;
  const businesses = firstListAt(reply, ['businesses', 'data.businesses', 'business']);
  const items = firstListAt(reply, ['items', 'data.items', 'data', '']);
  const record = toRecord(reply);
  const told = toRecord(record.meta);
  const clarification = toRecord(record.clarification);
  const isQuestion = isTruthyFlag(record.needs_clarification);
  // The server's own limit and count win, even when they are 0. Otherwise the raw lists are
  // counted, businesses first: 2 businesses and 5 items give 2, whatever kind is shown.
  const meta = {
    ...told,
    limit: told.limit ?? 10,
    count: told.count ?? (businesses.length || items.length),
  };
  // The spread of `readAnswer` comes first, and the three fields after it complete the answer. A
  // question back to the user overrides the kind that the server names, which also keeps the cards
  // away. The language changes only on a strict `true`, not on the looser ways of saying yes.
  return {
    text: textAt(record, 'reply'),
    session: readSession(body) ?? readSession(reply),
    newLanguage: told.language_changed === true ? readLanguage(told.new_language) : null,
    answer: {
      ...readAnswer({
        record,
        meta,
        at: serverNow(),
        resultType: isQuestion
          ? 'clarification'
          : (findType(record.result_type, RESULT_TYPES) ??
            (businesses.length ? 'businesses' : 'items')),
        items,
        businesses,
        cart: record.cart,
      }),
      serverMessageId: idAt(record, 'message_id'),
      canonicalQuery: textAt(meta, 'canonical_query') || textAt(record, 'query') || question,
      clarification: isQuestion
        ? {
            originalQuery:
              textAt(clarification, 'original_query', 'originalQuery') ||
              textAt(record, 'query') ||
              question,
            options: readClarificationOptions(clarification.options),
          }
        : null,
    },
  };
}

/** The messages of a stored chat that have something to show, in its order. */
export function mapStoredAiMessages(messages: unknown, now = serverNow()) {
  // Holds the ids given so far, so it must live outside the loop. Messages that the filter drops
  // later have claimed theirs too.
  const ids = new Set<string>();
  return toRecords(messages)
    .map((record, place) => {
      // The place is counted before the filter, so dropping an empty message does not shift the
      // made-up ids and times of those after it.
      const message = readStoredMessage(record, place, now);
      // An answer can carry the id of its question.
      if (ids.has(message.id)) message.id += `-${place}`;
      ids.add(message.id);
      return message;
    })
    .filter(({ text, answer }) => text || (answer && hasCards(answer)));
}

/**
 * A proposal or suggested actions alone do not keep a message without text. An ingredient group
 * does, even with no items in it.
 */
const hasCards = ({ items, businesses, ingredientGroups, cart }: AssistantAnswer) =>
  items.length > 0 || businesses.length > 0 || ingredientGroups.length > 0 || cart !== null;

function readStoredMessage(record: ServerRecord, place: number, now: number) {
  const { role } = record;
  const message: AssistantStoredMessage = {
    id:
      textAt(record, 'client_message_id', 'uuid', 'id') ||
      `history-${role === 'assistant' || role === 'system' ? role : 'user'}-${place}`,
    role: role === 'assistant' || role === 'system' ? role : 'user',
    text: textAt(record, 'content', 'text', 'message', 'reply'),
    // Without a time of their own they keep their order.
    createdAt: toInstant(record.created_at ?? record.createdAt) ?? now + place,
    answer: null,
  };
  // Runs last because the answer needs the role and the time that were just settled.
  if (message.role !== 'user') message.answer = readStoredAnswer(record, message);
  return message;
}

function readStoredAnswer(
  record: ServerRecord,
  { role, createdAt }: AssistantStoredMessage,
): AssistantAnswer {
  const meta = toRecord(record.meta ?? record.metadata);
  // `??` passes over null and missing fields only, so an empty preview list wins over a filled
  // `items`. `toRecords` has already dropped what is no record, so the lengths below count real
  // cards.
  const items = toRecords(record.items_preview ?? record.itemsPreview ?? record.items);
  const businesses = toRecords(
    record.businesses_preview ?? record.businessesPreview ?? record.businesses,
  );
  // A cart that is no record is passed over for the one in the meta.
  const cart = [record.cart, meta.cart].find(isRecord);
  // 'assistant_message' is not among the stored kinds, so such an answer is judged by what it
  // holds: businesses before items, items before a cart. One saved as 'assistant_message' with a
  // business preview comes back as 'businesses'.
  const resultType =
    findType(record.result_type ?? record.resultType, STORED_TYPES) ??
    (businesses.length
      ? 'businesses'
      : items.length
        ? 'items'
        : cart
          ? 'cart'
          : 'assistant_message');
  // The id for the server is read from the record again, since the message's own id may be a
  // client id or carry a suffix.
  return {
    ...readAnswer({ record, meta, at: createdAt, resultType, items, businesses, cart }),
    serverMessageId: role === 'assistant' ? idAt(record, 'id') : null,
    canonicalQuery:
      textAt(record, 'canonical_query', 'canonicalQuery') || textAt(meta, 'canonical_query'),
    // The question has been answered since, or its chat was left.
    clarification: null,
  };
}

interface Source {
  record: ServerRecord;
  meta: ServerRecord;
  /** When it was given. */
  at: number;
  resultType: ResultType;
  items: unknown[];
  businesses: unknown[];
  /**
   * Passed on unchecked; `readCart` gives null for anything that is no record.
   */
  cart: unknown;
}

/** What a new and a stored answer have in common. Only the cards of its own kind count. */
function readAnswer({ record, meta, at, resultType, items, businesses, cart }: Source) {
  // One list feeds two readers below: recipe selections go to the recipe actions, the others to
  // the suggested ones.
  const actions =
    record.suggested_actions ?? record.suggestedActions ?? meta.suggested_actions ?? undefined;
  const scope = toRecord(record.search_scope ?? record.searchScope ?? meta.search_scope);
  const isRecipe = textAt(meta, 'source').toLowerCase() === 'recipe_think_room';
  // At most one of items, businesses and cart is filled, by the kind. The proposal, ingredient
  // groups and actions do not depend on it.
  return {
    resultType,
    items: resultType === 'items' ? items.filter(isRecord).map((item) => readItem(item, at)) : [],
    businesses: resultType === 'businesses' ? businesses.filter(isRecord).map(readBusiness) : [],
    cart: resultType === 'cart' ? readCart(cart) : null,
    proposal: readProposal(meta.cart_action_proposal, at),
    ingredientGroups: isRecipe
      ? readIngredientGroups(
          record.ingredient_groups ?? record.ingredientGroups ?? meta.ingredient_groups,
          at,
        )
      : [],
    recipeActions: readRecipeActions(actions, meta),
    suggestedActions: readSuggestedActions(actions),
    searchScope: Object.keys(scope).length
      ? {
          reason: textAt(scope, 'reason').toLowerCase(),
          intent: textAt(scope, 'intent').toLowerCase(),
        }
      : null,
    meta,
  };
}

/** The chat that an answer belongs to: a record of its own, or fields of the answer itself. */
export function readSession(body: unknown): AssistantSession | null {
  // A record under `session` is taken as it is. The body and its `data` must first look like a
  // session, or an ordinary reply would pass for one.
  const record =
    firstRecordAt(body, ['session', 'data.session']) ??
    [valueAt(body, 'data'), body].filter(isRecord).find(isSessionLike);
  return record ? toSession(record) : null;
}

/**
 * A count is a sign by its mere presence, even at 0. A lone `id` is not, although `toSession`
 * reads it.
 */
const isSessionLike = (record: ServerRecord) =>
  !!textAt(record, 'session_uuid', 'session_id', 'uuid', 'title', 'last_message_at') ||
  'message_count' in record ||
  'messages_count' in record;

export const toSession = (record: ServerRecord): AssistantSession => ({
  id: textAt(record, 'session_uuid', 'session_id', 'uuid', 'id'),
  title: textAt(record, 'title', 'name', 'subject'),
  preview: textAt(record, 'last_message_preview', 'preview', 'latest_message', 'last_message'),
  messageCount: Math.max(
    0,
    readFiniteNumber(record.message_count ?? record.messages_count ?? record.messagesCount) ?? 0,
  ),
  lastMessageAt: toInstant(textAt(record, 'last_message_at', 'updated_at', 'created_at')),
});

/** Only the languages that the app speaks; it stays as it is for any other. */
function readLanguage(value: unknown): AppLanguage | null {
  const code = String(value).trim().toLowerCase();
  // The check comes first, so an unknown code such as 'fr' gives null and is not handed on to be
  // normalized.
  return ['en', 'ar', 'ku', 'ckb'].includes(code) ? normalizeAppLanguage(code) : null;
}
