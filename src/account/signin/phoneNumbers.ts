import { normalizeDigits } from '@/i18n/digits';

export { normalizeDigits as normalizePhoneDigits };

/** The international form of a number, which may lack its country code. */
export function normalizeInternationalPhoneNumber(value: string, dialCode: string) {
  const raw = internationalForm(value, onlyDigits(dialCode));
  // "+964 0770…" has one zero too many, which the Iraqi rule knows how to drop.
  const iraqi = raw.startsWith('+964') ? normalizeIraqiPhoneNumber(raw).phone : '';
  const phone = iraqi || (/^\+[1-9]\d{7,14}$/.test(raw) ? raw : '');
  return { isValid: !!phone, phone, raw };
}

function internationalForm(value: string, country: string) {
  const written = normalizeDigits(value)
    .replace(/[^\d+]/g, '')
    .replace(/^00/, '+');
  const digits = onlyDigits(written);
  if (written.startsWith('+') || (country && digits.startsWith(country))) return `+${digits}`;
  return `+${country}${digits.replace(/^0/, '')}`;
}

/** Understands an Iraqi mobile number with or without its country code, and no other number. */
export function normalizeIraqiPhoneNumber(value?: string | null) {
  const national = onlyDigits(normalizeDigits(value))
    .replace(/^00964/, '964')
    .replace(/^964/, '')
    .replace(/^0/, '');
  const isValid = /^7\d{9}$/.test(national);
  return {
    isValid,
    phone: isValid ? `+964${national}` : '',
    local: isValid ? `0${national}` : national,
  };
}

export const formatIraqiPhoneNumber = (value?: string | null) =>
  normalizeIraqiPhoneNumber(value).phone;

/** Direction marks come along, unseen, when a number is copied from an Arabic text. */
export const withoutDirectionMarks = (value: string) =>
  value.replace(/[\u200e\u200f\u202a-\u202e\u2066-\u2069]/g, '');

/** Whether a text holds nothing but what phone numbers are written with. */
export const isPhoneText = (value: string) => /^[+\d٠-٩۰-۹\s()-]*$/.test(value);

const onlyDigits = (value: string) => value.replace(/\D/g, '');
