import { readSessionToken } from '@/core/session/sessionToken';

import { baseURL } from './backendAddresses';
import { isRecord, type ServerRecord } from './records';

/** A failed voice upload, with its status and code where a BackendError has them too. */
export class VoiceRequestError extends Error {
  readonly response: { status: number; data: { code: string } };

  constructor(
    readonly status: number,
    readonly code: string,
    name = 'VoiceRequestError',
  ) {
    super(code);
    this.name = name;
    this.response = { status, data: { code } };
  }
}

interface VoiceOptions {
  signal?: AbortSignal;
  /** Kept between 5 and 30 seconds. */
  timeoutMs?: number;
}

/**
 * Uploads a recording to the assistant. It stands beside the shared client because the user can
 * cancel it, and because the device's own upload streams the recording.
 */
export async function postAssistantVoiceFormData(
  path: string,
  form: FormData,
  { signal, timeoutMs }: VoiceOptions = {},
) {
  const token = await readSessionToken();
  if (!token) throw new VoiceRequestError(401, 'auth_token_missing');

  const upload = new AbortController();
  const cancel = () => upload.abort();
  if (signal?.aborted) cancel();
  else signal?.addEventListener('abort', cancel, { once: true });
  let timedOut = false;
  const timer = setTimeout(
    () => {
      timedOut = true;
      cancel();
    },
    Math.min(30000, Math.max(5000, Number(timeoutMs) || 30000)),
  );

  try {
    const reply = await fetch(baseURL + path.replace(/^\/?/, '/'), {
      method: 'POST',
      headers: { Authorization: `Bearer ${token}`, Accept: 'application/json' },
      body: form,
      signal: upload.signal,
    });
    const data = parseRecord(await reply.text());
    if (reply.ok) return { status: reply.status, data };
    const code = typeof data.code === 'string' ? data.code : '';
    throw new VoiceRequestError(reply.status, code || 'assistant_voice_request_failed');
  } catch (error) {
    if (timedOut) throw new VoiceRequestError(408, 'ECONNABORTED', 'TimeoutError');
    if (signal?.aborted || (error as Error).name === 'AbortError') {
      throw new VoiceRequestError(0, 'ERR_CANCELED', 'CanceledError');
    }
    throw error;
  } finally {
    clearTimeout(timer);
    signal?.removeEventListener('abort', cancel);
  }
}

function parseRecord(text: string): ServerRecord {
  try {
    const parsed: unknown = JSON.parse(text);
    return isRecord(parsed) ? parsed : {};
  } catch {
    return {};
  }
}
