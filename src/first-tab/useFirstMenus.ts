/*
 * Waits two seconds and then loads up to two menus, one after the other, each with its buy-again
 * data and pictures.
 */
import { useEffect } from 'react';

import { prefetchMenuBuyAgain } from '@/catalogue/buy-again/buyAgainCache';
import { prefetchMenuOverview } from '@/catalogue/menus/menuOverviews';
import { listCategories } from '@/catalogue/menus/menuOverviewShape';
import { getMenuItemThumbImageUri } from '@/catalogue/pictures/imageAddresses';
import { prefetchRemoteImageUris } from '@/catalogue/pictures/imagePrefetch';
import { readEach } from '@/core/api/values';

const MOST_MENUS = 2;
const PICTURES_OF_EACH = 6;

/** The page itself comes first. */
const DELAY_MS = 2000;

/** Loads the menus that are seen first, since one of them is likely to be opened. */
export function useFirstMenus(businessIds: (number | null)[]) {
  // A string, so that a new array with the same ids doesn't start the wait again: [null, 5, 8, 9]
  // gives "5,8".
  const first = businessIds.filter(Boolean).slice(0, MOST_MENUS).join();
  useEffect(() => {
    if (!first) return;
    let wanted = true;
    const timer = setTimeout(async () => {
      for (const id of first.split(',')) {
        // Asked before each menu, since clearing the timer no longer helps once the loop runs. A
        // menu already on its way is still finished.
        if (!wanted) return;
        const overview = await prefetchMenuOverview(id);
        void prefetchMenuBuyAgain(id);
        const pictures = listCategories(overview?.categories).flatMap(({ items }) =>
          readEach(items, getMenuItemThumbImageUri),
        );
        prefetchRemoteImageUris(pictures, PICTURES_OF_EACH);
      }
    }, DELAY_MS);
    return () => {
      wanted = false;
      clearTimeout(timer);
    };
  }, [first]);
}
