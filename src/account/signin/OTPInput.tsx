import { useRef, useState } from 'react';
import { StyleSheet, TextInput, View, type TextInputKeyPressEvent } from 'react-native';

import { normalizePhoneDigits } from '@/core/phone/phoneNumbers';
import { useText } from '@/i18n/LocaleProvider';
import { FieldNote } from '@/kit/Field';
import { getFontFamily } from '@/kit/fonts';
import { config, ZEZ_COLORS } from '@/kit/theme';
import { DirectedView } from '@/platform/DirectedView';

import { fillCodeBoxes } from './codeBoxes';

interface Props {
  length?: number;
  /** The digits to start with. */
  value: string;
  /** Gets the digits of all boxes, joined. */
  onChange: (value: string) => void;
  /** Called when the code was entered to its end. */
  onFinish?: (value: string) => void;
  onSubmit: () => void;
  error?: string;
  isDisabled?: boolean;
}

/** A row of boxes for a one-time code, one digit in each. */
export function OTPInput({
  length = 6,
  value,
  onChange,
  onFinish,
  onSubmit,
  error,
  isDisabled,
}: Props) {
  const text = useText();
  const [boxes, setBoxes] = useState(() => Array.from({ length }, (_, i) => value[i] ?? ''));
  const [focused, setFocused] = useState<number | null>(null);
  const inputs = useRef<(TextInput | null)[]>([]);
  /** Whether the box in use held its digit before the user came to it. */
  const replacing = useRef(false);
  /** The box in which the user began to type, and the one that is next in turn. */
  const typing = useRef({ first: 0, next: 0 });

  function enter(index: number, typed: string) {
    // Without a selection, the new digit stands beside the old one. No box follows the last, so
    // there it always takes the old one's place.
    const both = typed.length === 2 && (replacing.current || index === length - 1);
    replacing.current = false;
    const first = index === typing.current.next ? typing.current.first : index;
    const digits = both ? typed.replace(boxes[index]!, '') : typed;
    const next = fillCodeBoxes(boxes, index, digits, first);
    typing.current = { first, next: next.focus };
    setBoxes(next.boxes);
    if (next.focus !== index) inputs.current[next.focus]?.focus();
    const code = next.boxes.join('');
    onChange(code);
    if (next.finished) onFinish?.(code);
  }

  function pressKey(index: number, event: TextInputKeyPressEvent) {
    const { key } = event.nativeEvent;
    const digit = boxes[index];
    if (key === 'Backspace' && !digit) {
      // A browser would go on to delete in the box that gets the focus.
      event.preventDefault();
      inputs.current[index - 1]?.focus();
    }
    // The same digit typed again is no change to the box, but the user goes on to the next. Some
    // phone keyboards report a key only after its digit has arrived; that digit is done with.
    if (replacing.current && normalizePhoneDigits(key) === digit) {
      event.preventDefault();
      enter(index, digit);
    }
  }

  return (
    <View style={{ gap: 8 }}>
      <DirectedView direction="ltr" style={styles.row}>
        {boxes.map((digit, i) => (
          <TextInput
            key={i}
            ref={(input) => {
              inputs.current[i] = input;
            }}
            accessibilityLabel={`${text('auth.verificationCode')} ${i + 1}`}
            value={digit}
            // Without a limit of one character: that would cut a pasted or auto-filled code.
            onChangeText={(typed) => enter(i, typed)}
            onKeyPress={(event) => pressKey(i, event)}
            onSubmitEditing={() => !isDisabled && onSubmit()}
            blurOnSubmit={false}
            onFocus={() => {
              setFocused(i);
              replacing.current = !!digit;
            }}
            onBlur={() => setFocused(null)}
            editable={!isDisabled}
            autoFocus={i === 0}
            selectTextOnFocus
            keyboardType="number-pad"
            autoComplete={i === 0 ? 'one-time-code' : 'off'}
            autoCorrect={false}
            spellCheck={false}
            style={[
              styles.box,
              !!digit && styles.filled,
              focused === i && styles.focused,
              !!error && styles.wrong,
            ]}
          />
        ))}
      </DirectedView>
      <FieldNote error={error} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 8 },
  box: {
    flex: 1,
    minWidth: 0,
    height: 52,
    padding: 0,
    borderWidth: 1,
    borderRadius: config.radius.small,
    borderColor: config.colors.fieldBorder,
    backgroundColor: ZEZ_COLORS.card,
    fontFamily: getFontFamily('en', 'semibold'),
    fontSize: 20,
    textAlign: 'center',
    color: ZEZ_COLORS.text,
    // The border shows the focus; the browser's own ring would double it.
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
  filled: { backgroundColor: ZEZ_COLORS.softPurple, borderColor: ZEZ_COLORS.softPurple },
  focused: { borderColor: ZEZ_COLORS.purple },
  wrong: { borderColor: ZEZ_COLORS.danger },
});
