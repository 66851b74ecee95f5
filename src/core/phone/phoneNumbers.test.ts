/*
 * Puts the same kinds of spelling through the readers for international numbers, for Iraqi mobiles
 * and for the dialler, each with its own idea of what is valid.
 */
import {
  formatTrackingPhone,
  normalizeInternationalPhoneNumber,
  normalizeIraqiPhoneNumber,
  normalizePhoneForTel,
} from './phoneNumbers';

// A valid number has 8 to 15 digits and doesn't start with 0. "1234" becomes 9641234, one digit
// short, and the last row has 16.
test.each([
  ['07701234567', '+9647701234567'],
  ['7701234567', '+9647701234567'],
  ['00964 770 123 4567', '+9647701234567'],
  ['9647701234567', '+9647701234567'],
  ['+964 0770 123 4567', '+9647701234567'],
  ['٠٧٧٠١٢٣٤٥٦٧', '+9647701234567'],
  ['۰۷۷۰۱۲۳۴۵۶۷', '+9647701234567'],
  ['+44 7700 900123', '+447700900123'],
  ['066 123 4567', '+964661234567'],
  ['1234', ''],
  ['+0447700900123', ''],
  ['+1234567890123456', ''],
])('with Iraq selected, %p is the number %p', (value, phone) => {
  // A partial match, because the result also holds `raw`, which is filled even when the number is
  // invalid.
  expect(normalizeInternationalPhoneNumber(value, '+964')).toMatchObject({
    phone,
    isValid: !!phone,
  });
});

// A mobile needs ten digits from the 7 on: "0770123456" leaves nine once its 0 is gone.
test.each([
  ['0096407701234567', '+9647701234567', '07701234567'],
  ['٧٧٠ ١٢٣ ٤٥٦٧', '+9647701234567', '07701234567'],
  ['0770123456', '', '770123456'],
  ['6701234567', '', '6701234567'],
  ['+44 7700 900123', '', '447700900123'],
])('as an Iraqi mobile, %p is %p', (value, phone, local) => {
  expect(normalizeIraqiPhoneNumber(value)).toEqual({ phone, local, isValid: !!phone });
});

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
