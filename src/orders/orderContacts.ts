/*
 * Opens a WhatsApp chat or a phone call about an order. Both chats go through write, which adds
 * the order number to the message. An empty number opens nothing and a failed opening is
 * swallowed, so callers needn't catch it.
 */
import { normalizeIraqPhoneForWhatsApp, normalizePhoneForTel } from '@/core/phone/phoneNumbers';
import type { Id } from '@/core/records/serverRecord';
import { openPhone, openWhatsApp } from '@/platform/links';
import { settings } from '@/platform/settings';

type Phone = string | null | undefined;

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

/**
 * With order 42 the message ends in ' #42.', and without an id in the full stop alone.
 */
async function write(number: string, message: string, orderId?: Id) {
  const order = orderId ? ` #${orderId}` : '';
  if (number) await openWhatsApp(number, `${message}${order}.`).catch(() => undefined);
}
