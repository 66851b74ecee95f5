import CustomSelect from '@/core/forms/CustomSelect';
import { useText } from '@/i18n/LocaleProvider';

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
  const options = [
    { value: ALL, label: text('menuOrders.allOrders') },
    ...ORDER_STATUS_FILTERS.map((filter) => ({ value: filter.status, label: text(filter.label) })),
  ];
  return (
    <CustomSelect
      placeholder={text('reviews.filterByStatus')}
      value={status}
      options={options}
      onSelect={(chosen) => onSelect(chosen === ALL ? undefined : chosen)}
      position="bottom"
    />
  );
}
