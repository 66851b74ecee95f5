/*
 * Loads the user's chats while the list is visible, and opens or deletes one of them. The list
 * lives in the query cache under a key for each user; opening is a mutation that builds a whole
 * Conversation and passes it to onOpen, and deleting edits the cached list before it calls
 * onDelete. Failures of all three end up in one failure key for the screen. Opening is dropped
 * when the list is hidden, whereas a deletion is left to finish.
 */
import { useMutation, useQuery, useQueryClient } from '@tanstack/react-query';
import { useEffect, useState } from 'react';

import { answerOf } from '@/core/api/answerOf';
import { useServerChange } from '@/core/api/useServerChange';
import { askFirst } from '@/core/chrome/askFirst';
import { useUserKey } from '@/core/session/userKey';
import type { MessageKey } from '@/i18n/i18n';
import { useText } from '@/i18n/LocaleProvider';

import type { Conversation } from '../conversation/conversation';
import { recallMessage } from '../conversation/messages';
import { deleteAiSession, getAiSession, listAiSessions } from '../protocol/assistantApi';
import type { AssistantSession } from '../protocol/records';

export type ChatSessions = ReturnType<typeof useChatSessions>;

interface Options {
  /** Whether the list is shown. It is asked for anew each time. */
  visible: boolean;
  onOpen: (conversation: Conversation) => void;
  onDelete: (sessionId: string) => void;
}

/** The chats that the server keeps of the user. */
export function useChatSessions({ visible, onOpen, onDelete }: Options) {
  const text = useText();
  const client = useQueryClient();
  // The user key is part of the query key, so after a change of user the cached chats of the
  // former one aren't shown.
  const queryKey = ['assistant-sessions', useUserKey()];
  const list = useQuery({
    queryKey,
    queryFn: ({ signal }) => listAiSessions({ signal }),
    enabled: visible,
    staleTime: 0,
  });
  // With a gcTime of 0 the opened conversation doesn't linger in the mutation cache once nothing
  // observes it.
  const opening = useMutation({ mutationFn: openSession, gcTime: 0 });
  const [notDeleted, setNotDeleted] = useState<MessageKey | null>(null);
  const deleting = useServerChange({
    of: ['assistant session'],
    send: (by, { id }: AssistantSession) => deleteAiSession(by, id),
    // An error that carries an answer means that the server refused. Without one the deletion may
    // have gone through all the same, so the text must not claim that it failed.
    onFailed: (error) =>
      setNotDeleted(answerOf(error) ? 'aiAssistant.historyDeleteError' : 'common.mayHaveArrived'),
    async onDone(_, { id }) {
      // A list that is still on its way has it, too.
      await client.cancelQueries({ queryKey });
      // Without a cached list, rows is undefined; the updater then returns undefined, and the
      // query client leaves the cache as it is.
      client.setQueryData<AssistantSession[]>(queryKey, (rows) =>
        rows?.filter((row) => row.id !== id),
      );
      onDelete(id);
    },
  });
  const isBusy = opening.isPending || deleting.busy;

  // Whoever has left the list no longer wants the chat that is still on its way.
  const { reset: stopOpening } = opening;
  // The reset is returned as the cleanup, so it runs when visible turns false and on unmount. It
  // detaches this hook from the mutation, and the onSuccess given to mutate is then not called for
  // a late answer.
  useEffect(() => (visible ? stopOpening : undefined), [visible, stopOpening]);

  function remove(session: AssistantSession) {
    if (!session.id) return;
    // A failed opening outranks a failed deletion in failure below. Left standing, it would hide
    // what becomes of this deletion.
    if (opening.isError) opening.reset();
    setNotDeleted(null);
    deleting.run(session);
  }

  return {
    sessions: list.data,
    isLoading: list.isFetching,
    refresh: () => void list.refetch(),
    /** The last thing that went wrong. */
    failure: opening.isError
      ? 'aiAssistant.historyOpenError'
      : (notDeleted ?? (list.isError ? 'aiAssistant.historyLoadError' : null)),
    openingId: opening.isPending ? opening.variables.id : null,
    deletingId: deleting.running[0]?.id ?? null,

    open(session: AssistantSession) {
      // A row without an id can't be asked for, and a tap during another opening or deletion is
      // ignored, so two chats never race to be shown.
      if (!session.id || isBusy) return;
      setNotDeleted(null);
      opening.mutate(session, { onSuccess: onOpen });
    },
    /** Deletes a chat after a question. */
    remove: (session: AssistantSession) =>
      askFirst(text, {
        title: text('aiAssistant.deleteChatTitle'),
        question: text('aiAssistant.deleteChatMessage'),
        action: text('aiAssistant.deleteChat'),
        isFinal: true,
        onYes: () => remove(session),
      }),
  };
}

/**
 * Turns the server's answer into a conversation at rest, with nothing to clarify and nothing
 * awaited. If the answer lacks an id or a title, those of the tapped row are used.
 */
async function openSession(row: AssistantSession): Promise<Conversation> {
  const { session, messages } = await getAiSession(row.id);
  return {
    messages: messages.map(recallMessage),
    session: { id: session?.id || row.id, title: session?.title || row.title },
    clarifying: null,
    isWaiting: false,
  };
}
