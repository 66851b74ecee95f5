/*
 * Warms the menu caches shortly after the page that uses it has mounted. The businesses are taken
 * one after the other: the overview is awaited, then its buy-again data and first thumbnails are
 * started without waiting for them.
 */
import { useEffect } from 'react';

import { prefetchMenuBuyAgain } from '@/catalogue/buyAgainCache';
import { prefetchRemoteImageUris } from '@/catalogue/imagePrefetch';
import { getMenuItemThumbImageUri } from '@/catalogue/imageAddresses';
import { listCategories } from '@/catalogue/menuOverviewShape';
import { prefetchMenuOverview } from '@/catalogue/menuOverviews';

const MOST_MENUS = 2;
const PICTURES_OF_EACH = 6;

/** The page itself comes first. */
const DELAY_MS = 2000;

/** Loads the menus that are seen first, since one of them is likely to be opened. */
export function useFirstMenus(businessIds: (number | null)[]) {
  // A string compares by value, so a fresh array with the same ids doesn't restart the timer:
  // [null, 7, 9, 12] gives "7,9".
  const first = businessIds.filter(Boolean).slice(0, MOST_MENUS).join();
  useEffect(() => {
    if (!first) return;
    let wanted = true;
    const timer = setTimeout(async () => {
      for (const id of first.split(',')) {
        // Clearing the timer can't stop a loop that has begun, so this is asked again before each
        // menu.
        if (!wanted) return;
        const overview = await prefetchMenuOverview(id);
        void prefetchMenuBuyAgain(id);
        const items = listCategories(overview?.categories ?? []).flatMap(
          ({ items }) => items ?? [],
        );
        prefetchRemoteImageUris(items.map(getMenuItemThumbImageUri), PICTURES_OF_EACH);
      }
    }, DELAY_MS);
    return () => {
      wanted = false;
      clearTimeout(timer);
    };
  }, [first]);
}
