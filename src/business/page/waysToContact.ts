import { readDialledPhone } from '@/core/phone/phoneNumbers';
import { readContacts, type Contact } from '@/directory/businesses/contacts';

import type { BusinessProfile } from '../record/businessProfile';

/** How a business can be reached. What leads nowhere, or to no good, is left out. */
export function getWaysToContact({ mobile, phone, ...business }: BusinessProfile) {
  const { whatsapp, instagram, website } = business;
  const phones: Contact[] = [...new Set([mobile, phone])]
    .map((shown) => ({ shown, target: readDialledPhone(shown) }))
    .filter(({ target }) => target);
  return { phones, ...readContacts({ whatsapp, instagram, website }) };
}

export type WaysToContact = ReturnType<typeof getWaysToContact>;

/** A device that can't open a link has nothing to offer instead. */
export const ignoreFailure = (opening: Promise<unknown>) => void opening.catch(() => undefined);
