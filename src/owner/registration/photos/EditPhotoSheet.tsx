/*
 * Shows the sheet in which one photo is edited. The outer component is the frame, and the inner
 * one holds what is typed. Saving hands over the entry as it was opened, the values and the
 * function that closes the sheet, so it is up to the receiver of onSave when to close.
 */
import { useText } from '@/i18n/LocaleProvider';
import { useKeptState } from '@/kit/keptState';

import { EditSheet } from '../EditSheet';
import { addressOf, wordsOf, type OnEdit, type PhotoEntry } from './photoEntries';
import { PhotoFields } from './PhotoFields';
import type { PhotoListName } from './photoLists';

interface Props {
  name: PhotoListName;
  entry: PhotoEntry;
  open: boolean;
  onClose: () => void;
  onSave: OnEdit;
  busy: boolean;
  progress?: string;
}

/** Changes a photo or its words. Each opening begins with what the photo is. */
export function EditPhotoSheet({ open, onClose, ...form }: Props) {
  const text = useText();
  return (
    <EditSheet
      open={open}
      onClose={onClose}
      title={text(`registerBusinessForm.${form.name}.item.editTitle`)}
    >
      <EditForm {...form} onClose={onClose} />
    </EditSheet>
  );
}

function EditForm({ name, entry, onClose, onSave, busy, progress }: Omit<Props, 'open'>) {
  // Kept apart from the entry prop, which may be another object by the time of saving. The
  // picture's address below still follows the prop.
  const [opened] = useKeptState('opened', entry);
  const [values, setValues] = useKeptState('photo', () => wordsOf(opened));
  return (
    <EditSheet.Body
      onClose={onClose}
      onSave={() => onSave(opened, values, onClose)}
      busy={busy}
      progress={progress}
    >
      <PhotoFields
        name={name}
        values={values}
        onChange={(changes) => setValues((earlier) => ({ ...earlier, ...changes }))}
        stored={addressOf(entry)}
        disabled={busy}
      />
    </EditSheet.Body>
  );
}
