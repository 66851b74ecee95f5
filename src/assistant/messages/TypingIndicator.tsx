/*
 * Draws the assistant's avatar, gently pulsing, beside a small bubble with a spinner and a waiting
 * text. It takes no props and has no end of its own: it pulses for as long as it is mounted, so
 * whoever shows it must also remove it.
 */
import { StyleSheet } from 'react-native';

import avatar from '@/assets/brand/dudu-avatar.png';
import { useText } from '@/i18n/LocaleProvider';
import { Row } from '@/kit/Row';
import { Spinner } from '@/kit/Spinner';
import { Text } from '@/kit/Text';
import { config, ZEZ_COLORS } from '@/kit/theme';
import { Picture } from '@/platform/Picture';
import { Pulse } from '@/platform/Pulse';

/**
 * Kept outside the component, so that each render hands Pulse the same two objects.
 */
const LOW = { scale: 1 };
const HIGH = { scale: 1.12 };

/** Stands where the answer will. */
export function TypingIndicator() {
  const text = useText();
  // The status role lets screen readers announce the waiting text without moving the focus.
  return (
    <Row style={styles.row}>
      <Pulse from={LOW} to={HIGH} duration={420} running>
        <Picture source={avatar} style={styles.avatar} />
      </Pulse>
      <Row role="status" style={styles.bubble}>
        <Spinner />
        <Text size={12} weight="semiBold" color={ZEZ_COLORS.purple}>
          {text('aiAssistant.thinking')}
        </Text>
      </Row>
    </Row>
  );
}

const styles = StyleSheet.create({
  row: { paddingVertical: 6 },
  avatar: { width: 30, height: 30, borderRadius: 15 },
  bubble: {
    paddingHorizontal: 14,
    paddingVertical: 9,
    borderRadius: config.radius.medium,
    borderWidth: 1,
    borderColor: '#E7E2F4',
    backgroundColor: ZEZ_COLORS.card,
  },
});
