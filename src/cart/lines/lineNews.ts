import { replaceEqualDeep } from '@tanstack/react-query';

import type { MenuCartLine } from '@/core/records/cartLine';

import { getCartLineKey } from './cartLine';

/** What a menu says by now of the lines that came from it, by their keys. */
export type LineNews = ReadonlyMap<
  string,
  Pick<MenuCartLine, 'price' | 'is_available_now' | 'available_again_at'>
>;

/** Lines of which there is nothing new stay the same records. */
export const applyLineNews = (lines: MenuCartLine[], news: LineNews): MenuCartLine[] =>
  replaceEqualDeep(
    lines,
    lines.map((line) => ({ ...line, ...news.get(getCartLineKey(line)) })),
  );
