/*
 * Puts the content of a tab into a `FormPage` whose foot holds the save button and, above it, the
 * note on unsaved fields. The tab keeps the state and does the saving; this only shows it.
 */
import type { ComponentProps } from 'react';

import { UnsavedNote } from '@/core/forms/UnsavedNote';
import { useText } from '@/i18n/LocaleProvider';
import { Button } from '@/kit/Button';

import { FormPage } from '../FormPage';
import type { TabProps } from './tab';

/**
 * `foot` is left out because it is built here; the other props of `FormPage`, `children` included,
 * pass through `page`.
 */
interface Props extends Omit<ComponentProps<typeof FormPage>, 'foot'>, Pick<TabProps, 'outdated'> {
  onSave: () => void;
  busy: boolean;
  /**
   * Shown on the button only while `busy`; without it the button shows the common text for saving.
   */
  progress?: string;
  /** What the form calls the fields that aren't saved. */
  changed: string[];
  drop: () => void;
}

/** A tab that is saved as a whole. */
export function SavePage({ onSave, busy, progress, changed, drop, outdated, ...page }: Props) {
  const text = useText();
  return (
    <FormPage
      {...page}
      foot={
        <>
          {busy || outdated ? null : <UnsavedNote changed={changed} onDrop={drop} />}
          <Button
            icon="solar:diskette-linear"
            text={
              busy
                ? (progress ?? text('common.saving'))
                : text('businessManagement.editForm.common.saveChanges')
            }
            onPress={onSave}
            busy={busy}
          />
        </>
      }
    />
  );
}
