import { dialledDigits, internationalDigits } from '@/core/phone/phoneNumbers';
import { normalizeDigits } from '@/i18n/digits';

import { COUNTRY_DIAL_CODES, type CountryDialCode } from './countries';

type Phone = string | null | undefined;

export type DialCode = CountryDialCode['dialCode'];

export const DEFAULT_DIAL_CODE = '+964';

export const getCountryByDialCode = (dialCode: string): CountryDialCode =>
  COUNTRY_DIAL_CODES.find((country) => country.dialCode === dialCode) ?? COUNTRY_DIAL_CODES[0]!;

const LONGEST_CODE_FIRST = [...COUNTRY_DIAL_CODES].sort(
  (one, other) => other.dialCode.length - one.dialCode.length,
);

/** The country of a stored number; Iraq when no listed one fits. */
export function getCountryFromPhone(phone: Phone): CountryDialCode {
  const digits = dialledDigits(phone);
  const country = LONGEST_CODE_FIRST.find(({ dialCode }) => digits.startsWith(dialCode.slice(1)));
  return country ?? getCountryByDialCode(DEFAULT_DIAL_CODE);
}

/**
 * A stored number as it is edited beside its country's dial code. A number of another country
 * keeps its own code behind "00", so that it is the same number when it is saved again.
 */
export function getLocalPhoneForCountry(phone: Phone, country: CountryDialCode) {
  const digits = dialledDigits(phone);
  const dialCode = country.dialCode.slice(1);
  if (digits.startsWith(dialCode)) return digits.slice(dialCode.length);
  return digits && normalizeLocalMobileInput(phone);
}

/** The number to store: a plus sign, the dial code and the rest, however it was typed. */
export const normalizePhoneNumber = (phone: Phone, country: CountryDialCode) =>
  phone?.trim() ? `+${internationalDigits(phone, country.dialCode)}` : '';

/** Whether there is a number behind the country's code. */
export function isContactPhone(phone: Phone, country: CountryDialCode) {
  const stored = normalizePhoneNumber(phone, country);
  return getLocalPhoneForCountry(stored, getCountryFromPhone(stored)) !== '';
}

/** The digits of what is typed into a phone field; "00" stands for a plus sign in front. */
export const normalizeLocalMobileInput = (typed: Phone) =>
  normalizeDigits(typed)
    .replace(/^\D*\+/, '00')
    .replace(/\D/g, '');
