/*
 * Draws a labelled line with a track and knob, and makes the whole line one pressable switch. It
 * keeps no state: a press hands the opposite of `on` to `onChange`, and the knob moves once the
 * caller passes the new value back.
 */
import { StyleSheet, View } from 'react-native';

import { Icon } from './Icon';
import { Text } from './Text';
import { ZEZ_COLORS } from './theme';
import { Touchable } from './Touchable';

interface Props {
  text: string;
  icon?: string;
  on: boolean;
  /**
   * Gets the state that is wanted, not the present one.
   */
  onChange: (on: boolean) => void;
  disabled?: boolean;
}

/** A line that says what is on or off, and turns it over wherever it is pressed. */
export function Switch({ text, icon, on, onChange, disabled }: Props) {
  return (
    <Touchable
      role="switch"
      aria-checked={on}
      disabled={disabled}
      onPress={() => onChange(!on)}
      style={[styles.row, disabled && styles.disabled]}
    >
      {icon ? <Icon icon={icon} width={20} color={ZEZ_COLORS.purple} /> : null}
      <Text size={14} weight="medium" style={{ flex: 1 }}>
        {text}
      </Text>
      <View style={[styles.track, on && styles.on]}>
        <View style={styles.knob} />
      </View>
    </Touchable>
  );
}

/**
 * The padding leaves 44 of the track's 48, so the knob of 24 travels 20. It moves by alignment,
 * which follows the reading direction without any offsets.
 */
const styles = StyleSheet.create({
  row: { minHeight: 48, flexDirection: 'row', alignItems: 'center', gap: 12 },
  disabled: { opacity: 0.5 },
  track: {
    width: 48,
    height: 28,
    padding: 2,
    alignItems: 'flex-start',
    borderRadius: 14,
    backgroundColor: '#8A8399',
  },
  on: { alignItems: 'flex-end', backgroundColor: ZEZ_COLORS.purple },
  knob: { width: 24, height: 24, borderRadius: 12, backgroundColor: ZEZ_COLORS.card },
});
