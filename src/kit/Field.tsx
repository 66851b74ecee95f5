import { useState, type ReactNode, type Ref } from 'react';
import { StyleSheet, TextInput, View, type TextInputProps } from 'react-native';

import { DirectedView } from '@/platform/DirectedView';
import { alignStart, textDirection, typedDirection, type Direction } from '@/platform/direction';

import { useLanguage } from './language';
import { useIsLocked } from './Locked';
import { faceOf, splitScripts } from './scripts';
import { Text } from './Text';
import { config, ZEZ_COLORS } from './theme';

interface Props extends Omit<TextInputProps, 'style' | 'editable'> {
  ref?: Ref<TextInput>;
  label?: string;
  error?: string;
  /** A line of help, shown while there is no error. */
  hint?: string;
  disabled?: boolean;
  /** Without a label, the placeholder stays above what was typed. */
  captioned?: boolean;
  /** For phone numbers and passwords: Latin letters, from left to right in every language. */
  latin?: boolean;
  /** For what is written in Arabic or Kurdish whatever the app speaks, from right to left. */
  arabic?: boolean;
  before?: ReactNode;
  after?: ReactNode;
}

/** A text field with its label, and its error or hint below. */
export function Field({
  label,
  error,
  hint,
  disabled,
  captioned = !label,
  latin,
  arabic,
  before,
  after,
  ...input
}: Props) {
  const { language, direction } = useLanguage();
  const isOff = useIsLocked() || disabled;
  const [focused, setFocused] = useState(false);
  const written = latin ? 'ltr' : arabic ? 'rtl' : direction;
  // A number stands behind its dial code in every language. Any other field begins where its
  // neighbours do.
  const sides = latin && before ? 'ltr' : arabic ? 'rtl' : direction;
  const align = sides === 'rtl' ? 'right' : 'left';
  const caption = captioned && input.value ? input.placeholder : undefined;

  return (
    <View style={styles.field}>
      {label ? <Text preset="label">{label}</Text> : null}
      <DirectedView
        direction={sides}
        style={[
          styles.box,
          focused && styles.focused,
          !!error && styles.wrong,
          disabled && styles.disabled,
        ]}
      >
        {before}
        <View style={styles.room}>
          {caption ? <FieldCaption aria-hidden text={caption} direction={sides} /> : null}
          <TextInput
            {...textDirection(written)}
            accessibilityLabel={label ?? input.placeholder}
            placeholderTextColor={config.colors.placeholder}
            aria-invalid={!!error}
            {...input}
            placeholder={keepHintInOrder(input.placeholder)}
            editable={!isOff}
            onSubmitEditing={(event) => {
              // In a browser, a disabled field can still have the focus.
              if (!isOff) input.onSubmitEditing?.(event);
            }}
            onFocus={(event) => {
              setFocused(true);
              input.onFocus?.(event);
            }}
            onBlur={(event) => {
              setFocused(false);
              input.onBlur?.(event);
            }}
            style={[
              styles.input,
              input.multiline && [styles.lines, { minHeight: heightOf(input.numberOfLines) }],
              {
                fontFamily: faceOf(input.value || input.placeholder || '', language),
                // A placeholder can be a whole sentence, which small phones would cut at full size.
                fontSize: input.value === '' ? 13 : 15,
                textAlign: align,
                ...typedDirection(written),
              },
              !!caption && (input.multiline ? styles.linesBelowCaption : styles.belowCaption),
            ]}
          />
        </View>
        {after}
      </DirectedView>
      <FieldNote error={error} hint={hint} />
    </View>
  );
}

/** A hint in two scripts runs as its first letter does, wherever what is typed begins. */
const keepHintInOrder = (hint = '') => (splitScripts(hint) ? `\u2068${hint}\u2069` : hint);

/** A browser makes room for all lines of a field, a phone only for those that are written. */
const heightOf = (lines = 2) => 24 + 19 * lines;

interface CaptionProps {
  text: string;
  direction?: Direction;
  /** Screen readers know it from the field already. */
  'aria-hidden'?: boolean;
}

/** Says what was typed or chosen, once the placeholder has gone. */
export const FieldCaption = ({ text, direction, ...props }: CaptionProps) => (
  <Text
    {...props}
    fixed
    size={11}
    color={ZEZ_COLORS.muted}
    numberOfLines={1}
    style={[styles.caption, direction && alignStart(direction)]}
  >
    {text}
  </Text>
);

/** The line under a field or a group of fields. Screen readers read a new error aloud. */
export function FieldNote({ error, hint }: { error?: string; hint?: string }) {
  if (!error && !hint) return null;
  return (
    <Text
      anyLanguage
      preset="caption"
      color={error ? ZEZ_COLORS.danger : ZEZ_COLORS.muted}
      role={error ? 'alert' : undefined}
    >
      {error || hint}
    </Text>
  );
}

/** Of every control that stands in a form. */
export const FIELD_HEIGHT = 52;

const styles = StyleSheet.create({
  field: { gap: 6 },
  box: {
    ...config.row,
    gap: 8,
    minHeight: FIELD_HEIGHT,
    paddingHorizontal: 14,
    borderWidth: 1,
    borderRadius: config.radius.small,
    borderColor: config.colors.fieldBorder,
    backgroundColor: ZEZ_COLORS.card,
  },
  focused: { borderColor: ZEZ_COLORS.purple },
  wrong: { borderColor: ZEZ_COLORS.danger },
  disabled: { backgroundColor: config.colors.fieldDisabled },
  input: {
    minHeight: FIELD_HEIGHT - 2,
    paddingVertical: 0,
    paddingHorizontal: 0,
    color: ZEZ_COLORS.text,
    // The box shows the focus; the browser's own ring would double it.
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
  room: { flex: 1, minWidth: 0 },
  // Over the top of the field, so that nothing moves when it comes and goes.
  caption: {
    position: 'absolute',
    top: 5,
    start: 0,
    end: 0,
    lineHeight: 16,
    pointerEvents: 'none',
  },
  belowCaption: { paddingTop: 16 },
  lines: { paddingVertical: 12, textAlignVertical: 'top' },
  // They begin at the top, where a single line stands in the middle of what is left.
  linesBelowCaption: { paddingTop: 23 },
});
