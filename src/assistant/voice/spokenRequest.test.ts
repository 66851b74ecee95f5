/*
 * Tests a spoken request from the permission to the outcome, with a fake microphone, fake timers
 * and answered network requests. The tests steer it through send, cancel and the clock, then check
 * three things: the outcome, how many requests went out, and whether a started recording was
 * discarded. The shared mocks are set up anew before each test, as several tests override them.
 */
import * as microphone from '@/platform/recording';

import { answerRequests, neverAnswer } from '../../../testing/answerRequests';
import { saveSession } from '@/core/session/sessionToken';
import { beginSpokenRequest } from './spokenRequest';

jest.mock('@/platform/recording', () => ({ askToRecord: jest.fn(), startRecording: jest.fn() }));
const { askToRecord, startRecording } = jest.mocked(microphone);
const recording = { stop: jest.fn(), discard: jest.fn(async () => undefined) };
const steps = { onRecording: jest.fn(), onUpload: jest.fn() };
/**
 * Advancing by 0 ms lets pending promises run on without moving the clock, which brings the
 * request to its next wait.
 */
const settle = () => jest.advanceTimersByTimeAsync(0);

beforeEach(async () => {
  jest.useFakeTimers();
  // Clears the recorded calls but not the implementations, which is why the usual answers are
  // given again below.
  jest.clearAllMocks();
  askToRecord.mockResolvedValue('granted');
  startRecording.mockResolvedValue(recording);
  recording.stop.mockResolvedValue({ uri: 'file:///voice.m4a', type: 'audio/mp4' });
  await saveSession('secret');
});

/**
 * The blanks around the normalized text are there on purpose: the outcome is expected to be the
 * trimmed pizza, and not the transcript.
 */
const heard = { data: { transcript: 'Pizza!', normalized_text: ' pizza ' } };

test('whoever lets go while the permission is still asked for is not recorded', async () => {
  const requests = answerRequests(() => heard);
  // Keeps the permission question open until the test answers it, so that the cancelling surely
  // comes first.
  let allow!: (answer: 'granted') => void;
  askToRecord.mockReturnValue(new Promise((resolve) => (allow = resolve)));
  const request = beginSpokenRequest('en', steps);
  await jest.advanceTimersByTimeAsync(700);
  request.cancel();
  allow('granted');
  expect(await request.outcome).toEqual({ kind: 'cancelled' });
  expect(startRecording).not.toHaveBeenCalled();
  expect(requests).toEqual([]);
});

// The permission is looked at before the cancellation, so a refusal is reported even for a
// cancelled request.
test('whoever is refused the microphone is told so, also when the question took the finger off', async () => {
  askToRecord.mockResolvedValue('denied');
  const request = beginSpokenRequest('en', steps);
  request.cancel();
  expect(await request.outcome).toEqual({ kind: 'denied' });
});

// The number is how many requests have gone out by the time of cancelling: none before the upload,
// one during it. That upload is never answered, so the outcome can come from the cancellation
// alone.
test.each([
  ['is just starting', async () => undefined, 0],
  ['runs', settle, 0],
  [
    'is being sent',
    async (request: ReturnType<typeof beginSpokenRequest>) => {
      await settle();
      request.send();
      await settle();
    },
    1,
  ],
])('a request cancelled while its recording %s leaves nothing behind', async (_, reach, sent) => {
  const requests = answerRequests(neverAnswer);
  const request = beginSpokenRequest('en', steps);
  await reach(request);
  request.cancel();
  expect(await request.outcome).toEqual({ kind: 'cancelled' });
  expect(requests).toHaveLength(sent);
  // Compared with the number of starts because a request cancelled very early may not have started
  // a recording, and then there is nothing to discard.
  expect(recording.discard).toHaveBeenCalledTimes(startRecording.mock.calls.length);
});

test('a recording that nobody ends is sent after 45 seconds, once', async () => {
  const requests = answerRequests(() => heard);
  const request = beginSpokenRequest('ku', steps);
  // One millisecond short of the cap nothing may be uploaded yet; the next one triggers the
  // sending.
  await jest.advanceTimersByTimeAsync(44999);
  expect(steps.onUpload).not.toHaveBeenCalled();
  await jest.advanceTimersByTimeAsync(1);
  expect(await request.outcome).toEqual({ kind: 'heard', text: 'pizza' });
  expect(requests).toHaveLength(1);
  // The app's ku goes to the server as ckb.
  expect((requests[0]!.body as FormData).get('language')).toBe('ckb');
  expect(recording.discard).toHaveBeenCalledTimes(1);
});

// The columns are the recorded file, the server's answer and the expected error code. A missing
// file fails before any request is made, and the other two fail on reading the answer. In all
// three the recording is still discarded once.
test.each([
  ['the recording holds nothing', null, heard, 'voice_audio_missing'],
  [
    'nothing was understood',
    {},
    { data: { transcript: 'Hm', normalized_text: ' ' } },
    'voice_invalid_response',
  ],
  ['the server answers with a page', {}, { data: '<html>' }, 'voice_invalid_response'],
])('%s', async (_, file, answer, code) => {
  answerRequests(() => answer);
  recording.stop.mockResolvedValue(file);
  const request = beginSpokenRequest('en', steps);
  await settle();
  request.send();
  expect(await request.outcome).toMatchObject({ kind: 'failed', error: { code } });
  expect(recording.discard).toHaveBeenCalledTimes(1);
});
