/*
 * Raises toasts of the error kind, with 3000 as the usual duration.
 */
import { showToast } from '@/platform/toast';

export const INVALID_PHONE = 'Please enter a valid phone number.';

export const showErrorToast = (text: string, duration = 3000) =>
  showToast({ kind: 'error', title: text, duration });
