import { useText } from '@/i18n/LocaleProvider';
import { Button } from '@/kit/Button';
import { ButtonRow } from '@/kit/ButtonRow';

interface Props {
  /** Without it, this is the first step. */
  onBack?: () => void;
  onNext: () => void;
  busy: boolean;
  progress?: string;
}

/** The ways back and on, under each step. */
export function StepFoot({ onBack, onNext, busy, progress }: Props) {
  const text = useText();
  return (
    <ButtonRow>
      <Button
        kind="soft"
        text={text('registerBusinessForm.buttons.previous')}
        onPress={() => onBack?.()}
        disabled={!onBack}
      />
      <Button
        text={
          busy ? (progress ?? text('common.loading')) : text('registerBusinessForm.buttons.next')
        }
        onPress={onNext}
        busy={busy}
      />
    </ButtonRow>
  );
}
