import { answerOf } from '@/core/api/answerOf';
import { Sender } from '@/core/api/sender';
import { failureReason } from '@/core/api/failureReason';
import { refusedFields } from '@/core/api/refusalMessage';
import type { MessageKey } from '@/i18n/i18n';
import { useText } from '@/i18n/LocaleProvider';
import { showToast } from '@/platform/toast';

import type { TabProps } from './tab';

interface Told {
  done: MessageKey;
  failed: MessageKey | ((error: Error) => Parameters<typeof showToast>[0]);
  /** Told what the server finds wrong, by the names of the fields. */
  onRefused?: (reasons: Record<string, string>) => void;
}

/**
 * Changes something of a business, says how it went, and shows what the server has then. Gives
 * nothing when it failed or when `request` gives false, for nothing was sent; else whether what the
 * server has could be loaded.
 */
export function useChange(reload: TabProps['reload']) {
  const text = useText();
  return async (request: (by: Sender) => Promise<unknown>, { done, failed, onRefused }: Told) => {
    const by = new Sender();
    try {
      if ((await request(by)) === false) return null;
    } catch (error) {
      const failure = error as Error;
      console.warn('Error changing a business:', failure.message);
      if (by.hasLeft()) return null;
      showToast(
        typeof failed === 'function'
          ? failed(failure)
          : {
              kind: 'error',
              title: text(failed),
              text: failureReason(text, error) || undefined,
              duration: 3000,
            },
      );
      onRefused?.(refusedFields(error));
      // Without an answer, it may have been done all the same.
      if (!answerOf(error)) void reload();
      return null;
    }
    if (by.hasLeft()) return null;
    showToast({ kind: 'success', title: text(done) });
    return { shown: await reload() };
  };
}
