import { useText } from '@/i18n/LocaleProvider';
import { Button } from '@/kit/Button';
import { ButtonRow } from '@/kit/ButtonRow';

interface Props {
  /** Without it, this is the first step. */
  onBack?: () => void;
  onNext: () => void;
  /** What the way on is called when it does more than that. */
  next?: string;
  busy: boolean;
  progress?: string;
}

/** The ways back and on, under each step. */
export function StepFoot({ onBack, onNext, next, busy, progress }: Props) {
  const text = useText();
  const name = next ?? text('registerBusinessForm.buttons.next');
  return (
    <ButtonRow>
      <Button
        kind="soft"
        text={text('registerBusinessForm.buttons.previous')}
        onPress={() => onBack?.()}
        disabled={!onBack}
      />
      <Button
        text={busy ? (progress ?? text('common.loading')) : name}
        onPress={onNext}
        busy={busy}
      />
    </ButtonRow>
  );
}
