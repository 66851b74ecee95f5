import type { TextLookup } from '@/i18n/i18n';

import { answerOf } from './answerOf';
import { BackendError } from './BackendError';
import { refusalMessage } from './refusalMessage';

// What an error says itself is for logs, and in English.

/** Why a request has failed, for its user; "" when the backend said nothing to them. */
export const failureReason = (text: TextLookup, error: unknown) =>
  refusalMessage(error) || explainSilence(text, error) || explainSize(text, error);

/** The one text for all requests that the backend hasn't answered, whatever came; "" for others. */
export const explainSilence = (text: TextLookup, error: unknown) =>
  error instanceof BackendError && !answerOf(error) ? text('common.checkConnection') : '';

/** Servers on the way refuse large files, with a page of their own. */
const explainSize = (text: TextLookup, error: unknown) =>
  answerOf(error)?.status === 413 ? text('businessManagement.stories.errors.fileTooLarge') : '';
