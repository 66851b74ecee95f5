import type { MessageKey } from '@/i18n/i18n';

import { isTypedAmount, readTypedAmount } from '../records/typedAmount';
import {
  normalizeFashionVariantsForSave,
  normalizeVariantsForSave,
} from '../variants/savedVariants';
import { isBlank } from '../variants/variantDraft';
import type { VariantProblem } from '../variants/VariantFrame';
import type { ItemDraft } from './itemDraft';

type Field = 'name' | 'price' | 'sortOrder' | 'category' | 'discount';

/** What keeps an item from being saved: a field, or a row of its variants. */
export type DraftProblem =
  { field: Field; text: MessageKey } | ({ field: 'variant'; client_id: string } & VariantProblem);

export function findProblems(draft: ItemDraft, isFashion: boolean): DraftProblem[] {
  const problems: DraftProblem[] = [];
  const tell = (field: Field, text: MessageKey) => problems.push({ field, text });
  if (!draft.name.trim()) {
    const isNamed = [draft.name_ar, draft.name_ku].some((name) => name.trim());
    tell('name', `menuManagement.${isNamed ? 'englishNameRequired' : 'itemNameRequired'}`);
  }
  if (!isTypedAmount(draft.price)) tell('price', 'menuManagement.itemPriceRequired');
  if (Number.isNaN(readTypedAmount(draft.sort_order))) {
    tell('sortOrder', 'menuManagement.sortOrderRequired');
  }
  if (!draft.global_category_id) tell('category', 'menuManagement.itemCategoryRequired');
  if (draft.discount_type !== 'none') {
    const discount = readTypedAmount(draft.discount_value) ?? 0;
    const most = draft.discount_type === 'percent' ? 100 : readTypedAmount(draft.price);
    if (Number.isNaN(discount)) tell('discount', 'menuManagement.discountRequired');
    else if (discount > (most ?? 0)) tell('discount', 'menuManagement.discountTooHigh');
  }
  if (!isFashion && !draft.has_variants) return problems;

  const normalize = isFashion ? normalizeFashionVariantsForSave : normalizeVariantsForSave;
  for (const row of draft.variants) {
    const { client_id, price, stock } = row;
    const tellOf = (part: VariantProblem['part'], text: MessageKey) =>
      problems.push({ field: 'variant', client_id, part, text });
    if (isBlank(row) && !stock.trim()) continue;
    // A save leaves out what has no name, and its old price would stay.
    if (!normalize([{ ...row, price: '0' }]).length) {
      tellOf('name', `menuManagement.${isFashion ? 'fashion' : 'variant'}NameRequired`);
    }
    // Left empty it would be saved as 0, and the variant sold at its item's price.
    if (!isTypedAmount(price)) tellOf('price', 'menuManagement.itemPriceRequired');
    if (Number.isNaN(readTypedAmount(stock))) tellOf('stock', 'menuManagement.itemPriceRequired');
  }
  return problems;
}
