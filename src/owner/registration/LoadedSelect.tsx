/*
 * Joins a pressable field to a sheet of choices. The parent owns the chosen value and the
 * fetching; only whether the sheet is open is kept here. The field shows the label of the choice
 * that matches the value, and stays on its placeholder while no choice does.
 */
import { useState } from 'react';

import { useText } from '@/i18n/LocaleProvider';
import { ChoiceSheet, type Choice } from '@/kit/ChoiceSheet';
import { SelectField } from '@/kit/SelectField';

interface Props {
  label: string;
  placeholder: string;
  choices: Choice<string>[];
  value: string;
  onSelect: (id: string) => void;
  error?: string;
  disabled?: boolean;
  isFetching: boolean;
  refetch: () => unknown;
}

/** A field to choose from what the server offers. Where that didn't come, it can be asked for again. */
export function LoadedSelect({
  label,
  placeholder,
  choices,
  value,
  onSelect,
  error,
  disabled,
  isFetching,
  refetch,
}: Props) {
  const text = useText();
  const [open, setOpen] = useState(false);
  return (
    <>
      <SelectField
        label={label}
        placeholder={placeholder}
        value={choices.find((choice) => choice.value === value)?.label}
        notice={isFetching && !choices.length ? text('common.loading') : undefined}
        open={open}
        onPress={() => {
          // An empty list is asked for again on opening, so after a failed load the press itself
          // retries. With choices at hand, opening sends no request.
          if (!choices.length) refetch();
          setOpen(true);
        }}
        disabled={disabled}
        error={error}
      />
      <ChoiceSheet
        open={open}
        onClose={() => setOpen(false)}
        title={label}
        choices={choices}
        selected={value}
        onSelect={onSelect}
        loading={isFetching}
        onRetry={() => void refetch()}
      />
    </>
  );
}
