import { useState } from 'react';

import { useText } from '@/i18n/LocaleProvider';
import { Button } from '@/kit/Button';
import { useArePhotosComing } from '@/platform/comingPhotos';
import { showToast } from '@/platform/toast';

import { FormPage } from '../FormPage';
import {
  NO_PHOTO,
  readEntries,
  wordsOf,
  type NewPhoto,
  type OnEdit,
  type PhotoEntry,
} from '../photos/photoEntries';
import { PhotoFields } from '../photos/PhotoFields';
import { PhotoList } from '../photos/PhotoList';
import { PHOTO_LISTS } from '../photos/photoLists';
import { useUpload } from '../useUpload';
import { refusedPhoto, PHOTO_REQUESTS, photoForm, type EditedList } from './photoRequests';
import { findStored, sendJoined } from './sendJoined';
import type { TabProps } from './tab';
import { useChange } from './useChange';
import { useNewRow } from './useNewRow';

interface Props extends TabProps {
  name: EditedList;
}

/** A list of photos whose every change reaches the server at once. */
export function PhotosTab({ name, business, top, reload }: Props) {
  const text = useText();
  const { list, photo: photoTexts } = PHOTO_LISTS[name];
  const { add, edit, remove } = PHOTO_REQUESTS[name];
  const form = useNewRow<NewPhoto, typeof list>(business, {
    form: `another ${name}`,
    empty: NO_PHOTO,
    list,
    isIt: ({ title }, sent) => title === sent.title.trim(),
  });
  const [error, setError] = useState<string>();
  const isPhotoComing = useArePhotosComing();
  const change = useChange(reload);
  const { run, busy, progress } = useUpload(business.id, `new ${name}`);

  function addHandler(told: 'toastAdded' | 'toastDone' = 'toastAdded') {
    const { values } = form;
    if (!values.photo) return setError(text(`${photoTexts}.errors.required`));
    const trimmed = { ...values, title: values.title.trim(), des: values.des.trim() };
    const body = photoForm(name, ['business_id', String(business.id)], trimmed);
    void run(async (onProgress) => {
      const added = await change(async (by) => add(by, body, await form.find(values), onProgress), {
        done: `registerBusinessForm.${name}.${told}`,
        failed: (failure) =>
          refusedPhoto(text, name, text(`registerBusinessForm.${name}.toastAddError`), failure),
      });
      if (added) form.settle(values);
    });
  }

  const editHandler: OnEdit = async (opened, typed, onProgress) => {
    const id = opened.stored?.id;
    const request = sendJoined(business.id, {
      text,
      versions: (now) => ({
        opened: wordsOf(opened),
        typed,
        now: wordsOf(findStored(now[list], id)),
      }),
      nameOf: ([field]) =>
        text(
          field === 'des'
            ? 'registerBusinessForm.workSamples.fields.description.label'
            : `registerBusinessForm.${name}.fields.title.label`,
        ),
      send: (by, joined) => edit(by, photoForm(name, ['id', String(id)], joined), onProgress),
    });
    const edited = await change(request, {
      done: `registerBusinessForm.${name}.toastEdited`,
      failed: `registerBusinessForm.${name}.toastEditError`,
    });
    return !!edited;
  };

  const deleteHandler = ({ stored }: PhotoEntry) =>
    change((by) => remove(by, { id: stored?.id }), {
      done: `registerBusinessForm.${name}.toastDeleted`,
      failed: `registerBusinessForm.${name}.toastDeleteError`,
    });

  /** A photo that was picked belongs to the list, whether or not its owner has pressed "Add". */
  const done = () =>
    form.values.photo
      ? addHandler('toastDone')
      : showToast({ kind: 'success', title: text(`registerBusinessForm.${name}.toastDone`) });

  return (
    <FormPage
      top={top}
      foot={
        <Button
          icon="solar:check-circle-linear"
          text={text('common.done')}
          onPress={done}
          busy={busy}
        />
      }
    >
      <PhotoList
        name={name}
        entries={readEntries(business[list])}
        onEdit={editHandler}
        onDelete={deleteHandler}
      >
        <PhotoFields
          name={name}
          values={form.values}
          onChange={(changes) => {
            form.change(changes);
            if (changes.photo) setError(undefined);
          }}
          error={error}
        />
        <Button
          kind="soft"
          icon="solar:add-circle-bold-duotone"
          text={
            busy ? (progress ?? text('common.saving')) : text('registerBusinessForm.buttons.add')
          }
          onPress={() => addHandler()}
          busy={busy}
          disabled={isPhotoComing || form.isAdded}
        />
      </PhotoList>
    </FormPage>
  );
}
