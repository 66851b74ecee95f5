import { showMessage } from '@/core/chrome/showAlert';
import type { TextLookup } from '@/i18n/i18n';

/** Tells the driver what went wrong. */
export const showDriverAlert = (text: TextLookup, message: string) =>
  showMessage(text, message, text('delivery.deliveryManagement'));
