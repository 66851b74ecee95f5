import { useText } from '@/i18n/LocaleProvider';
import type { PickOptions } from '@/platform/pickedMedia';
import { pickMedia } from '@/platform/pickMedia';
import { showToast } from '@/platform/toast';

/** Lets the user pick photos, and says so when the device can't read one of them. */
export function usePickMedia() {
  const text = useText();
  const onUnreadable = () => showToast({ kind: 'error', title: text('common.photoUnreadable') });
  return (options?: Omit<PickOptions, 'onUnreadable'>) => pickMedia({ ...options, onUnreadable });
}
