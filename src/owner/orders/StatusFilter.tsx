import { useState } from 'react';

import { useText } from '@/i18n/LocaleProvider';
import { ChoiceSheet } from '@/kit/ChoiceSheet';
import { SelectField } from '@/kit/SelectField';

import { ORDER_STATUS_FILTERS } from './orderStates';

const ALL = 'all';

interface Props {
  /** Nothing for orders in any state. */
  status?: string;
  onSelect: (status?: string) => void;
}

/** Narrows a list of orders to those in one state. */
export function StatusFilter({ status = ALL, onSelect }: Props) {
  const text = useText();
  const [open, setOpen] = useState(false);
  const choices = [
    { value: ALL, label: text('menuOrders.allStatuses') },
    ...ORDER_STATUS_FILTERS.map((filter) => ({ value: filter.status, label: text(filter.label) })),
  ];
  return (
    <>
      <SelectField
        placeholder={text('menuOrders.status')}
        value={choices.find(({ value }) => value === status)?.label}
        open={open}
        onPress={() => setOpen(true)}
      />
      <ChoiceSheet
        open={open}
        onClose={() => setOpen(false)}
        title={text('menuOrders.status')}
        choices={choices}
        selected={status}
        onSelect={(chosen) => onSelect(chosen === ALL ? undefined : chosen)}
      />
    </>
  );
}
