import { sourceOf } from '@/core/api/records';
import type { MenuItem } from '@/core/records/menuItem';

import type { WearerType } from './fitTerms';

/** Guesses from an item's texts whom it is made for. */
export function detectWearerType(menuItem: MenuItem): WearerType {
  const item = sourceOf(menuItem);
  const text = [item.name, item.name_ar, item.name_ku, item.description, item.categoryName]
    .filter(Boolean)
    .join(' ')
    .toLowerCase();
  if (/kid|baby|babies|children|boy|girl|طفل|[اأ]طفال|کید|منداڵ/.test(text)) return 'Kids';
  if (/(?<!wo)men|(?<!fe)male|رجل|رجال|پیاو/.test(text)) return 'Men';
  return 'Women';
}
