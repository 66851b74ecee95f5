import { View } from 'react-native';

import CustomSelect from '@/core/forms/CustomSelect';
import { useText } from '@/i18n/LocaleProvider';
import { Field } from '@/kit/Field';
import { Row } from '@/kit/Row';
import { Section } from '@/kit/Section';

import { CategoryFields } from './CategoryFields';
import type { OwnCategory } from '../records/ownMenu';
import type { ItemDraft } from './itemDraft';
import type { DraftProblem } from './itemProblems';

interface Props {
  draft: ItemDraft;
  change: (changes: Partial<ItemDraft>) => void;
  categories: readonly OwnCategory[];
  isFashion: boolean;
  /** The price is the lowest of these, and not typed. */
  pricedBy?: 'variants' | 'options';
  problems: readonly DraftProblem[];
}

/** The names, the price, the place in the menu and the description of an item. */
export function ItemFields({ draft, change, categories, isFashion, problems, pricedBy }: Props) {
  const text = useText();
  const errorOf = (field: DraftProblem['field']) => {
    const problem = problems.find((one) => one.field === field);
    return problem && text(problem.text);
  };
  const hasDiscount = draft.discount_type !== 'none';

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
              value={draft.price}
              onChangeText={(price) => change({ price })}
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
          value={draft.discount_type}
          options={[
            { value: 'none', label: text('menuManagement.noDiscount') },
            { value: 'percent', label: text('menuManagement.discountPercent') },
            { value: 'fixed', label: text('menuManagement.discountFixed') },
          ]}
          onSelect={(discount_type) => change({ discount_type })}
        />
        {hasDiscount ? (
          <Field
            latin
            label={text('menuManagement.discountValue')}
            placeholder="0"
            keyboardType="decimal-pad"
            value={draft.discount_value}
            onChangeText={(discount_value) => change({ discount_value })}
            error={errorOf('discount')}
          />
        ) : null}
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

const PRICED_BY = {
  variants: 'menuManagement.pricedByVariants',
  options: 'menuManagement.pricedByOptions',
} as const;
