/*
 * Joins the conversation, voice input, item preview, cart and stored chats, and decides when a
 * question may go out. Questions that are typed, picked or pressed pass through sendByPress,
 * spoken words go through send alone, and both end in the conversation hook, whose messages come
 * back to be drawn. As long as there are none, the welcome stands in place of the list. A change
 * of chat runs through openChat, which ends the recording, the draft, the preview and the history
 * before the conversation is swapped.
 */
import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { View } from 'react-native';

import { safeGoBack } from '@/core/navigation/safeGoBack';
import type { AppLanguage } from '@/i18n/languages';
import { useLocale, useText } from '@/i18n/LocaleProvider';
import { useBackPress } from '@/platform/useBackPress';

import { useCartActions } from './cart/useCartActions';
import { ChatHead } from './ChatHead';
import { Composer, type ComposerHandle } from './composer/Composer';
import { findLastQuestion, type Conversation } from './conversation/conversation';
import type { Question } from './conversation/messages';
import { useConversation } from './conversation/useConversation';
import { AssistantLanguageSelector } from './home/AssistantLanguageSelector';
import { Welcome } from './home/Welcome';
import { MessageList } from './MessageList';
import { AIAssistantItemPreviewModal } from './messages/AIAssistantItemPreviewModal';
import { ChatActionsContext, useLastingActions } from './messages/chatActions';
import { recipeActionFollowupText, recipeActionLabel } from './messages/recipeActions';
import { useItemPreview } from './messages/useItemPreview';
import { AiChatHistoryModal } from './sessions/AiChatHistoryModal';
import { useChatSessions } from './sessions/useChatSessions';
import { useVoiceInput } from './voice/useVoiceInput';

