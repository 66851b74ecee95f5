import type { AppLanguage } from '@/i18n/languages';
import { askToRecord, startRecording, type Recording } from '@/platform/recording';

import { transcribeAssistantAudio } from './voiceApi';

/** A longer recording ends by itself, and is sent. */
export const LONGEST_RECORDING_MS = 45000;

export type SpokenOutcome =
  | { kind: 'heard'; text: string }
  | { kind: 'cancelled' | 'denied' | 'blocked' | 'unavailable' }
  | { kind: 'failed'; error: unknown };

export interface SpokenRequest {
  /** Ends the recording and has it written down. */
  send: () => void;
  /** Ends it at any time, also while it is still beginning. Nothing is sent, and nothing stays. */
  cancel: () => void;
  /** Never rejects. */
  outcome: Promise<SpokenOutcome>;
}

interface Steps {
  onRecording: () => void;
  onUpload: () => void;
}

/** Takes down one request: from the question for the microphone to the words that were said. */
export function beginSpokenRequest(language: AppLanguage, steps: Steps): SpokenRequest {
  const cancellation = new AbortController();
  const { signal } = cancellation;
  const cancelled = new Promise<void>((resolve) =>
    signal.addEventListener('abort', () => resolve()),
  );
  let send!: () => void;
  const spoken = new Promise<void>((resolve) => (send = resolve));

  async function record(): Promise<SpokenOutcome> {
    if (signal.aborted) return { kind: 'cancelled' };
    const recording = await startRecording().catch(() => null);
    if (!recording) return { kind: 'unavailable' };
    try {
      return await writeDown(recording);
    } catch (error) {
      return { kind: 'failed', error };
    } finally {
      void recording.discard();
    }
  }

  async function writeDown(recording: Recording): Promise<SpokenOutcome> {
    if (signal.aborted) return { kind: 'cancelled' };
    steps.onRecording();
    const cap = setTimeout(send, LONGEST_RECORDING_MS);
    await Promise.race([spoken, cancelled]);
    clearTimeout(cap);
    if (signal.aborted) return { kind: 'cancelled' };
    steps.onUpload();
    const question = { recording: await recording.stop(), language, signal };
    return { kind: 'heard', text: (await transcribeAssistantAudio(question)).normalizedText };
  }

  async function askAndRecord(): Promise<SpokenOutcome> {
    const permission = await askToRecord().catch(() => 'denied' as const);
    // Who is asked takes the finger off the button, and has to hear why it does nothing.
    if (permission !== 'granted') return { kind: permission };
    const outcome = await record();
    // Whatever else becomes of a cancelled request is nobody's concern.
    return signal.aborted ? { kind: 'cancelled' } : outcome;
  }

  return { send, cancel: () => cancellation.abort(), outcome: askAndRecord() };
}
