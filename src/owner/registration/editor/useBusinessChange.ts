import { answerOf } from '@/core/api/answerOf';
import type { Sender } from '@/core/api/sender';
import { tellFailure } from '@/core/api/failureReason';
import { refusedFields } from '@/core/api/refusalMessage';
import { useServerChange } from '@/core/api/useServerChange';
import type { MessageKey } from '@/i18n/i18n';
import { useText } from '@/i18n/LocaleProvider';
import { showToast } from '@/platform/toast';

import type { OnProgress } from '../../panel/businessPanelApi';
import { useUploadShare } from '../useUploadShare';
import type { TabProps } from './tab';

interface Options<Values> extends Pick<TabProps, 'reload'> {
  /** What it changes, and which part of that; see `useServerChange`. */
  of: readonly unknown[];
  part?: (values: Values) => unknown;
  send: (by: Sender, values: Values, onProgress: OnProgress) => Promise<unknown>;
  done: MessageKey;
  failed: MessageKey | ((error: Error) => Parameters<typeof showToast>[0]);
  /** Told too whether what the server has now could be loaded. */
  onDone?: (values: Values, isShown: boolean) => void;
  /** Told what the server finds wrong, by the names of the fields. */
  onRefused?: (reasons: Record<string, string>) => void;
}

/** Changes something of a business, says how it went, and shows what the server has then. */
export function useBusinessChange<Values = void>(options: Options<Values>) {
  const { of, part, send, reload, done, failed, onDone, onRefused } = options;
  const text = useText();
  const { onProgress, progress } = useUploadShare();
  const change = useServerChange({
    of: ['business', ...of],
    part,
    send(by, values: Values) {
      onProgress(0);
      return send(by, values, onProgress);
    },
    async onDone(_answer, values) {
      showToast({ kind: 'success', title: text(done) });
      const isShown = await reload();
      onDone?.(values, isShown);
    },
    onFailed(error) {
      console.warn('Error changing a business:', error.message);
      showToast(
        typeof failed === 'function'
          ? failed(error)
          : { kind: 'error', duration: 3000, ...tellFailure(text, error, failed) },
      );
      onRefused?.(refusedFields(error));
      // Without an answer, it may have been done all the same.
      if (!answerOf(error)) void reload();
    },
  });
  return { ...change, progress };
}
