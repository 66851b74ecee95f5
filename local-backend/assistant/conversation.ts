import type { Person } from '../records';
import type { State } from '../state';
import { answer } from './answer';
import type { Chat, ChatMessage, Question } from './records';

/** No two messages share one, whoever wrote them and whatever was reset since. */
let nextMessageId = 900_001;

/** Adds a question and its answer to a chat. */
export function converse(
  chat: Chat,
  question: Omit<Question, 'chat' | 'homeCity'> & { clientId?: string; at?: number },
  state: State,
): ChatMessage {
  const { clientId, text, at = Date.now() } = question;
  const reply = answer({ ...question, chat, homeCity: homeCityOf(question.person) }, state);
  const [first, second] = [nextMessageId++, nextMessageId++];
  const message: ChatMessage = {
    id: second,
    role: 'assistant',
    text: reply.reply,
    at,
    answer: reply,
  };
  chat.messages.push({ id: first, clientId, role: 'user', text, at }, message);
  return message;
}

const homeCityOf = ({ addresses }: Person) =>
  (addresses.find(({ isDefault }) => isDefault) ?? addresses[0])?.cityId;
