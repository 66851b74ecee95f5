/*
 * Draws a button with a text, and optionally an icon, other content or a spinner in front. The
 * kind picks its colours unless it is disabled, and a surrounding button row, known through
 * context, changes how it takes up width. Presses, and the disabled, busy and final states, are
 * handed on to Touchable.
 */
import { use, type ReactNode } from 'react';
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';

import { Icon } from './Icon';
import { InButtonRow } from './inButtonRowContext';
import { Row } from './Row';
import { Spinner } from './Spinner';
import { Text } from './Text';
import { config, ZEZ_COLORS } from './theme';
import { Touchable } from './Touchable';

/**
 * Each kind needs a border colour, since every button has a border one unit wide. Where none
 * should show it repeats the background, which keeps all kinds the same size. The keys are also
 * the values that the kind prop accepts.
 */
const KINDS = {
  primary: { background: ZEZ_COLORS.purple, color: ZEZ_COLORS.card, border: ZEZ_COLORS.purple },
  /** For a way back, or beside what leads on. */
  soft: {
    background: config.colors.buttonSoft,
    color: ZEZ_COLORS.purple,
    border: config.colors.buttonSoft,
  },
  /** For the one thing that a screen wants to lead to. */
  accent: {
    background: ZEZ_COLORS.yellow,
    color: ZEZ_COLORS.deepPurple,
    border: ZEZ_COLORS.yellow,
  },
  /** For what can't be taken back. */
  danger: {
    background: config.colors.dangerSoft,
    color: ZEZ_COLORS.danger,
    border: config.colors.dangerBorder,
  },
  white: { background: ZEZ_COLORS.card, color: ZEZ_COLORS.purple, border: ZEZ_COLORS.card },
  outline: { background: 'transparent', color: ZEZ_COLORS.card, border: ZEZ_COLORS.card },
} as const;
/**
 * Takes the place of all three colours, so disabled buttons look alike whatever their kind.
 */
const DISABLED = {
  background: config.colors.disabled,
  color: ZEZ_COLORS.muted,
  border: config.colors.disabled,
};

interface Props {
  text: string;
  onPress: () => void;
  kind?: keyof typeof KINDS;
  icon?: string;
  /** Something else than an icon in front of the text. */
  before?: ReactNode;
  /** Shows a spinner; the button doesn't react meanwhile. */
  busy?: boolean;
  disabled?: boolean;
  /** See Touchable. */
  final?: boolean;
  /**
   * Applied last, so it can override the size, the colours and the row's stretching.
   */
  style?: StyleProp<ViewStyle>;
}

export function Button({
  text,
  onPress,
  kind = 'primary',
  icon,
  before,
  busy,
  disabled,
  final,
  style,
}: Props) {
  const sharesRow = use(InButtonRow);
  // Being busy alone keeps the colours of the kind; the spinner takes the icon's place, while the
  // content in before and the text stay.
  const { background, color, border } = disabled ? DISABLED : KINDS[kind];
  return (
    <Touchable
      final={final}
      onPress={onPress}
      disabled={disabled || undefined}
      busy={busy}
      style={[
        styles.button,
        sharesRow && styles.shared,
        { backgroundColor: background, borderColor: border },
        style,
      ]}
    >
      <Row justify="center">
        {busy ? <Spinner color={color} /> : icon && <Icon icon={icon} width={20} color={color} />}
        {before}
        <Text weight="semiBold" color={color} align="center">
          {text}
        </Text>
      </Row>
    </Touchable>
  );
}

/**
 * In a row, shared comes after button, so its padding of 12 replaces the 20 and leaves more room
 * for the text. The height is only a minimum, so a text that wraps makes the button taller.
 */
const styles = StyleSheet.create({
  button: {
    minHeight: 48,
    justifyContent: 'center',
    paddingHorizontal: 20,
    paddingVertical: 8,
    borderRadius: config.radius.medium,
    borderWidth: 1,
  },
  shared: { flexGrow: 1, flexShrink: 1, paddingHorizontal: 12 },
});
