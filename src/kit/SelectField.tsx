import { StyleSheet, View } from 'react-native';

import { FIELD_HEIGHT, FieldCaption, FieldNote } from './Field';
import { Icon } from './Icon';
import { Text } from './Text';
import { config, ZEZ_COLORS } from './theme';
import { Touchable } from './Touchable';

interface Props {
  label?: string;
  /** Without a label, it stays above the value as a caption. */
  placeholder: string;
  /** What was chosen. */
  value?: string;
  /** Stands in the place of the value for a while. */
  notice?: string;
  /** Whether the list is open. */
  open: boolean;
  onPress: () => void;
  disabled?: boolean;
  error?: string;
}

/** The field of a form that opens a list to choose from, such as a `ChoiceSheet`. */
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
  const shown = notice || value || placeholder;
  return (
    <View style={{ gap: 6 }}>
      {label ? <Text preset="label">{label}</Text> : null}
      <Touchable
        // Without a label, its own words say it.
        label={label && `${label}: ${shown}`}
        aria-expanded={open}
        disabled={disabled}
        onPress={onPress}
        style={[styles.field, disabled && styles.locked, !!error && styles.wrong]}
      >
        <View style={styles.room}>
          {!label && value ? <FieldCaption text={placeholder} /> : null}
          <Text
            anyLanguage
            // A placeholder can be a whole sentence, which small phones would cut.
            numberOfLines={value || notice ? 1 : 2}
            size={value || notice ? 15 : 13}
            color={value ? config.colors.fieldText : config.colors.placeholder}
            style={!label && value ? styles.belowCaption : undefined}
          >
            {shown}
          </Text>
        </View>
        <Icon icon="solar:alt-arrow-down-linear" width={18} color={config.colors.placeholder} />
      </Touchable>
      <FieldNote error={error} />
    </View>
  );
}

const styles = StyleSheet.create({
  field: {
    minHeight: FIELD_HEIGHT,
    ...config.row,
    gap: 8,
    paddingHorizontal: 14,
    borderWidth: 1,
    borderRadius: config.radius.small,
    borderColor: config.colors.fieldBorder,
    backgroundColor: ZEZ_COLORS.card,
  },
  room: { flex: 1, alignSelf: 'stretch', justifyContent: 'center' },
  belowCaption: { paddingTop: 16 },
  locked: { backgroundColor: config.colors.fieldDisabled },
  wrong: { borderColor: ZEZ_COLORS.danger },
});
