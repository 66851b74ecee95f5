/*
 * Shows the cards of a list together with the form for another photo. A press on add is first
 * checked for a picture here, and only then reaches the parent. The typed values belong to the
 * parent too; this component remembers only that a picture was missing.
 */
import { useState, type ComponentProps } from 'react';

import { useText } from '@/i18n/LocaleProvider';
import { useArePhotosComing } from '@/platform/comingPhotos';

import { GrowingList } from '../GrowingList';
import { PhotoCard } from './PhotoCard';
import type { NewPhoto, OnEdit, PhotoEntry, Sending } from './photoEntries';
import { PhotoFields } from './PhotoFields';
import { PHOTO_LISTS, type PhotoListName } from './photoLists';

interface Props {
  name: PhotoListName;
  entries: PhotoEntry[];
  /** What is filled in for another photo. */
  form: { values: NewPhoto; change: (changes: Partial<NewPhoto>) => void };
  add: ComponentProps<typeof GrowingList>['add'];
  onEdit: OnEdit;
  onDelete: (entry: PhotoEntry) => void;
  sending?: Sending;
}

/** A list of photos below the form that adds to it. */
export function PhotoList({ name, entries, form, add, onDelete, ...card }: Props) {
  const text = useText();
  // Blocks adding while it is true, on top of the parent's own reason to disable it.
  const isPhotoComing = useArePhotosComing();
  const [isMissing, setMissing] = useState(false);
  const { photo } = form.values;

  // Each press sets the flag anew, also back to false. If it stayed true, a form that is emptied
  // after adding would show the error at once, as its photo is null again.
  function addHandler() {
    setMissing(!photo);
    if (photo) add.onPress();
  }

  return (
    <GrowingList
      name={name}
      icon="solar:gallery-linear"
      add={{ ...add, onPress: addHandler, disabled: add.disabled || isPhotoComing }}
      entries={entries.map((entry) => (
        <PhotoCard
          key={entry.key}
          name={name}
          entry={entry}
          onDelete={() => onDelete(entry)}
          {...card}
        />
      ))}
    >
      <PhotoFields
        name={name}
        values={form.values}
        onChange={form.change}
        error={isMissing && !photo ? text(`${PHOTO_LISTS[name].photo}.errors.required`) : undefined}
      />
    </GrowingList>
  );
}
