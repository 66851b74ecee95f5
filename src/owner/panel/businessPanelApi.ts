import type { IfLost } from '@/core/api/changes';
import type { Sender } from '@/core/api/sender';
import { getData, postQuestion } from '@/core/api/http';
import { idPath } from '@/core/api/idPath';
import type { Id } from '@/core/records/serverRecord';

type Query = Record<string, unknown>;
type Body = Record<string, unknown>;
type OnProgress = (share: number) => void;

// Who adds something says how to find it when the answer is lost.

// The dashboard.
export const getBusinessReviewsStats = () => getData('/panel/business/dashboard/reviews-stats');

// Businesses and their reviews.
export const getFinishedBusinesses = () => getData('/panel/business/get-finished-business');
export const getFinishedBusinessById = (id: Id) =>
  postQuestion('/panel/business/get-finished-business-id', { id });
export const getOpenBusiness = () => getData('/panel/business/get-open-business');
export const getBusinessOwnerReviews = (query: Query) => getData('/panel/business/reviews', query);

// Accounting.
export const getBusinessAccountingSummary = (query?: Query) =>
  getData('/business-management/accounting/summary', query);
export const getBusinessAccountingSettlements = (query?: Query) =>
  getData('/business-management/accounting/settlements', query);
export const getBusinessAccountingSettlementDetails = (id: Id) =>
  getData(idPath`/business-management/accounting/settlements/${id}`);
export const getBusinessAccountingStatement = (query?: Query) =>
  getData('/business-management/accounting/statement', query);

// Staff.
export const addStaffMember = (by: Sender, body: Body, ifLost: IfLost) =>
  by.post('/panel/business/staff/add', body, { ifLost });
export const editStaffMember = (by: Sender, body: Body) =>
  by.post('/panel/business/staff/edit', body, { ifLost: 'sendAgain' });
export const updateStaffStatus = (by: Sender, body: Body) =>
  by.post('/panel/business/staff/status', body, { ifLost: 'sendAgain' });

// Services.
export const getServiceList = (body: Body) => postQuestion('/panel/business/service/list', body);
export const addService = (by: Sender, body: Body, ifLost: IfLost) =>
  by.post('/panel/business/service/add', body, { ifLost });
export const editService = (by: Sender, body: Body) =>
  by.post('/panel/business/service/edit', body, { ifLost: 'sendAgain' });
export const updateServiceStatus = (by: Sender, body: Body) =>
  by.post('/panel/business/service/status', body, { ifLost: 'sendAgain' });

// Photos and work samples. The callback hears how much has gone up.
export const addGalleryImage = (
  by: Sender,
  form: FormData,
  ifLost: IfLost,
  onProgress?: OnProgress,
) => by.post('/panel/business/gallery/add', form, { ifLost, onProgress });
export const editGalleryImage = (by: Sender, form: FormData, onProgress?: OnProgress) =>
  by.post('/panel/business/gallery/edit', form, { ifLost: 'sendAgain', onProgress });
export const deleteGalleryImage = (by: Sender, body: Body) =>
  by.postDeletion('/panel/business/gallery/delete', body);
export const addPortfolioItem = (
  by: Sender,
  form: FormData,
  ifLost: IfLost,
  onProgress?: OnProgress,
) => by.post('/panel/business/portfolio/add', form, { ifLost, onProgress });
export const editPortfolioItem = (by: Sender, form: FormData, onProgress?: OnProgress) =>
  by.post('/panel/business/portfolio/edit', form, { ifLost: 'sendAgain', onProgress });
export const deletePortfolioItem = (by: Sender, body: Body) =>
  by.postDeletion('/panel/business/portfolio/delete', body);

// Categories and address.
export const syncBusinessCategories = (by: Sender, body: Body) =>
  by.post('/panel/business/category/sync-business-categories', body, { ifLost: 'sendAgain' });
export const updateBusinessAddress = (by: Sender, body: Body) =>
  by.post('/panel/business/edit-address', body, { ifLost: 'sendAgain' });

// No screen calls what follows yet.

