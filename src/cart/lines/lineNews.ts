import { replaceEqualDeep } from '@tanstack/react-query';

import type { MenuCartLine } from '@/core/records/cartLine';

import { getCartLineKey } from './cartLine';

/** What a menu says by now of a line that came from it. */
export type NewsOfLine = Pick<
  MenuCartLine,
  'price' | 'is_available_now' | 'available_again_at' | 'names' | 'businessNames'
>;

/** By the lines' keys. */
export type LineNews = ReadonlyMap<string, NewsOfLine>;

/** Lines of which there is nothing new stay the same records. */
export const applyLineNews = (lines: MenuCartLine[], news: LineNews): MenuCartLine[] =>
  replaceEqualDeep(
    lines,
    lines.map((line) => ({ ...line, ...news.get(getCartLineKey(line)) })),
  );
