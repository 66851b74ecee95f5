/*
 * Draws a form field that looks like an input but is one pressable box, with its label above and
 * its error below. It neither keeps the choice nor opens the list itself: the parent passes
 * `value` and `open` in and reacts to `onPress`. The same text is shown and read out, so "City"
 * with "Erbil" chosen is announced as "City: Erbil".
 */
import { StyleSheet, View } from 'react-native';

import { FieldNote } from '@/kit/Field';
import { Icon } from '@/kit/Icon';
import { Text } from '@/kit/Text';
import { config, ZEZ_COLORS } from '@/kit/theme';
import { Touchable } from '@/kit/Touchable';

interface Props {
  label?: string;
  placeholder: string;
  /** What was chosen. */
  value?: string;
  /** Stands in the place of the value for a while. */
  notice?: string;
  open: boolean;
  onPress: () => void;
  disabled?: boolean;
  error?: string;
}

/** The field of a form that opens a list to choose from. */
export function SelectField({
  label,
  placeholder,
  value,
  notice,
  open,
  onPress,
  disabled,
  error,
}: Props) {
  // With `||`, an empty notice or value falls through to the placeholder, which `??` would not do.
  // A notice gets the size of a value but, as long as there is no value, the colour of the
  // placeholder.
  const shown = notice || value || placeholder;
  return (
    <View style={{ gap: 6 }}>
      {label ? <Text preset="label">{label}</Text> : null}
      <Touchable
        label={[label, shown].filter(Boolean).join(': ')}
        aria-expanded={open}
        disabled={disabled}
        onPress={onPress}
        style={[styles.field, disabled && styles.locked, !!error && styles.wrong]}
      >
        <Text
          anyLanguage
          numberOfLines={1}
          size={value || notice ? 15 : 13}
          color={value ? config.colors.fieldText : config.colors.placeholder}
          style={{ flex: 1 }}
        >
          {shown}
        </Text>
        <Icon icon="solar:alt-arrow-down-linear" width={18} color={config.colors.placeholder} />
      </Touchable>
      <FieldNote error={error} />
    </View>
  );
}

const styles = StyleSheet.create({
  field: {
    height: 48,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 14,
    borderWidth: 1,
    borderRadius: config.radius.small,
    borderColor: config.colors.fieldBorder,
    backgroundColor: ZEZ_COLORS.card,
  },
  locked: { backgroundColor: config.colors.fieldDisabled },
  wrong: { borderColor: ZEZ_COLORS.danger },
});
