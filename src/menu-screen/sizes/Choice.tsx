/*
 * Lays out a titled group in the size sheets. Choice renders its options as chips inside a
 * Section, which can also hold other content under the same kind of heading. Neither keeps a
 * selection: the parent passes the value and learns of a press through onChange.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { Chip } from '@/kit/Chip';
import { Row } from '@/kit/Row';

import { EnglishText } from './EnglishText';

interface Props<Option> {
  title: string;
  /**
   * Each option is the chip's text and its key as well, so none may occur twice.
   */
  options: readonly Option[];
  /** "" while nothing is chosen. */
  value?: Option | '';
  onChange: (option: Option) => void;
  /** Above the options. */
  note?: string;
}

/** One of a few words, on chips below their title. */
export function Choice<Option extends string>({
  title,
  options,
  value,
  onChange,
  note,
}: Props<Option>) {
  return (
    <Section title={title} note={note}>
      <Row role="radiogroup" aria-label={title} style={{ flexWrap: 'wrap' }}>
        {options.map((option) => (
          <Chip
            key={option}
            text={option}
            selected={option === value}
            onPress={() => onChange(option)}
          />
        ))}
      </Row>
    </Section>
  );
}

interface SectionProps {
  title: string;
  note?: string;
  children: ReactNode;
}

export function Section({ title, note, children }: SectionProps) {
  return (
    <View style={{ gap: 8 }}>
      <View>
        <EnglishText preset="label">{title}</EnglishText>
        {note ? <EnglishText preset="caption">{note}</EnglishText> : null}
      </View>
      {children}
    </View>
  );
}
