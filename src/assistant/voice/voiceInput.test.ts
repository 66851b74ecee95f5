/*
 * Tests how the voice input reacts to the finger and to the end of a request, with the spoken
 * request itself replaced by a mock. The tests play its part: startRecording reports that the
 * microphone is on, and end settles the outcome. What counts is whether send or cancel was called,
 * and which phase and notice the store is left with.
 */
import { beginSpokenRequest, type SpokenOutcome } from './spokenRequest';
import { createVoiceInput, type VoiceInput } from './voiceInput';

jest.mock('./spokenRequest', () => ({ beginSpokenRequest: jest.fn() }));

const request = { send: jest.fn(), cancel: jest.fn() };
/**
 * Set anew whenever a request begins, so it settles the latest one. Calling it before begin would
 * fail.
 */
let end: (outcome: SpokenOutcome) => void;
let startRecording: () => void;

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  // Keeps the two ways in which a request reports back, its callback and its promise, for the
  // tests to use when they choose.
  jest.mocked(beginSpokenRequest).mockImplementation((_, { onRecording }) => {
    startRecording = onRecording;
    return { ...request, outcome: new Promise((resolve) => (end = resolve)) };
  });
});

// Letting go after 1000 ms sends, but after 500 ms it cancels and leaves the hint to hold the
// button. Sliding away cancels without a hint. After a lock, letting go neither sends nor cancels.
test.each<[string, number, (voice: VoiceInput) => void, 'sent' | 'dropped' | 'hinted' | 'kept']>([
  ['a second and lets go', 1000, ({ letGo }) => letGo(), 'sent'],
  ['a moment and lets go', 500, ({ letGo }) => letGo(), 'hinted'],
  ['and slides away', 1000, ({ loseHold }) => loseHold(), 'dropped'],
  ['and slides up to lock', 1000, ({ lock, letGo }) => (lock(), letGo()), 'kept'],
])('whoever holds the button %s', (_, ms, act, result) => {
  const store = createVoiceInput();
  // Not awaited, because the outcome stays open here and the promise might never settle.
  void store.getState().begin('en', true);
  startRecording();
  jest.advanceTimersByTime(ms);
  act(store.getState());
  expect(request.send).toHaveBeenCalledTimes(result === 'sent' ? 1 : 0);
  expect(request.cancel).toHaveBeenCalledTimes(result === 'sent' || result === 'kept' ? 0 : 1);
  expect(store.getState().notice?.text).toBe(
    result === 'hinted' ? 'aiAssistant.voiceHoldHint' : undefined,
  );
});

test('letting go before the microphone is ready sends nothing', () => {
  const store = createVoiceInput();
  void store.getState().begin('en', true);
  // The time alone must not count: two seconds have passed, but startRecording was never called,
  // so there is nothing to send.
  jest.advanceTimersByTime(2000);
  store.getState().letGo();
  expect(request.cancel).toHaveBeenCalledTimes(1);
  expect(store.getState().phase).toBe('idle');
});

// The last column says whether the hold is lost before the answer comes, as when the system's
// question takes the finger off the button.
test.each([
  ['at once, since it was refused for good', 'blocked', 0],
  ['while the finger is gone, which answered the question', 'denied', 1],
] as const)('the reason why the microphone is off comes %s, and stays', async (_, kind, lifts) => {
  const store = createVoiceInput();
  const asked = store.getState().begin('en', true);
  if (lifts) store.getState().loseHold();
  end({ kind });
  await asked;
  // A late release must not wipe out the notice that explains the refusal.
  store.getState().letGo();
  const action = kind === 'blocked' ? 'settings' : 'retry';
  expect(store.getState()).toMatchObject({ phase: 'idle', notice: { action } });
});

test('what was heard is told once, and another request can begin', async () => {
  const store = createVoiceInput();
  const first = store.getState().begin('en', false);
  // Comes while the first request is still running and must be ignored. That is why three calls to
  // begin amount to two spoken requests at the end.
  void store.getState().begin('en', false);
  end({ kind: 'heard', text: 'tea' });
  await first;
  expect(store.getState()).toMatchObject({ phase: 'idle', heard: { words: 'tea' } });
  void store.getState().begin('en', false);
  expect(beginSpokenRequest).toHaveBeenCalledTimes(2);
});
