import type { TextLookup } from '@/i18n/i18n';

import { BackendError } from './BackendError';
import { refusalMessage } from './refusalMessage';

// What an error says itself is for logs, and in English.

/** Why a request has failed, for its user; "" when the backend said nothing to them. */
export const failureReason = (text: TextLookup, error: unknown) =>
  refusalMessage(error) || explainSilence(text, error);

/**
 * The one text for all requests that got no answer, or a network's own page in its place; "" for
 * those that did.
 */
export const explainSilence = (text: TextLookup, error: unknown) =>
  error instanceof BackendError && !error.response ? text('common.checkConnection') : '';
