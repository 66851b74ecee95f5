/*
 * Runs the two photo lists of a business, work samples and gallery, through one component that is
 * told by name which list, requests and texts to use. Adding, editing and deleting are three
 * separate changes, each with its own key, so that each reports its own outcome. A new photo is
 * held in a draft row until it is sent; an edit is merged with what the server has at that moment.
 * The list below gets the entries, the draft and the keys of photos that are being sent.
 */
import { changedFields } from '@/core/forms/changedFields';
import { useText } from '@/i18n/LocaleProvider';
import { Button } from '@/kit/Button';
import { showToast } from '@/platform/toast';

import { FormPage } from '../FormPage';
import {
  NO_PHOTO,
  readEntries,
  wordsOf,
  type NewPhoto,
  type PhotoEntry,
} from '../photos/photoEntries';
import { PhotoList } from '../photos/PhotoList';
import { PHOTO_LISTS } from '../photos/photoLists';
import { loadBusiness, findStored } from '../registrationApi';
import { refusedPhoto, PHOTO_REQUESTS, photoForm, type EditedList } from './photoRequests';
import type { TabProps } from './tab';
import { useBusinessChange } from './useBusinessChange';
import { useNewRow } from './useNewRow';

interface Props extends TabProps {
  name: EditedList;
}

/**
 * An edit carries the entry as it was when its sheet opened, since what the owner changed can be
 * told only by comparing the two.
 */
interface Edited {
  opened: PhotoEntry;
  typed: NewPhoto;
}

export const WorkSamples = (tab: TabProps) => <PhotosTab {...tab} name="workSamples" />;
export const Gallery = (tab: TabProps) => <PhotosTab {...tab} name="gallery" />;

/** A list of photos whose every change reaches the server at once. */
function PhotosTab({ name, business, top, reload }: Props) {
  const text = useText();
  const { list } = PHOTO_LISTS[name];
  // The requests and the stored list are looked up under the same name, so a further list needs an
  // entry in both tables.
  const { add, edit, remove } = PHOTO_REQUESTS[name];
  const form = useNewRow<NewPhoto, typeof list>(business, {
    form: `another ${name}`,
    empty: NO_PHOTO,
    list,
    // Titles are sent trimmed, so ' Door ' has to be trimmed again here to be found as 'Door'.
    isIt: ({ title }, sent) => title === sent.title.trim(),
  });
  const { run, busy, progress } = useBusinessChange({
    of: [business.id, `new ${name}`],
    // The body holds the trimmed words, while the search gets the row as typed and trims by
    // itself. As an argument, the search is finished before anything is uploaded.
    async send(by, typed: NewPhoto, onProgress) {
      const trimmed = { ...typed, title: typed.title.trim(), des: typed.des.trim() };
      // A new photo is sent under the id of its business, an edited one under its own id.
      const body = photoForm(name, ['business_id', String(business.id)], trimmed);
      await add(by, body, await form.find(typed), onProgress);
    },
    reload,
    done: `registerBusinessForm.${name}.toastAdded`,
    // A refused photo gets a text that depends on the failure, unlike the fixed texts of the other
    // two changes.
    failed: (failure) => refusedPhoto(text, name, failure),
    onDone: form.settle,
  });
  const edition = useBusinessChange({
    of: [business.id, `edited ${name}`],
    // Tells the photos apart under one shared key, so that a running edit can be traced to its
    // entry.
    part: ({ opened }: Edited) => opened.key,
    async send(by, { opened, typed }: Edited, onProgress) {
      const id = opened.stored?.id;
      const stored = findStored((await loadBusiness(business.id))[list], id);
      // The server's present words lie beneath and the owner's changes on top. If only the title
      // was changed here, from 'Door' to 'Gate', and the description meanwhile became 'Oak'
      // elsewhere, then 'Gate' and 'Oak' are sent. Spreading all of typed would bring the old
      // description back.
      const photo = { ...wordsOf(stored), ...changedFields(typed, wordsOf(opened)) };
      await edit(by, photoForm(name, ['id', String(id)], photo), onProgress);
    },
    reload,
    done: `registerBusinessForm.${name}.toastEdited`,
    failed: `registerBusinessForm.${name}.toastEditError`,
  });
  const removal = useBusinessChange({
    of: [business.id, `deleted ${name}`],
    // The same key as for edits, which lets both kinds be joined into one list of busy photos
    // below.
    part: ({ key }: PhotoEntry) => key,
    send: (by, { stored }: PhotoEntry) => remove(by, { id: stored?.id }),
    reload,
    done: `registerBusinessForm.${name}.toastDeleted`,
    failed: `registerBusinessForm.${name}.toastDeleteError`,
  });

  // Sends nothing: changes have their own requests, so this just tells the owner that the work is
  // done.
  const tellDone = () =>
    showToast({ kind: 'success', title: text(`registerBusinessForm.${name}.toastDone`) });

  // With a photo still in the row, "Done" sends it first and leaves the message to run; without
  // one the message comes at once. The busy keys join edits and deletions, but the progress comes
  // from edits, as a deletion uploads nothing.
  return (
    <FormPage
      top={top}
      foot={
        <Button
          icon="solar:check-circle-linear"
          text={text('common.done')}
          // A photo that was picked belongs to the list, whether or not its owner has pressed "Add".
          onPress={() => (form.values.photo ? run(form.values, tellDone) : tellDone())}
          busy={busy}
        />
      }
    >
      <PhotoList
        name={name}
        entries={readEntries(business[list])}
        form={form}
        add={{
          // Adds the same row as "Done" does, but without the closing message, as the owner may go
          // on adding.
          onPress: () => run(form.values),
          busy,
          text: busy ? (progress ?? text('common.saving')) : undefined,
          disabled: form.isAdded,
        }}
        onEdit={(opened, typed, close) => edition.run({ opened, typed }, close)}
        onDelete={(entry) => removal.run(entry)}
        sending={{
          keys: [...edition.running.map(({ opened }) => opened), ...removal.running].map(
            ({ key }) => key,
          ),
          progress: edition.progress,
        }}
      />
    </FormPage>
  );
}
