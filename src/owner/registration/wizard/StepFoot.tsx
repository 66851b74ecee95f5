import { useText } from '@/i18n/LocaleProvider';
import { Button } from '@/kit/Button';
import { Row } from '@/kit/Row';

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
    <Row gap={12}>
      <Button
        kind="soft"
        text={text('registerBusinessForm.buttons.previous')}
        onPress={() => onBack?.()}
        disabled={!onBack}
        style={{ flex: 1, paddingHorizontal: 8 }}
      />
      <Button
        text={
          busy ? (progress ?? text('common.loading')) : text('registerBusinessForm.buttons.next')
        }
        onPress={onNext}
        busy={busy}
        style={{ flex: 1, paddingHorizontal: 8 }}
      />
    </Row>
  );
}
