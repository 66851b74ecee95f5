import { useText } from '@/i18n/LocaleProvider';
import { Field } from '@/kit/Field';

import {
  COUNTRY_DIAL_CODES,
  getCountryByDialCode,
  normalizeLocalMobileInput,
  type DialCode,
} from './contactPhone';
import { DialCodePicker } from './DialCodePicker';

interface Props {
  label?: string;
  placeholder: string;
  hint?: string;
  error?: string;
  mobile: string;
  dialCode: DialCode;
  onChange: (phone: { mobile?: string; dialCode?: DialCode }) => void;
}

/** A number to call, with its country. It holds digits, however they are typed. */
export function PhoneField({ mobile, dialCode, onChange, ...field }: Props) {
  const text = useText();
  const countries = COUNTRY_DIAL_CODES.map((country) => ({
    ...country,
    name: text(`addresses.${country.labelKey}`, country.fallback),
  }));

  function find(typed: string) {
    const wanted = typed.trim().toLowerCase();
    return countries.filter(({ name, fallback, dialCode, code }) =>
      [name, fallback, dialCode, code].some((word) => word.toLowerCase().includes(wanted)),
    );
  }

  return (
    <Field
      latin
      {...field}
      value={mobile}
      onChangeText={(typed) => onChange({ mobile: normalizeLocalMobileInput(typed) })}
      keyboardType="phone-pad"
      autoComplete="tel"
      autoCorrect={false}
      before={
        <DialCodePicker
          selected={getCountryByDialCode(dialCode)}
          onSelect={(chosen) => onChange({ dialCode: getCountryByDialCode(chosen).dialCode })}
          find={find}
          searchPlaceholder={text('addresses.searchCountry')}
        />
      }
    />
  );
}
