import type { AssistantSession } from '../protocol/records';
import type { AssistantMessage } from './messages';

export interface Conversation {
  messages: AssistantMessage[];
  /** The server's name for the chat, once it has one. */
  session: Pick<AssistantSession, 'id' | 'title'> | null;
  /** The answer whose choices can be pressed. Whatever comes after it ends that. */
  clarifying: string | null;
  /** An answer is on its way. A second tap can come before the request itself is seen to run. */
  isWaiting: boolean;
}

export const EMPTY_CONVERSATION: Conversation = {
  messages: [],
  session: null,
  clarifying: null,
  isWaiting: false,
};

export type ConversationAction =
  /** The user has asked something, or asks it once more. */
  | { type: 'asked'; question: AssistantMessage }
  | { type: 'answered'; answer: AssistantMessage; session: AssistantSession | null }
  | { type: 'failed'; notice: AssistantMessage; isChatGone?: boolean }
  /** The app says what it has done. */
  | { type: 'noted'; message: AssistantMessage }
  | { type: 'typed' }
  | { type: 'rated'; id: string; rating: AssistantMessage['rating'] }
  | { type: 'accepted'; id: string }
  | { type: 'languageChosen'; greeting: AssistantMessage | null }
  | { type: 'opened'; conversation: Conversation };

export function converse(state: Conversation, action: ConversationAction): Conversation {
  const { messages, session } = state;
  switch (action.type) {
    case 'asked': {
      const others = messages.filter(({ id }) => id !== action.question.id);
      return {
        session,
        clarifying: null,
        isWaiting: true,
        messages: [...withoutNotices(others), action.question],
      };
    }
    case 'answered':
      return {
        // An answer may name the title alone, or nothing of its chat.
        session: action.session
          ? {
              id: action.session.id || (session?.id ?? ''),
              title: action.session.title || (session?.title ?? ''),
            }
          : session,
        clarifying: action.answer.answer?.clarification ? action.answer.id : null,
        isWaiting: false,
        messages: [...messages, action.answer],
      };
    case 'failed':
      return {
        // What was deleted elsewhere takes no more questions. The next one begins another chat.
        session: action.isChatGone ? null : session,
        clarifying: null,
        isWaiting: false,
        messages: [...withoutNotices(messages), action.notice],
      };
    case 'noted':
      return { ...state, messages: [...messages, action.message] };
    case 'typed': {
      const kept = withoutNotices(messages);
      const isSame = kept.length === messages.length && state.clarifying === null;
      return isSame ? state : { ...state, clarifying: null, messages: kept };
    }
    case 'rated':
      return changeMessage(state, action.id, { rating: action.rating });
    case 'accepted':
      return changeMessage(state, action.id, { isAccepted: true });
    case 'languageChosen': {
      const kept = withoutNotices(messages).filter(({ isGreeting }) => !isGreeting);
      const { greeting } = action;
      return { ...state, messages: greeting ? [...kept, greeting] : kept };
    }
    case 'opened':
      return action.conversation;
  }
}

const changeMessage = (
  state: Conversation,
  id: string,
  change: Partial<AssistantMessage>,
): Conversation => ({
  ...state,
  messages: state.messages.map((message) =>
    message.id === id ? { ...message, ...change } : message,
  ),
});

const withoutNotices = (messages: AssistantMessage[]) =>
  messages.filter(({ role }) => role !== 'system');

/** Whether the answer to a question still belongs here: its chat can be another one by now. */
export const waitsFor = (conversation: Conversation, question: AssistantMessage) =>
  conversation.isWaiting && findLastQuestion(conversation)?.id === question.id;

/** The user's last question: what follow-ups are about, and what is sent again after a failure. */
export const findLastQuestion = ({ messages }: Conversation) =>
  messages.findLast(({ role }) => role === 'user');
