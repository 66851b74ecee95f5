/*
 * Derives two lists from one table, in the table's order: one of all rows, and one of the rows
 * with a fourth entry, the label key. The types come from the same table, so a new row extends
 * them by itself. The first row matters beyond its place in the list, because looking up an
 * unknown dial code falls back to the first offered country.
 */
import { countryFlag } from '@/i18n/countryFlag';

/** Those with a key below "addresses" in the dictionaries are offered in the user's language. */
const TABLE = [
  ['IQ', '+964', 'Iraq', 'countryIraq'],
  ['IR', '+98', 'Iran', 'countryIran'],
  ['TR', '+90', 'Turkey', 'countryTurkey'],
  ['SA', '+966', 'Saudi Arabia', 'countrySaudi'],
  ['AE', '+971', 'UAE', 'countryUae'],
  ['KW', '+965', 'Kuwait', 'countryKuwait'],
  ['QA', '+974', 'Qatar', 'countryQatar'],
  ['BH', '+973', 'Bahrain', 'countryBahrain'],
  ['OM', '+968', 'Oman', 'countryOman'],
  ['JO', '+962', 'Jordan', 'countryJordan'],
  ['SY', '+963', 'Syria', 'countrySyria'],
  ['LB', '+961', 'Lebanon', 'countryLebanon'],
  ['EG', '+20', 'Egypt', 'countryEgypt'],
  ['MA', '+212', 'Morocco'],
  ['TN', '+216', 'Tunisia'],
  ['DZ', '+213', 'Algeria'],
  ['SD', '+249', 'Sudan'],
  ['YE', '+967', 'Yemen'],
  ['US', '+1', 'USA', 'countryUs'],
  ['GB', '+44', 'UK', 'countryUk'],
  ['DE', '+49', 'Germany', 'countryGermany'],
  ['FR', '+33', 'France'],
  ['IT', '+39', 'Italy'],
  ['ES', '+34', 'Spain'],
  ['NL', '+31', 'Netherlands'],
  ['SE', '+46', 'Sweden'],
  ['NO', '+47', 'Norway'],
  ['DK', '+45', 'Denmark'],
  ['FI', '+358', 'Finland'],
  ['RU', '+7', 'Russia'],
  ['CN', '+86', 'China'],
  ['JP', '+81', 'Japan'],
  ['KR', '+82', 'South Korea'],
  ['IN', '+91', 'India'],
  ['PK', '+92', 'Pakistan'],
  ['BD', '+880', 'Bangladesh'],
  ['MY', '+60', 'Malaysia'],
  ['ID', '+62', 'Indonesia'],
  ['PH', '+63', 'Philippines'],
  ['TH', '+66', 'Thailand'],
  ['VN', '+84', 'Vietnam'],
  ['AU', '+61', 'Australia'],
  ['NZ', '+64', 'New Zealand'],
  ['BR', '+55', 'Brazil'],
  ['MX', '+52', 'Mexico'],
  ['AR', '+54', 'Argentina'],
  ['ZA', '+27', 'South Africa'],
  ['NG', '+234', 'Nigeria'],
  ['KE', '+254', 'Kenya'],
] as const;

type Entry = (typeof TABLE)[number];
/**
 * Rows of three have the tuple length 3 and drop out here, so a label key can't be undefined.
 */
type OfferedEntry = Extract<Entry, { length: 4 }>;

export interface Country {
  /** ISO 3166. */
  code: string;
  /**
   * One of the table's literal codes, so a code without a row doesn't compile. Offered rows need
   * different codes, since the picker finds the chosen country by its code alone: of two rows with
   * "+1", the first would be selected.
   */
  dialCode: Entry[1];
  flag: string;
  /** In English, whatever the app's language. */
  name: string;
}

export interface CountryDialCode extends Country {
  labelKey: OfferedEntry[3];
}

const toCountry = ([code, dialCode, name]: Entry): Country => ({
  code,
  dialCode,
  flag: countryFlag(code),
  name,
});

/**
 * As a type guard it lets `filter` narrow the rows, without which `entry[3]` below would not
 * compile for rows of three.
 */
const isOffered = (entry: Entry): entry is OfferedEntry => entry.length === 4;

/** All countries whose numbers can sign in, Iraq first. */
export const COUNTRIES = TABLE.map(toCountry);

/** The countries whose numbers a customer can give without writing the dial code. */
export const COUNTRY_DIAL_CODES: CountryDialCode[] = TABLE.filter(isOffered).map((entry) => ({
  ...toCountry(entry),
  labelKey: entry[3],
}));
