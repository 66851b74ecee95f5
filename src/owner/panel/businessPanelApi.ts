import { deleteData, getData, postData } from '@/core/api/http';
import { idPath } from '@/core/api/idPath';
import type { Id } from '@/core/records/serverRecord';

type Query = Record<string, unknown>;
type Body = Record<string, unknown>;
type OnProgress = (share: number) => void;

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
export const getBusinessReviewsStats = () => getData('/panel/business/dashboard/reviews-stats');

// Businesses and their reviews.
export const getFinishedBusinesses = () => getData('/panel/business/get-finished-business');
export const getFinishedBusinessById = (id: Id) =>
  postData('/panel/business/get-finished-business-id', { id });
export const getOpenBusiness = () => getData('/panel/business/get-open-business');
export const editBusiness = (body: Body) => postData('/panel/business/edit', body);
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
export const getStaffList = (body: Body) => postData('/panel/business/staff/list', body);
export const addStaffMember = (body: Body) => postData('/panel/business/staff/add', body);
export const editStaffMember = (body: Body) => postData('/panel/business/staff/edit', body);
export const deleteStaffMember = (body: Body) => postData('/panel/business/staff/delete', body);
export const updateStaffStatus = (body: Body) => postData('/panel/business/staff/status', body);
export const getStaffById = (body: Body) => postData('/panel/business/staff/list-id', body);

// Services.
export const getServiceList = (body: Body) => postData('/panel/business/service/list', body);
export const addService = (body: Body) => postData('/panel/business/service/add', body);
export const editService = (body: Body) => postData('/panel/business/service/edit', body);
export const deleteService = (body: Body) => postData('/panel/business/service/delete', body);
export const updateServiceStatus = (body: Body) => postData('/panel/business/service/status', body);
export const getServiceById = (body: Body) => postData('/panel/business/service/list-id', body);

// Photos and work samples. The callback hears how much has gone up.
export const getGalleryList = (body: Body) => postData('/panel/business/gallery/list', body);
export const addGalleryImage = (form: FormData, onProgress?: OnProgress) =>
  postData('/panel/business/gallery/add', form, { onProgress });
export const editGalleryImage = (form: FormData, onProgress?: OnProgress) =>
  postData('/panel/business/gallery/edit', form, { onProgress });
export const deleteGalleryImage = (body: Body) => postData('/panel/business/gallery/delete', body);
export const getGalleryItem = (body: Body) => postData('/panel/business/gallery/list-id', body);
export const getPortfolioList = (body: Body) => postData('/panel/business/portfolio/list', body);
export const addPortfolioItem = (form: FormData, onProgress?: OnProgress) =>
  postData('/panel/business/portfolio/add', form, { onProgress });
export const editPortfolioItem = (form: FormData, onProgress?: OnProgress) =>
  postData('/panel/business/portfolio/edit', form, { onProgress });
export const deletePortfolioItem = (body: Body) =>
  postData('/panel/business/portfolio/delete', body);
export const getPortfolioItem = (body: Body) => postData('/panel/business/portfolio/list-id', body);

// Categories and address.
export const syncBusinessCategories = (body: Body) =>
  postData('/panel/business/category/sync-business-categories', body);
export const updateBusinessAddress = (body: Body) => postData('/panel/business/edit-address', body);

// Times at which nobody can book.
export const adminBlockTime = (businessId: Id, body: Body) =>
  postData(idPath`/admin/businesses/${businessId}/blocks`, body);
export const adminBlockDay = (businessId: Id, body: Body) =>
  postData(idPath`/admin/businesses/${businessId}/blocks/day`, body);
export const adminGetBlocks = (businessId: Id, query?: Query) =>
  getData(idPath`/admin/businesses/${businessId}/blocks`, query);
export const adminDeleteBlock = (businessId: Id, blockId: Id) =>
  deleteData(idPath`/admin/businesses/${businessId}/blocks/${blockId}`);

// Hours and intervals of single days.
export const addWorkHoursOverride = (body: Body) =>
  postData('/panel/business/work-hours-override', body);
export const getWorkHoursOverrides = (business_id: Id) =>
  getData('/panel/business/work-hours-overrides', { business_id });
export const deleteWorkHoursOverride = (id: Id) =>
  deleteData(idPath`/panel/business/work-hours-override/${id}`);
export const addAppointmentInterval = (body: Body) =>
  postData('/panel/business/appointment-interval', body);
export const getAppointmentIntervals = (businessId: Id) =>
  getData(idPath`/panel/business/${businessId}/appointment-intervals`);
export const deleteAppointmentInterval = (businessId: Id, intervalId: Id) =>
  deleteData(idPath`/panel/business/${businessId}/appointment-intervals/${intervalId}`);
