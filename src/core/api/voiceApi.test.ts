/*
 * Uploads a recording with a saved session and faked answers, and checks the errors that come of a
 * refusal and of silence. Fake timers let a whole time limit pass at once.
 */
import { answerRequests, neverAnswer } from '../../../testing/answerRequests';
import { saveSession } from '../session/sessionToken';
import { postAssistantVoiceFormData } from './voiceApi';

beforeEach(async () => {
  jest.useFakeTimers();
  await saveSession('secret');
});

// The first body holds no record with a code, so the general code takes its place; the second
// brings its own.
test.each([
  [
    { status: 413, data: '<html>' },
    { status: 413, code: 'assistant_voice_request_failed' },
  ],
  [
    { status: 422, data: { code: 'too_short' } },
    { status: 422, code: 'too_short' },
  ],
])('a recording answered by %p', async (answer, error) => {
  answerRequests(() => answer);
  await expect(postAssistantVoiceFormData('voice', new FormData())).rejects.toMatchObject(error);
});

test.each([
  [2000, 5000],
  [60000, 30000],
  [undefined, 30000],
])('with a time limit of %p, a recording waits %p ms for its answer', async (timeoutMs, ms) => {
  answerRequests(neverAnswer);
  const failed = jest.fn();
  postAssistantVoiceFormData('/voice', new FormData(), { timeoutMs }).catch(failed);
  // The limit is clamped: 2000 becomes 5000, and 60000 becomes 30000. One millisecond short of it,
  // nothing may have failed yet.
  await jest.advanceTimersByTimeAsync(ms - 1);
  expect(failed).not.toHaveBeenCalled();
  await jest.advanceTimersByTimeAsync(1);
  expect(failed.mock.calls).toMatchObject([[{ status: 408, name: 'TimeoutError' }]]);
});
