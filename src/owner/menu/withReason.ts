import { BackendError } from '@/core/api/http';
import { refusalMessage } from '@/core/api/refusalMessage';

/** What has failed, and why as far as that is known. Nothing of a web page gets into it. */
export function withReason(failure: string, error: unknown) {
  const reason = refusalMessage(error) || transportReason(error);
  return reason ? `${failure} (${reason})` : failure;
}

function transportReason(error: unknown) {
  if (!(error instanceof BackendError)) return '';
  const { response, code, message } = error;
  // A refusal with the status of a success explains nothing.
  if (response) return response.status >= 300 ? String(response.status) : '';
  return code ? message : '';
}
