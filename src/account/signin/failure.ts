import { isolated } from '@/kit/isolated';
import { showToast } from '@/platform/toast';

export const INVALID_PHONE = 'Please enter a valid phone number.';

export const showFailure = (text: string) =>
  showToast({ kind: 'error', title: isolated(text), duration: 3000 });
