/*
 * Follows phone numbers from what is typed to what is stored, and back to what the field shows for
 * editing.
 */
import {
  getCountryByDialCode,
  getCountryFromPhone,
  getLocalPhoneForCountry,
  isContactPhone,
  normalizePhoneNumber,
} from './contactPhone';

const IRAQ = getCountryByDialCode('+964');

test.each([
  ['07501234567', '+9647501234567'],
  ['٠٧٥٠١٢٣٤٥٦٧', '+9647501234567'],
  ['۷۵۰ ۱۲۳ ۴۵۶۷', '+9647501234567'],
  ['9647501234567', '+9647501234567'],
  ['+964 0750 123 4567', '+9647501234567'],
  ['00905321234567', '+905321234567'],
  ['\u202a+90 532 123 45 67\u202c', '+905321234567'],
  [' ', ''],
])('stores %s, typed for Iraq, as %s', (typed, stored) =>
  expect(normalizePhoneNumber(typed, IRAQ)).toBe(stored),
);

// Sweden is not among the offered countries, so its number falls to Iraq and keeps its own code
// behind "00".
test.each([
  ['+9647501234567', 'IQ', '7501234567'],
  ['+9715551234', 'AE', '5551234'],
  ['+15551234567', 'US', '5551234567'],
  ['+46701234567', 'IQ', '0046701234567'],
  ['0046701234567', 'IQ', '0046701234567'],
  ['٠٧٥٠١٢٣٤٥٦٧', 'IQ', '07501234567'],
  [null, 'IQ', ''],
])('edits %s under %s as %s, and stores it unchanged', (stored, code, local) => {
  const country = getCountryFromPhone(stored);
  expect(country.code).toBe(code);
  expect(getLocalPhoneForCountry(stored, country)).toBe(local);
  // Only numbers stored with a plus sign come back identical; "0046701234567" would return as
  // "+46701234567".
  if (stored?.startsWith('+')) expect(normalizePhoneNumber(local, country)).toBe(stored);
});

// "-" becomes a bare "+964" and "00" a bare "+", which leaves no digits behind the country's code.
test.each([
  ['0750', true],
  ['-', false],
  ['+964-', false],
  ['00', false],
])('takes %s for a number: %s', (typed, isNumber) =>
  expect(isContactPhone(typed, IRAQ)).toBe(isNumber),
);
