/*
 * Draws a phone input with a country picker in front of the number. The parent holds both values:
 * typing is reduced to digits and reported, a chosen country is reported as its dial code, and the
 * field shows the change once the parent passes it back.
 */
import { useText } from '@/i18n/LocaleProvider';
import { Field } from '@/kit/Field';

import { getCountryByDialCode, normalizeLocalMobileInput, type DialCode } from './contactPhone';
import { COUNTRY_DIAL_CODES } from './countries';
import { DialCodePicker } from './DialCodePicker';

interface Props {
  label?: string;
  placeholder: string;
  hint?: string;
  error?: string;
  mobile: string;
  dialCode: DialCode;
  /**
   * Gets only the part that changed, so the parent has to merge it: a missing key means unchanged,
   * not empty.
   */
  onChange: (phone: { mobile?: string; dialCode?: DialCode }) => void;
}

/** A number to call, with its country. It holds digits, however they are typed. */
export function PhoneField({ mobile, dialCode, onChange, ...field }: Props) {
  const text = useText();
  // The English name and the code stay searchable beside the translated name, so "iq" finds Iraq
  // in each language.
  const choices = COUNTRY_DIAL_CODES.map((country) => ({
    country,
    name: text(`addresses.${country.labelKey}`, country.name),
    words: [country.name, country.code],
  }));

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
          onSelect={(chosen) => onChange({ dialCode: chosen.dialCode })}
          choices={choices}
          searchPlaceholder={text('addresses.searchCountry')}
        />
      }
    />
  );
}
