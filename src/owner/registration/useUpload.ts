import { useState } from 'react';

import { useText } from '@/i18n/LocaleProvider';
import { useOneAtATime } from '@/kit/useOneAtATime';

import type { OnProgress } from './registrationApi';

/** Sends one thing at a time, and tells how much of it has gone up. */
export function useUpload() {
  const text = useText();
  const [share, setShare] = useState(0);
  const { run, busy } = useOneAtATime(
    async (send: (onProgress: OnProgress) => Promise<unknown>) => {
      setShare(0);
      await send(setShare);
    },
  );
  const percent = Math.floor(share * 100);
  return {
    run,
    busy,
    /** What a button says while it is busy. */
    progress: percent > 0 && percent < 100 ? `${text('common.loading')} ${percent}%` : undefined,
  };
}
