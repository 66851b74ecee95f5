/*
 * Draws a centred column: an icon on a soft purple disc, a title, and below them a text and a
 * button where they are given. It keeps no state, so the caller decides when it stands there and
 * what a press does.
 */
import { StyleSheet, View } from 'react-native';

import { Button } from './Button';
import { Icon } from './Icon';
import { Text } from './Text';
import { circle, ZEZ_COLORS } from './theme';

interface Props {
  icon: string;
  title: string;
  /**
   * An empty text counts as none, so it leaves no blank line with a gap of its own.
   */
  text?: string;
  /**
   * Spread whole onto Button, with the notice's own style set after it.
   */
  button?: { text: string; onPress: () => void; busy?: boolean };
}

/** Stands in the place of content that is empty or couldn't be loaded, and says what to do next. */
export function Notice({ icon, title, text, button }: Props) {
  return (
    <View style={styles.notice}>
      <View style={styles.circle}>
        <Icon icon={icon} width={36} color={ZEZ_COLORS.purple} />
      </View>
      <Text anyLanguage preset="heading" align="center">
        {title}
      </Text>
      {text ? (
        <Text color={ZEZ_COLORS.muted} align="center">
          {text}
        </Text>
      ) : null}
      {button ? <Button {...button} style={styles.button} /> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  notice: { alignItems: 'center', gap: 12, paddingVertical: 48, paddingHorizontal: 32 },
  button: { minWidth: 160, marginTop: 4 },
  circle: { ...circle(80), backgroundColor: ZEZ_COLORS.softPurple },
});
