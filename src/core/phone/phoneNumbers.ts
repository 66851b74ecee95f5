import { normalizeDigits } from '@/i18n/digits';

export { normalizeDigits as normalizePhoneDigits };

type Phone = string | null | undefined;

/**
 * The one reading of a phone number: its digits from the country's code on, however it was written.
 * The dial code counts where the number names no country itself.
 */
export function internationalDigits(value: Phone, dialCode: string) {
  const country = onlyDigits(dialCode);
  const digits = dialledDigits(value);
  const isComplete = writtenAbroad(value) || (country && digits.startsWith(country));
  const complete = isComplete ? digits : country + digits.replace(/^0+/, '');
  return withoutInnerZero(complete);
}

/** People write the 0 of the number at home behind the country's code as well. */
const withoutInnerZero = (complete: string) => complete.replace(/^9640+/, '964');

/** The digits as they are dialled, without the "00" that leads abroad. */
export const dialledDigits = (value: Phone) =>
  onlyDigits(normalizeDigits(value)).replace(/^00/, '');

/** Whether a number begins with a plus sign, or with the "00" that stands for it. */
const writtenAbroad = (value: Phone) => /^[^\d+]*(\+|00)/.test(normalizeDigits(value));

/** The international form of a number, which may lack its country code. */
export function normalizeInternationalPhoneNumber(value: string, dialCode: string) {
  const raw = `+${internationalDigits(value, dialCode)}`;
  const isValid = /^\+[1-9]\d{7,14}$/.test(raw);
  return { isValid, phone: isValid ? raw : '', raw };
}

/** Understands an Iraqi mobile number with or without its country code, and no other number. */
export function normalizeIraqiPhoneNumber(value?: Phone) {
  const national = dialledDigits(value).replace(/^964/, '').replace(/^0/, '');
  const isValid = /^7\d{9}$/.test(national);
  return {
    isValid,
    phone: isValid ? `+964${national}` : '',
    local: isValid ? `0${national}` : national,
  };
}

export const formatIraqiPhoneNumber = (value?: Phone) => normalizeIraqiPhoneNumber(value).phone;

/** A number for a chat, without a plus sign. One without a country's code is an Iraqi one. */
export function normalizeIraqPhoneForWhatsApp(phone: Phone) {
  const digits = dialledDigits(phone);
  return /^(0|964|7\d{9}$)/.test(digits) ? internationalDigits(phone, '964') : digits;
}

/** A number for the dialler. */
export function normalizePhoneForTel(phone: Phone) {
  const digits = normalizeIraqPhoneForWhatsApp(phone);
  return digits && `+${digits}`;
}

/**
 * A number as it was written, for the dialler: its digits, behind one plus sign at most. Nothing for
 * any other text, since diallers obey codes such as *21#.
 */
export function readDialledPhone(phone: Phone) {
  const written = normalizeDigits(phone).trim();
  const digits = onlyDigits(written);
  if (!digits || !isPhoneText(written)) return '';
  return written.includes('+') ? `+${withoutInnerZero(digits)}` : digits;
}

/** A number as it is read most easily: +964 750 123 4567. */
export function formatTrackingPhone(phone: Phone) {
  const parts = /^964(\d{3})(\d{3})(\d{4})$/.exec(normalizeIraqPhoneForWhatsApp(phone));
  return parts ? ['+964', ...parts.slice(1)].join(' ') : (phone ?? '');
}

/** Direction marks come along, unseen, when a number is copied from an Arabic text. */
export const withoutDirectionMarks = (value: string) =>
  value.replace(/[\u200e\u200f\u202a-\u202e\u2066-\u2069]/g, '');

/** Whether a text holds nothing but what phone numbers are written with. */
export const isPhoneText = (value: string) => /^[+\d٠-٩۰-۹\s()-]*$/.test(value);

const onlyDigits = (value: string) => value.replace(/\D/g, '');
