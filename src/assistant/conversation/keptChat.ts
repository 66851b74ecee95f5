import { useState } from 'react';
import { createStore, useStore, type StoreApi } from 'zustand';

import { registerSignOutCleanup } from '@/core/session/signOutCleanup';

import { EMPTY_CONVERSATION, type Conversation } from './conversation';

/** What a chat needs to be there again after a look at another screen. */
export interface KeptChat {
  conversation: Conversation;
  /** What is being written. */
  draft: string;
}

const EMPTY_CHAT: KeptChat = { conversation: EMPTY_CONVERSATION, draft: '' };

let kept: { userKey: string; chat: StoreApi<KeptChat> } | undefined;

/** The user's chat, as they left it. It ends with their session, or when they begin another one. */
export function keptChatOf(userKey: string) {
  if (kept?.userKey !== userKey) {
    forget();
    kept = { userKey, chat: createStore(() => EMPTY_CHAT) };
  }
  return kept.chat;
}

/** What the user is writing, for whoever draws nothing else. */
export function useUnsentQuestion(userKey: string) {
  const [chat] = useState(() => keptChatOf(userKey));
  const draft = useStore(chat, (kept) => kept.draft);
  return [draft, (next: string) => chat.setState({ draft: next })] as const;
}

/** An answer that is still on its way finds nobody who waits for it. */
function forget() {
  kept?.chat.setState(EMPTY_CHAT);
  kept = undefined;
}

registerSignOutCleanup(async () => forget());
