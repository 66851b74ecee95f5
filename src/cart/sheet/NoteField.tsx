import { useStore, type StoreApi } from 'zustand';

import { useText } from '@/i18n/LocaleProvider';
import { Field } from '@/kit/Field';

/** What the business should know. Only its field follows what is typed, not the long cart. */
export type OrderNote = StoreApi<string>;

export function NoteField({ note }: { note: OrderNote }) {
  const text = useText();
  const placeholder = text('menuPage.notesPlaceholder');
  return (
    <Field
      multiline
      numberOfLines={3}
      placeholder={placeholder}
      accessibilityLabel={placeholder}
      value={useStore(note)}
      onChangeText={(typed) => note.setState(typed)}
    />
  );
}
