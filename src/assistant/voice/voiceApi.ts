/*
 * Uploads a recording as a form and reads the answer into typed fields. Both exported functions go
 * through sendRecording, which checks for the file, builds the form and returns the data of the
 * answer; they differ in the path and in how strictly they read it. Problems found here are thrown
 * as BackendError with a code, next to whatever the upload itself throws.
 */
import { BackendError } from '@/core/api/http';
import { readFiniteNumber, valueAt } from '@/core/api/values';
import { postAssistantVoiceFormData } from '@/core/api/voiceApi';
import { toContentLanguage, type AppLanguage } from '@/i18n/languages';
import { appendFile, type FormFile } from '@/platform/formFile';

import { textAt } from '../protocol/fields';
import { readReply } from '../protocol/readAnswers';

/** What was said in a recording, in words. */
export interface VoiceTranscript {
  requestId: string | null;
  transcript: string;
  /** The same as a question for the chat. */
  normalizedText: string;
  language: string;
  /**
   * Null when the answer holds no finite number, so a missing confidence isn't mistaken for a
   * confidence of 0.
   */
  confidence: number | null;
  /**
   * False just when the server says exactly false. A missing or odd value counts as a need to
   * confirm.
   */
  needsConfirmation: boolean;
}

interface SpokenQuestion {
  /**
   * Null when the recorder yielded no file. It is accepted here and turned into
   * voice_audio_missing, so callers needn't check it themselves.
   */
  recording: FormFile | null;
  language: AppLanguage;
  /** Cancels the upload. */
  signal?: AbortSignal;
  timeoutMs?: number;
}

export async function transcribeAssistantAudio(question: SpokenQuestion): Promise<VoiceTranscript> {
  const reply = await sendRecording('/assistant/voice/transcribe', question);
  const transcript = textAt(reply, 'transcript');
  const normalizedText = textAt(reply, 'normalized_text');
  // Both texts are required: a transcript of Hm with a blank normalized text is refused, because
  // there would be no question to put to the chat.
  if (!transcript || !normalizedText) throw failure('voice_invalid_response');
  return {
    requestId: textAt(reply, 'request_id') || null,
    transcript,
    normalizedText,
    language: textAt(reply, 'language') || 'ckb',
    confidence: readFiniteNumber(valueAt(reply, 'confidence')) ?? null,
    needsConfirmation: valueAt(reply, 'needs_confirmation') !== false,
  };
}

/**
 * The file is checked before the form is built, so no request goes out without a recording. The
 * signal and the time limit are passed on to the upload.
 */
async function sendRecording(path: string, question: SpokenQuestion) {
  const { recording, language, signal, timeoutMs } = question;
  if (!recording) throw failure('voice_audio_missing');
  const form = new FormData();
  appendFile(form, 'audio', recording, 'ziruzi-voice.m4a');
  form.append('language', toContentLanguage(language));
  return (await postAssistantVoiceFormData(path, form, { signal, timeoutMs })).data;
}

/**
 * The code doubles as the message. Both codes used here appear in the table of voiceErrorText, so
 * renaming one means changing it there, too.
 */
const failure = (code: string) => new BackendError(code, code);

// No screen calls what follows yet.

/** Asks a spoken question in one step. */
export async function sendVoiceMessage(question: SpokenQuestion) {
  // Less strict than the transcription: without a normalized text the transcript takes its place,
  // and an empty transcript isn't an error.
  const reply = await sendRecording('/assistant/voice/message', question);
  const transcript = textAt(reply, 'transcript');
  return { transcript, ...readReply(reply, textAt(reply, 'normalized_text') || transcript) };
}
