import { tellFailure } from '@/core/api/failureReason';
import type { MessageKey, TextLookup } from '@/i18n/i18n';
import { showDialog } from '@/platform/dialogs';

/** Tells the user one thing, which they have to confirm. */
export const showAlert = (text: TextLookup, message: MessageKey, title?: MessageKey) =>
  showMessage(text, text(message), title && text(title));

/** The same for words that are more than a text of the dictionaries. */
export const showMessage = (text: TextLookup, message: string, title = '') =>
  showDialog({ title, text: message, buttons: [{ text: text('common.ok') }] });

/** The same for a change that came to no good end. */
export const showFailure = (text: TextLookup, error: unknown, failed: MessageKey) =>
  showMessage(text, tellFailure(text, error, failed).title);
