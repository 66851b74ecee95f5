/*
 * Draws the head of the assistant: a picture with a dot at its corner, a title, a line below it
 * and, for an open chat, three buttons. It holds no state and passes each press straight to its
 * caller. Without props it still makes a complete head, which the screen uses while there is no
 * user to chat as.
 */
import { StyleSheet, View } from 'react-native';

import avatar from '@/assets/brand/dudu-avatar.png';
import { ScreenHead } from '@/core/chrome/ScreenHead';
import { useText } from '@/i18n/LocaleProvider';
import { IconButton } from '@/kit/IconButton';
import { Text } from '@/kit/Text';
import { ZEZ_COLORS } from '@/kit/theme';
import { Picture } from '@/platform/Picture';

/**
 * Each of these may be left out. An empty subject counts as none, and the line then says that the
 * assistant is online.
 */
interface Props {
  /** What the chat is about. */
  subject?: string;
  onBack?: () => void;
  /** For those who have signed in. */
  actions?: { openHistory: () => void; startNewChat: () => void; chooseLanguage: () => void };
}

/** Whom one talks to, and the ways to other chats. */
export function ChatHead({ subject, onBack, actions }: Props) {
  const text = useText();
  return (
    <ScreenHead
      icon={
        <View>
          <Picture source={avatar} style={styles.avatar} />
          <View style={styles.online} />
        </View>
      }
      title={text('aiAssistant.header')}
      subtitle={
        <Text anyLanguage preset="caption" numberOfLines={1}>
          {subject || text('aiAssistant.online')}
        </Text>
      }
      onBack={onBack}
    >
      {actions ? (
        <>
          <IconButton
            icon="solar:history-linear"
            label={text('aiAssistant.history')}
            onPress={actions.openHistory}
          />
          <IconButton
            icon="solar:pen-new-square-linear"
            label={text('aiAssistant.newChat')}
            onPress={actions.startNewChat}
          />
          <IconButton
            icon="solar:global-linear"
            label={text('aiAssistant.changeLanguage')}
            onPress={actions.chooseLanguage}
          />
        </>
      ) : null}
    </ScreenHead>
  );
}

/**
 * The dot reaches 1 beyond the picture's lower end corner. Its border of 2 has the colour of the
 * background and so looks like a gap, which leaves 8 of its 12 in green.
 */
const styles = StyleSheet.create({
  avatar: { width: 36, height: 36, borderRadius: 18 },
  online: {
    position: 'absolute',
    end: -1,
    bottom: -1,
    width: 12,
    height: 12,
    borderRadius: 6,
    borderWidth: 2,
    borderColor: ZEZ_COLORS.background,
    backgroundColor: '#34D399',
  },
});
