/*
 * Draws the card of a variant that is told by a list of options, such as a size or a weight. The
 * row belongs to the parent: an edit of an option climbs from OptionFields through changeOption,
 * which builds a new options array, and leaves through onChange with the row's client_id. Names
 * sends its labels the same way. The one thing kept here is whether the names and the link for a
 * further option are unfolded.
 */
import { memo, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { describeOptions } from '@/catalogue/options/variants';
import CustomSelect from '@/core/forms/CustomSelect';
import { useText } from '@/i18n/LocaleProvider';
import { Field } from '@/kit/Field';
import { IconButton } from '@/kit/IconButton';
import { Row } from '@/kit/Row';
import { Text } from '@/kit/Text';
import { TextLink } from '@/kit/TextLink';
import { config, ZEZ_COLORS } from '@/kit/theme';

import {
  emptyOption,
  isNamed,
  VARIANT_OPTION_TYPES,
  type OptionDraft,
  type VariantDraft,
} from './variantDraft';
import { PriceAndStock, VariantFrame, type VariantCardProps } from './VariantFrame';

/**
 * A variant with options of any kind, and a name in each language. Most need neither names nor a
 * second option: those stand back, so that the way to the next variant is seen.
 */
export const VariantCard = memo(function VariantCard(props: VariantCardProps) {
  const text = useText();
  const { variant, problem, onChange } = props;
  const { client_id, options } = variant;
  // Read from the row only when the card is mounted: one with a single option and no names starts
  // folded. Later edits don't fold it again, so clearing the last name can't make the field vanish
  // under the typist.
  const [isWhole, setWhole] = useState(() => options.length > 1 || isNamed(variant));
  const change = (changes: Partial<typeof variant>) => onChange(client_id, changes);

  // Finds the option by identity, so it must be an object out of the current options array, not a
  // copy. The others are passed on as they are: with options [a, b], changing the value of b gives
  // [a, copy of b with the new value], and the old array stays untouched.
  const changeOption = (changed: OptionDraft, changes: Partial<OptionDraft>) =>
    change({ options: options.map((one) => (one === changed ? { ...one, ...changes } : one)) });

  return (
    <VariantFrame {...props}>
      {options.map((option, i) => (
        <View key={option.client_id} style={styles.option}>
          <Row justify="space-between" style={{ minHeight: 32 }}>
            <Text preset="label">
              {text('menuManagement.option')} {i + 1}
            </Text>
            {options.length > 1 ? (
              <IconButton
                icon="solar:close-circle-linear"
                label={`${text('menuManagement.removeOption')} ${i + 1}`}
                size={20}
                color={ZEZ_COLORS.danger}
                onPress={() => change({ options: options.filter((one) => one !== option) })}
                style={{ marginVertical: -8, marginEnd: -8 }}
              />
            ) : null}
          </Row>
          <OptionFields
            option={option}
            error={i === 0 && problem?.part === 'name' ? text(problem.text) : undefined}
            onChange={(changes) => changeOption(option, changes)}
          />
        </View>
      ))}
      <PriceAndStock {...props} />
      {isWhole ? (
        <>
          <TextLink
            icon="solar:add-linear"
            text={text('menuManagement.addOption')}
            onPress={() => change({ options: [...options, emptyOption()] })}
          />
          <Names variant={variant} change={change} />
        </>
      ) : (
        <TextLink
          icon="solar:alt-arrow-down-linear"
          text={text('menuManagement.moreOfVariant')}
          onPress={() => setWhole(true)}
        />
      )}
    </VariantFrame>
  );
});

interface NamesProps {
  variant: VariantDraft;
  /**
   * Takes just the fields that changed; the card adds the client_id.
   */
  change: (changes: Partial<VariantDraft>) => void;
}

/** What customers read in place of the options. */
function Names({ variant, change }: NamesProps) {
  const text = useText();
  // Shown as a placeholder only. While a label is empty the owner sees what the options say, but
  // the stored label stays an empty string, and the fixed examples step in when the options give
  // no text.
  const name = describeOptions(variant);
  return (
    <>
      <Field
        latin
        label={text('menuManagement.variantLabel')}
        placeholder={name || text('menuManagement.variantLabelPlaceholder')}
        value={variant.label}
        onChangeText={(label) => change({ label })}
      />
      <Field
        arabic
        label={text('menuManagement.variantLabelAr')}
        placeholder={name || 'صغير / ٥٠٠غ / ٧٥٠مل'}
        value={variant.label_ar}
        onChangeText={(label_ar) => change({ label_ar })}
      />
      <Field
        arabic
        label={text('menuManagement.variantLabelKu')}
        placeholder={name || 'بچووک / ٥٠٠گ / ٧٥٠مل'}
        value={variant.label_ku}
        onChangeText={(label_ku) => change({ label_ku })}
      />
      <Field
        latin
        label={text('menuManagement.variantLabelTr')}
        placeholder={name || 'Küçük / 500g / 750ml'}
        value={variant.label_tr}
        onChangeText={(label_tr) => change({ label_tr })}
      />
    </>
  );
}

interface OptionProps {
  option: OptionDraft;
  /**
   * Shown under the value field. The card passes it to the first option alone, since a naming
   * problem concerns the whole variant and would otherwise be repeated under each option.
   */
  error?: string;
  onChange: (changes: Partial<OptionDraft>) => void;
}

function OptionFields({ option, error, onChange }: OptionProps) {
  const text = useText();
  // Undefined for a type that isn't in the table. Such a type is then added to the choices under
  // its own raw name, so that the select can still show the current value, and the value field
  // falls back to a general example.
  const known = VARIANT_OPTION_TYPES.find(({ value }) => value === option.type);
  // The table holds message keys, which are translated here on each render so that they follow the
  // language. The value is widened to string because a type from outside the table may have to
  // join the list.
  const types = VARIANT_OPTION_TYPES.map(({ value, label }) => ({
    value: value as string,
    label: text(label),
  }));
  return (
    <>
      <Row gap={12} align="flex-start">
        <View style={{ flex: 1 }}>
          <CustomSelect
            label={text('menuManagement.optionType')}
            placeholder={text('menuManagement.optionType')}
            value={option.type}
            // A server can know more types than the app.
            options={known ? types : [...types, { value: option.type, label: option.type }]}
            onSelect={(type) => onChange({ type: String(type) })}
          />
        </View>
        <View style={{ flex: 1 }}>
          <Field
            label={text('menuManagement.optionUnitPlaceholder')}
            placeholder="g / kg / ml / L"
            value={option.unit}
            onChangeText={(unit) => onChange({ unit })}
          />
        </View>
      </Row>
      <Field
        label={text('menuManagement.optionValuePlaceholder')}
        placeholder={known?.example ?? 'Regular / Spicy / Family Size'}
        value={option.value}
        error={error}
        onChangeText={(value) => onChange({ value })}
      />
    </>
  );
}

const styles = StyleSheet.create({
  option: {
    gap: 8,
    padding: 12,
    borderRadius: config.radius.small,
    backgroundColor: ZEZ_COLORS.softPurple,
  },
});
