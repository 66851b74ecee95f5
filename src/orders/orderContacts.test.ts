/*
 * Checks the two forms of a phone number, one to call and one to read.
 */
import { formatTrackingPhone, normalizePhoneForTel } from './orderContacts';

// A 0 after the country code is dropped, local numbers gain +964, and text without a number is
// shown but can't be called.
test.each([
  ['+964 0770 123 4567', '+9647701234567', '+964 770 123 4567'],
  ['00964 770 123 4567', '+9647701234567', '+964 770 123 4567'],
  ['0770-123-4567', '+9647701234567', '+964 770 123 4567'],
  ['٧٧٠١٢٣٤٥٦٧', '+9647701234567', '+964 770 123 4567'],
  ['+46 70 123 45 67', '+46701234567', '+46 70 123 45 67'],
  ['ask at the door', '', 'ask at the door'],
  [null, '', ''],
])('%s is called as %s and written as %s', (phone, called, written) => {
  expect([normalizePhoneForTel(phone), formatTrackingPhone(phone)]).toEqual([called, written]);
});
