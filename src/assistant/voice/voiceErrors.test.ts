/*
 * Checks which text belongs to which pair of status and code, above all where the two point to
 * different texts.
 */
import { VoiceRequestError } from '@/core/api/voiceApi';

import { voiceErrorText } from './voiceErrors';

// A 401 must win over voice_too_long, and that code over a plain 422. INVALID_AUDIO shows that the
// case of a code doesn't matter.
test.each([
  [401, 'voice_too_long', 'SignInRequired'],
  [413, 'assistant_voice_request_failed', 'TooLarge'],
  [422, 'voice_too_long', 'TooLong'],
  [422, 'INVALID_AUDIO', 'CouldNotTranscribe'],
  [408, 'ECONNABORTED', 'TimedOut'],
  [503, 'assistant_voice_request_failed', 'Unavailable'],
  [500, 'assistant_voice_request_failed', 'NetworkError'],
])('a recording refused with %i and %s', (status, code, text) => {
  expect(voiceErrorText(new VoiceRequestError(status, code))).toBe(`aiAssistant.voice${text}`);
});
