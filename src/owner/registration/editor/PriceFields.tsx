/*
 * Draws the fields for a service's price, discount and duration, and the checkbox for safe
 * payment. It keeps no state: values come in as terms, and each input reports just its own change
 * through onChange, which the caller merges. One list of names drives the fields, their texts and
 * the chain that leads between them.
 */
import { View } from 'react-native';

import { useText } from '@/i18n/LocaleProvider';
import { Checkbox } from '@/kit/Checkbox';
import { Field } from '@/kit/Field';
import { Text } from '@/kit/Text';

import { keepDigits } from '../keepDigits';
import type { useFieldChain } from '../useFieldChain';
import type { PriceTerms } from './priceForm';

/**
 * The order on the screen, and the one from which the caller builds its chain. A new name needs
 * texts below as well, and has to be a field of PriceTerms.
 */
export const AMOUNT_FIELDS = ['price', 'discount', 'duration_minutes'] as const;

interface Props {
  /** Leads from field to field. */
  chain: ReturnType<typeof useFieldChain<(typeof AMOUNT_FIELDS)[number]>>;
  terms: PriceTerms;
  /**
   * Gets the changed field alone, not the whole terms.
   */
  onChange: (changes: Partial<PriceTerms>) => void;
  /**
   * Narrowed to the discount, the one amount for which an error is shown here.
   */
  errorOf: (field: 'discount') => string | undefined;
}

/**
 * Stems of text keys, to which '.label' and '.placeholder' are added. They are written out because
 * the names differ in part: duration_minutes has its texts under 'duration'.
 */
const AMOUNT_TEXTS = {
  price: 'registerBusinessForm.pricing.fields.price',
  discount: 'registerBusinessForm.pricing.fields.discount',
  duration_minutes: 'registerBusinessForm.pricing.fields.duration',
} as const;

/** What a service costs, and how long it takes. */
export function PriceFields({ chain, terms, onChange, errorOf }: Props) {
  const text = useText();
  // What is typed passes through keepDigits before it is stored, so pasted text is covered too,
  // which the number pad alone wouldn't do. The latin setting waits for a value, so an empty field
  // shows its placeholder without it.
  return (
    <>
      {AMOUNT_FIELDS.map((name) => (
        <Field
          key={name}
          {...chain(name)}
          label={text(`${AMOUNT_TEXTS[name]}.label`)}
          placeholder={text(`${AMOUNT_TEXTS[name]}.placeholder`)}
          value={terms[name]}
          onChangeText={(typed) => onChange({ [name]: keepDigits(typed) })}
          keyboardType="number-pad"
          latin={!!terms[name]}
          error={name === 'discount' ? errorOf(name) : undefined}
        />
      ))}
      <View>
        <Checkbox
          text={text('registerBusinessForm.pricing.fields.safePayment.label')}
          checked={terms.safe_payment}
          onPress={() => onChange({ safe_payment: !terms.safe_payment })}
        />
        <Text preset="caption">
          {text('registerBusinessForm.pricing.fields.safePayment.description')}
        </Text>
      </View>
    </>
  );
}
