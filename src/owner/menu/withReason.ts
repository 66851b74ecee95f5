import { failureReason } from '@/core/api/failureReason';
import { BackendError } from '@/core/api/http';
import type { TextLookup } from '@/i18n/i18n';

/** What has failed, and why as far as that is known. Nothing of a web page gets into it. */
export function withReason(text: TextLookup, failure: string, error: unknown) {
  const response = error instanceof BackendError ? error.response : undefined;
  // A refusal with the status of a success explains nothing.
  const status = response && response.status >= 300 ? response.status : '';
  const reason = failureReason(text, error) || status;
  return reason ? `${failure} (${reason})` : failure;
}
