/*
 * Joins the screens to one user's kept chat: it reads the conversation from a store outside the
 * component and changes it through actions that converse turns into the next state. A question
 * becomes a bubble in ask, is marked as asked, and goes to the server in send, which ends it with
 * an answer or a notice. Because a request can outlast the state it began in, send looks at the
 * store again before it writes a result. Retries and follow-ups take the last question from the
 * conversation and go the same way.
 */
import { useState } from 'react';
import { useStore } from 'zustand';

import { answerOf } from '@/core/api/answerOf';
import { Sender } from '@/core/api/sender';
import { useAuth } from '@/core/session/AuthProvider';
import { getLocale, type MessageKey } from '@/i18n/i18n';
import type { AppLanguage } from '@/i18n/languages';
import { useLocale, useText } from '@/i18n/LocaleProvider';

import {
  deleteMessageFeedback,
  sendAssistantMessage,
  submitMessageFeedback,
} from '../protocol/assistantApi';
import {
  converse,
  EMPTY_CONVERSATION,
  findLastQuestion,
  waitsFor,
  type Conversation,
  type ConversationAction,
} from './conversation';
import { buildConversationHistory } from './history';
import { keptChatOf } from './keptChat';
import {
  makeAnswer,
  makeGreeting,
  makeMessage,
  type AssistantMessage,
  type Question,
} from './messages';
import { buildRequestContext } from './requestContext';
import { getUserDisplayName } from './userName';

/**
 * The user's chat: what was said, and the question that waits for its answer. Both go on while the
 * user looks at another screen.
 */
export function useConversation(userKey: string) {
  const { user } = useAuth();
  const { locale, changeLocale } = useLocale();
  const text = useText();
  // Chosen once per mount: a new userKey alone doesn't swap the store.
  const [chat] = useState(() => keptChatOf(userKey));
  const conversation = useStore(chat, (kept) => kept.conversation);
  // Works from the state in the store and not from this render's copy, so a dispatch after an
  // await keeps what was added meanwhile.
  const dispatch = (action: ConversationAction) =>
    chat.setState((kept) => ({ conversation: converse(kept.conversation, action) }));

  /** The app's own words, in the chat. */
  function say(key: MessageKey, isGood = false) {
    dispatch({ type: 'noted', message: makeMessage(isGood ? 'status' : 'system', text(key)) });
  }

  // Needs a question with a request: ask puts one on its bubbles, and retry checks for it. On a
  // retry the question is already among the messages, so it is left out of the history by its id,
  // or the server would get it twice.
  async function send(question: AssistantMessage) {
    const earlier = conversation.messages.filter(({ id }) => id !== question.id);
    const asked = {
      ...question.request!,
      language: locale,
      context: buildRequestContext(user, locale),
      history: buildConversationHistory(earlier),
      sessionId: conversation.session?.id || undefined,
      clientMessageId: question.id,
    };
    dispatch({ type: 'asked', question });
    // Reads the store at the time of the call. The conversation of this render would still be the
    // one from before the question.
    const isLate = () => !waitsFor(chat.getState().conversation, question);
    try {
      const reply = await sendAssistantMessage(new Sender(), asked);
      // Leaves before the language change too, so a dropped answer has no effect on the app.
      if (isLate()) return;
      const { session, newLanguage } = reply;
      dispatch({ type: 'answered', answer: makeAnswer(reply, locale), session });
      if (newLanguage) void changeLocale(newLanguage);
    } catch (error) {
      if (isLate()) return;
      // Without a server's answer there is no status, and the general error shows. 401 and 403 ask
      // for a login; 404 also tells the conversation that its chat is gone.
      const status = answerOf(error)?.status;
      const isSignedOut = status === 401 || status === 403;
      const reason = isSignedOut ? 'loginRequiredTitle' : 'assistantError';
      const notice = makeMessage('system', text(`aiAssistant.${reason}`), { canRetry: true });
      dispatch({ type: 'failed', notice, isChatGone: status === 404 });
    }
  }

  // The bubble shows the shown text if there is one, while the request carries the trimmed
  // message.
  function ask({ shown, ...question }: Question) {
    const message = question.message.trim();
    const bubble = makeMessage('user', shown || message, { request: { ...question, message } });
    // Counted after trimming: " a " has length 1 and isn't sent. It still appears as a question,
    // followed at once by a notice that offers no retry.
    if (message.length >= 2) return void send(bubble);
    dispatch({ type: 'asked', question: bubble });
    dispatch({ type: 'failed', notice: makeMessage('system', text('aiAssistant.shortQuery')) });
  }

  /** Shows another chat, or an empty one. */
  const open = (other: Conversation = EMPTY_CONVERSATION) =>
    dispatch({ type: 'opened', conversation: other });

  return {
    ...conversation,
    ask,
    say,
    open,
    noteTyping() {
      // Mostly there is nothing to end, and a letter draws nothing but itself.
      if (converse(conversation, { type: 'typed' }) !== conversation) dispatch({ type: 'typed' });
    },

    /** Shows the rating at once, and takes it back when the server doesn't get it. */
    async rate(
      by: Sender,
      { id, answer, rating: before }: AssistantMessage,
      rating: 'up' | 'down' | null,
    ) {
      // Without the server's id for the answer there is nothing to rate.
      const messageId = answer?.serverMessageId;
      if (messageId === undefined || messageId === null) return;
      dispatch({ type: 'rated', id, rating });
      const saved = rating
        ? submitMessageFeedback(by, messageId, rating)
        : deleteMessageFeedback(by, messageId);
      // The failure ends here, so callers see the promise resolve either way.
      await saved.catch(() => dispatch({ type: 'rated', id, rating: before }));
    },

    noteAccepted: ({ id }: AssistantMessage) => dispatch({ type: 'accepted', id }),

    /** Asks for more about what was asked last: "cheaper (pizza)". */
    followUp(words: string) {
      // The subject is carried along, so follow-ups don't nest: after "pizza", "cheaper" asks
      // "cheaper (pizza)", and "closer" then asks "closer (pizza)". With no earlier question the
      // words go alone.
      const before = findLastQuestion(conversation)?.request;
      const about = before?.about ?? before?.message;
      ask({ message: about ? `${words} (${about})` : words, shown: words, about });
    },

    // Sends the same bubble again, so the clientMessageId stays the same, while language, context
    // and history are built anew.
    retry() {
      const question = findLastQuestion(conversation);
      if (question?.request) void send(question);
    },

    async speak(language: AppLanguage) {
      // Before, the app may have no words of that language.
      await changeLocale(language);
      // Another one can have been chosen meanwhile.
      if (getLocale() !== language) return;
      // Here locale is still the one from the render in which speak was called, so choosing the
      // current language brings no second greeting.
      const greeting =
        language === locale ? null : makeGreeting(language, getUserDisplayName(user));
      dispatch({ type: 'languageChosen', greeting });
    },
  };
}
