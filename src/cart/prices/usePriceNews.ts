import { useEffect, useEffectEvent, useState } from 'react';

/**
 * Brings the prices of what a checkout shows up to date when it opens. Tells whether one was another
 * than when the customer chose it.
 */
export function usePriceNews(refresh: () => Promise<boolean>) {
  const [isNew, setNew] = useState(false);
  const ask = useEffectEvent(refresh);
  useEffect(() => void ask().then(setNew), []);
  return isNew;
}
