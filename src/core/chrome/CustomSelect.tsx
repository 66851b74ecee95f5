import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { useText } from '@/i18n/LocaleProvider';
import { FieldNote } from '@/kit/Field';
import { Icon } from '@/kit/Icon';
import { Sheet } from '@/kit/Sheet';
import { Text } from '@/kit/Text';
import { config, ZEZ_COLORS } from '@/kit/theme';
import { Touchable } from '@/kit/Touchable';

export interface SelectOption {
  value: number | string;
  label: string;
}

interface Props {
  label?: string;
  placeholder: string;
  value?: number | string;
  options: SelectOption[];
  onSelect: (value: number | string) => void;
  loading?: boolean;
  disabled?: boolean;
  error?: string;
}

/** A form field whose value is chosen from a list. */
export default function CustomSelect({
  label,
  placeholder,
  value,
  options,
  onSelect,
  loading,
  disabled,
  error,
}: Props) {
  const text = useText();
  const [open, setOpen] = useState(false);
  const locked = !!(disabled || loading);
  // The server sends some ids as numbers here and as texts there.
  const selected = options.find((option) => String(option.value) === String(value));

  const shown = loading ? text('common.loading') : (selected?.label ?? placeholder);

  return (
    <View style={{ gap: 6 }}>
      {label ? <Text preset="label">{label}</Text> : null}
      <Touchable
        label={[label, shown].filter(Boolean).join(': ')}
        aria-expanded={open}
        disabled={locked}
        onPress={() => setOpen(true)}
        style={[styles.field, locked && styles.locked, !!error && styles.wrong]}
      >
        <Text
          numberOfLines={1}
          size={selected || loading ? 15 : 13}
          color={selected ? config.colors.fieldText : config.colors.placeholder}
          style={{ flex: 1 }}
        >
          {shown}
        </Text>
        <Icon icon="solar:alt-arrow-down-linear" width={18} color={config.colors.placeholder} />
      </Touchable>
      <FieldNote error={error} />

      <Sheet
        open={open}
        onClose={() => setOpen(false)}
        label={label ?? placeholder}
        maxHeight={400}
      >
        <ScrollView role="radiogroup">
          {options.map((option) => (
            <Touchable
              key={option.value}
              onPress={() => {
                onSelect(option.value);
                setOpen(false);
              }}
              role="radio"
              aria-checked={option === selected}
              style={[styles.option, option === selected && styles.selected]}
            >
              <Text weight={option === selected ? 'semiBold' : 'regular'}>{option.label}</Text>
            </Touchable>
          ))}
        </ScrollView>
      </Sheet>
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
  option: {
    minHeight: 48,
    justifyContent: 'center',
    paddingHorizontal: 20,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: config.colors.fieldBorder,
  },
  selected: { backgroundColor: config.colors.fieldDisabled },
});
