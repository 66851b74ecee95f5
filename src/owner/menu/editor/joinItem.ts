/*
 * Joins three versions of an item's form, as opened, as typed and as saved now, into the one draft
 * to save. All three are tidied in the same way first, so that blank rows don't pass for changes,
 * and then go to `joinOrAsk` along with functions that put fields and values into words. What
 * comes back gets its blank rows again, while an empty answer is passed on as it is.
 */
import { describeOptions } from '@/catalogue/options/variants';
import type { Versions } from '@/core/forms/joinChanges';
import { joinOrAsk } from '@/core/forms/joinOrAsk';
import type { MessageKey, TextLookup } from '@/i18n/i18n';
import type { AppLanguage } from '@/i18n/languages';

import { nameOfPlace } from '../records/identity';
import type { OwnCategory } from '../records/ownMenu';
import { tidyAmount } from '../records/typedAmount';
import { emptyOption, emptyVariant, isBlank, type VariantDraft } from '../variants/variantDraft';
import type { ItemDraft } from './itemDraft';

interface Shown {
  text: TextLookup;
  locale: AppLanguage;
  categories: readonly OwnCategory[];
}

/** What to save of an item that somebody else may have saved meanwhile; see `joinOrAsk`. */
export async function joinItem({ opened, typed, now }: Versions<ItemDraft>, shown: Shown) {
  const { text } = shown;
  // What becomes of pictures is sent as a change, which undoes nothing that others did to them.
  const prepare = (draft: ItemDraft) => ({
    ...draft,
    pictures: typed.pictures,
    price: tidyAmount(draft.price),
    sort_order: tidyAmount(draft.sort_order),
    discount_value: tidyAmount(draft.discount_value),
    variants: tidyVariants(draft.variants),
  });
  // Typed rows come first, so a row is called what the user calls it. The saved ones serve for
  // rows that the typed form no longer has.
  const rows = [...typed.variants, ...now.variants];
  const joined = await joinOrAsk(
    { opened: prepare(opened), typed: prepare(typed), now: prepare(now) },
    {
      text,
      // The path is as long as the field is deep: `['price']` gives the label of the item's price,
      // while `['variants', id, 'stock']` gives the variant's name, a dot and the label of the
      // stock. Parts without a label are told as options.
      nameOf([field, row, part]) {
        if (!row) return text(LABELS[field] ?? 'menuManagement.variants');
        const variant = nameVariant(rows.find(({ client_id }) => client_id === row));
        const name = variant || text('menuManagement.variant');
        return part ? `${name} · ${text(LABELS[part] ?? 'menuManagement.options')}` : name;
      },
      // For a field that `describe` has no words for, this gives undefined.
      wordsOf: (field, saved) => describe(field, saved, shown),
      together: [
        ['global_category_id', 'sub_category_id'],
        ['discount_type', 'discount_value'],
      ],
    },
  );
  return joined && { ...joined, variants: withBlanks(joined.variants) };
}

/**
 * Item fields and parts of a variant share this table, so `price` has one label for both. The
 * second field of a pair has no entry of its own, as the category and the discount are described
 * by their first.
 */
const LABELS: Record<string, MessageKey> = {
  name: 'menuManagement.itemName',
  name_ar: 'menuManagement.itemNameAr',
  name_ku: 'menuManagement.itemNameKu',
  price: 'menuManagement.itemPrice',
  sort_order: 'menuManagement.sortOrder',
  global_category_id: 'menuManagement.itemCategory',
  discount_type: 'menuManagement.discountType',
  description: 'menuManagement.itemDescriptionEn',
  description_ar: 'menuManagement.itemDescriptionAr',
  description_ku: 'menuManagement.itemDescriptionKu',
  barcode: 'menuManagement.barcode',
  stock: 'menuManagement.variantStock',
  label: 'menuManagement.variantLabel',
  label_ar: 'menuManagement.variantLabelAr',
  label_ku: 'menuManagement.variantLabelKu',
  label_tr: 'menuManagement.variantLabelTr',
  size: 'menuManagement.size',
  color: 'menuManagement.color',
};

/**
 * An empty label counts as none, and the options name the variant then. Without a variant it gives
 * undefined, and the caller falls back to a general word.
 */
const nameVariant = (variant?: VariantDraft) =>
  variant && (variant.label || describeOptions(variant));

/** A category and a discount consist of two fields each. */
function describe(field: keyof ItemDraft, saved: ItemDraft, { text, locale, categories }: Shown) {
  const { global_category_id, sub_category_id, discount_type, discount_value } = saved;
  if (field === 'global_category_id') {
    return nameOfPlace(categories, [global_category_id, sub_category_id], locale);
  }
  if (field !== 'discount_type') return undefined;
  if (discount_type === 'none') return text('menuManagement.noDiscount');
  // A percent value of 10 reads "10%"; a fixed one is shown as the bare amount, without a
  // currency.
  return discount_type === 'percent' ? `${discount_value}%` : discount_value;
}

/** Rows and options that nobody has filled in are no news, and each form has others. */
const tidyVariants = (variants: readonly VariantDraft[]) =>
  variants
    .filter((row) => !isBlank(row))
    .map((row) => ({
      ...row,
      price: tidyAmount(row.price),
      stock: tidyAmount(row.stock),
      options: row.options.filter(({ id, value }) => id || value.trim()),
    }));

/** There is always a row and an option to fill in. */
const withBlanks = (variants: VariantDraft[]) =>
  variants.length
    ? variants.map((row) => (row.options.length ? row : { ...row, options: [emptyOption()] }))
    : [emptyVariant()];
