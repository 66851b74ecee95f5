/*
 * Draws the choices side by side on a tinted track and raises the one whose value equals `value`.
 * The choice is held by the caller: a press reports through onChange, and the mark moves when the
 * new value comes back as a prop.
 */
import { StyleSheet, View } from 'react-native';

import { Text } from './Text';
import { config, ZEZ_COLORS } from './theme';
import { Touchable } from './Touchable';

interface Props<Value extends string> {
  /** Two to four, with short texts. */
  choices: readonly { value: Value; text: string }[];
  /**
   * Where it matches none of the choices, no segment is marked.
   */
  value: Value;
  /**
   * Called for a press on the chosen segment as well, since the values aren't compared first.
   */
  onChange: (value: Value) => void;
  /** What is chosen, for screen readers. */
  label: string;
}

/** A choice between a few views or ways, all in sight. */
export function Segments<Value extends string>({ choices, value, onChange, label }: Props<Value>) {
  return (
    <View role="radiogroup" aria-label={label} style={styles.track}>
      {choices.map((choice) => {
        // One comparison drives the radio's state, the raised style and the text colour, so they
        // can't disagree. Values must differ, as they are the keys too.
        const selected = choice.value === value;
        return (
          <Touchable
            key={choice.value}
            role="radio"
            aria-checked={selected}
            onPress={() => onChange(choice.value)}
            style={[styles.segment, selected && styles.selected]}
          >
            <Text
              size={13}
              weight="semiBold"
              align="center"
              color={selected ? ZEZ_COLORS.purple : ZEZ_COLORS.muted}
            >
              {choice.text}
            </Text>
          </Touchable>
        );
      })}
    </View>
  );
}

/**
 * With `flex: 1` the segments share the width equally, however long their texts are.
 */
const styles = StyleSheet.create({
  track: {
    flexDirection: 'row',
    gap: 4,
    padding: 4,
    borderRadius: config.radius.medium,
    backgroundColor: ZEZ_COLORS.softPurple,
  },
  segment: {
    flex: 1,
    minHeight: 44,
    justifyContent: 'center',
    paddingHorizontal: 8,
    borderRadius: config.radius.small,
  },
  selected: { backgroundColor: ZEZ_COLORS.card, ...config.shadow.soft },
});
