/*
 * Collects names, gender and a password, and registers the account together with the userInfo
 * gathered in earlier steps. Typing updates the form and clears that field's error. Submitting
 * validates the whole form first, then useSignIn sends it and reports a refusal as a toast. The
 * refs carry the focus from field to field when the keyboard's next key is pressed.
 */
import { useRef, useState } from 'react';
import type { TextInput } from 'react-native';

import CustomSelect, { type Focusable } from '@/core/forms/CustomSelect';
import { useText } from '@/i18n/LocaleProvider';
import { Button } from '@/kit/Button';
import { Field } from '@/kit/Field';

import { getRefusalText, REGISTER_REFUSALS } from './authErrors';
import type { StepProps } from './authStep';
import { showErrorToast } from './failure';
import { PasswordField } from './PasswordField';
import { registerAccount } from './signInApi';
import { useSignIn } from './useSignIn';

/**
 * Gender is absent until chosen. Since 0 is one of the options, test it against undefined: a check
 * for truthiness would reject that choice.
 */
interface Form {
  name: string;
  fname: string;
  gender?: number;
  password: string;
}

/** Who is the new customer? */
export function CompleteRegister({ userInfo }: StepProps) {
  const text = useText();
  const [form, setForm] = useState<Form>({ name: '', fname: '', password: '' });
  const [errors, setErrors] = useState<Partial<Record<keyof Form, string>>>({});
  const { signIn, busy } = useSignIn(registerAccount, 'auth.registerSuccess');
  const lastName = useRef<TextInput>(null);
  const gender = useRef<Focusable>(null);
  const password = useRef<TextInput>(null);

  // Built on the earlier errors, so that several fields changed in one batch don't undo each
  // other's messages.
  const setError = (field: keyof Form, error: string) =>
    setErrors((earlier) => ({ ...earlier, [field]: error }));

  function change(field: keyof Form, value: string | number) {
    // A phone's autofill changes several fields before the form is drawn again.
    setForm((earlier) => ({ ...earlier, [field]: value }));
    // The old message goes as soon as the field is edited, and the new value is not judged until
    // the next submit. The password doesn't come through here: its field reports errors through
    // onError.
    setError(field, '');
  }

  // Checks the fields together, so that one press shows what is missing everywhere. An empty text
  // means no error: a password of 7 characters gets a message, one of 8 gets ''.
  function validateForm() {
    const found = {
      name: form.name ? '' : text('auth.firstNameRequired'),
      fname: form.fname ? '' : text('auth.lastNameRequired'),
      password: form.password.length < 8 ? text('auth.passwordMinLength') : '',
      gender: form.gender === undefined ? text('auth.genderRequired') : '',
    };
    setErrors(found);
    return !Object.values(found).some(Boolean);
  }

  function completeRegisterHandler() {
    // The second check repeats what validateForm found, because TypeScript can't tell from its
    // result that gender is a number below.
    if (!validateForm() || form.gender === undefined) return;
    // The form is spread after userInfo, so its values win where both have the same key.
    signIn({ ...userInfo, ...form, gender: form.gender }, (failure) =>
      showErrorToast(getRefusalText(text, failure, REGISTER_REFUSALS)),
    );
  }

  // The next key leads from the first name to the last name, then to the gender if none is chosen,
  // otherwise straight to the password. Keeping blurOnSubmit off leaves the keyboard up while the
  // focus moves.
  return (
    <>
      <Field
        label={text('auth.firstName')}
        placeholder={text('auth.firstNamePlaceholder')}
        value={form.name}
        onChangeText={(name) => change('name', name)}
        onSubmitEditing={() => lastName.current?.focus()}
        blurOnSubmit={false}
        returnKeyType="next"
        error={errors.name}
        disabled={busy}
        autoComplete="given-name"
        autoFocus
      />
      <Field
        ref={lastName}
        label={text('auth.lastName')}
        placeholder={text('auth.lastNamePlaceholder')}
        value={form.fname}
        onChangeText={(fname) => change('fname', fname)}
        onSubmitEditing={() => (form.gender === undefined ? gender : password).current?.focus()}
        blurOnSubmit={false}
        returnKeyType="next"
        error={errors.fname}
        disabled={busy}
        autoComplete="family-name"
      />
      <CustomSelect
        ref={gender}
        label={text('auth.gender')}
        placeholder={text('auth.genderPlaceholder')}
        value={form.gender}
        options={[
          { value: 1, label: text('auth.male') },
          { value: 0, label: text('auth.female') },
          { value: 2, label: text('auth.other') },
        ]}
        onSelect={(gender) => change('gender', gender)}
        error={errors.gender}
        disabled={busy}
      />
      <PasswordField
        ref={password}
        kind="new-password"
        phone={userInfo.phone}
        value={form.password}
        onChange={(next) => setForm((earlier) => ({ ...earlier, password: next }))}
        onSubmit={completeRegisterHandler}
        error={errors.password}
        onError={(error) => setError('password', error)}
        hint={text('auth.passwordHint')}
        disabled={busy}
      />
      <Button text={text('auth.completeRegister')} onPress={completeRegisterHandler} busy={busy} />
    </>
  );
}
