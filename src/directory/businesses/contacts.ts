import { firstText, readWord, sourceOf } from '@/core/api/values';
import { normalizeIraqPhoneForWhatsApp, readDialledPhone } from '@/core/phone/phoneNumbers';
import type { Business } from '@/core/records/business';
import type { ServerRecord } from '@/core/records/serverRecord';

/** A way to reach somebody, as it is shown and as it is opened. */
export interface Contact {
  shown: string;
  target: string;
}

/** What a customer's first message to a business begins with. */
export const GREETING = "Hello, I found your business on Ziruzi and I'd like more information.";

export const contactsOf = (business: Business) => readContacts(sourceOf(business));

/** How a business can be reached; nothing for the ways in which it can't. */
export function readContacts({ phone, mobile, whatsapp, website, instagram }: ServerRecord) {
  const page = readWebAddress(firstText(website));
  const name = readInstagramName(firstText(instagram));
  return {
    phone: firstContact([phone, mobile], readDialledPhone),
    whatsapp: firstContact(
      [whatsapp, phone],
      // What isn't a number to dial is none to write to, either.
      (number) => readDialledPhone(number) && normalizeIraqPhoneForWhatsApp(number),
    ),
    website: page ? { shown: withoutScheme(page), target: page } : undefined,
    instagram: name
      ? { shown: `@${name}`, target: `https://www.instagram.com/${encodeURIComponent(name)}` }
      : undefined,
  };
}

function firstContact(values: unknown[], read: (written: string) => string): Contact | undefined {
  return values
    .map((value) => readWord(value))
    .map((shown) => ({ shown, target: read(shown) }))
    .find(({ target }) => target);
}

/** The address of a page on the web; "" for what would lead elsewhere. */
function readWebAddress(written: string) {
  if (/^https?:\/\/\S+$/i.test(written)) return written;
  const leadsElsewhere = /\s|^[a-z][a-z\d+.-]*:(?!\d)/i.test(written);
  return written && !leadsElsewhere ? `https://${written}` : '';
}

const withoutScheme = (page: string) => page.replace(/^https?:\/\/(www\.)?|\/$/gi, '');

/** Owners write their name there, or the address of their profile. */
const readInstagramName = (written: string) =>
  written
    .replace(/^(https?:\/\/)?(www\.)?instagram\.com\//i, '')
    .replace(/^@+/, '')
    .replace(/[/?#].*$/, '')
    .trim();
