import { showToast } from '@/platform/toast';

export const INVALID_PHONE = 'Please enter a valid phone number.';

/** The text can be English in an Arabic page; the marks around it keep its full stop at its end. */
export const showFailure = (text: string, duration = 3000) =>
  showToast({ kind: 'error', title: `\u2068${text}\u2069`, duration });
