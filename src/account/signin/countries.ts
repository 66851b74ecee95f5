/*
 * Holds the countries that a phone number can be entered for and searches them. The list is parsed
 * once from a compact text when the module loads, and each flag is derived from the country's
 * two-letter code.
 */
import { normalizePhoneDigits } from '@/core/phone/phoneNumbers';
import { countryFlag } from '@/i18n/countryFlag';

export interface LoginCountry {
  /** The dial code, such as "+964". */
  code: string;
  flag: string;
  /** In English, whatever the app's language. */
  name: string;
  /** ISO 3166. */
  short: string;
}

/**
 * Entries are split at commas, so a name can't contain one. Line breaks are harmless, because each
 * entry is trimmed.
 */
const TABLE = `
  Iraq +964 IQ, Iran +98 IR, Turkey +90 TR, Saudi Arabia +966 SA, UAE +971 AE, Kuwait +965 KW,
  Qatar +974 QA, Bahrain +973 BH, Oman +968 OM, Jordan +962 JO, Syria +963 SY, Lebanon +961 LB,
  Egypt +20 EG, Morocco +212 MA, Tunisia +216 TN, Algeria +213 DZ, Sudan +249 SD, Yemen +967 YE,
  USA +1 US, UK +44 GB, Germany +49 DE, France +33 FR, Italy +39 IT, Spain +34 ES,
  Netherlands +31 NL, Sweden +46 SE, Norway +47 NO, Denmark +45 DK, Finland +358 FI, Russia +7 RU,
  China +86 CN, Japan +81 JP, South Korea +82 KR, India +91 IN, Pakistan +92 PK, Bangladesh +880 BD,
  Malaysia +60 MY, Indonesia +62 ID, Philippines +63 PH, Thailand +66 TH, Vietnam +84 VN,
  Australia +61 AU, New Zealand +64 NZ, Brazil +55 BR, Mexico +52 MX, Argentina +54 AR,
  South Africa +27 ZA, Nigeria +234 NG, Kenya +254 KE`;

const COUNTRIES: LoginCountry[] = TABLE.split(',').map((entry) => {
  // The name may have spaces: "South Korea +82 KR" gives "South Korea", "+82" and "KR". An entry
  // of another shape makes the destructuring throw while the module loads.
  const [, name, code, short] = /^(.+) (\+\d+) ([A-Z]{2})$/.exec(entry.trim())!;
  return { name: name!, code: code!, short: short!, flag: countryFlag(short!) };
});

/**
 * Depends on the order of the table: its first entry is the default.
 */
export const DEFAULT_COUNTRY = COUNTRIES[0]!;

/** By a part of the name or of the dial code. */
export function findCountries(search: string) {
  const name = search.toLowerCase();
  // Lets digits of other scripts match, so ٩٦٤ finds +964. An empty search matches every country.
  const code = normalizePhoneDigits(search);
  return COUNTRIES.filter(
    (country) => country.name.toLowerCase().includes(name) || country.code.includes(code),
  );
}
