/*
 * Draws the fields of an item in two sections: what it is called, costs and belongs to, then its
 * descriptions and barcode. It keeps no state: values come from `filled`, and each edit goes to
 * `change` as a partial draft. Errors are looked up by field in `problems`, which is worked out
 * elsewhere.
 */
import { View } from 'react-native';

import CustomSelect from '@/core/forms/CustomSelect';
import { useText } from '@/i18n/LocaleProvider';
import { Field } from '@/kit/Field';
import { Row } from '@/kit/Row';
import { Section } from '@/kit/Section';

import { CategoryFields } from './CategoryFields';
import type { OwnCategory } from '../records/ownMenu';
import type { FilledItem } from './filledItem';
import type { ItemDraft } from './itemDraft';
import type { DraftProblem } from './itemProblems';

interface Props {
  /**
   * Holds the draft beside values to show with it: the price, what sets that price, and whether
   * the wording for products applies.
   */
  filled: FilledItem;
  /**
   * Gets just the fields that change. A nested one such as `discount` is passed whole, so the half
   * that stays must be spread in.
   */
  change: (changes: Partial<ItemDraft>) => void;
  categories: readonly OwnCategory[];
  /**
   * May hold several for one field; the first in the list is the one shown.
   */
  problems: readonly DraftProblem[];
}

/** The names, the price, the place in the menu and the description of an item. */
export function ItemFields({ filled, change, categories, problems }: Props) {
  const text = useText();
  // The price shown is the one from `filled` and not `draft.price`, since variants or options can
  // set it. `pricedBy` then names which, the field is disabled, and a hint gives the reason. When
  // it is empty, the owner types the price, which goes to the draft.
  const { draft, price, pricedBy, isFashion } = filled;
  // Takes the field names of problems, which differ from those of the draft in places: 'sortOrder'
  // belongs to `sort_order`, and 'category' to what `place` holds.
  const errorOf = (field: DraftProblem['field']) => {
    const problem = problems.find((one) => one.field === field);
    // Undefined when the field has no problem, so it is drawn without an error.
    return problem && text(problem.text);
  };
  // Both discount fields spread this object, so a change of one half keeps the other: 'percent'
  // with '10' becomes 'fixed' with '10'. Choosing 'none' takes the value field away but leaves the
  // value in what is passed on, so it is there again when another type is chosen.
  const { discount } = draft;

  // Price, order and discount are passed on as the text that was typed. `keyboardType` merely
  // picks a keyboard, and pasted text can hold other characters, so nothing here may count on a
  // number; what is wrong with a value has to arrive through `problems`.
  return (
    <>
      <Section title={text('menuManagement.product')} icon="solar:bag-4-linear">
        <Field
          latin
          label={`${text(isFashion ? 'menuManagement.productName' : 'menuManagement.itemName')} *`}
          placeholder={text('menuManagement.itemNamePlaceholder')}
          value={draft.name}
          onChangeText={(name) => change({ name })}
          error={errorOf('name')}
        />
        <Field
          arabic
          label={text('menuManagement.itemNameAr')}
          placeholder={text('menuManagement.itemNameArPlaceholder')}
          value={draft.name_ar}
          onChangeText={(name_ar) => change({ name_ar })}
        />
        <Field
          arabic
          label={text('menuManagement.itemNameKu')}
          placeholder={text('menuManagement.itemNameKuPlaceholder')}
          value={draft.name_ku}
          onChangeText={(name_ku) => change({ name_ku })}
        />
        <Row gap={12} align="flex-start">
          <View style={{ flex: 2 }}>
            <Field
              latin
              label={`${text('menuManagement.itemPrice')} *`}
              placeholder="0"
              keyboardType="decimal-pad"
              value={price}
              onChangeText={(typed) => change({ price: typed })}
              disabled={!!pricedBy}
              error={errorOf('price')}
              hint={pricedBy && text(PRICED_BY[pricedBy])}
            />
          </View>
          <View style={{ flex: 1 }}>
            <Field
              latin
              label={text('menuManagement.sortOrder')}
              keyboardType="number-pad"
              value={draft.sort_order}
              onChangeText={(sort_order) => change({ sort_order })}
              error={errorOf('sortOrder')}
            />
          </View>
        </Row>
        <CategoryFields
          draft={draft}
          change={change}
          categories={categories}
          error={errorOf('category')}
        />
        <CustomSelect
          label={text('menuManagement.discountType')}
          placeholder={text('menuManagement.noDiscount')}
          value={discount.type}
          options={[
            { value: 'none', label: text('menuManagement.noDiscount') },
            { value: 'percent', label: text('menuManagement.discountPercent') },
            { value: 'fixed', label: text('menuManagement.discountFixed') },
          ]}
          onSelect={(type) => change({ discount: { ...discount, type } })}
        />
        {discount.type === 'none' ? null : (
          <Field
            latin
            label={text('menuManagement.discountValue')}
            placeholder="0"
            keyboardType="decimal-pad"
            value={discount.value}
            onChangeText={(value) => change({ discount: { ...discount, value } })}
            error={errorOf('discount')}
          />
        )}
      </Section>
      <Section
        icon="solar:document-text-linear"
        title={text(
          isFashion ? 'menuManagement.productDescription' : 'menuManagement.itemDescription',
        )}
      >
        <Field
          latin
          multiline
          autoCorrect={false}
          label={text('menuManagement.itemDescriptionEn')}
          placeholder={text('menuManagement.itemDescriptionPlaceholder')}
          value={draft.description}
          onChangeText={(description) => change({ description })}
        />
        <Field
          arabic
          multiline
          label={text('menuManagement.itemDescriptionAr')}
          placeholder={text('menuManagement.itemDescriptionArPlaceholder')}
          value={draft.description_ar}
          onChangeText={(description_ar) => change({ description_ar })}
        />
        <Field
          arabic
          multiline
          label={text('menuManagement.itemDescriptionKu')}
          placeholder={text('menuManagement.itemDescriptionKuPlaceholder')}
          value={draft.description_ku}
          onChangeText={(description_ku) => change({ description_ku })}
        />
        <Field
          latin
          label={text('menuManagement.barcode')}
          placeholder={text('menuManagement.barcodePlaceholder')}
          value={draft.barcode}
          onChangeText={(barcode) => change({ barcode })}
        />
      </Section>
    </>
  );
}

/**
 * Hints for the price field while it is disabled, looked up by `pricedBy`, so each source of a
 * price needs its key here. `as const` keeps the message keys as literal types, which a plain
 * object would widen to `string`. The component reads this when it renders, after the module has
 * loaded, so it can stand below it.
 */
const PRICED_BY = {
  variants: 'menuManagement.pricedByVariants',
  options: 'menuManagement.pricedByOptions',
} as const;
