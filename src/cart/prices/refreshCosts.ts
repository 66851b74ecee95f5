import { walletQuery } from '@/account/points/useWallet';
import { menuAvailabilityQuery, menuOverviewQuery } from '@/catalogue/menus/menuOverviews';
import { readMenuOverview } from '@/catalogue/menus/readMenuOverview';
import { JUST_LOADED_MS } from '@/catalogue/menus/useMenuOverview';
import { queryClient } from '@/core/api/queryClient';
import type { MenuCartLine } from '@/core/records/cartLine';
import { readUserKey } from '@/core/session/useUserStore';
import { within } from '@/platform/within';

import { getCartLineKey } from '../lines/cartLine';
import type { LineNews } from '../lines/lineNews';
import type { MenuTerms } from '../sheet/menuTerms';
import { useCartStore } from '../stores/useCartStore';
import { useMultiBusinessCartStore } from '../stores/useMultiBusinessCartStore';
import { fetchLineNews } from './fetchLineNews';

/** Then the order goes out all the same, and says itself what it costs. */
const LONGEST_MS = 10000;

/** Waits for answers that an order can do without. */
export const settleCosts = (answers: Promise<unknown>[]) =>
  within(LONGEST_MS, Promise.allSettled(answers)).catch(() => undefined);

/** Brings the prices of the cart up to date with its menu, and tells whether one was another. */
export async function refreshCartPrices(maxAgeMs = JUST_LOADED_MS) {
  const { businessId, items, updateLines } = useCartStore.getState();
  if (!businessId) return false;
  const news = await fetchLineNews(businessId, items, maxAgeMs);
  updateLines(news);
  return hasNewPrice(items, news);
}

/** Brings the prices of the basket up to date with its menus. */
export async function refreshBasketPrices(maxAgeMs = JUST_LOADED_MS) {
  await useMultiBusinessCartStore.getState().loadCart();
  const { groups, updateLines } = useMultiBusinessCartStore.getState();
  const changes = await Promise.all(
    groups.map(async ({ businessId, items }) => {
      const news = await fetchLineNews(businessId, items, maxAgeMs);
      updateLines(businessId, news);
      return hasNewPrice(items, news);
    }),
  );
  return changes.includes(true);
}

const hasNewPrice = (lines: MenuCartLine[], news: LineNews) =>
  lines.some((line) => {
    const now = news.get(getCartLineKey(line));
    return !!now && now.price !== line.price;
  });

/**
 * Asks for all that the cost of the cart depends on. Gives the terms as they are known then; what
 * didn't come stays as it was.
 */
export async function refreshCartCosts<Terms extends CartTerms>(known: Terms): Promise<Terms> {
  const { businessId, usePoints } = known;
  const wallet = walletQuery(readUserKey());
  await settleCosts([
    queryClient.fetchQuery({ ...menuAvailabilityQuery(businessId), staleTime: 0 }),
    ...(usePoints ? [queryClient.fetchQuery({ ...wallet, staleTime: 0 })] : []),
    // Last, for they are a request for each item, and a phone sends only a few at a time.
    refreshCartPrices(0),
  ]);
  const sent = queryClient.getQueryData(menuOverviewQuery(businessId).queryKey);
  const menu = sent && readMenuOverview(sent);
  const balance = queryClient.getQueryData(wallet.queryKey);
  return {
    ...known,
    ...(menu && {
      settings: menu.settings,
      deliveryRules: menu.delivery_rules,
      currency: menu.currency,
    }),
    ...(balance && { points: balance.points }),
  };
}

interface CartTerms extends Pick<
  MenuTerms,
  'businessId' | 'settings' | 'deliveryRules' | 'currency'
> {
  usePoints: boolean;
  points: number;
}
