import { useQuery } from '@tanstack/react-query';

import { getJson } from '@/core/api/getJson';
import { idPath } from '@/core/api/idPath';
import { valueAt } from '@/core/api/values';
import type { Id } from '@/core/records/serverRecord';
import { normalizeCurrency } from '@/i18n/money';

const FRESH_MS = 60000;

/** What a menu's prices are in, and so its orders, where they don't say it themselves. */
export function useMenuCurrency(businessId?: Id) {
  const { data = 'IQD' } = useQuery({
    queryKey: ['owner', 'menu-currency', String(businessId)],
    async queryFn({ signal }) {
      const menu = await getJson(idPath`/menu/${businessId!}`, undefined, { signal });
      return normalizeCurrency(valueAt(menu, 'settings.currency'));
    },
    enabled: !!businessId,
    staleTime: FRESH_MS,
  });
  return data;
}
