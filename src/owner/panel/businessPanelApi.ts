/*
 * Gives each request of the owner's panel a name and ties it to its path. Small factories fix the
 * path and the way of sending, and return the function that screens call. Reads go out directly
 * through getData or postQuestion. Changes go through a Sender that the caller passes in; those
 * that post an addition or an edit also state what to do if the answer is lost. Apart from
 * bodyOrNothing, nothing here looks into an answer: callers unwrap and read it.
 */
import { answerOf } from '@/core/api/answerOf';
import type { IfLost } from '@/core/api/changes';
import { bodyOf } from '@/core/api/getJson';
import { type BackendResponse, getData, postQuestion } from '@/core/api/http';
import type { Sender } from '@/core/api/sender';
import { idPath } from '@/core/api/idPath';
import type { Id } from '@/core/records/serverRecord';

type Query = Record<string, unknown>;
/** Hears how much of a form has gone up, from 0 to 1. */
export type OnProgress = (share: number) => void;

/**
 * Sends nothing until the returned function is called. The query may be left out, or narrow the
 * answer, as `{ per_page: 10 }` does for the settlements.
 */
const gets = (path: string) => (query?: Query) => getData(path, query);
/**
 * For reads whose question travels in the body of a POST. They change nothing, so they need
 * neither a Sender nor a plan for a lost answer.
 */
const asks = (path: string) => (body: object) => postQuestion(path, body);

/** Who adds something says how to find it when the answer is lost. */
const adds =
  (path: string) => (by: Sender, body: object, ifLost: IfLost, onProgress?: OnProgress) =>
    by.post(path, body, { ifLost, onProgress });
/**
 * A lost edit is simply sent again, which holds only while a repeat leaves the same state behind.
 * The body must therefore carry the values wanted, not a step such as "one more" or "the other way
 * round". An addition sent twice could add two, which is why `adds` makes its caller decide.
 */
const sets = (path: string) => (by: Sender, body: object, onProgress?: OnProgress) =>
  by.post(path, body, { ifLost: 'sendAgain', onProgress });
/**
 * What to delete is named in the body, as the path is fixed. The deletions further down that have
 * the id in their path use `by.delete` instead.
 */
const deletes = (path: string) => (by: Sender, body: object) => by.postDeletion(path, body);

// The dashboard.
export const getBusinessReviewsStats = gets('/panel/business/dashboard/reviews-stats');

// Businesses and their reviews.
export const getFinishedBusinesses = gets('/panel/business/get-finished-business');
/**
 * Puts the id in the body of a POST, so it doesn't fit `gets`, which only knows a query.
 */
export const getFinishedBusinessById = (id: Id) =>
  postQuestion('/panel/business/get-finished-business-id', { id });
export const getOpenBusiness = gets('/panel/business/get-open-business');
/** Whoever has never registered a business is no owner yet, and can become one. */
export const bodyOrNothing = (businesses: Promise<BackendResponse>) =>
  businesses.then(bodyOf).catch((error) => {
    // The status is read from the answer that the error holds, if it holds one. A 403 with a mere
    // HTML page doesn't get here as a refusal, so a guard in front of the server isn't taken for
    // "no business yet".
    if (answerOf(error)?.status === 403) return null;
    // Everything else stays an error, what bodyOf throws included. Returning null for it would
    // present an owner as someone without a business whenever the server fails.
    throw error;
  });
export const getBusinessOwnerReviews = gets('/panel/business/reviews');

// Accounting.
export const getBusinessAccountingSummary = gets('/business-management/accounting/summary');
export const getBusinessAccountingSettlements = gets('/business-management/accounting/settlements');
/**
 * The id is part of the path, so this can't come from `gets`, whose path is fixed when the module
 * loads.
 */
export const getBusinessAccountingSettlementDetails = (id: Id) =>
  getData(idPath`/business-management/accounting/settlements/${id}`);
/**
 * Takes the kind of entry as well as the page size: the account asks for `type: 'all'`.
 */
export const getBusinessAccountingStatement = gets('/business-management/accounting/statement');

// Staff.
export const addStaffMember = adds('/panel/business/staff/add');
export const editStaffMember = sets('/panel/business/staff/edit');
/**
 * Goes through `sets` and may be sent twice, so the body has to name the new status rather than
 * ask for a switch.
 */
export const updateStaffStatus = sets('/panel/business/staff/status');

// Services.
export const getServiceList = asks('/panel/business/service/list');
/**
 * The caller's `ifLost` has to tell how to find the new service, since sending it again blindly
 * could add a second one.
 */
export const addService = adds('/panel/business/service/add');
export const editService = sets('/panel/business/service/edit');
export const updateServiceStatus = sets('/panel/business/service/status');

