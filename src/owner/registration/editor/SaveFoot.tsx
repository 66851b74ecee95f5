import { UnsavedNote } from '@/core/forms/UnsavedNote';
import { useText } from '@/i18n/LocaleProvider';
import { Button } from '@/kit/Button';

import type { TabProps } from './tab';

interface Props extends Pick<TabProps, 'outdated'> {
  onSave: () => void;
  busy: boolean;
  progress?: string;
  /** What the form calls the fields that aren't saved. */
  changed: string[];
  onDrop: () => void;
}

/** The button under a tab that is saved as a whole. */
export function SaveFoot({ onSave, busy, progress, changed, onDrop, outdated }: Props) {
  const text = useText();
  return (
    <>
      {busy || outdated ? null : <UnsavedNote changed={changed} onDrop={onDrop} />}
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
  );
}
