/*
 * Draws the words of one message, in a look chosen by its role. The user's own words return early
 * as a plain bubble at the end side. Other roles share a row with a sign or avatar before the
 * bubble, and LOOKS holds the icon and colours for those which are not the assistant.
 */
import { Pressable, StyleSheet, View } from 'react-native';

import avatar from '@/assets/brand/dudu-avatar.png';
import { Icon } from '@/kit/Icon';
import { Row } from '@/kit/Row';
import { Text } from '@/kit/Text';
import { circle, config, ZEZ_COLORS } from '@/kit/theme';
import { Picture } from '@/platform/Picture';
import { shareText } from '@/platform/share';

import type { AssistantMessage } from '../conversation/messages';

/** The words of a message, at the side of whoever says them. */
export function Bubble({ message: { role, text } }: { message: AssistantMessage }) {
  if (role === 'user') {
    return (
      <View style={[styles.bubble, styles.own]}>
        <Text anyLanguage size={14} color={ZEZ_COLORS.card}>
          {text}
        </Text>
      </View>
    );
  }
  // Null stands for the assistant, which gets the avatar and the default colours. A further role
  // would need its entry in LOOKS, or there would be no look to read here.
  const look = role === 'assistant' ? null : LOOKS[role];
  // A long press shares the trimmed words, and does nothing when they are just spaces. Bubbles
  // with a look take the alert role, so that screen readers can treat them as notices rather than
  // talk.
  return (
    <Row align="flex-start">
      {look ? (
        <View style={[styles.sign, { backgroundColor: look.background }]}>
          <Icon icon={look.icon} width={16} color={look.color} />
        </View>
      ) : (
        <Picture source={avatar} style={styles.avatar} />
      )}
      <Pressable
        delayLongPress={350}
        onLongPress={() => text.trim() && shareText(text.trim())}
        role={look ? 'alert' : undefined}
        style={[
          styles.bubble,
          styles.other,
          look && { backgroundColor: look.background, borderColor: look.border },
        ]}
      >
        <Text anyLanguage size={14} color={look?.color ?? ZEZ_COLORS.text}>
          {text}
        </Text>
      </Pressable>
    </Row>
  );
}

/**
 * Keyed by message role. The background serves both the round sign and the bubble, so the two
 * match.
 */
const LOOKS = {
  system: {
    icon: 'solar:danger-circle-linear',
    color: '#991B1B',
    background: config.colors.dangerSoft,
    border: config.colors.dangerBorder,
  },
  status: {
    icon: 'solar:check-circle-bold',
    color: '#166534',
    background: '#F0FDF4',
    border: '#BBF7D0',
  },
};

const styles = StyleSheet.create({
  avatar: { width: 30, height: 30, borderRadius: 15 },
  sign: circle(30),
  bubble: {
    maxWidth: '84%',
    paddingHorizontal: 14,
    paddingVertical: 9,
    borderRadius: config.radius.medium,
  },
  own: {
    alignSelf: 'flex-end',
    borderBottomEndRadius: 4,
    backgroundColor: ZEZ_COLORS.purple,
  },
  other: {
    flexShrink: 1,
    borderTopStartRadius: 4,
    borderWidth: 1,
    borderColor: '#E7E2F4',
    backgroundColor: ZEZ_COLORS.card,
  },
});
