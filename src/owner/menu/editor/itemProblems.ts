/*
 * Finds what stands in the way of saving a filled-in item and returns it as a list, empty if there
 * is nothing. Fields of the item come first, then its variants row by row, each problem with the
 * message to show beside it. It reads amounts with the same readers as the payload, so both judge
 * a text alike.
 */
import type { MessageKey } from '@/i18n/i18n';

import { readTypedAmount } from '../records/typedAmount';
import { isBlank } from '../variants/variantDraft';
import type { VariantProblem } from '../variants/VariantFrame';
import type { FilledItem } from './filledItem';
import { readDiscount } from './itemPayload';

type Field = 'name' | 'price' | 'sortOrder' | 'category' | 'discount';

/** What keeps an item from being saved: a field, or a row of its variants. */
export type DraftProblem =
  { field: Field; text: MessageKey } | ({ field: 'variant'; client_id: string } & VariantProblem);

export function findProblems(item: FilledItem): DraftProblem[] {
  // `price` is the one that will be sent, perhaps the lowest of the variants, so the typed one may
  // be empty.
  const { draft, price, rows, normalize, readPrice } = item;
  const isPrice = (typed: string) => Number.isFinite(readPrice(typed) ?? NaN);
  const problems: DraftProblem[] = [];
  const tell = (field: Field, text: MessageKey) => problems.push({ field, text });
  if (!draft.name.trim()) {
    // The English name is required even if another is there; this only picks a message that says
    // so.
    const isNamed = [draft.name_ar, draft.name_ku].some((name) => name.trim());
    tell('name', `menuManagement.${isNamed ? 'englishNameRequired' : 'itemNameRequired'}`);
  }
  if (!isPrice(price)) tell('price', 'menuManagement.itemPriceRequired');
  if (Number.isNaN(readTypedAmount(draft.sort_order))) {
    tell('sortOrder', 'menuManagement.sortOrderRequired');
  }
  if (!draft.place.category) tell('category', 'menuManagement.itemCategoryRequired');
  if (draft.discount.type !== 'none') {
    const discount = readDiscount(draft.discount, readPrice) ?? 0;
    // A fixed discount may be as high as the price: 9000 off 9000 passes and 9001 doesn't.
    const most = draft.discount.type === 'percent' ? 100 : readPrice(price);
    // Has to come before the comparison, as NaN is greater than nothing and would pass it.
    if (Number.isNaN(discount)) tell('discount', 'menuManagement.discountRequired');
    else if (discount > (most ?? 0)) tell('discount', 'menuManagement.discountTooHigh');
  }
  if (!draft.has_variants) return problems;

  for (const row of rows) {
    const { client_id, stock } = row;
    const tellOf = (part: VariantProblem['part'], text: MessageKey) =>
      problems.push({ field: 'variant', client_id, part, text });
    // An untouched row is no problem. One with nothing but a stock is, and gets told below.
    if (isBlank(row) && !stock.trim()) continue;
    // A save leaves out what has no name, and its old price would stay.
    if (!normalize([{ ...row, price: '0' }]).length) {
      tellOf('name', `menuManagement.${item.isFashion ? 'fashion' : 'variant'}NameRequired`);
    }
    // With 0 it would be sold at its item's price.
    if (!(readPrice(row.price)! > 0)) tellOf('price', 'menuManagement.itemPriceRequired');
    if (Number.isNaN(readTypedAmount(stock))) tellOf('stock', 'menuManagement.itemPriceRequired');
  }
  return problems;
}
