import { useImperativeHandle, useState, type Ref } from 'react';

import { useText } from '@/i18n/LocaleProvider';
import { ChoiceSheet, type Choice } from '@/kit/ChoiceSheet';
import { SelectField } from '@/kit/SelectField';

interface Props<Value> {
  /** Its `focus` opens the list, as the keyboard's key for the next field does. */
  ref?: Ref<Focusable>;
  label?: string;
  placeholder: string;
  value?: Value;
  options: readonly Choice<Value>[];
  onSelect: (value: Value) => void;
  /** The options are on their way. */
  loading?: boolean;
  /** Asks for options that didn't come. */
  onRetry?: () => void;
  disabled?: boolean;
  error?: string;
  /** Where the list opens. Long ones have more room at the foot of the screen. */
  position?: 'center' | 'bottom';
}

export interface Focusable {
  focus: () => void;
}

/** A form field whose value is chosen from a list. */
export default function CustomSelect<Value extends number | string>({
  ref,
  label,
  placeholder,
  value,
  options,
  onSelect,
  loading,
  onRetry,
  disabled,
  error,
  position = 'center',
}: Props<Value>) {
  const text = useText();
  const [open, setOpen] = useState(false);
  useImperativeHandle(ref, () => ({ focus: () => setOpen(true) }), []);
  // The server sends some ids as numbers here and as texts there.
  const selected = options.find((option) => String(option.value) === String(value));
  const isWaiting = loading && !options.length;
  return (
    <>
      <SelectField
        label={label}
        placeholder={placeholder}
        value={selected?.label}
        notice={isWaiting ? text('common.loading') : undefined}
        open={open}
        onPress={() => {
          if (!options.length) onRetry?.();
          setOpen(true);
        }}
        disabled={disabled || isWaiting}
        error={error}
      />
      <ChoiceSheet
        open={open}
        onClose={() => setOpen(false)}
        title={label ?? placeholder}
        position={position}
        choices={options}
        selected={value}
        onSelect={onSelect}
        loading={loading}
        onRetry={onRetry}
      />
    </>
  );
}
