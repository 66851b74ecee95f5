import { useEffect, useState } from 'react';

import { getHeroHeightForRatio } from '@/catalogue/pictures/heroHeight';
import { getImageAspectFromLoadEvent, measuredImageRatios } from '@/catalogue/pictures/imageRatios';

interface Page {
  key: string;
  first: string;
  aspectRatio: number | null;
}

/** A little longer than the sheet takes to slide in. */
const SETTLED_AFTER_MS = 400;

/**
 * How high the pictures of an item are drawn. A picture that comes while the sheet slides in can
 * still set the height. Later nothing may move any more: the picture fits itself in, and the height
 * is right the next time.
 */
export function useHeroHeight(page: Page | undefined, width: number) {
  const [isSettled, setSettled] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setSettled(true), SETTLED_AFTER_MS);
    return () => clearTimeout(timer);
  }, []);

  // Each page has a ratio from the moment at which it is turned to.
  const [shown, setShown] = useState({ key: page?.key, ratio: findRatio(page) });
  if (page && page.key !== shown.key) setShown({ key: page.key, ratio: findRatio(page) });

  function learnRatio(uri: string, event: Parameters<typeof getImageAspectFromLoadEvent>[0]) {
    const ratio = getImageAspectFromLoadEvent(event);
    if (!ratio) return;
    measuredImageRatios.set(uri, ratio);
    const isOff = Math.abs(ratio - (shown.ratio ?? 0)) >= 0.02;
    if (!isSettled && uri === page?.first && isOff) setShown({ key: page.key, ratio });
  }

  return { height: getHeroHeightForRatio(shown.ratio, width), isSettled, learnRatio };
}

const findRatio = (page: Page | undefined) =>
  page ? (measuredImageRatios.get(page.first) ?? page.aspectRatio) : null;
