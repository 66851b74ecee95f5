import { COUNTRIES, type Country } from '@/core/phone/countries';
import { DialCodePicker } from '@/core/phone/DialCodePicker';

interface Props {
  selected: Country;
  onSelect: (country: Country) => void;
}

const CHOICES = COUNTRIES.map((country) => ({ country, name: country.name }));

/** The dial code in front of the number that somebody signs in with. */
export const CountryPicker = (props: Props) => (
  <DialCodePicker latin {...props} choices={CHOICES} searchPlaceholder="Search country..." />
);
