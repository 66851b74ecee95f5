/*
 * A field that shows the chosen services by name and opens a sheet with a checkbox for each
 * choice. The parent owns the choice: a tap on a checkbox goes through `toggleService` to
 * `onChange`, and the new `chosen` comes back as a prop. The only state kept here is whether the
 * sheet is open. The confirm button therefore just closes the sheet, and closing it in another way
 * doesn't undo what was ticked.
 */
import { useState, type ReactNode } from 'react';

import { useText } from '@/i18n/LocaleProvider';
import { Button } from '@/kit/Button';
import { Checkbox } from '@/kit/Checkbox';
import type { Choice } from '@/kit/ChoiceSheet';
import { Foot } from '@/kit/Foot';
import { ScrollView } from '@/kit/scrolling';
import { SelectField } from '@/kit/SelectField';
import { Sheet } from '@/kit/Sheet';
import { Spinner } from '@/kit/Spinner';

interface Props {
  choices: Choice<string>[];
  /** Ids, in the order in which they were chosen. */
  chosen: string[];
  /**
   * Gets the whole new list, not the one id that was tapped.
   */
  onChange: (chosen: string[]) => void;
  error?: string;
  /**
   * Matters only while `choices` is empty: then the field has a loading notice and the sheet a
   * spinner. Choices that are already there stay usable during a fetch.
   */
  isFetching: boolean;
  /** Stands in the place of the choices when there are none. */
  empty: ReactNode;
}

/** The services that somebody gives: one or several of the business's. */
export function ServicesSelect({ choices, chosen, onChange, error, isFetching, empty }: Props) {
  const text = useText();
  const [open, setOpen] = useState(false);
  const label = text('registerBusinessForm.employees.fields.services.label');
  // An id without a matching choice adds no name but stays in `chosen`: with ['3', '9'] and a
  // choice only for '3', the field shows one name. This is also the case until the choices have
  // loaded.
  const names = chosen.flatMap((id) => choices.find(({ value }) => value === id)?.label || []);

  // Builds a new array and leaves the prop as it is. With ['3', '5'], a tap on '3' gives ['5'],
  // and another gives ['5', '3'], so a service chosen again moves to the end.
  const toggleService = (id: string) =>
    onChange(chosen.includes(id) ? chosen.filter((one) => one !== id) : [...chosen, id]);

  return (
    <>
      <SelectField
        label={`${label} *`}
        placeholder={text('registerBusinessForm.employees.fields.services.placeholder')}
        value={names.join(', ')}
        notice={isFetching && !choices.length ? text('common.loading') : undefined}
        open={open}
        onPress={() => setOpen(true)}
        error={error}
      />
      <Sheet
        open={open}
        onClose={() => setOpen(false)}
        title={label}
        closeLabel={text('common.close')}
        position="bottom"
      >
        <ScrollView
          style={{ flexShrink: 1 }}
          contentContainerStyle={{ paddingHorizontal: 16, paddingBottom: 12 }}
        >
          {choices.map(({ value, label: name }) => (
            <Checkbox
              key={value}
              text={name}
              checked={chosen.includes(value)}
              onPress={() => toggleService(value)}
            />
          ))}
          {choices.length ? null : isFetching ? <Spinner /> : empty}
        </ScrollView>
        <Foot>
          <Button
            text={text('registerBusinessForm.buttons.confirm')}
            onPress={() => setOpen(false)}
          />
        </Foot>
      </Sheet>
    </>
  );
}
