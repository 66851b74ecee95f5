/*
 * Pins down which words a failed request puts before the user, from the raw choice in
 * `getAuthErrorMessage` to the translated one in `getRefusalText`. Errors are built by hand, with
 * or without a server's answer, so no request is made.
 */
import { BackendError } from '@/core/api/http';
import { textIn } from '@/i18n/i18n';

import {
  getAuthErrorMessage,
  getRefusalText,
  LOGIN_REFUSALS,
  REGISTER_REFUSALS,
} from './authErrors';

const refused = (data: unknown, status = 422) =>
  new BackendError(`Request failed with status code ${status}`, undefined, {
    status,
    headers: {},
    data,
  });

// The rows follow the order of preference: message, error, field errors, then the failure's own
// description. Blank texts are passed over and the chosen one is trimmed. 'F' is the fallback,
// which wins when the description speaks of a timeout, the network or a status in the 500s.
test.each([
  ['the message', refused({ message: ' M ', error: 'E' }), 'M'],
  ['the error, without a message', refused({ error: 'E' }), 'E'],
  [
    'the first field with a text',
    refused({ message: '  ', error: 'E', errors: { a: ['', ' bad '] } }),
    'bad',
  ],
  ['a text', refused(' plain '), 'plain'],
  ['no page', refused('<html>502</html>'), 'Request failed with status code 422'],
  ['nothing for a broken server', refused({ message: 'SQLSTATE[08006]' }, 500), 'F'],
  ['nothing for a dead line', new BackendError('Network Error'), 'F'],
  ['nothing for a slow line', new BackendError('timeout of 30000ms exceeded'), 'F'],
])('a failed request shows %s', (_case, error, shown) => {
  expect(getAuthErrorMessage(error, 'F')).toBe(shown);
});

// The first row has the extra vowel mark and the full stop that the patterns allow. The third ends
// in an exclamation mark, which they don't, so the server's own words come through unchanged.
test.each([
  [REGISTER_REFUSALS, ' لطفاً نام خانوادگی خود را بررسی کنید. ', 'Please check your last name'],
  [REGISTER_REFUSALS, 'لطفا رمز عبور خود را بررسی کنید', 'Please check your password'],
  [REGISTER_REFUSALS, 'لطفا نام خود را بررسی کنید!', 'لطفا نام خود را بررسی کنید!'],
  [LOGIN_REFUSALS, 'لطفا رمز عبور را بررسی کنید', 'Please check your password'],
  [
    LOGIN_REFUSALS,
    'شما به مدت ۱۰ دقیقه مسدود شده\u200cاید. لطفاً دوباره تلاش کنید.',
    'You have been blocked for 10 minutes. Please try again.',
  ],
  [LOGIN_REFUSALS, undefined, 'Network Error'],
])('a refusal is shown in the language of the app', (refusals, message, shown) => {
  expect(getRefusalText(textIn('en'), refused({ message }), refusals)).toBe(shown);
});

// No list of refusals is passed, so `translateRefusal` finds nothing and the text has to come from
// what follows it.
test('a dead line has the same text in every step', () => {
  const lost = new BackendError('Network Error', 'ERR_NETWORK');
  expect(getRefusalText(textIn('en'), lost)).toBe('Check your connection and try again.');
});

test('a step never shows what a broken server says', () => {
  const broken = refused({ message: 'SQLSTATE[08006]' }, 500);
  expect(getRefusalText(textIn('en'), broken)).toBe('Network Error');
});
