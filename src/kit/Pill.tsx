import { StyleSheet, View } from 'react-native';

import { Row } from './Row';
import { Text } from './Text';
import { config, ZEZ_COLORS } from './theme';

const { colors } = config;

const TONES = {
  brand: { color: ZEZ_COLORS.purple, background: ZEZ_COLORS.softPurple },
  neutral: { color: colors.fieldText, background: colors.grey },
  success: { color: colors.success, background: colors.successSoft },
  warning: { color: colors.warning, background: colors.warningSoft },
  danger: { color: ZEZ_COLORS.danger, background: colors.dangerSoft },
  info: { color: colors.info, background: colors.infoSoft },
} as const;

interface Props {
  text: string;
  tone?: keyof typeof TONES;
  /** A dot in front, for a state that something is in. */
  dot?: boolean | string;
  /** For what has colours of its own, such as the stages of an order. */
  color?: string;
  background?: string;
}

/** A word or two that mark what they stand beside: a state, a kind. */
export function Pill({ text, tone = 'brand', dot, ...own }: Props) {
  const { color, background } = { ...TONES[tone], ...own };
  return (
    <Row gap={6} style={[styles.pill, { backgroundColor: background }]}>
      {dot ? <View style={[styles.dot, { backgroundColor: dot === true ? color : dot }]} /> : null}
      <Text anyLanguage size={12} weight="semiBold" color={color} numberOfLines={2}>
        {text}
      </Text>
    </Row>
  );
}

const styles = StyleSheet.create({
  pill: {
    flexShrink: 1,
    maxWidth: '100%',
    alignSelf: 'flex-start',
    paddingHorizontal: 10,
    paddingVertical: 2,
    borderRadius: config.radius.round,
  },
  dot: { width: 6, height: 6, borderRadius: 3 },
});
