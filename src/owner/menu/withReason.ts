import { answerOf } from '@/core/api/answerOf';
import { failureReason, NotSent } from '@/core/api/failureReason';
import type { TextLookup } from '@/i18n/i18n';

/** What has failed, and why as far as the server told. Without its answer, it may be stored. */
export function withReason(text: TextLookup, failure: string, error: unknown) {
  if (error instanceof NotSent) return `${failure} (${text(error.reason)})`;
  const answer = answerOf(error);
  if (!answer) return text('common.mayHaveArrived');
  // A refusal with the status of a success explains nothing.
  const reason = failureReason(text, error) || (answer.status >= 300 && answer.status);
  return reason ? `${failure} (${reason})` : failure;
}
