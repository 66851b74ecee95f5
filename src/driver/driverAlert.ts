import type { TextLookup } from '@/i18n/i18n';
import { showDialog } from '@/platform/dialogs';

/** Tells the driver what went wrong. */
export const showDriverAlert = (text: TextLookup, message: string) =>
  showDialog({
    title: text('delivery.deliveryManagement'),
    text: message,
    buttons: [{ text: text('common.ok') }],
  });
