/*
 * Renders the inputs of a photo: its title, a longer text where the list is described, and the
 * picture. No values are kept here, so the parent has to hold them. A stored address marks a photo
 * that is being changed, and then the picture's label has no star.
 */
import { PhotoField } from '@/core/forms/PhotoField';
import { useText } from '@/i18n/LocaleProvider';
import { Field } from '@/kit/Field';

import { useFieldChain } from '../useFieldChain';
import type { NewPhoto } from './photoEntries';
import { PHOTO_LISTS, type PhotoListName } from './photoLists';

interface Props {
  name: PhotoListName;
  values: NewPhoto;
  /**
   * Gets only what changed, such as the title alone, so the receiver must merge it into the
   * earlier values.
   */
  onChange: (changes: Partial<NewPhoto>) => void;
  /** What the server has, for a photo that is changed. */
  stored?: string;
  error?: string;
  disabled?: boolean;
}

/** A photo with its words. */
export function PhotoFields({ name, values, onChange, stored, error, disabled }: Props) {
  const text = useText();
  // The hook runs for each list, since hooks can't be called conditionally. Where there is no
  // second field, the title leaves the chain out and shows a done key.
  const chain = useFieldChain(['title', 'des']);
  // This photo is the beginning of the dictionary keys; the picked picture is in values.photo.
  const { described, photo } = PHOTO_LISTS[name];
  return (
    <>
      <Field
        {...(described ? chain('title') : { returnKeyType: 'done' })}
        label={text(`registerBusinessForm.${name}.fields.title.label`)}
        placeholder={text(`registerBusinessForm.${name}.fields.title.placeholder`)}
        value={values.title}
        onChangeText={(title) => onChange({ title })}
      />
      {described ? (
        <Field
          {...chain('des')}
          label={text('registerBusinessForm.workSamples.fields.description.label')}
          placeholder={text('registerBusinessForm.workSamples.fields.description.placeholder')}
          value={values.des}
          onChangeText={(des) => onChange({ des })}
          multiline
          numberOfLines={3}
          submitBehavior="newline"
          returnKeyType="default"
        />
      ) : null}
      <PhotoField
        label={stored ? text(`${photo}.label`) : `${text(`${photo}.label`)} *`}
        cta={text(`${photo}.cta`)}
        hint={text(`${photo}.hint`)}
        changeHint={text(`${photo}.editHint`)}
        photo={values.photo}
        stored={stored ? { uri: stored, name: values.title } : null}
        onPick={(picked) => onChange({ photo: picked })}
        error={error}
        disabled={disabled}
      />
    </>
  );
}
