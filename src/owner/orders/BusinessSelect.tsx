/*
 * Shows the selected business in a field and opens a sheet with the others to switch to. The
 * choice itself belongs to the parent, which passes it in and hears of a new one; just whether the
 * sheet is open is kept here. Names and waiting counts are worked out in the same way for the
 * field and the sheet.
 */
import { useState } from 'react';

import type { Id } from '@/core/records/serverRecord';
import { useLocale, useText } from '@/i18n/LocaleProvider';
import { badgeText } from '@/kit/Badge';
import { ChoiceSheet } from '@/kit/ChoiceSheet';
import { SelectField } from '@/kit/SelectField';

import type { OwnBusiness } from '../ownBusiness';

interface Props {
  businesses: readonly OwnBusiness[];
  selected: OwnBusiness;
  /** How many orders wait, by the business's id. */
  waiting: ReadonlyMap<string, number>;
  onSelect: (id: Id) => void;
}

/** Which of an owner's businesses the list is about. */
export function BusinessSelect({ businesses, selected, waiting, onSelect }: Props) {
  const text = useText();
  const { locale } = useLocale();
  const [open, setOpen] = useState(false);
  // An empty name in the current language falls back as well, not just a missing one.
  const nameOf = ({ name }: OwnBusiness) => name[locale] || text('menuOrders.unnamedBusiness');
  // The map's keys are strings, so the id is converted first; a number would find nothing. A
  // business that isn't in the map has 0, and then no count is shown.
  const countOf = ({ id }: OwnBusiness) => waiting.get(String(id)) ?? 0;
  // A business without an id is left out of the choices, as there would be nothing to select it
  // by.
  return (
    <>
      <SelectField
        placeholder={text('dashboard.yourCenters')}
        value={[nameOf(selected), countOf(selected) && badgeText(countOf(selected), 99)]
          .filter(Boolean)
          .join(' · ')}
        open={open}
        onPress={() => setOpen(true)}
      />
      <ChoiceSheet
        open={open}
        onClose={() => setOpen(false)}
        title={text('dashboard.yourCenters')}
        choices={businesses.flatMap((business) =>
          business.id
            ? {
                value: business.id,
                label: nameOf(business),
                detail: countOf(business) ? badgeText(countOf(business), 99) : undefined,
              }
            : [],
        )}
        selected={selected.id}
        onSelect={onSelect}
      />
    </>
  );
}
