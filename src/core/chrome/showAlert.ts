import type { MessageKey, TextLookup } from '@/i18n/i18n';
import { showDialog } from '@/platform/dialogs';

/** Tells the user one thing, which they have to confirm. */
export const showAlert = (text: TextLookup, message: MessageKey) =>
  showDialog({ title: '', text: text(message), buttons: [{ text: text('common.ok') }] });