// Photos and work samples.
export const addGalleryImage = adds('/panel/business/gallery/add');
/**
 * Progress is the third argument here and the fourth in addGalleryImage, where `ifLost` comes
 * before it.
 */
export const editGalleryImage = sets('/panel/business/gallery/edit');
export const deleteGalleryImage = deletes('/panel/business/gallery/delete');
export const addPortfolioItem = adds('/panel/business/portfolio/add');
export const editPortfolioItem = sets('/panel/business/portfolio/edit');
export const deletePortfolioItem = deletes('/panel/business/portfolio/delete');

// Words and numbers, categories and address.
export const editBusiness = sets('/panel/business/edit');
/**
 * May be repeated like the other edits, so sending the same body twice has to leave the same
 * categories.
 */
export const syncBusinessCategories = sets('/panel/business/category/sync-business-categories');
export const updateBusinessAddress = sets('/panel/business/edit-address');

// No screen calls what follows yet.

// The dashboard.
export const getDashboardStats = gets('/panel/business/dashboard/stats');
export const getDashboardLatestReservations = gets('/panel/business/dashboard/latest-reservations');
export const getDashboardIncome = gets('/panel/business/dashboard/income');
export const getEmployeeKpis = gets('/panel/business/dashboard/employee-kpis');
export const getEmployeeWeeklyReservations = gets(
  '/panel/business/dashboard/employee-weekly-reservations',
);
export const getTopEmployees = gets('/panel/business/dashboard/top-employees');
export const getServicesPopularity = gets('/panel/business/dashboard/services-popularity');
export const getExtraKpis = gets('/panel/business/dashboard/extra-kpis');
export const getBookingsByChannel = gets('/panel/business/dashboard/bookings-by-channel');
export const getCancelRate30Days = gets('/panel/business/dashboard/cancel-rate-30-days');
export const getReservationTrend14Days = gets(
  '/panel/business/dashboard/reservation-trend-14-days',
);
export const getEmployeeMonthlyTrend = gets('/panel/business/dashboard/employee-monthly-trend');

// Staff.
export const getStaffList = asks('/panel/business/staff/list');
export const deleteStaffMember = deletes('/panel/business/staff/delete');
/**
 * The body is typed as a plain object, so the compiler doesn't check the name under which the id
 * is sent.
 */
export const getStaffById = asks('/panel/business/staff/list-id');

// Services.
export const deleteService = deletes('/panel/business/service/delete');
export const getServiceById = asks('/panel/business/service/list-id');

// Photos and work samples.
export const getGalleryList = asks('/panel/business/gallery/list');
export const getGalleryItem = asks('/panel/business/gallery/list-id');
export const getPortfolioList = asks('/panel/business/portfolio/list');
export const getPortfolioItem = asks('/panel/business/portfolio/list-id');

// Times at which nobody can book.
export const adminBlockTime = (by: Sender, businessId: Id, body: object, ifLost: IfLost) =>
  by.post(idPath`/admin/businesses/${businessId}/blocks`, body, { ifLost });
/**
 * Leaves `ifLost` to the caller, as `adds` does, but can't be built with it because the business
 * is part of the path.
 */
export const adminBlockDay = (by: Sender, businessId: Id, body: object, ifLost: IfLost) =>
  by.post(idPath`/admin/businesses/${businessId}/blocks/day`, body, { ifLost });
export const adminGetBlocks = (businessId: Id, query?: Query) =>
  getData(idPath`/admin/businesses/${businessId}/blocks`, query);
/**
 * Business first, then block. Both have the type Id, so swapping them compiles and asks for the
 * wrong path.
 */
export const adminDeleteBlock = (by: Sender, businessId: Id, blockId: Id) =>
  by.delete(idPath`/admin/businesses/${businessId}/blocks/${blockId}`);

// Hours and intervals of single days.
export const addWorkHoursOverride = adds('/panel/business/work-hours-override');
/**
 * The odd spelling of the parameter is also the name sent in the query; renaming it would change
 * the request.
 */
export const getWorkHoursOverrides = (business_id: Id) =>
  getData('/panel/business/work-hours-overrides', { business_id });
/**
 * Needs the id of the override alone; its path names no business.
 */
export const deleteWorkHoursOverride = (by: Sender, id: Id) =>
  by.delete(idPath`/panel/business/work-hours-override/${id}`);
export const addAppointmentInterval = adds('/panel/business/appointment-interval');
export const getAppointmentIntervals = (businessId: Id) =>
  getData(idPath`/panel/business/${businessId}/appointment-intervals`);
/**
 * As with the blocks, the business comes first and the compiler won't notice a swap.
 */
export const deleteAppointmentInterval = (by: Sender, businessId: Id, intervalId: Id) =>
  by.delete(idPath`/panel/business/${businessId}/appointment-intervals/${intervalId}`);
