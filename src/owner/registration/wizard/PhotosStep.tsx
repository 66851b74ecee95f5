import { askFirst } from '@/core/chrome/askFirst';
import { useText } from '@/i18n/LocaleProvider';
import { showToast } from '@/platform/toast';

import { buildForm, type FormPart } from '../buildForm';
import { useBusinessDraft } from '../drafts';
import {
  listParts,
  NO_PHOTO,
  readEntries,
  withNewPhoto,
  type NewPhoto,
  type OnEdit,
  type PhotoEntry,
} from '../photos/photoEntries';
import { PhotoList } from '../photos/PhotoList';
import { PHOTO_LISTS, type PhotoListName } from '../photos/photoLists';
import type { StepProps } from './step';
import { StepPage } from './StepPage';
import { useStepSave } from './useStepSave';

interface Props extends StepProps {
  name: PhotoListName;
  /** Goes in front of the list. */
  parts?: FormPart[];
  /** What the button says when it does more than lead on. */
  next?: string;
  /** Nothing was changed in the other steps, and it is a question whether this is meant. */
  isUntouched?: boolean;
  onSaved?: () => void;
}

type Sent = Partial<NewPhoto> & { entries: PhotoEntry[] };

/** Steps 6 and 7. */
export const WorkSamples = (step: StepProps) => <PhotosStep {...step} name="workSamples" />;
export const Gallery = (step: StepProps) => <PhotosStep {...step} name="gallery" />;

/** A step that collects photos. They go up together, once the owner moves on. */
export function PhotosStep({ name, parts = [], next, isUntouched, onSaved, ...step }: Props) {
  const text = useText();
  const { registration, top, prevStep } = step;
  const { step: number, list } = PHOTO_LISTS[name];
  const known = registration?.[list] ?? [];
  const stored = { ...NO_PHOTO, entries: readEntries(known) };
  const { values, changed, change, settle } = useBusinessDraft(registration?.id, name, stored);
  const { entries: listed, ...form } = values;
  // A new photo that the device has lost since an earlier run can't be sent.
  const entries = listed.filter(({ picked, stored: kept }) => picked || kept);
  const { save, sending } = useStepSave(step, {
    step: number,
    write: ({ entries: sent }: Sent) =>
      buildForm([['step', String(number)], ...parts, ...listParts(name, sent, known)]),
    failed: `registerBusinessForm.${name}.toastSaveError`,
    onSaved(sent) {
      settle(sent);
      onSaved?.();
    },
  });

  function addHandler() {
    change({ entries: withNewPhoto(entries, form), ...NO_PHOTO });
    // The list can be below the screen.
    showToast({ kind: 'success', title: text(`registerBusinessForm.${name}.toastAdded`) });
  }

  function saveHandler() {
    // A photo that was picked belongs to the list, whether or not its owner has pressed "Add".
    const sent = { ...(form.photo && NO_PHOTO), entries: withNewPhoto(entries, form) };
    if (!sent.entries.length) {
      const title = text(`registerBusinessForm.${name}.toastValidationError`);
      return showToast({ kind: 'error', title, duration: 3000 });
    }
    change(sent);
    save(sent);
  }

  const askHandler = () =>
    askFirst(text, {
      title: text('registerBusinessForm.docs.untouched'),
      question: text('registerBusinessForm.docs.untouchedHint'),
      action: text('registerBusinessForm.buttons.sendAgain'),
      onYes: saveHandler,
    });

  const replace = (entry: PhotoEntry, changed: PhotoEntry[]) =>
    change({ entries: entries.flatMap((one) => (one.key === entry.key ? changed : one)) });

  const edit: OnEdit = (entry, { title, des, photo }, close) => {
    replace(entry, [{ ...entry, title, des, picked: photo ?? entry.picked }]);
    close();
  };

  return (
    <StepPage
      top={top}
      {...sending}
      next={next}
      onBack={prevStep}
      onNext={isUntouched && !changed.length ? askHandler : saveHandler}
    >
      <PhotoList
        name={name}
        entries={entries}
        form={{ values: form, change }}
        add={{ onPress: addHandler, disabled: sending.busy }}
        onEdit={edit}
        onDelete={(entry) => replace(entry, [])}
      />
    </StepPage>
  );
}
