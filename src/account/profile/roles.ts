import { extractApiList, firstRecordAt, valueAt } from '@/core/api/values';
import { isAttentionOrder } from '@/core/records/orderFacts';
import type { SessionUser } from '@/core/session/sessionCheck';

/** Whether a reply about the user's businesses holds one. */
export function getBusinessAccessResult(reply: unknown) {
  const business = firstRecordAt(reply, ['business', 'data.business', 'data', '']);
  const businesses = [business, ...extractApiList(reply, ['businesses'])];
  return {
    hasAccess: businesses.some((one) => !!(valueAt(one, 'id') || valueAt(one, 'business_id'))),
  };
}

/** Whether a reply about the user as a driver describes one who may deliver now. */
export function getDeliveryAccessResult(reply: unknown) {
  const places = ['driver', 'data.driver', 'profile', 'data.profile', 'data', ''];
  const driver = firstRecordAt(reply, places) ?? {};
  const id =
    driver.id ||
    driver.driver_id ||
    valueAt(reply, 'driver_id') ||
    valueAt(reply, 'data.driver_id');
  const status =
    driver.status ??
    driver.driver_status ??
    driver.approval_status ??
    driver.is_active ??
    driver.active;
  return { hasDriver: !!id && isActiveDriverStatus(status) };
}

const ACTIVE_DRIVER_STATUSES = [
  '1',
  'active',
  'approved',
  'available',
  'online',
  'enabled',
  'verified',
];

/** The server tells it as a word, a number or a yes. Who has no status was never stopped. */
export function isActiveDriverStatus(value: unknown) {
  if (value == null || value === '') return true;
  if (typeof value === 'boolean') return value;
  return ACTIVE_DRIVER_STATUSES.includes(plain(value));
}

/** An order that waits for the business to accept it. */
export const isBusinessAttentionOrder = (order: unknown) =>
  isAttentionOrder({ status: String(valueAt(order, 'status') ?? '') });

/** Everybody may, unless their record forbids it. */
export const userCanRegisterBusiness = (user: SessionUser | null) =>
  !!user &&
  user.can_register_business !== false &&
  user.business_registration_enabled !== false &&
  user.business_registration_disabled !== true;

const plain = (value: unknown) =>
  String(value ?? '')
    .trim()
    .toLowerCase();
