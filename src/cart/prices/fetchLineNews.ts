/*
 * Finds out what the menu now says of the price, availability and names of cart lines. Each line's
 * item is fetched by itself, and `readNews` compares the record with what was chosen. The outcome
 * is news, a notice that the line has gone, or nothing when the answer doesn't tell. The results
 * are collected by line key, so a line without an entry stays as it is.
 */
import { getItemChoices, tellsOf } from '@/catalogue/items/itemChoices';
import { stripEmojis } from '@/catalogue/items/itemNames';
import { readMenuItem } from '@/catalogue/items/readMenuItem';
import { menuItemQuery } from '@/catalogue/menus/menuItemQuery';
import { readMenuOverview } from '@/catalogue/menus/readMenuOverview';
import { itemOptionSelectionsAreValid, priceChosenItem } from '@/catalogue/options/itemOptions';
import { isVariantAvailable } from '@/catalogue/options/variants';
import { answerOf } from '@/core/api/answerOf';
import { queryClient } from '@/core/api/queryClient';
import type { MenuCartLine } from '@/core/records/cartLine';
import type { MenuItem } from '@/core/records/menuItem';
import { normalizePositiveId } from '@/core/records/positiveId';

import { menuTermsQuery } from '../basket/basketMenus';
import { getCartLineKey } from '../lines/cartLine';
import type { LineNews, NewsOfLine } from '../lines/lineNews';

/** Asks a menu about lines that came from it. Whatever nobody can tell is left out. Never rejects. */
export async function fetchLineNews(
  businessId: string,
  lines: MenuCartLine[],
  maxAgeMs: number,
): Promise<LineNews> {
  // What came from the chat knows its business by a name in one language only.
  const isNamed = lines.every((line) => line.businessNames);
  // Not awaited here, so it runs beside the requests for the items, and one promise serves all
  // lines.
  const names = isNamed ? undefined : fetchBusinessNames(businessId);
  const news = await Promise.all(
    lines.map(async (line) => {
      const found = await fetchNews(businessId, line, maxAgeMs);
      // None or one pair per line, which `flat` joins below.
      return found ? [[getCartLineKey(line), { ...found, ...(await names) }] as const] : [];
    }),
  );
  return new Map(news.flat());
}

async function fetchBusinessNames(businessId: string): Promise<Pick<NewsOfLine, 'businessNames'>> {
  const menu = await queryClient.fetchQuery(menuTermsQuery(businessId)).catch(() => null);
  const name = menu && readMenuOverview(menu).business?.name;
  // An empty object, not an undefined `businessNames`: spread over a line, that would wipe the
  // names it has.
  return name ? { businessNames: stripEmojis(name) } : {};
}

async function fetchNews(businessId: string, line: MenuCartLine, staleTime: number) {
  const query = menuItemQuery(businessId, normalizePositiveId(line.item_id));
  try {
    const record = await queryClient.fetchQuery({ ...query, staleTime });
    return readNews(line, readMenuItem(record));
  } catch (error) {
    // Only a 404 says that the item is gone. After any other failure, such as a lost connection,
    // the line is left alone.
    return answerOf(error)?.status === 404 ? hasGone(line) : undefined;
  }
}

export function readNews(line: MenuCartLine, item: MenuItem): NewsOfLine | undefined {
  const { is_available_now, available_again_at } = item;
  const names = stripEmojis(item.name);
  const { variants, option_groups: groups } = getItemChoices(item);
  const chosen = Object.fromEntries(
    (line.option_selections ?? []).map((group) => [group.option_group_id, group.option_ids]),
  );
  // A record may leave out variants or options, which isn't the same as having none. Only what the
  // line uses has to be told.
  const isTold =
    (!line.variant_id || tellsOf(item, 'variants')) &&
    (!line.option_selections?.length || tellsOf(item, 'option_groups'));
  // The old price stays, as the new one can't be worked out, but availability and names are still
  // news. A combo is exempt, for its choices aren't checked.
  if (!item.is_combo && !isTold) {
    return { price: line.price, is_available_now, available_again_at, names };
  }
  // Ids may be numbers on one side and texts on the other.
  const variant = variants.find(({ id }) => String(id) === String(line.variant_id));
  if (!item.is_combo && !isOffered()) return hasGone(line);
  // Comes after the check above, so that a line which has gone is reported even when the record
  // has no usable price.
  if (!Number.isFinite(variant?.price ?? item.final_price)) return undefined;
  const { unitPrice: price } = priceChosenItem(item, groups, chosen, variant);
  return { price, is_available_now, available_again_at, names };

  /** What was chosen has to be there still, or the item would go at the price that it has without. */
  function isOffered() {
    const hasGroup = (id: string) => groups.some((group) => String(group.id) === id);
    // Checked first, since with no groups left the choices would otherwise go unnoticed.
    if (!Object.keys(chosen).every(hasGroup)) return false;
    if (groups.length) return itemOptionSelectionsAreValid(groups, chosen);
    // Without groups, a line needs its variant available, or no variant on either side. A line
    // without one isn't offered once the item has variants.
    return variant ? isVariantAvailable(variant) : !variants.length && !line.variant_id;
  }
}

/** The menu no longer has it, or not as it was chosen. */
const hasGone = ({ price }: MenuCartLine): NewsOfLine => ({
  price,
  is_available_now: false,
  available_again_at: null,
});
