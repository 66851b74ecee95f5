import { StyleSheet, View } from 'react-native';

import avatar from '@/assets/brand/dudu-avatar.png';
import { BackButton } from '@/core/navigation/BackButton';
import { useText } from '@/i18n/LocaleProvider';
import { IconButton } from '@/kit/IconButton';
import { Row } from '@/kit/Row';
import { Text } from '@/kit/Text';
import { ZEZ_COLORS } from '@/kit/theme';
import { Picture } from '@/platform/Picture';

interface Props {
  title?: string;
  onBack?: () => void;
  /** For those who have signed in. */
  actions?: { openHistory: () => void; startNewChat: () => void; chooseLanguage: () => void };
}

/** Whom one talks to, and the ways to other chats. */
export function ChatHead({ title, onBack, actions }: Props) {
  const text = useText();
  return (
    <Row gap={10} style={styles.head}>
      <BackButton onPress={onBack} />
      <View>
        <Picture source={avatar} style={styles.avatar} />
        <View style={styles.online} />
      </View>
      <View style={{ flex: 1, minWidth: 0 }}>
        <Text anyLanguage size={15} weight="bold" role="heading" numberOfLines={1}>
          {title || text('aiAssistant.header')}
        </Text>
        <Text preset="caption" numberOfLines={1}>
          {text('aiAssistant.online')}
        </Text>
      </View>
      {actions ? (
        <Row gap={0}>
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
        </Row>
      ) : null}
    </Row>
  );
}

const styles = StyleSheet.create({
  head: { minHeight: 60, paddingStart: 16, paddingEnd: 6, paddingVertical: 8 },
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
