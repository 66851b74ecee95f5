import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import { useText } from '@/i18n/LocaleProvider';
import { Sheet } from '@/kit/Sheet';
import { Text } from '@/kit/Text';
import { config } from '@/kit/theme';
import { Touchable } from '@/kit/Touchable';

import { SelectField } from './SelectField';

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
  // The server sends some ids as numbers here and as texts there.
  const selected = options.find((option) => String(option.value) === String(value));

  return (
    <>
      <SelectField
        label={label}
        placeholder={placeholder}
        value={selected?.label}
        notice={loading ? text('common.loading') : undefined}
        open={open}
        onPress={() => setOpen(true)}
        disabled={disabled || loading}
        error={error}
      />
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
    </>
  );
}

const styles = StyleSheet.create({
  option: {
    minHeight: 48,
    justifyContent: 'center',
    paddingHorizontal: 20,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: config.colors.fieldBorder,
  },
  selected: { backgroundColor: config.colors.fieldDisabled },
});
