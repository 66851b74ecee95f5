/*
 * Shows the earlier chats in a bottom sheet, from which one can be opened or deleted. The modal
 * keeps no state of its own: rows, failure and the ids of rows at work are read from the chats
 * object, and taps go back to it as calls to open, remove and refresh. The row matching the
 * opening or deleting id turns busy, and a new render follows when that object changes. The body
 * has several faces: rows, a notice for a user without chats, skeletons during a first load, and a
 * failure text above whichever of them applies.
 */
import { StyleSheet, View } from 'react-native';

import { formatDayAndTime } from '@/i18n/dates';
import { useLocale, useText } from '@/i18n/LocaleProvider';
import { ForwardArrow } from '@/kit/Arrows';
import { IconButton } from '@/kit/IconButton';
import { useWords } from '@/kit/language';
import { Notice } from '@/kit/Notice';
import { Row } from '@/kit/Row';
import { FlatList } from '@/kit/scrolling';
import { Sheet } from '@/kit/Sheet';
import { Skeleton } from '@/kit/Skeleton';
import { Spinner } from '@/kit/Spinner';
import { Text } from '@/kit/Text';
import { config, ZEZ_COLORS } from '@/kit/theme';
import { Touchable } from '@/kit/Touchable';
import { useFrameSize } from '@/platform/useFrameSize';

import type { AssistantSession } from '../protocol/records';
import type { ChatSessions } from './useChatSessions';

interface Props {
  visible: boolean;
  /**
   * What useChatSessions returns. The caller owns it, so the list and any running request don't
   * depend on what this sheet renders.
   */
  chats: ChatSessions;
  onClose: () => void;
}

/** The chats of before, to go on with or to delete. */
export function AiChatHistoryModal({ visible, chats, onClose }: Props) {
  const text = useText();
  const words = useWords();
  // The sheet may grow to 78% of the frame: with a height of 800 that is 624, and longer lists
  // scroll inside it.
  const { height } = useFrameSize();
  // An undefined sessions means that no list has arrived, while an empty array means that the user
  // has no chats. The empty component relies on that difference: an empty array gives the notice,
  // undefined gives skeletons during loading, and undefined after a failed load leaves just the
  // failure text.
  const { sessions, failure } = chats;
  return (
    <Sheet
      open={visible}
      onClose={onClose}
      position="bottom"
      maxHeight={height * 0.78}
      title={text('aiAssistant.chatHistory')}
      subtitle={text('aiAssistant.openChat')}
      closeLabel={words.close}
      actions={
        <IconButton
          icon="solar:refresh-linear"
          label={words.refresh}
          busy={chats.isLoading}
          onPress={chats.refresh}
        />
      }
    >
      {failure ? (
        <Text size={13} role="alert" color={ZEZ_COLORS.danger} style={styles.failure}>
          {text(failure)}
        </Text>
      ) : null}
      <FlatList
        data={sessions}
        keyExtractor={({ id }, place) => id || String(place)}
        renderItem={({ item }) => (
          <SessionRow
            session={item}
            isOpening={chats.openingId === item.id}
            isDeleting={chats.deletingId === item.id}
            onOpen={() => chats.open(item)}
            onRemove={() => chats.remove(item)}
          />
        )}
        contentContainerStyle={styles.list}
        ListEmptyComponent={
          sessions ? (
            <Notice
              icon="solar:chat-round-dots-linear"
              title={text('aiAssistant.noPreviousChats')}
              text={text('aiAssistant.startBody')}
            />
          ) : chats.isLoading ? (
            <RowSkeletons />
          ) : null
        }
      />
    </Sheet>
  );
}

/**
 * Both flags come from comparing the row's id with openingId and deletingId, so the row itself
 * needs no knowledge of the requests.
 */
interface RowProps {
  session: AssistantSession;
  isOpening: boolean;
  isDeleting: boolean;
  onOpen: () => void;
  onRemove: () => void;
}

function SessionRow({ session, isOpening, isDeleting, onOpen, onRemove }: RowProps) {
  const text = useText();
  const { locale } = useLocale();
  // An empty preview takes no line. The count and the date are filtered before they are joined, so
  // a date that comes out empty leaves no dangling separator behind the count.
  const { title, preview, messageCount, lastMessageAt } = session;
  // A chat without a title borrows the general history text. The same name goes into the label of
  // the delete button, which tells screen reader users which chat it would delete.
  const name = title || text('aiAssistant.chatHistory');
  // Either kind of work dims the row and blocks the tap that opens it. The delete button is
  // handled apart: it shows its own progress while deleting, and is disabled while the chat is
  // being opened.
  const isBusy = isOpening || isDeleting;
  return (
    <Row gap={4} style={[styles.row, isBusy && styles.busy]}>
      <Touchable onPress={onOpen} disabled={isBusy} style={styles.chat}>
        <Text anyLanguage size={14} weight="bold" numberOfLines={1}>
          {name}
        </Text>
        {preview ? (
          <Text anyLanguage size={13} color={ZEZ_COLORS.muted} numberOfLines={2}>
            {preview}
          </Text>
        ) : null}
        <Text preset="caption" numberOfLines={1}>
          {[
            text('aiAssistant.historyMessageCount', undefined, { count: messageCount }),
            formatDayAndTime(lastMessageAt, locale),
          ]
            .filter(Boolean)
            .join(' · ')}
        </Text>
        <Row gap={4} style={styles.onward}>
          <Text size={13} weight="semiBold" color={ZEZ_COLORS.purple}>
            {text('aiAssistant.continueChat')}
          </Text>
          {isOpening ? <Spinner /> : <ForwardArrow color={ZEZ_COLORS.purple} width={16} />}
        </Row>
      </Touchable>
      <IconButton
        icon="solar:trash-bin-trash-linear"
        label={`${text('aiAssistant.deleteChat')}: ${name}`}
        color={ZEZ_COLORS.danger}
        size={20}
        busy={isDeleting}
        disabled={isOpening}
        onPress={onRemove}
      />
    </Row>
  );
}

/**
 * Stands in for the rows until a first list is there. It borrows the frame of the real rows, so
 * the swap changes little to the eye. The array is constant, which makes the places good enough as
 * keys.
 */
const RowSkeletons = () => (
  <View style={{ gap: 10 }}>
    {[0, 1, 2, 3].map((place) => (
      <View key={place} style={[styles.row, { gap: 8, padding: 14 }]}>
        <Skeleton width="55%" height={16} />
        <Skeleton width="90%" height={12} />
        <Skeleton width="40%" height={12} />
      </View>
    ))}
  </View>
);

/**
 * The zero minWidth lets the text column shrink below the width of its content, so a long title is
 * cut off instead of pushing the delete button out. The minHeight of onward gives that line a
 * floor when its arrow gives way to a spinner.
 */
const styles = StyleSheet.create({
  failure: {
    marginHorizontal: 16,
    marginBottom: 8,
    paddingHorizontal: 14,
    paddingVertical: 10,
    borderRadius: config.radius.small,
    borderWidth: 1,
    borderColor: config.colors.dangerBorder,
    backgroundColor: config.colors.dangerSoft,
  },
  list: { gap: 10, padding: 16, paddingTop: 4 },
  row: { borderRadius: config.radius.medium, ...config.framed },
  busy: { opacity: 0.55 },
  onward: { minHeight: 24 },
  chat: { flex: 1, minWidth: 0, gap: 2, paddingVertical: 12, paddingStart: 14 },
});
