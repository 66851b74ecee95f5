/*
 * Composes the text of an appointment message, one line for each fact, in the customer's own
 * language. The appointment supplies the values, the text lookup the sentences around them, and
 * the locale picks which of the service's names is used.
 */
import type { Localized } from '@/core/records/localized';
import type { TextLookup } from '@/i18n/i18n';

import type { ServicePrice } from '../record/businessProfile';

export interface Appointment {
  service: ServicePrice;
  /** Such as "2027-03-07". */
  day: string;
  /** Such as "09:30". */
  time: string;
}

/** What a customer writes to the business about an appointment. */
export function writeBookingMessage(
  { service, day, time }: Appointment,
  text: TextLookup,
  locale: keyof Localized,
) {
  // A discount replaces the price outright rather than being subtracted from it; a missing or zero
  // discount leaves the price.
  const price = service.discount || service.price;
  // Parts without a value drop out before the join, so an unknown duration or price leaves no
  // blank line.
  return [
    text('businessPage.bookingMessage'),
    text('businessPage.bookingDate', undefined, { value: day }),
    text('businessPage.bookingTime', undefined, { value: time.slice(0, 5) }),
    text('businessPage.bookingService', undefined, { value: service.service_name[locale] }),
    service.duration_minutes &&
      text('businessPage.bookingDuration', undefined, { value: service.duration_minutes }),
    price && text('businessPage.bookingPrice', undefined, { value: price }),
    text('businessPage.bookingThanks'),
  ]
    .filter(Boolean)
    .join('\n');
}
