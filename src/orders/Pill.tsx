/*
 * Draws a short text in a rounded box that is no wider than its words. The caller gives the text
 * and may replace either colour.
 */
import { StyleSheet } from 'react-native';

import { Text } from '@/kit/Text';
import { config, ZEZ_COLORS } from '@/kit/theme';

interface Props {
  text: string;
  /**
   * Left out, it goes to Text as undefined, while a missing background becomes softPurple.
   */
  color?: string;
  background?: string;
}

/** A word or two that mark what they stand beside. */
export function Pill({ text, color, background = ZEZ_COLORS.softPurple }: Props) {
  return (
    <Text
      size={12}
      weight="semiBold"
      color={color}
      style={[styles.pill, { backgroundColor: background }]}
    >
      {text}
    </Text>
  );
}

const styles = StyleSheet.create({
  pill: {
    alignSelf: 'flex-start',
    paddingHorizontal: 10,
    paddingVertical: 2,
    borderRadius: config.radius.round,
    overflow: 'hidden',
  },
});
