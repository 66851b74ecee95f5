import { useState } from 'react';

import type { Sender } from '@/core/api/sender';
import { useServerChange } from '@/core/api/useServerChange';
import { useText } from '@/i18n/LocaleProvider';

import type { OnProgress } from './registrationApi';

/** Sends one thing at a time of what `of` names, and tells how much of it has gone up. */
export function useUpload(...of: unknown[]) {
  const text = useText();
  const [share, setShare] = useState(0);
  const { run, busy } = useServerChange({
    of: ['business', ...of],
    send(by, send: (onProgress: OnProgress, by: Sender) => Promise<unknown>) {
      setShare(0);
      return send(setShare, by);
    },
  });
  const percent = Math.floor(share * 100);
  return {
    run,
    busy,
    /** What a button says while it is busy. */
    progress: percent > 0 && percent < 100 ? `${text('common.loading')} ${percent}%` : undefined,
  };
}
