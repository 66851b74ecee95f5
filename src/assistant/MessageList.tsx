/*
 * Draws the messages of an open chat, with the way to clear it above them and the typing indicator
 * below while an answer is awaited. useChatScroll looks after the position: it gets the messages,
 * supplies the list's ref and handlers, and is told the height of the newest message. When it
 * reports that the reader is far off, a button leads back to the latest. Nothing here changes the
 * conversation; clearing it is left to the caller.
 */
import { StyleSheet, View } from 'react-native';

import { useText } from '@/i18n/LocaleProvider';
import { Icon } from '@/kit/Icon';
import { Row } from '@/kit/Row';
import { Text } from '@/kit/Text';
import { config, ZEZ_COLORS } from '@/kit/theme';
import { Touchable } from '@/kit/Touchable';
import { EndList } from '@/platform/EndList';

import type { AssistantMessage } from './conversation/messages';
import { useChatScroll } from './conversation/useChatScroll';
import { AssistantOrb } from './home/AssistantOrb';
import { ChatMessage } from './messages/ChatMessage';
import { TypingIndicator } from './messages/TypingIndicator';

interface Props {
  /**
   * Ordered from oldest to newest: the last one is taken for the latest.
   */
  messages: AssistantMessage[];
  /**
   * The id of the message to be drawn as clarifying. With null, none is.
   */
  clarifying: string | null;
  isWaiting: boolean;
  onClear: () => void;
}

/** The conversation, the newest message at its foot. */
export function MessageList({ messages, clarifying, isWaiting, onClear }: Props) {
  const text = useText();
  // What isn't named here goes on to EndList, so anything more that the hook returns becomes a
  // prop of the list.
  const { list, isFar, scrollToLatest, onLatestLayout, ...scrolling } = useChatScroll(messages);
  // Undefined when there are no messages, and then none counts as the latest.
  const latest = messages.at(-1)?.id;
  return (
    <View style={styles.room}>
      <EndList
        ref={list}
        {...scrolling}
        background={ZEZ_COLORS.background}
        items={messages}
        keyOf={({ id }) => id}
        renderItem={(message) => {
          // Just the newest message reports its height. With a, b and c, only c has the handler;
          // once d arrives, c loses it and d takes it over.
          const isLatest = message.id === latest;
          return (
            <View
              onLayout={
                isLatest
                  ? ({ nativeEvent }) => onLatestLayout(message.id, nativeEvent.layout.height)
                  : undefined
              }
            >
              <ChatMessage
                message={message}
                isLatest={isLatest}
                isClarifying={message.id === clarifying}
              />
            </View>
          );
        }}
        end={isWaiting ? <TypingIndicator /> : null}
        top={
          <Touchable disabled={isWaiting} onPress={onClear} style={styles.intro}>
            <AssistantOrb />
            <Text size={13} style={{ flex: 1 }}>
              {text('aiAssistant.compactIntro')}
            </Text>
            <Text size={13} weight="semiBold" color={ZEZ_COLORS.purple}>
              {text('aiAssistant.clearChat')}
            </Text>
          </Touchable>
        }
      />
      {isFar ? (
        <View style={styles.jump}>
          <Touchable onPress={scrollToLatest} hitSlop={6} style={styles.jumpButton}>
            <Row gap={6}>
              <Icon icon="solar:arrow-down-linear" width={16} color={ZEZ_COLORS.card} />
              <Text size={12} weight="semiBold" color={ZEZ_COLORS.card}>
                {text('aiAssistant.scrollToBottom')}
              </Text>
            </Row>
          </Touchable>
        </View>
      ) : null}
    </View>
  );
}

/**
 * The jump button lies over the list and takes no room of its own, so the messages stay where they
 * are when it comes and goes.
 */
const styles = StyleSheet.create({
  room: { flex: 1 },
  intro: {
    minHeight: 56,
    ...config.row,
    gap: 10,
    marginBottom: 8,
    paddingHorizontal: 12,
    paddingVertical: 6,
    borderRadius: config.radius.medium,
    backgroundColor: ZEZ_COLORS.softPurple,
  },
  // Below it, the composer's hint has room.
  jump: { position: 'absolute', start: 0, end: 0, bottom: 26, alignItems: 'center' },
  jumpButton: {
    minHeight: 34,
    justifyContent: 'center',
    paddingHorizontal: 14,
    borderRadius: config.radius.round,
    backgroundColor: ZEZ_COLORS.purple,
    ...config.shadow.raised,
  },
});
