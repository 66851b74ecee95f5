/*
 * Feeds tables of reply shapes and user records to the role rules, which are pure functions, so no
 * server or screen is needed. The tables fix where a record may be nested and how missing values
 * are read.
 */
import {
  getBusinessAccessResult,
  getDeliveryAccessResult,
  isBusinessAttentionOrder,
  userCanRegisterBusiness,
} from './roles';

test.each([
  [[], false],
  [{ data: [] }, false],
  [{ data: null }, false],
  [{ data: [null] }, false],
  [{ data: { data: [{ id: 1 }] } }, true],
  [{ businesses: [{ id: 1 }] }, true],
  [{ data: { id: 3 } }, true],
  [{ business: { business_id: 3 } }, true],
  [{ data: { message: 'none' } }, false],
])('%j holds a business: %s', (reply, hasAccess) => {
  expect(getBusinessAccessResult(reply)).toEqual({ hasAccess });
});

// The id is required, while an absent or empty status counts as active. 'Approved ' passes after
// trimming and lowercasing, a null status falls through to is_active, and 0 is a real status that
// isn't among the accepted ones.
test.each([
  [{ data: { id: 5, status: 'Approved ' } }, true],
  [{ data: { id: 5, status: 1 } }, true],
  [{ data: { id: 5, status: '' } }, true],
  [{ data: { id: 5 } }, true],
  [{ data: { id: 5, status: null, is_active: true } }, true],
  [{ driver: { status: 'online' }, driver_id: 5 }, true],
  [{ data: { id: 5, status: 0 } }, false],
  [{ data: { id: 5, status: 2 } }, false],
  [{ data: { id: 5, status: 'pending' } }, false],
  [{ data: { id: 5, active: false } }, false],
  [{ data: { status: 'approved' } }, false],
])('%j describes an active driver: %s', (reply, hasDriver) => {
  expect(getDeliveryAccessResult(reply)).toEqual({ hasDriver });
});

// The padded ' Pending' still counts, and a missing status becomes an empty text that matches
// nothing.
test('an order waits for its business until the business has answered', () => {
  const statuses = ['admin_confirmed', ' Pending', 'business_confirmed', undefined];
  expect(statuses.map((status) => isBusinessAttentionOrder({ status }))).toEqual([
    true,
    true,
    false,
    false,
  ]);
});

// An empty record is allowed, because a flag forbids by its explicit value and not by its absence.
test.each([
  [null, false],
  [{}, true],
  [{ can_register_business: false }, false],
  [{ business_registration_enabled: false }, false],
  [{ business_registration_disabled: true }, false],
  [{ can_register_business: true, business_registration_disabled: false }, true],
])('%j may register a business: %s', (user, allowed) => {
  expect(userCanRegisterBusiness(user)).toBe(allowed);
});
