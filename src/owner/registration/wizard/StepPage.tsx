import type { ComponentProps } from 'react';

import { useText } from '@/i18n/LocaleProvider';
import { Button } from '@/kit/Button';
import { ButtonRow } from '@/kit/ButtonRow';

import { FormPage } from '../FormPage';

interface Props extends Omit<ComponentProps<typeof FormPage>, 'foot' | 'locked'> {
  /** Without it, this is the first step. */
  onBack?: () => void;
  onNext: () => void;
  /** What the way on is called when it does more than that. */
  next?: string;
  busy: boolean;
  progress?: string;
}

/** A step with the ways back and on under it. */
export function StepPage({ onBack, onNext, next, busy, progress, ...page }: Props) {
  const text = useText();
  const name = next ?? text('registerBusinessForm.buttons.next');
  return (
    <FormPage
      {...page}
      locked={busy}
      foot={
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
      }
    />
  );
}
