/*
 * Draws a button for the foot of a card, with its colours taken from its kind. While busy it shows
 * a spinner in place of its words.
 */
import { StyleSheet } from 'react-native';

import { Spinner } from '@/kit/Spinner';
import { Text } from '@/kit/Text';
import { config, ZEZ_COLORS } from '@/kit/theme';
import { Touchable } from '@/kit/Touchable';

interface Props {
  text: string;
  /** What the card is about, for screen readers: a chat has many such buttons. */
  name: string;
  kind?: 'main' | 'brand' | 'quiet';
  /**
   * Blocks presses as disabled does, but keeps the colours of the kind, so that a running action
   * does not look like one that is not on offer.
   */
  busy?: boolean;
  disabled?: boolean;
  onPress: () => void;
}

const KINDS = {
  main: { background: ZEZ_COLORS.yellow, color: ZEZ_COLORS.text },
  brand: { background: ZEZ_COLORS.purple, color: ZEZ_COLORS.card },
  quiet: { background: config.colors.buttonSoft, color: ZEZ_COLORS.purple },
};
const DISABLED = { background: config.colors.disabled, color: ZEZ_COLORS.muted };

/** Buttons share the foot of a card. */
export function CardButton({ text, name, kind = 'quiet', busy, disabled, onPress }: Props) {
  // Disabled goes before the kind: a disabled "main" button loses its yellow.
  const { background, color } = disabled ? DISABLED : KINDS[kind];
  return (
    <Touchable
      label={`${text}: ${name}`}
      aria-busy={busy}
      disabled={disabled || busy}
      onPress={onPress}
      style={[styles.button, { backgroundColor: background }]}
    >
      {busy ? (
        <Spinner color={color} />
      ) : (
        <Text size={13} weight="semiBold" align="center" color={color} numberOfLines={2}>
          {text}
        </Text>
      )}
    </Touchable>
  );
}

/**
 * With flex 1, buttons in a row share its width evenly: two of them in 300 with a gap of 8 get 146
 * each.
 */
const styles = StyleSheet.create({
  button: {
    flex: 1,
    minHeight: 44,
    justifyContent: 'center',
    paddingHorizontal: 8,
    paddingVertical: 4,
    borderRadius: config.radius.small,
  },
});
