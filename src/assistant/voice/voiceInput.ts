import { createStore } from 'zustand';

import type { MessageKey } from '@/i18n/i18n';
import type { AppLanguage } from '@/i18n/languages';

import { beginSpokenRequest, type SpokenOutcome, type SpokenRequest } from './spokenRequest';
import { voiceErrorText } from './voiceErrors';

export interface VoiceNotice {
  text: MessageKey;
  /** What helps. */
  action?: 'retry' | 'settings';
}

export interface VoiceInput {
  phase: 'idle' | 'starting' | 'recording' | 'sending';
  /** While nobody holds the button, the recording has buttons of its own. */
  held: boolean;
  /** When the recording that runs began. */
  startedAt: number;
  notice: VoiceNotice | null;
  /** The last request, in words. */
  heard: { words: string } | null;
  /** With a finger on the button, or without one. */
  begin: (language: AppLanguage, held: boolean) => Promise<void>;
  /** Goes on without the finger. */
  lock: () => void;
  letGo: () => void;
  /** The finger slid away, or something else took it. */
  loseHold: () => void;
  send: () => void;
  /** Nothing is sent, and nothing stays. */
  cancel: (reason?: VoiceNotice) => void;
  clearNotice: () => void;
}

/** Whoever lets go sooner has only tapped. */
const SHORTEST_HOLD_MS = 600;

/** Records a request for as long as the user speaks. */
export const createVoiceInput = () =>
  createStore<VoiceInput>((set, get) => {
    let request: SpokenRequest | undefined;
    let pressedAt = 0;

    return {
      phase: 'idle',
      held: false,
      startedAt: 0,
      notice: null,
      heard: null,

      async begin(language, held) {
        if (request) return;
        pressedAt = Date.now();
        set({ phase: 'starting', held, notice: null });
        const own = beginSpokenRequest(language, {
          onRecording: () => set({ phase: 'recording', startedAt: Date.now() }),
          onUpload: () => set({ phase: 'sending' }),
        });
        request = own;
        const outcome = await own.outcome;
        const isAnotherRunning = !!request && request !== own;
        if (outcome.kind === 'cancelled' || isAnotherRunning) return;
        request = undefined;
        set({ phase: 'idle', held: false, notice: explain(outcome) });
        if (outcome.kind === 'heard') set({ heard: { words: outcome.text } });
      },
      lock: () => set({ held: false }),
      letGo() {
        const { phase, held, send, cancel } = get();
        if (!held) return;
        if (phase === 'recording' && Date.now() - pressedAt >= SHORTEST_HOLD_MS) send();
        else if (phase !== 'sending') cancel({ text: 'aiAssistant.voiceHoldHint' });
      },
      loseHold: () => get().held && get().cancel(),
      send: () => request?.send(),
      cancel(reason) {
        request?.cancel();
        request = undefined;
        set({ phase: 'idle', held: false, notice: reason ?? null });
      },
      clearNotice: () => set({ notice: null }),
    };
  });

function explain(outcome: SpokenOutcome): VoiceNotice | null {
  switch (outcome.kind) {
    case 'denied':
      return { text: 'aiAssistant.voicePermissionDenied', action: 'retry' };
    case 'blocked':
      return { text: 'aiAssistant.voicePermissionSettings', action: 'settings' };
    case 'unavailable':
      return { text: 'aiAssistant.voiceUnavailable', action: 'retry' };
    case 'failed':
      return { text: voiceErrorText(outcome.error), action: 'retry' };
    default:
      return null;
  }
}
