/*
 * Shows a centred card that asks a guest to log in, with a locked portrait, a heading, an
 * explanation and a button. It keeps no state; the button leads to the Auth screen.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';

import avatar from '@/assets/brand/dudu-avatar.png';
import { useText } from '@/i18n/LocaleProvider';
import { Button } from '@/kit/Button';
import { Card } from '@/kit/Card';
import { Icon } from '@/kit/Icon';
import { Text } from '@/kit/Text';
import { circle, ZEZ_COLORS } from '@/kit/theme';
import { Picture } from '@/platform/Picture';

/** Stands in the place of the chat for guests. */
export function AIAssistantLoginGate() {
  const text = useText();
  const navigation = useNavigation();
  // The card centres its children, which would leave the button as narrow as its content;
  // alignSelf stretches it over the card's width.
  return (
    <View style={styles.room}>
      <Card style={styles.card}>
        <View style={styles.circle}>
          <Picture source={avatar} style={styles.avatar} />
          <View style={styles.lock}>
            <Icon icon="solar:lock-keyhole-bold" width={14} color={ZEZ_COLORS.text} />
          </View>
        </View>
        <Text preset="heading" align="center" role="heading">
          {text('aiAssistant.loginRequiredTitle')}
        </Text>
        <Text size={14} align="center" color={ZEZ_COLORS.muted}>
          {text('aiAssistant.loginRequiredBody')}
        </Text>
        <Button
          icon="solar:login-2-linear"
          text={text('aiAssistant.loginButton')}
          onPress={() => navigation.navigate('Auth')}
          style={{ alignSelf: 'stretch' }}
        />
      </Card>
    </View>
  );
}

/**
 * The card fills the width up to 360: a room of 360 leaves it 328 after the padding of 16 on both
 * sides. The lock is placed by end and not by right, so it changes sides in right-to-left
 * languages. It is as yellow as the circle under it, and its border in the card's colour keeps the
 * two apart.
 */
const styles = StyleSheet.create({
  room: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: 16 },
  card: { width: '100%', maxWidth: 360, alignItems: 'center', gap: 14, padding: 24 },
  circle: { ...circle(86), backgroundColor: ZEZ_COLORS.yellow },
  avatar: { width: 70, height: 70, borderRadius: 35 },
  lock: {
    position: 'absolute',
    end: -2,
    bottom: -2,
    ...circle(28),
    borderWidth: 2,
    borderColor: ZEZ_COLORS.card,
    backgroundColor: ZEZ_COLORS.yellow,
  },
});
