import { getItemChoices } from '@/catalogue/items/itemChoices';
import { readMenuItem } from '@/catalogue/items/readMenuItem';
import { menuItemQuery } from '@/catalogue/menus/menuItemQuery';
import { priceChosenItem } from '@/catalogue/options/itemOptions';
import { queryClient } from '@/core/api/queryClient';
import type { MenuCartLine } from '@/core/records/cartLine';
import type { MenuItem } from '@/core/records/menuItem';
import { normalizePositiveId } from '@/core/records/positiveId';

import { getCartLineKey } from '../lines/cartLine';
import type { LineNews } from '../lines/lineNews';

/** Asks a menu about lines that came from it. Whatever nobody can tell is left out. Never rejects. */
export async function fetchLineNews(
  businessId: string,
  lines: MenuCartLine[],
  maxAgeMs: number,
): Promise<LineNews> {
  const news = await Promise.all(
    lines.map(async (line) => {
      const item = await fetchItem(businessId, line, maxAgeMs);
      const price = item && priceLine(line, item);
      if (price === undefined) return [];
      const { is_available_now, available_again_at } = item!;
      return [[getCartLineKey(line), { price, is_available_now, available_again_at }] as const];
    }),
  );
  return new Map(news.flat());
}

async function fetchItem(businessId: string, { item_id }: MenuCartLine, staleTime: number) {
  const query = menuItemQuery(businessId, normalizePositiveId(item_id));
  const record = await queryClient.fetchQuery({ ...query, staleTime }).catch(() => undefined);
  return record && readMenuItem(record);
}

/** Nothing when the menu no longer has what was chosen: such an order will be refused. */
export function priceLine(line: MenuCartLine, item: MenuItem) {
  if (!Number.isFinite(item.final_price)) return undefined;
  const { variants, option_groups } = getItemChoices(item);
  const variant = variants.find(({ id }) => String(id) === String(line.variant_id));
  if (line.variant_id && !variant) return undefined;
  const chosen = Object.fromEntries(
    (line.option_selections ?? []).map((group) => [group.option_group_id, group.option_ids]),
  );
  return priceChosenItem(item, option_groups, chosen, variant).unitPrice;
}
