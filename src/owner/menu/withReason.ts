import { BackendError } from '@/core/api/http';
import { refusalMessage } from '@/core/api/refusalMessage';

/** What has failed, and why as far as that is known. Nothing of a web page gets into it. */
export function withReason(failure: string, error: unknown) {
  const reason = refusalMessage(error) || transportReason(error);
  return reason ? `${failure} (${reason})` : failure;
}

function transportReason(error: unknown) {
  if (!(error instanceof BackendError)) return '';
  return error.response ? String(error.response.status) : error.code ? error.message : '';
}
