import type { BackendError } from '@/core/api/http';

/** Logs status and code only: a message or a reply can hold the device's push token. */
export function warnOfFailure(text: string, error: unknown) {
  const { response, code } = error as Partial<BackendError>;
  console.warn(text, response?.status ?? code ?? 'unknown');
}
