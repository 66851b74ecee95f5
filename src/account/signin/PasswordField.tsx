/*
 * Shows a password field with a button that reveals the text, and beside it a hidden field with
 * the phone number for password managers. The password itself stays with the parent: typed text
 * goes through handleEnglishPasswordText, which is given onChange for the text and a callback that
 * reports the keyboard warning through onError.
 */
import { useState, type Ref } from 'react';
import { StyleSheet, TextInput } from 'react-native';

import { useText } from '@/i18n/LocaleProvider';
import { Field } from '@/kit/Field';
import { Icon } from '@/kit/Icon';
import { square, ZEZ_COLORS } from '@/kit/theme';
import { Touchable } from '@/kit/Touchable';

import { handleEnglishPasswordText } from './passwordText';

interface Props {
  ref?: Ref<TextInput>;
  /** The number that the password belongs to. */
  phone: string;
  /**
   * Becomes the field's autoComplete, which tells a password manager whether to fill in a stored
   * password or offer a new one.
   */
  kind: 'current-password' | 'new-password';
  value: string;
  onChange: (password: string) => void;
  error?: string;
  /**
   * Also called with an empty string, at each change, to clear the error.
   */
  onError: (error: string) => void;
  hint?: string;
  disabled?: boolean;
  autoFocus?: boolean;
  onSubmit: () => void;
}

export function PasswordField({ phone, kind, onChange, onError, onSubmit, ...field }: Props) {
  const text = useText();
  const [shown, setShown] = useState(false);

  // The error is cleared before the text is handled. The other way round, a warning raised by this
  // very change would be wiped out at once.
  function change(typed: string) {
    onError('');
    handleEnglishPasswordText(typed, onChange, () =>
      onError(text('auth.passwordEnglishKeyboardWarning')),
    );
  }

  // The number's field is one transparent pixel, read-only and outside the tab order, so it is
  // there for password managers without getting in the user's way.
  return (
    <>
      {/* Password managers file the password under this name. */}
      <TextInput
        value={phone}
        autoComplete="username"
        editable={false}
        aria-hidden
        tabIndex={-1}
        style={styles.username}
      />
      <Field
        {...field}
        latin
        label={text('auth.password')}
        placeholder={text('auth.passwordPlaceholder')}
        onChangeText={change}
        onSubmitEditing={onSubmit}
        blurOnSubmit={false}
        secureTextEntry={!shown}
        autoComplete={kind}
        autoCapitalize="none"
        autoCorrect={false}
        spellCheck={false}
        after={
          <Touchable
            aria-pressed={shown}
            label={text('common.view')}
            onPress={() => setShown(!shown)}
            style={styles.eye}
          >
            <Icon
              icon={shown ? 'solar:eye-closed-linear' : 'solar:eye-linear'}
              width={20}
              color={ZEZ_COLORS.muted}
            />
          </Touchable>
        }
      />
    </>
  );
}

const styles = StyleSheet.create({
  username: { position: 'absolute', width: 1, height: 1, opacity: 0 },
  eye: { ...square(44), marginEnd: -12 },
});
