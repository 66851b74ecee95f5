/*
 * Joins a field that shows the chosen label with a sheet that lists the options. Only the sheet's
 * opening is kept here. The value belongs to the parent, which learns of a choice through
 * `onSelect` and has to pass the new value back before the field shows it.
 */
import { useState } from 'react';

import { useText } from '@/i18n/LocaleProvider';
import { ChoiceSheet } from '@/kit/ChoiceSheet';
import { SelectField } from '@/kit/SelectField';

export interface SelectOption {
  value: number | string;
  label: string;
}

interface Props {
  label?: string;
  placeholder: string;
  /**
   * Compared as text, so 7 finds an option whose value is '7'. A value that no option has leaves
   * the field without a label.
   */
  value?: number | string;
  options: SelectOption[];
  onSelect: (value: number | string) => void;
  /**
   * Shows a notice and also blocks the field, so the sheet can't be opened on a list that is still
   * on its way.
   */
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
      <ChoiceSheet
        open={open}
        onClose={() => setOpen(false)}
        title={label ?? placeholder}
        position="center"
        choices={options}
        selected={value}
        onSelect={onSelect}
      />
    </>
  );
}
