import { useState } from 'react';

import { useText } from '@/i18n/LocaleProvider';

/** Hears how much of what is being sent has gone up, and gives what a busy button says of it. */
export function useUploadShare() {
  const text = useText();
  const [share, setShare] = useState(0);
  const percent = Math.floor(share * 100);
  return {
    onProgress: setShare,
    progress: percent > 0 && percent < 100 ? `${text('common.loading')} ${percent}%` : undefined,
  };
}
