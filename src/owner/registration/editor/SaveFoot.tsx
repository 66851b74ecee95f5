import { useText } from '@/i18n/LocaleProvider';
import { Button } from '@/kit/Button';

interface Props {
  onSave: () => void;
  busy: boolean;
  progress?: string;
}

/** The button under a tab that is saved as a whole. */
export function SaveFoot({ onSave, busy, progress }: Props) {
  const text = useText();
  return (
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
  );
}
