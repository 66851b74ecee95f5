/*
 * Edits the list of delivery rules within the settings form. The rules live in the form's values
 * as typed text. Typing, removing and adding each build a new list and hand it to `change` whole,
 * so the rules shown are the ones that a save gets.
 */
import { StyleSheet, View } from 'react-native';

import { useText } from '@/i18n/LocaleProvider';
import { Button } from '@/kit/Button';
import { Field } from '@/kit/Field';
import { IconButton } from '@/kit/IconButton';
import { Row } from '@/kit/Row';
import { Section } from '@/kit/Section';
import { config, ZEZ_COLORS } from '@/kit/theme';

import { newRule, RULE_FIELDS, type RuleDraft, type SettingsForm } from './settingsDraft';

/** What delivery costs, by what is ordered. The first rule that fits counts. */
export function DeliveryRules({ form: { values, change, errorOf, part } }: { form: SettingsForm }) {
  const text = useText();
  const rules = values.delivery_rules;
  // The list is replaced as a whole, so a caller has to pass on the rules that it doesn't change,
  // in their order. The order matters, which is why a new rule goes to the end.
  const onChange = (delivery_rules: RuleDraft[]) => change({ delivery_rules });
  // Parts and errors are named by `client_id`, not by position: when the first of three rules is
  // removed, the errors of the others stay with them. A rule being typed in is found by identity,
  // so the others remain the same objects. The last rule left has no button to remove it, so this
  // list can't be emptied here.
  return (
    <Section
      {...part('delivery_rules')}
      icon="solar:scooter-linear"
      title={text('menuSettings.deliveryRules')}
    >
      {rules.map((rule, i) => (
        <View
          {...part(`delivery_rules.${rule.client_id}`)}
          key={rule.client_id}
          style={styles.rule}
        >
          <Row gap={8} align="flex-end">
            {RULE_FIELDS.map((field) => (
              <View key={field} style={{ flex: 1 }}>
                <Field
                  latin
                  label={text(LABELS[field])}
                  placeholder={field === 'max_order' ? '∞' : '0'}
                  keyboardType="decimal-pad"
                  value={rule[field]}
                  onChangeText={(typed) =>
                    onChange(rules.map((one) => (one === rule ? { ...one, [field]: typed } : one)))
                  }
                  error={errorOf(`delivery_rules.${rule.client_id}.${field}`)}
                />
              </View>
            ))}
          </Row>
          {rules.length > 1 ? (
            <IconButton
              icon="solar:trash-bin-minimalistic-linear"
              label={`${text('menuSettings.removeRule')} ${i + 1}`}
              size={20}
              color={ZEZ_COLORS.danger}
              onPress={() => onChange(rules.filter((one) => one !== rule))}
              style={{ alignSelf: 'flex-end' }}
            />
          ) : null}
        </View>
      ))}
      <Button
        kind="soft"
        icon="solar:add-linear"
        text={text('menuSettings.addRule')}
        onPress={() => onChange([...rules, newRule()])}
      />
    </Section>
  );
}

/**
 * Has to name each field in `RULE_FIELDS`, since the label is looked up by field. `as const` keeps
 * the values exact message keys rather than plain strings.
 */
const LABELS = {
  min_order: 'menuSettings.minOrder',
  max_order: 'menuSettings.maxOrder',
  delivery_price: 'menuSettings.deliveryPrice',
} as const;

const styles = StyleSheet.create({
  rule: { padding: 10, borderRadius: config.radius.small, backgroundColor: ZEZ_COLORS.softPurple },
});
