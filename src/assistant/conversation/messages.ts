import { serverNow } from '@/core/api/serverClock';
import type { AppLanguage } from '@/i18n/languages';
import { textIn } from '@/i18n/i18n';

import type { AssistantAnswer, AssistantReply, AssistantStoredMessage } from '../protocol/records';

/** What was asked, so that it can be asked again. */
export interface Request {
  message: string;
  intent?: string;
  quickAction?: string;
  /** The question that a follow-up is about, however many of them there were. */
  about?: string;
}

export interface Question extends Request {
  /** What the user's bubble says, where that is less. */
  shown?: string;
}

/** One entry of the chat. */
export interface AssistantMessage {
  id: string;
  /** The last two are the app's own: something failed, or something was done. */
  role: 'user' | 'assistant' | 'system' | 'status';
  text: string;
  createdAt: number;
  /** What the user's words stand for: a chip says less than it asks. */
  request?: Request;
  answer?: AssistantAnswer | null;
  rating?: 'up' | 'down' | null;
  /** What it proposed is in the cart. */
  isAccepted?: boolean;
  /** The assistant's first words in a language. */
  isGreeting?: boolean;
  /** A failed request can be sent once more. */
  canRetry?: boolean;
}

export const makeMessage = (
  role: AssistantMessage['role'],
  text: string,
  more: Partial<AssistantMessage> = {},
): AssistantMessage => ({
  id: makeMessageId(role),
  role,
  text,
  createdAt: serverNow(),
  ...more,
});

const makeMessageId = (prefix: string) =>
  `${prefix}-${Date.now()}-${Math.random().toString(36).slice(2, 8).padEnd(6, '0')}`;

export function makeGreeting(language: AppLanguage, name: string) {
  const text = textIn(language);
  const greeting = name
    ? text('aiAssistant.greetingWithName', undefined, { name })
    : text('aiAssistant.greeting');
  return makeMessage('assistant', greeting, { isGreeting: true });
}

/** An answer in the words of the server, or in the app's where it has none. */
export const makeAnswer = ({ text, answer }: AssistantReply, language: AppLanguage) =>
  makeMessage('assistant', text || textIn(language)(usualWords(answer)), { answer });

/** A message of a chat that the server kept. */
export const recallMessage = (stored: AssistantStoredMessage): AssistantMessage =>
  stored.role === 'user' ? { ...stored, request: { message: stored.text } } : stored;

function usualWords(answer: AssistantAnswer) {
  const { clarification, items, ingredientGroups, proposal, businesses, cart } = answer;
  if (clarification) return 'aiAssistant.clarificationWater';
  if (items.length || ingredientGroups.length || proposal) return 'aiAssistant.assistantResults';
  if (businesses.length) return 'aiAssistant.businessesResult';
  return cart ? 'aiAssistant.cartSummaryTitle' : 'aiAssistant.assistantNoResults';
}
