/*
 * Chooses the message for a failed recording from the status and the code of the error. The causes
 * are tried from top to bottom and the first match wins, so their order is part of the behaviour.
 */
import type { MessageKey } from '@/i18n/i18n';

import { textAt } from '../protocol/fields';

/**
 * One matching status or code is enough; they needn't both match. A list left out matches nothing.
 */
interface Cause {
  statuses?: number[];
  codes?: string[];
  text: MessageKey;
}

/** In the order in which they count: who isn't signed in hears that first. */
const CAUSES: Cause[] = [
  { codes: ['econnaborted', 'etimedout', 'timeout'], text: 'aiAssistant.voiceTimedOut' },
  { codes: ['recording_interrupted', 'audio_interrupted'], text: 'aiAssistant.voiceInterrupted' },
  { statuses: [401, 403], text: 'aiAssistant.voiceSignInRequired' },
  { codes: ['voice_audio_missing'], text: 'aiAssistant.voiceAudioMissing' },
  {
    codes: ['voice_language_unsupported', 'unsupported_voice_language'],
    text: 'aiAssistant.voiceLanguageUnsupported',
  },
  { statuses: [413], codes: ['voice_too_large'], text: 'aiAssistant.voiceTooLarge' },
  { codes: ['voice_too_long'], text: 'aiAssistant.voiceTooLong' },
  { statuses: [429], text: 'aiAssistant.voiceRateLimited' },
  {
    statuses: [503],
    codes: ['voice_disabled', 'voice_unavailable'],
    text: 'aiAssistant.voiceUnavailable',
  },
  {
    statuses: [422],
    codes: ['invalid_audio', 'voice_invalid_response'],
    text: 'aiAssistant.voiceCouldNotTranscribe',
  },
];

/** What the user is told when a recording didn't become words. */
export function voiceErrorText(error: unknown): MessageKey {
  const status = Number(textAt(error, 'response.status', 'status'));
  // Lower case, because the codes in the table are written so and the comparison is exact.
  const code = textAt(error, 'response.data.code', 'code').toLowerCase();
  const cause = CAUSES.find(
    ({ statuses = [], codes = [] }) => statuses.includes(status) || codes.includes(code),
  );
  // Reached when neither status nor code is listed, as with a 500 and an unknown code. With 422
  // and voice_too_long, the code's entry comes before the one for 422, so the user hears that the
  // recording was too long.
  return cause?.text ?? 'aiAssistant.voiceNetworkError';
}
