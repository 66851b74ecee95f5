/*
 * Leads a customer from a chosen service to a day, a time and a reservation, then on to WhatsApp
 * with a message about it. The choice lives in one state object; the service enables the query for
 * dates, and service and day together enable the one for times. Reserving hands a copy of the
 * choice to the server change, whose callbacks reset the state, show toasts and start the timers
 * for WhatsApp. Refusals by the server are read from its reply and turned into a message.
 */
import { useQuery, useQueryClient } from '@tanstack/react-query';
import { useEffect, useRef, useState } from 'react';

import { BackendError } from '@/core/api/BackendError';
import {
  bookReservation,
  getAvailableTimes,
  getBookingDates,
  getBusySlots,
} from '@/core/api/bookingApi';
import { useServerChange } from '@/core/api/useServerChange';
import { firstText, valueAt } from '@/core/api/values';
import { normalizeIraqPhoneForWhatsApp } from '@/core/phone/phoneNumbers';
import { useUserKey } from '@/core/session/userKey';
import { useLocale, useText } from '@/i18n/LocaleProvider';
import { openWhatsApp } from '@/platform/links';
import { showToast } from '@/platform/toast';

import { businessQuery } from '../page/businessQuery';
import type { BusinessProfile, ServicePrice } from '../record/businessProfile';
import { writeBookingMessage } from './bookingMessage';
import { listTimeSlots, readBookingDay } from './timeSlots';

type Booked = Parameters<typeof writeBookingMessage>[0];

/**
 * Choosing another service or finishing a booking goes back to this, so no day or time outlives
 * the service it was picked for.
 */
const NOTHING = { service: null as ServicePrice | null, day: '', time: '' };

/** When WhatsApp is announced, and when it opens, after an appointment was booked. */
const ANNOUNCED_MS = 1000;
const OPENED_MS = 2500;

// No screen calls what follows yet.

/** An appointment for a service of a business: a day, then one of its times, then the booking. */
export function useBooking(pageId: string, business: BusinessProfile) {
  const text = useText();
  const { locale } = useLocale();
  const client = useQueryClient();
  const userKey = useUserKey();
  const [chosen, setChosen] = useState(NOTHING);
  const { service, day, time } = chosen;
  // Both queries and the reservation share these ids. The empty service id never reaches the
  // server, since the queries and reserve() all wait for a service.
  const of = { business_id: business.id ?? pageId, service_id: service?.id ?? '' };

  const dates = useQuery({
    queryKey: ['booking-dates', userKey, of],
    // React Query treats undefined as a failed query, so an empty reply becomes an empty object.
    queryFn: async () => (await getBookingDates(of)).data ?? {},
    enabled: !!service,
  });
  const times = useQuery({
    queryKey: ['booking-times', of, day],
    queryFn: async () => {
      // Only a failure of the available times fails the query, and that error is what lacksStaff
      // reads.
      const [available, busy] = await Promise.all([
        getAvailableTimes({ ...of, date: day }),
        // Without it, all that isn't available still counts as full.
        getBusySlots({ ...of, date: day }).catch(() => null),
      ]);
      // A service of unknown length counts as 0 minutes, for which listTimeSlots returns the
      // available times alone, without full ones between them.
      const duration = service?.duration_minutes ?? 0;
      return listTimeSlots({ available: available.data, busy: busy?.data, duration });
    },
    enabled: !!service && !!day,
  });

  const timers = useRef<ReturnType<typeof setTimeout>[]>([]);
  // Leaving the screen within the 2.5 seconds stops both timers, so WhatsApp doesn't open over
  // whatever the user went on to.
  useEffect(() => () => timers.current.forEach(clearTimeout), []);

  function writeTo(number: string, message: string) {
    const announce = () =>
      showToast({
        kind: 'info',
        title: text('common.success'),
        text: text('businessPage.redirectingToWhatsApp'),
        duration: 2000,
      });
    const open = () =>
      openWhatsApp(number, message).catch((error) =>
        console.warn('Failed to open WhatsApp:', String(error)),
      );
    // The toast shows from 1000 ms until 3000 ms, so it is still visible when WhatsApp opens at
    // 2500 ms.
    timers.current = [setTimeout(announce, ANNOUNCED_MS), setTimeout(open, OPENED_MS)];
  }

  const complain = (reason: string) =>
    showToast({ kind: 'error', title: text('common.error'), text: reason });
  const congratulate = (news: string) =>
    showToast({ kind: 'success', title: text('common.success'), text: news, duration: 3000 });

  const reservation = useServerChange({
    of: ['booking', String(of.business_id)],
    // The seconds are added here: day 2027-03-07 and time 09:30 are sent as "2027-03-07 09:30:00".
    send: (by, booked: Booked) =>
      bookReservation(by, { ...of, start_time: `${booked.day} ${booked.time}:00` }),
    // The message is written from the booked appointment, as the choice has just been emptied.
    // Without a usable number the booking still succeeds, only WhatsApp is left out.
    onDone(_answer, booked) {
      setChosen(NOTHING);
      congratulate(text('businessPage.bookingRegisteredSuccessfully'));
      const number = normalizeIraqPhoneForWhatsApp(business.whatsapp);
      if (number) writeTo(number, writeBookingMessage(booked, text, locale));
      void client.invalidateQueries(businessQuery(pageId));
    },
    onFailed(error) {
      // Errors other than a BackendError give an empty reason, and so end in the usual text.
      const reason = readReason(error);
      const isFull = /هیچ نیروی آزادی|no available staff/i.test(reason);
      const usual = text('businessPage.errorReservingAppointment');
      complain(isFull ? text('businessPage.noAvailableStaff') : reason || usual);
    },
  });

  function reserve() {
    if (service && day && time) return reservation.run({ service, day, time });
    complain(text('businessPage.pleaseSelectDateAndTime'));
  }

  return {
    ...chosen,
    dates,
    times,
    /** Nobody offers the service on that day, as far as the server says. */
    lacksStaff: /no staff|هیچ کارمندی/i.test(readReason(times.error)),
    chooseService: (service: ServicePrice | null) => setChosen({ ...NOTHING, service }),
    // Times belong to one day, so a new day clears the time.
    chooseDay: (day: unknown) => setChosen({ service, day: readBookingDay(day), time: '' }),
    chooseTime: (time: string) => setChosen({ ...chosen, time }),
    isReserving: reservation.busy,
    reserve,
  };
}

/** What the server says of a request that it refuses. */
const readReason = (error: unknown) =>
  error instanceof BackendError ? firstText(valueAt(error.response?.data, 'message')) : '';
