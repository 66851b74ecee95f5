/*
 * Brings requests to fail in different ways and checks the words their user gets. The stub answers
 * a PUT, its rejection is caught as a value, and `failureReason` turns that into text.
 */
import { loadDictionary, textIn } from '@/i18n/i18n';

import { answerRequests, neverAnswer, refuseConnection } from '../../../testing/answerRequests';
import { failureReason } from './failureReason';
import { Sender } from './sender';

beforeAll(() => Promise.all(['ar', 'ku'].map(loadDictionary)));

// The 504 has a status, yet counts as silence like the dead line does.
test.each([
  ['a dead line', refuseConnection],
  ['a line that never answers', neverAnswer],
  ['the page of a public network', () => ({ data: '<!doctype html>' })],
  ['a gateway that gave up', () => ({ status: 504, data: '<!doctype html>' })],
])('%s has the same text, in the language of the user', async (_what, answer) => {
  answerRequests(answer);
  const error = await new Sender().put('/driver/shift/end', {}, { timeout: 5 }).catch((one) => one);
  expect(['en', 'ar', 'ku'].map((language) => failureReason(textIn(language), error))).toEqual([
    'Check your connection and try again.',
    'تحقق من اتصالك ثم حاول مرة أخرى.',
    'ئینتەرنێتەکەت بپشکنە و دووبارە هەوڵ بدەوە.',
  ]);
});

// The 409 passes on its own message, while the 500's is held back and leaves "". The 413 brings a
// page without a message, so its status alone picks the text.
test.each([
  [{ status: 409, data: { message: 'Another driver has it.' } }, 'Another driver has it.'],
  [{ status: 500, data: { message: 'SQLSTATE' } }, ''],
  [{ status: 413, data: '<html>' }, 'File is too large. Please upload a smaller file.'],
])('%j gives "%s"', async (answer, reason) => {
  answerRequests(() => answer);
  const error = await new Sender().put('/driver/shift/end').catch((one) => one);
  expect(failureReason(textIn('en'), error)).toBe(reason);
});
