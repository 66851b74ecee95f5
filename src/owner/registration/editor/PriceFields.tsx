import { View } from 'react-native';

import { useText } from '@/i18n/LocaleProvider';
import { Checkbox } from '@/kit/Checkbox';
import { Field } from '@/kit/Field';
import { Text } from '@/kit/Text';

import { keepDigits } from '../keepDigits';
import { useFieldChain } from '../useFieldChain';
import type { PriceTerms } from './priceForm';

interface Props {
  terms: PriceTerms;
  onChange: (changes: Partial<PriceTerms>) => void;
}

const AMOUNTS = [
  { name: 'price', label: 'price' },
  { name: 'discount', label: 'discount' },
  { name: 'duration_minutes', label: 'duration' },
] as const;

/** What a service costs, and how long it takes. */
export function PriceFields({ terms, onChange }: Props) {
  const text = useText();
  const chain = useFieldChain(['price', 'discount', 'duration_minutes']);
  return (
    <>
      {AMOUNTS.map(({ name, label }) => (
        <Field
          key={name}
          {...chain(name)}
          label={text(`registerBusinessForm.pricing.fields.${label}.label`)}
          placeholder={text(`registerBusinessForm.pricing.fields.${label}.placeholder`)}
          value={terms[name]}
          onChangeText={(typed) => onChange({ [name]: keepDigits(typed) })}
          keyboardType="number-pad"
          latin={!!terms[name]}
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
