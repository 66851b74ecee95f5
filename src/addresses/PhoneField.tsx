/*
 * Draws a phone field with a country button before it, and a searchable sheet to choose that
 * country from. The number and the dial code belong to the parent and come back through one
 * callback; kept here are only whether the sheet is open and what is typed into its search. A
 * choice in the sheet changes the dial code and leaves the digits as they are.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { DialCodeButton } from '@/core/chrome/DialCodeButton';
import { useText } from '@/i18n/LocaleProvider';
import { Field } from '@/kit/Field';
import { useFrameSize } from '@/platform/useFrameSize';

import { ChoiceSheet } from './ChoiceSheet';
import {
  COUNTRY_DIAL_CODES,
  getCountryByDialCode,
  normalizeLocalMobileInput,
  type DialCode,
} from './contactPhone';

interface Props {
  label?: string;
  placeholder: string;
  hint?: string;
  error?: string;
  mobile: string;
  dialCode: DialCode;
  /**
   * Gets just the half that changed, the number or the dial code, so the parent has to merge it
   * into what it holds and not replace both.
   */
  onChange: (phone: { mobile?: string; dialCode?: DialCode }) => void;
}

/** The number that the driver calls, with its country. It holds digits, however they are typed. */
export function PhoneField({ mobile, dialCode, onChange, ...field }: Props) {
  const [open, setOpen] = useState(false);
  const country = getCountryByDialCode(dialCode);
  return (
    <>
      <Field
        latin
        accessibilityLabel={field.label || field.placeholder}
        {...field}
        value={mobile}
        onChangeText={(typed) => onChange({ mobile: normalizeLocalMobileInput(typed) })}
        keyboardType="phone-pad"
        autoComplete="tel"
        autoCorrect={false}
        before={
          <DialCodeButton
            flag={country.flag}
            dialCode={dialCode}
            open={open}
            onPress={() => setOpen(true)}
          />
        }
      />
      <CountrySheet
        open={open}
        onClose={() => setOpen(false)}
        selected={dialCode}
        onSelect={(chosen) => onChange({ dialCode: chosen })}
      />
    </>
  );
}

interface CountrySheetProps {
  open: boolean;
  onClose: () => void;
  selected: DialCode;
  onSelect: (dialCode: DialCode) => void;
}

/**
 * Takes `onClose` out of the props to wrap it; the rest goes to the sheet untouched.
 */
function CountrySheet({ onClose, ...sheet }: CountrySheetProps) {
  const text = useText();
  const { height } = useFrameSize();
  const [filter, setFilter] = useState('');
  // An empty search is part of every name, so it leaves the whole list standing.
  const wanted = filter.trim().toLowerCase();
  // Labels are translated before the filter runs, so a country is found by its name in the current
  // language, by its fallback name, by its dial code or by its country code. Typing " IR " looks
  // for "ir" anywhere in these four.
  const countries = COUNTRY_DIAL_CODES.map((country) => ({
    ...country,
    label: text(`addresses.${country.labelKey}`, country.fallback),
  })).filter((country) =>
    [country.label, country.fallback, country.dialCode, country.code].some((name) =>
      name.toLowerCase().includes(wanted),
    ),
  );
  return (
    <ChoiceSheet
      {...sheet}
      title={text('addresses.countryCode')}
      height={height * 0.6}
      onClose={() => {
        // The component stays mounted while the sheet is closed, so without this the old search
        // would still narrow the list at the next opening.
        setFilter('');
        onClose();
      }}
      choices={countries.map(({ dialCode, flag, label }) => ({
        value: dialCode,
        label: `${flag} ${label}`,
        detail: `(${dialCode})`,
      }))}
    >
      <View style={{ paddingHorizontal: 16, paddingBottom: 8 }}>
        <Field
          accessibilityLabel={text('addresses.searchCountry')}
          placeholder={text('addresses.searchCountry')}
          value={filter}
          onChangeText={setFilter}
          autoCorrect={false}
        />
      </View>
    </ChoiceSheet>
  );
}
