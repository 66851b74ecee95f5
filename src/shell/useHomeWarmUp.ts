import { useEffect, useState } from 'react';

import { toContentLanguage } from '@/i18n/languages';
import { readStartLanguage } from '@/i18n/LocaleProvider';

/** A slow network holds the start up for no longer than this. */
const HOME_WARM_TIMEOUT_MS = 4000;

/** Loads the home data while the intro plays; true once it is there or has taken too long. */
export function useHomeWarmUp() {
  const [homeWarm, setHomeWarm] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setHomeWarm(true), HOME_WARM_TIMEOUT_MS);
    void warmUp()
      .catch((error: Error) => console.warn('Error loading the home data:', error.message))
      .finally(() => {
        clearTimeout(timer);
        setHomeWarm(true);
      });
    return () => clearTimeout(timer);
  }, []);
  return homeWarm;
}

async function warmUp() {
  const [language, { warmHomeDataCache }] = await Promise.all([
    readStartLanguage(),
    import('./firstTab'),
  ]);
  await warmHomeDataCache(toContentLanguage(language));
}
