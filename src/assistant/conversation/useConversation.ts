import { useMutation } from '@tanstack/react-query';
import { useReducer } from 'react';

import { useAuth } from '@/core/session/AuthProvider';
import type { MessageKey } from '@/i18n/i18n';
import type { AppLanguage } from '@/i18n/languages';
import { useLocale, useText } from '@/i18n/LocaleProvider';

import { textAt } from '../protocol/fields';
import {
  deleteMessageFeedback,
  sendAssistantMessage,
  submitMessageFeedback,
} from '../protocol/assistantApi';
import { converse, EMPTY_CONVERSATION, findLastQuestion, type Conversation } from './conversation';
import { buildConversationHistory } from './history';
import {
  makeAnswer,
  makeGreeting,
  makeMessage,
  type AssistantMessage,
  type Question,
} from './messages';
import { buildRequestContext } from './requestContext';
import { getUserDisplayName } from './userName';

/** The chat: what was said, and the question that waits for its answer. */
export function useConversation() {
  const { user } = useAuth();
  const { locale, changeLocale } = useLocale();
  const text = useText();
  const [conversation, dispatch] = useReducer(converse, EMPTY_CONVERSATION);
  // Whoever asks anew, or begins another chat, no longer waits for the answer before.
  const request = useMutation({
    mutationFn: sendAssistantMessage,
    gcTime: 0,
  });

  /** The app's own words, in the chat. */
  function say(key: MessageKey, isGood = false) {
    dispatch({ type: 'noted', message: makeMessage(isGood ? 'status' : 'system', text(key)) });
  }

  function send(question: AssistantMessage) {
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
    request.mutate(asked, {
      onSuccess(reply) {
        const { session, newLanguage } = reply;
        dispatch({ type: 'answered', answer: makeAnswer(reply, locale), session });
        if (newLanguage) void changeLocale(newLanguage);
      },
      onError(error) {
        const status = Number(textAt(error, 'response.status'));
        const isSignedOut = status === 401 || status === 403;
        const reason = isSignedOut ? 'loginRequiredTitle' : 'assistantError';
        const notice = makeMessage('system', text(`aiAssistant.${reason}`), { canRetry: true });
        dispatch({ type: 'failed', notice, isChatGone: status === 404 });
      },
    });
  }

  function ask({ shown, ...question }: Question) {
    const message = question.message.trim();
    const bubble = makeMessage('user', shown || message, { request: { ...question, message } });
    if (message.length >= 2) return send(bubble);
    dispatch({ type: 'asked', question: bubble });
    dispatch({ type: 'failed', notice: makeMessage('system', text('aiAssistant.shortQuery')) });
  }

  /** Shows another chat, or an empty one. */
  function open(other: Conversation = EMPTY_CONVERSATION) {
    request.reset();
    dispatch({ type: 'opened', conversation: other });
  }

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
    async rate({ id, answer, rating: before }: AssistantMessage, rating: 'up' | 'down' | null) {
      const messageId = answer?.serverMessageId;
      if (messageId === undefined || messageId === null) return;
      dispatch({ type: 'rated', id, rating });
      const saved = rating
        ? submitMessageFeedback(messageId, rating)
        : deleteMessageFeedback(messageId);
      await saved.catch(() => dispatch({ type: 'rated', id, rating: before }));
    },

    /** Asks for more about what was asked last: "cheaper (pizza)". */
    followUp(words: string) {
      const before = findLastQuestion(conversation)?.request;
      const about = before?.about ?? before?.message;
      ask({ message: about ? `${words} (${about})` : words, shown: words, about });
    },

    retry() {
      const question = findLastQuestion(conversation);
      if (question?.request) send(question);
    },

    speak(language: AppLanguage) {
      const greeting =
        language === locale ? null : makeGreeting(language, getUserDisplayName(user));
      dispatch({ type: 'languageChosen', greeting });
      void changeLocale(language);
    },
  };
}
