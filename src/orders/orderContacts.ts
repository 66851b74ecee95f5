import type { Id } from '@/core/records/serverRecord';
import { normalizeDigits } from '@/i18n/digits';
import { openPhone, openWhatsApp } from '@/platform/links';
import { settings } from '@/platform/settings';

type Phone = string | null | undefined;

/** A number of Iraq in its international form, without a plus sign; others as they are. */
export function normalizeIraqPhoneForWhatsApp(phone: Phone) {
  const digits = normalizeDigits(phone).replace(/\D/g, '').replace(/^00/, '');
  if (/^7\d{9}$/.test(digits)) return `964${digits}`;
  // People write the 0 of the number at home behind the country's code as well.
  return digits.replace(/^(9640|0)/, '964');
}

export function normalizePhoneForTel(phone: Phone) {
  const digits = normalizeIraqPhoneForWhatsApp(phone);
  return digits && `+${digits}`;
}

/** A number as it is read most easily: +964 750 123 4567. */
export function formatTrackingPhone(phone: Phone) {
  const parts = /^964(\d{3})(\d{3})(\d{4})$/.exec(normalizeIraqPhoneForWhatsApp(phone));
  return parts ? ['+964', ...parts.slice(1)].join(' ') : (phone ?? '');
}

// A device that can open neither an app nor a page for it has nothing to offer instead.

export const openSupportWhatsApp = (orderId?: Id) =>
  write(settings.supportWhatsApp, 'Hello Ziruzi support, I need help with order', orderId);

export const openDriverWhatsApp = (phone: Phone, orderId?: Id) =>
  write(
    normalizeIraqPhoneForWhatsApp(phone),
    'Hello, I am contacting you about my Ziruzi order',
    orderId,
  );

export async function openPhoneNumber(phone: Phone) {
  const number = normalizePhoneForTel(phone);
  if (number) await openPhone(number).catch(() => undefined);
}

async function write(number: string, message: string, orderId?: Id) {
  const order = orderId ? ` #${orderId}` : '';
  if (number) await openWhatsApp(number, `${message}${order}.`).catch(() => undefined);
}
