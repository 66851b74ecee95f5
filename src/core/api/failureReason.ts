import type { MessageKey, TextLookup } from '@/i18n/i18n';

import { answerOf } from './answerOf';
import { BackendError } from './BackendError';
import { isWebPage } from './isWebPage';
import { refusalMessage } from './refusalMessage';

// What an error says itself is for logs, and in English.

/** What kept a change from being sent at all. */
export class NotSent extends Error {
  constructor(readonly reason: MessageKey) {
    super(reason);
  }
}

/** Loads what a change goes over. Without it, nothing is sent. */
export const loadFirst = <Loaded>(loading: Promise<Loaded>, failure: MessageKey) =>
  loading.catch(() => {
    throw new NotSent(failure);
  });

/**
 * What to tell whoever wanted something changed. Only what the server has refused, or never heard of,
 * has surely failed; whatever else went wrong, it may be stored.
 */
export function tellFailure(text: TextLookup, error: unknown, failed: MessageKey) {
  if (error instanceof NotSent) return { title: text(failed), text: text(error.reason) };
  return answerOf(error)
    ? { title: text(failed), text: failureReason(text, error) || undefined }
    : { title: text('common.mayHaveArrived') };
}

/** Why a request has failed, for its user; "" when the backend said nothing to them. */
export const failureReason = (text: TextLookup, error: unknown) =>
  refusalMessage(error) || explainSilence(text, error) || explainSize(text, error);

/** The one text for all requests that the backend itself hasn't answered; "" for others. */
export function explainSilence(text: TextLookup, error: unknown) {
  if (!(error instanceof BackendError) || answerOf(error)) return '';
  const { status, data } = error.response ?? {};
  // A gateway that gave up waiting speaks for nobody, and nor does a page.
  const isHeard = status && ![502, 504].includes(status) && !isWebPage(data);
  return isHeard ? '' : text('common.checkConnection');
}

/** Servers on the way refuse large files, with a page of their own. */
const explainSize = (text: TextLookup, error: unknown) =>
  answerOf(error)?.status === 413 ? text('businessManagement.stories.errors.fileTooLarge') : '';