// The dashboard.
export const getDashboardStats = () => getData('/panel/business/dashboard/stats');
export const getDashboardLatestReservations = () =>
  getData('/panel/business/dashboard/latest-reservations');
export const getDashboardIncome = () => getData('/panel/business/dashboard/income');
export const getEmployeeKpis = () => getData('/panel/business/dashboard/employee-kpis');
export const getEmployeeWeeklyReservations = () =>
  getData('/panel/business/dashboard/employee-weekly-reservations');
export const getTopEmployees = () => getData('/panel/business/dashboard/top-employees');
export const getServicesPopularity = () => getData('/panel/business/dashboard/services-popularity');
export const getExtraKpis = () => getData('/panel/business/dashboard/extra-kpis');
export const getBookingsByChannel = () => getData('/panel/business/dashboard/bookings-by-channel');
export const getCancelRate30Days = () => getData('/panel/business/dashboard/cancel-rate-30-days');
export const getReservationTrend14Days = () =>
  getData('/panel/business/dashboard/reservation-trend-14-days');
export const getEmployeeMonthlyTrend = () =>
  getData('/panel/business/dashboard/employee-monthly-trend');

// Businesses and their reviews.
export const editBusiness = (by: Sender, body: Body) =>
  by.post('/panel/business/edit', body, { ifLost: 'sendAgain' });

// Staff.
export const getStaffList = (body: Body) => postQuestion('/panel/business/staff/list', body);
export const deleteStaffMember = (by: Sender, body: Body) =>
  by.postDeletion('/panel/business/staff/delete', body);
export const getStaffById = (body: Body) => postQuestion('/panel/business/staff/list-id', body);

// Services.
export const deleteService = (by: Sender, body: Body) =>
  by.postDeletion('/panel/business/service/delete', body);
export const getServiceById = (body: Body) => postQuestion('/panel/business/service/list-id', body);

// Photos and work samples. The callback hears how much has gone up.
export const getGalleryList = (body: Body) => postQuestion('/panel/business/gallery/list', body);
export const getGalleryItem = (body: Body) => postQuestion('/panel/business/gallery/list-id', body);
export const getPortfolioList = (body: Body) =>
  postQuestion('/panel/business/portfolio/list', body);
export const getPortfolioItem = (body: Body) =>
  postQuestion('/panel/business/portfolio/list-id', body);

// Times at which nobody can book.
export const adminBlockTime = (by: Sender, businessId: Id, body: Body, ifLost: IfLost) =>
  by.post(idPath`/admin/businesses/${businessId}/blocks`, body, { ifLost });
export const adminBlockDay = (by: Sender, businessId: Id, body: Body, ifLost: IfLost) =>
  by.post(idPath`/admin/businesses/${businessId}/blocks/day`, body, { ifLost });
export const adminGetBlocks = (businessId: Id, query?: Query) =>
  getData(idPath`/admin/businesses/${businessId}/blocks`, query);
export const adminDeleteBlock = (by: Sender, businessId: Id, blockId: Id) =>
  by.delete(idPath`/admin/businesses/${businessId}/blocks/${blockId}`);

// Hours and intervals of single days.
export const addWorkHoursOverride = (by: Sender, body: Body, ifLost: IfLost) =>
  by.post('/panel/business/work-hours-override', body, { ifLost });
export const getWorkHoursOverrides = (business_id: Id) =>
  getData('/panel/business/work-hours-overrides', { business_id });
export const deleteWorkHoursOverride = (by: Sender, id: Id) =>
  by.delete(idPath`/panel/business/work-hours-override/${id}`);
export const addAppointmentInterval = (by: Sender, body: Body, ifLost: IfLost) =>
  by.post('/panel/business/appointment-interval', body, { ifLost });
export const getAppointmentIntervals = (businessId: Id) =>
  getData(idPath`/panel/business/${businessId}/appointment-intervals`);
export const deleteAppointmentInterval = (by: Sender, businessId: Id, intervalId: Id) =>
  by.delete(idPath`/panel/business/${businessId}/appointment-intervals/${intervalId}`);
