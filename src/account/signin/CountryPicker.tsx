import { DialCodePicker } from '@/core/phone/DialCodePicker';

import { findCountries, type LoginCountry } from './countries';

interface Props {
  selected: LoginCountry;
  onSelect: (country: LoginCountry) => void;
}

/** The dial code in front of the number that somebody signs in with. */
export const CountryPicker = ({ selected, onSelect }: Props) => (
  <DialCodePicker
    latin
    selected={{ flag: selected.flag, dialCode: selected.code }}
    onSelect={(code) => onSelect(findCountries('').find((country) => country.code === code)!)}
    find={(typed) =>
      findCountries(typed).map(({ code, ...country }) => ({ ...country, dialCode: code }))
    }
    searchPlaceholder="Search country..."
  />
);
