import { queryOptions } from '@tanstack/react-query';

import { stripEmoji } from '@/catalogue/items/itemNames';
import { takeMenuOverview } from '@/catalogue/menus/menuOverviewShape';
import { menuOverviewQuery } from '@/catalogue/menus/menuOverviews';
import { readMenuOverview } from '@/catalogue/menus/readMenuOverview';
import { fetchBusinessMenuOverviewLite } from '@/core/api/menuApi';
import { queryClient } from '@/core/api/queryClient';
import type { MenuOverview } from '@/core/records/menuOverview';
import type { AppLanguage } from '@/i18n/languages';

import { findGroup } from '../stores/basketGroups';
import { useMultiBusinessCartStore } from '../stores/useMultiBusinessCartStore';

const FRESH_MS = 5 * 60000;

/** The terms of a menu without its items. Whoever comes from a menu has it already. */
export function menuTermsQuery(businessId: string) {
  const { queryKey } = menuOverviewQuery(businessId);
  return queryOptions({
    queryKey: ['menu-terms', businessId],
    async queryFn({ signal }) {
      const terms = { preview_per_category: 0 };
      return takeMenuOverview(await fetchBusinessMenuOverviewLite(businessId, terms, signal));
    },
    initialData: () => queryClient.getQueryData(queryKey),
    initialDataUpdatedAt: () => queryClient.getQueryState(queryKey)?.dataUpdatedAt,
    staleTime: FRESH_MS,
    select: readMenuOverview,
  });
}

/** What a business is called on the screen: as its menu says, else as when it was added. */
export const nameOfBusiness = (
  menu: MenuOverview | null | undefined,
  storedName: string | undefined,
  language: AppLanguage,
) => stripEmoji(menu?.business?.name[language]) || storedName;

/** Nobody can add up dollars and dinars. A menu that isn't known counts as one in dinars. */
export const areSummable = (menus: (MenuOverview | null | undefined)[]) =>
  menus.every((menu) => (menu?.currency ?? 'IQD') === 'IQD');

/** The same for the menus of the basket, as they are known now. */
export const isBasketSummable = () =>
  areSummable(
    useMultiBusinessCartStore.getState().groups.map(({ businessId }) => {
      const menu = queryClient.getQueryData(menuTermsQuery(businessId).queryKey);
      return menu && readMenuOverview(menu);
    }),
  );

/** Tells the basket what delivery costs now, and what a business is called that it has no name for. */
export function completeBusiness(businessId: string, menu: MenuOverview) {
  const { groups, updateBusinessMetadata } = useMultiBusinessCartStore.getState();
  const group = findGroup(groups, businessId);
  const { business, delivery_rules: deliveryRules } = menu;
  const isNew =
    deliveryRules && JSON.stringify(deliveryRules) !== JSON.stringify(group?.deliveryRules);
  if (group && (isNew || (!group.businessName && business?.plain_name))) {
    updateBusinessMetadata(businessId, { businessName: business?.plain_name, deliveryRules });
  }
}

export async function refreshMenuTerms(businessId: string) {
  const terms = await queryClient.fetchQuery({ ...menuTermsQuery(businessId), staleTime: 0 });
  completeBusiness(businessId, readMenuOverview(terms));
}
