/*
 * Checks the error toasts of `refusedPhoto`, whose text and duration depend on the list.
 */
import { NotSent } from '@/core/api/failureReason';
import { BackendError } from '@/core/api/http';
import { textIn } from '@/i18n/i18n';

import { refusedPhoto } from './photoRequests';

const text = textIn('en');

test('a refused photo of the gallery says longer, and with the beginning of the answer, what was wrong', () => {
  // 300 characters are more than the 120 that are quoted, so the test sees the cut.
  const response = { status: 422, headers: {}, data: 'x'.repeat(300) };
  const failure = new BackendError('Request failed', undefined, response);
  expect(refusedPhoto(text, 'gallery', failure)).toMatchObject({
    text: `server 422: ${'x'.repeat(120)}`,
    duration: 6000,
  });
  // `toEqual` also makes sure that no `text` comes along.
  expect(refusedPhoto(text, 'workSamples', failure)).toEqual({
    kind: 'error',
    title: 'Error saving work sample',
    duration: 3000,
  });
});

test('a photo of the gallery that was never sent has the reason for it', () => {
  // This failure carries no response to quote, so the toast falls back to the reason from
  // `tellFailure`.
  const failure = new NotSent('businessManagement.errors.fetchData');
  expect(refusedPhoto(text, 'gallery', failure)).toMatchObject({
    text: text('businessManagement.errors.fetchData'),
  });
});
