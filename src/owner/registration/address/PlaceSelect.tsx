/*
 * Pairs a field with a sheet of choices, with the label and the placeholder looked up by `name`.
 * The chosen id and the list belong to the parent; this component keeps only whether the sheet is
 * open. The loading notice appears in the field just while there is nothing to choose from,
 * whereas the sheet is told of each fetch.
 */
import { useState } from 'react';

import { useText } from '@/i18n/LocaleProvider';
import { ChoiceSheet, type Choice } from '@/kit/ChoiceSheet';
import { SelectField } from '@/kit/SelectField';

interface Props {
  name: 'province' | 'city';
  choices: Choice<string>[];
  value: string;
  onSelect: (id: string) => void;
  error?: string;
  disabled?: boolean;
  isFetching: boolean;
  refetch: () => void;
}

/** The province or the city of a business. The list can be asked for again where it didn't come. */
export function PlaceSelect({
  name,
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
  const label = text(`registerBusinessForm.address.fields.${name}.label`);
  return (
    <>
      <SelectField
        label={label}
        placeholder={text(`registerBusinessForm.address.fields.${name}.placeholder`)}
        value={choices.find((choice) => choice.value === value)?.label}
        notice={isFetching && !choices.length ? text('common.loading') : undefined}
        open={open}
        onPress={() => {
          // Opening asks for the list only where it is empty. The sheet opens at once and shows
          // the progress of that request.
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
        onRetry={refetch}
      />
    </>
  );
}
