/*
 * Posts a recording with the session's token, and gives the status and the record that came back.
 * Without a token nothing is sent. A refusal becomes a `VoiceRequestError` with the server's own
 * code, or a general one. A timeout or a cancellation becomes one too, by way of
 * `describeUnanswered`.
 */
import type { ServerRecord } from '@/core/records/serverRecord';
import { readSessionToken } from '@/core/session/sessionToken';

import { baseURL } from './backendAddresses';
import type { BackendError } from './BackendError';
import { isRefused } from './isRefused';
import { isRecord } from './values';
import { send } from './transport';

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

/** Uploads a recording to the assistant. The user can cancel it, and it has errors of its own. */
export async function postAssistantVoiceFormData(
  path: string,
  form: FormData,
  { signal, timeoutMs }: VoiceOptions = {},
) {
  const token = await readSessionToken();
  if (!token) throw new VoiceRequestError(401, 'auth_token_missing');

  // The path may come with or without its leading slash. No Content-Type is set, since the device
  // has to add the form's boundary to it. A `timeoutMs` of 0 or none counts as 30000, and 2000 is
  // raised to 5000.
  const { status, text } = await send({
    method: 'POST',
    url: baseURL + path.replace(/^\/?/, '/'),
    headers: { Authorization: `Bearer ${token}`, Accept: 'application/json' },
    body: form,
    timeout: Math.min(30000, Math.max(5000, Number(timeoutMs) || 30000)),
    signal,
  }).catch((error: BackendError) => {
    throw describeUnanswered(error);
  });
  const data = parseRecord(text);
  if (!isRefused(status, data)) return { status, data };
  const code = typeof data.code === 'string' ? data.code : '';
  throw new VoiceRequestError(status, code || 'assistant_voice_request_failed');
}

function describeUnanswered(error: BackendError) {
  const { code } = error;
  if (code === 'ECONNABORTED') return new VoiceRequestError(408, code, 'TimeoutError');
  if (code === 'ERR_CANCELED') return new VoiceRequestError(0, code, 'CanceledError');
  // Whatever else went wrong, such as ERR_NETWORK, stays a BackendError, so callers can meet
  // either class.
  return error;
}

/**
 * Gives an empty record for text that isn't JSON, and for JSON that is a list or a bare value, so
 * that reading `code` from it can't fail.
 */
function parseRecord(text: string): ServerRecord {
  try {
    const parsed: unknown = JSON.parse(text);
    return isRecord(parsed) ? parsed : {};
  } catch {
    return {};
  }
}