/** The chat of one user: with another one, it begins anew. */
export function Chat({ userKey }: { userKey: string }) {
  const text = useText();
  const navigation = useNavigation();
  const composer = useRef<ComposerHandle>(null);
  const [isHistoryOpen, setHistoryOpen] = useState(false);
  // Once the language has changed, there is nothing left to choose.
  const { locale } = useLocale();
  // Holds the language in which the chooser was opened, not a plain flag. Opened in 'ar' and
  // switched to 'ku', the comparison below turns false, and the chooser goes without being reset.
  const [choosingIn, setChoosingIn] = useState<AppLanguage | null>(null);
  const isChoosingLanguage = choosingIn === locale;

  const chat = useConversation(userKey);
  const { messages, session, isWaiting } = chat;
  const cart = useCartActions(chat.say);
  const items = useItemPreview(cart);
  const { preview } = items;

  // Takes the question as a function, so that nothing is asked when the gate is shut. While an
  // answer is awaited, a question is dropped, not kept for later.
  function send(question: () => void) {
    if (isWaiting) return;
    items.close();
    setChoosingIn(null);
    question();
  }
  // Spoken words skip sendByPress, which would drop them if the voice phase weren't idle again by
  // the time they arrive.
  const voice = useVoiceInput((words) => send(() => chat.ask({ message: words })));
  const isBusy = isWaiting || voice.phase !== 'idle';
  function sendByPress(question: () => void) {
    // While the user speaks, it would take the place of the spoken one.
    if (isBusy) return;
    // A recording that is tried again now would end before the answer, and be lost.
    voice.clearNotice();
    send(question);
  }
  const ask = (question: Question) => sendByPress(() => chat.ask(question));

  /** Shows a stored chat, or begins a new one. */
  function openChat(other?: Conversation) {
    // What was being said or written belongs to the chat that is left, so it goes before the other
    // one opens.
    voice.cancel();
    composer.current?.clear();
    items.close();
    setHistoryOpen(false);
    chat.open(other);
  }
  const chats = useChatSessions({
    visible: isHistoryOpen,
    onOpen: openChat,
    // Deleting a chat that isn't on the screen leaves the conversation as it is. The open one
    // can't stay without its stored chat, so an empty one takes its place.
    onDelete: (id) => id === session?.id && openChat(),
  });

  /** Back leads out of a conversation first, and then out of the screen. */
  function handleAssistantBack() {
    // Clearing comes first, because clear also tells whether there was text. With no messages and
    // the draft "pizza", the first press empties the field and stays here; the next finds nothing
    // left and leaves the screen.
    const hadDraft = composer.current?.clear();
    if (messages.length || isBusy || hadDraft) openChat();
    else safeGoBack(navigation);
  }
  // With the history or the preview open, a back press taken here would throw away the
  // conversation beneath them.
  useBackPress(useIsFocused() && !isHistoryOpen && !preview?.isOpen, handleAssistantBack);

  /** Above an open keyboard, a small phone has no room for it and for what is written. */
  const endLanguageChoice = () => setChoosingIn(null);

  function speak(language: AppLanguage) {
    voice.cancel();
    setChoosingIn(null);
    void chat.speak(language);
  }

  // Reaches the messages through the context below, so MessageList needn't hand it on.
  const actions = useLastingActions({
    previewItem: items.previewItem,
    addItem: items.addItem,
    openItem: items.openItem,
    openBusiness: cart.openBusiness,
    openCart: cart.openCart,
    async addProposal(message) {
      const proposal = message.answer?.proposal;
      // An answer without a proposal counts as 'kept' and doesn't touch the cart. Only 'added'
      // marks the message as accepted, so a refused or declined proposal stays unmarked.
      const outcome = proposal ? await cart.addProposal(proposal) : 'kept';
      if (outcome === 'added') chat.noteAccepted(message);
      return outcome;
    },
    rate: chat.rate,
    chooseMeaning({ answer }, { label, labelKey, productQuery, quickAction, intent }) {
      // What is sent and what is shown can differ: with the productQuery "burger" and the label
      // "Beef burger", the first is the message and the second goes along as shown. Without a
      // productQuery the original question is sent again, now with the chosen intent; without
      // either, nothing is sent.
      const message = productQuery || answer?.clarification?.originalQuery;
      const shown = label || text(labelKey);
      if (message) ask({ message, shown, quickAction, intent });
    },
    askSuggested({ label, labelKey, quickAction, intent }) {
      ask({ message: label || text(labelKey), quickAction, intent });
    },
    askForIngredients(action) {
      // An action that has no follow-up text of its own sends its label.
      const shown = recipeActionLabel(action, text);
      ask({ message: recipeActionFollowupText(action) || shown, shown });
    },
    followUp: (words) => sendByPress(() => chat.followUp(words)),
    retry: () => sendByPress(chat.retry),
  });

  return (
    <>
      <ChatHead
        subject={session?.title}
        onBack={handleAssistantBack}
        actions={{
          openHistory() {
            voice.cancel();
            setHistoryOpen(true);
          },
          startNewChat: () => openChat(),
          // The same button closes the chooser again.
          chooseLanguage: () => setChoosingIn(isChoosingLanguage ? null : locale),
        }}
      />
      {isChoosingLanguage ? (
        <View style={{ paddingHorizontal: 16, paddingBottom: 8 }}>
          <AssistantLanguageSelector disabled={isWaiting} onSelect={speak} />
        </View>
      ) : null}
      <ChatActionsContext value={actions}>
        {messages.length ? (
          <MessageList
            // Another chat begins at its own end.
            key={messages[0]!.id}
            messages={messages}
            clarifying={chat.clarifying}
            isWaiting={isWaiting}
            onClear={() => openChat()}
          />
        ) : (
          <Welcome
            disabled={isBusy}
            onAsk={(question) => {
              // The picked question takes the place of a half-written one; ask alone would leave
              // that in the field.
              composer.current?.clear();
              ask(question);
            }}
          />
        )}
      </ChatActionsContext>
      <Composer
        ref={composer}
        userKey={userKey}
        voice={voice}
        isWaiting={isWaiting}
        lastQuestion={findLastQuestion(chat)?.request?.message}
        onSend={ask}
        onWriting={endLanguageChoice}
        onTyping={() => {
          // Focus alone isn't enough to end the choice: if the chooser is opened while the field
          // already has the focus, no new focus event comes, and the first letter has to do it.
          endLanguageChoice();
          chat.noteTyping();
        }}
      />
      <AiChatHistoryModal
        visible={isHistoryOpen}
        chats={chats}
        onClose={() => setHistoryOpen(false)}
      />
      {preview ? (
        <AIAssistantItemPreviewModal
          item={preview.item}
          scope={preview.scope}
          visible={preview.isOpen}
          onClose={items.close}
          onAddItem={items.addItem}
          onViewMenu={items.openItem}
        />
      ) : null}
    </>
  );
}
