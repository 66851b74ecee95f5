import type { ReactNode } from 'react';
import { View } from 'react-native';

import { useText } from '@/i18n/LocaleProvider';
import { Button } from '@/kit/Button';
import { ButtonRow } from '@/kit/ButtonRow';
import { Text } from '@/kit/Text';

interface Props {
  /** What it is about. Stands above the question, and is read out with it. */
  children?: ReactNode;
  question: string;
  /** It is being done. */
  busy?: boolean;
  onYes: () => void;
  onNo: () => void;
}

/** Asks on a card, in the place of its buttons, whether something is meant. */
export function Confirmation({ children, question, busy, onYes, onNo }: Props) {
  const text = useText();
  return (
    <View role="alert" style={{ gap: 8 }}>
      {children}
      <Text size={14}>{question}</Text>
      <ButtonRow>
        <Button text={text('registerBusinessForm.buttons.yes')} onPress={onYes} busy={busy} />
        <Button
          kind="soft"
          text={text('registerBusinessForm.buttons.no')}
          onPress={onNo}
          disabled={busy}
        />
      </ButtonRow>
    </View>
  );
}
