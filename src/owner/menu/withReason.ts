import { answerOf } from '@/core/api/answerOf';
import { tellFailure } from '@/core/api/failureReason';
import type { MessageKey, TextLookup } from '@/i18n/i18n';

/** What became of a change and why, as far as that is known, in one text. */
export function withReason(text: TextLookup, error: unknown, failed: MessageKey) {
  // A refusal with the status of a success explains nothing.
  const status = answerOf(error)?.status ?? 0;
  const { title, text: reason = status >= 300 && status } = tellFailure(text, error, failed);
  return reason ? `${title} (${reason})` : title;
}
