/*
 * Holds the requests for booking a service: days and times, reservations, appointments and blocks.
 * What changes something takes a `Sender` first and tells it what to do when the answer is lost;
 * what only reads takes none.
 */
import type { Id } from '@/core/records/serverRecord';

import { apiPath, getData, postQuestion } from './http';
import type { Sender } from './sender';

interface StaffDay {
  business_id: Id;
  service_id: Id;
  /** Anybody who offers the service, when left out. */
  staff_id?: Id;
  date: string;
}

interface Slot {
  business_id: Id;
  service_id: Id;
  date: string;
  time: string;
}

/**
 * With a reason in place of a way to repeat or look it up, a lost request is not sent a second
 * time, and the failure reaches the caller.
 */
const TAKEN = { because: 'A time can be booked only once.' };

/** The days on which a service can be booked. */
export const getBookingDates = (service: { business_id: Id; service_id: Id }) =>
  getData('/panel/business/booking/get-date', service);

export const getAvailableTimes = (day: StaffDay) =>
  getData('/main/booking/available', { ...day }, { auth: false });

export const getBusySlots = (day: StaffDay) =>
  getData('/main/booking/busy', { ...day }, { auth: false });

export const bookReservation = (
  by: Sender,
  reservation: {
    business_id: Id;
    service_id: Id;
    staff_id?: Id;
    start_time: string;
  },
) => by.post('/panel/business/booking/book', reservation, { ifLost: TAKEN });

// No screen calls what follows yet.

export const reserveSlot = (by: Sender, slot: Slot) =>
  by.post('/panel/business/booking/reserve', slot, { ifLost: TAKEN });

/**
 * The deletion goes out by POST. If its answer is lost it is sent again, and a 404 to the repeat
 * then counts as done.
 */
export const cancelReserve = (by: Sender, reserve: { id: Id }) =>
  by.postDeletion('/panel/business/booking/cancel-reserve', reserve);

export const cancelReserveByDateTime = (by: Sender, slot: Slot) =>
  by.postDeletion('/panel/business/booking/cancel-reserve-by-datetime', slot);

export const getMyReserves = () => getData('/panel/business/booking/my-paid-reserve');

/**
 * `include_pending` goes out as 1 or 0. When it is left out it stays undefined rather than
 * becoming 0, so that "not said" differs from "no".
 */
export const getBusinessAppointments = ({
  include_pending,
  ...day
}: {
  business_id: Id;
  date: string;
  staff_id: Id;
  include_pending?: boolean;
}) =>
  getData('/panel/business/appointment/business-appointments', {
    ...day,
    include_pending: include_pending === undefined ? undefined : Number(include_pending),
  });

export const getBlocks = (day: { business_id: Id; date: string; staff_id: Id }) =>
  getData('/panel/business/appointment/blocks', day);

/**
 * Unlike a reservation, a block may go out again when its answer is lost.
 */
export const createBlock = (
  by: Sender,
  block: {
    business_id: Id;
    staff_id: Id;
    start_time: string;
    end_time: string;
  },
) => by.post('/panel/business/appointment/block', block, { ifLost: 'sendAgain' });

export const deleteBlockById = (by: Sender, blockId: Id, business_id: Id) =>
  by.delete(apiPath`/panel/business/appointment/block/${blockId}`, { business_id });

export const getBusinessServices = (business: { business_id: Id }) =>
  postQuestion('/panel/business/service/list', business);

export const getStaffByService = (service: { business_id: Id; service_id: Id }) =>
  getData('/panel/business/staff/by-service', service);
