import { createContext, useContext, useLayoutEffect, useRef, useState } from 'react';

import type { Sender } from '@/core/api/sender';
import type { Id } from '@/core/records/serverRecord';

import type { CartOutcome } from '../cart/useCartActions';
import type { AssistantMessage } from '../conversation/messages';
import type {
  AssistantItemPreview,
  ClarificationOption,
  RecipeAction,
  SearchScope,
  SuggestedAction,
} from '../protocol/records';

/** What can be done with the messages and their cards. */
export interface ChatActions {
  previewItem: (item: AssistantItemPreview, scope: SearchScope | null) => void;
  addItem: (item: AssistantItemPreview) => void;
  /** Shows it in its menu, where its size or portion is chosen. */
  openItem: (item: AssistantItemPreview) => void;
  openBusiness: (id: Id) => void;
  openCart: () => void;
  /** Puts into the cart what a message proposes. */
  addProposal: (message: AssistantMessage) => Promise<CartOutcome>;
  rate: (by: Sender, message: AssistantMessage, rating: 'up' | 'down' | null) => Promise<void>;
  chooseMeaning: (message: AssistantMessage, option: ClarificationOption) => void;
  askSuggested: (action: SuggestedAction) => void;
  askForIngredients: (action: RecipeAction) => void;
  followUp: (words: string) => void;
  retry: () => void;
}

export const ChatActionsContext = createContext<ChatActions | null>(null);

export function useChatActions() {
  const actions = useContext(ChatActionsContext);
  if (!actions) throw new Error('Messages stand in a chat.');
  return actions;
}

/**
 * The same functions for as long as the chat lives, which do what their latest versions do. With new
 * ones at each message, all messages in sight would be drawn again.
 */
export function useLastingActions(actions: ChatActions): ChatActions {
  const latest = useRef(actions);
  useLayoutEffect(() => {
    latest.current = actions;
  });
  const [lasting] = useState(() => {
    const names = Object.keys(actions) as (keyof ChatActions)[];
    const call =
      (name: keyof ChatActions) =>
      (...args: unknown[]) =>
        (latest.current[name] as (...args: unknown[]) => unknown)(...args);
    return Object.fromEntries(names.map((name) => [name, call(name)])) as unknown as ChatActions;
  });
  return lasting;
}
