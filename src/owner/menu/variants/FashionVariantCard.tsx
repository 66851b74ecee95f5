/*
 * Draws the card of one clothing variant: size and colour side by side, then the price and stock
 * from VariantFrame, then two labels. The card keeps no copy of the row. Each field shows what
 * props.variant says and sends its edit up through onChange, so new text stays on screen only once
 * the parent passes the changed row back down.
 */
import { memo } from 'react';
import { View } from 'react-native';

import { useLocale, useText } from '@/i18n/LocaleProvider';
import { Field } from '@/kit/Field';
import { Row } from '@/kit/Row';

import {
  FREE_SIZE_VALUE,
  getCanonicalColorValue,
  getFashionSizeDisplayLabel,
  normalizeFashionSizeLabel,
} from './fashionValues';
import { PriceAndStock, VariantFrame, type VariantCardProps } from './VariantFrame';

/** A garment in one size and colour. They are tidied up when their field is left, not while typing. */
export const FashionVariantCard = memo(function FashionVariantCard(props: VariantCardProps) {
  const text = useText();
  const { locale } = useLocale();
  const { variant, problem, onChange } = props;
  const { client_id, size, color, label, label_tr } = variant;
  // Typing stores the raw text, and leaving the field stores the tidied form: "x-large" becomes
  // "XL", and "navy" becomes "Navy". Tidying on each key would rewrite a word halfway, as "s"
  // would turn into "S" before "small" is finished.
  const change = (changes: Partial<typeof variant>) => onChange(client_id, changes);
  return (
    <VariantFrame {...props}>
      <Row gap={12} align="flex-start">
        <View style={{ flex: 1 }}>
          <Field
            latin
            label={text('menuManagement.size')}
            placeholder="M / 2XL / 38"
            value={size === FREE_SIZE_VALUE ? getFashionSizeDisplayLabel(size, locale) : size}
            onChangeText={(typed) => change({ size: typed })}
            error={problem?.part === 'name' ? text(problem.text) : undefined}
            onBlur={() => change({ size: normalizeFashionSizeLabel(size) })}
          />
        </View>
        <View style={{ flex: 1 }}>
          <Field
            latin
            label={text('menuManagement.color')}
            placeholder="Black"
            value={color}
            onChangeText={(typed) => change({ color: typed })}
            onBlur={() => change({ color: getCanonicalColorValue(color) })}
          />
        </View>
      </Row>
      <PriceAndStock {...props} />
      <Field
        latin
        label={text('menuManagement.variantLabel')}
        placeholder="Black - M"
        value={label}
        onChangeText={(typed) => change({ label: typed })}
      />
      <Field
        latin
        label={text('menuManagement.variantLabelTr')}
        placeholder="Siyah - M"
        value={label_tr}
        onChangeText={(typed) => change({ label_tr: typed })}
      />
    </VariantFrame>
  );
});
