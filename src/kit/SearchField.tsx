import type { ComponentProps } from 'react';

import { Field } from './Field';
import { Icon } from './Icon';
import { IconButton } from './IconButton';
import { useWords } from './language';
import { ZEZ_COLORS } from './theme';

interface Props extends Pick<
  ComponentProps<typeof Field>,
  'ref' | 'onFocus' | 'autoFocus' | 'latin'
> {
  value: string;
  onChangeText: (text: string) => void;
  /** What can be looked for. Screen readers hear it too. */
  placeholder: string;
  /** For searches that wait until the words are complete. */
  onSubmit?: () => void;
  /** While it is being looked for. */
  busy?: boolean;
  /** When clearing does more than empty the field. */
  onClear?: () => void;
  /** Whether there is something to clear, where that isn't only the text. */
  clearable?: boolean;
}

/** A field to search with, and a sign to clear it. */
export function SearchField({
  value,
  onChangeText,
  placeholder,
  onSubmit,
  busy,
  onClear,
  clearable,
  ...input
}: Props) {
  const words = useWords();
  return (
    <Field
      {...input}
      value={value}
      onChangeText={onChangeText}
      onSubmitEditing={onSubmit}
      accessibilityLabel={placeholder}
      placeholder={placeholder}
      captioned={false}
      returnKeyType="search"
      autoCorrect={false}
      before={
        onSubmit ? (
          <IconButton
            icon="solar:magnifer-linear"
            label={words.search}
            size={20}
            busy={busy}
            onPress={onSubmit}
            style={{ marginStart: -12, marginEnd: -12 }}
          />
        ) : (
          <Icon icon="solar:magnifer-linear" width={20} color={ZEZ_COLORS.muted} />
        )
      }
      after={
        (clearable ?? value !== '') ? (
          <IconButton
            icon="solar:close-circle-linear"
            label={words.clear}
            color={ZEZ_COLORS.muted}
            size={20}
            onPress={onClear ?? (() => onChangeText(''))}
            style={{ marginEnd: -12 }}
          />
        ) : null
      }
    />
  );
}
