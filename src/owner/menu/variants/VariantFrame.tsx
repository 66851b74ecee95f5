/*
 * Holds what the cards of all variants share: their props, the titled section with its remove
 * button, and the fields for price and stock. A card passes its own props on to VariantFrame and
 * PriceAndStock and puts its particular fields between them. Nothing is stored here; edits and
 * removals go to the parent's callbacks under the variant's client_id.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import type { MessageKey } from '@/i18n/i18n';
import { useText } from '@/i18n/LocaleProvider';
import { Field } from '@/kit/Field';
import { IconButton } from '@/kit/IconButton';
import { Row } from '@/kit/Row';
import { Section } from '@/kit/Section';
import { ZEZ_COLORS } from '@/kit/theme';

import type { VariantDraft } from './variantDraft';

/** What keeps a variant from being saved. */
export interface VariantProblem {
  /**
   * Decides which field shows the text: the cards put 'name' at the size or at the first option,
   * while PriceAndStock takes the other two.
   */
  part: 'name' | 'price' | 'stock';
  text: MessageKey;
}

export interface VariantCardProps {
  variant: VariantDraft;
  /** Its place, from 1 on. */
  number: number;
  problem?: VariantProblem;
  /**
   * The client_id is an argument so that one function can serve all rows. Both cards are wrapped
   * in memo, so a handler made anew on each render would redraw them all.
   */
  onChange: (client_id: string, changes: Partial<VariantDraft>) => void;
  onRemove: (client_id: string) => void;
}

interface FrameProps extends Pick<VariantCardProps, 'variant' | 'number' | 'onRemove'> {
  children: ReactNode;
}

/** A variant's card, with the way to take it out. */
export function VariantFrame({ variant, number, onRemove, children }: FrameProps) {
  const text = useText();
  return (
    <Section
      title={`${text('menuManagement.variant')} #${number}`}
      after={
        <IconButton
          icon="solar:trash-bin-minimalistic-linear"
          label={`${text('menuManagement.removeVariant')} #${number}`}
          size={20}
          color={ZEZ_COLORS.danger}
          onPress={() => onRemove(variant.client_id)}
          style={{ marginVertical: -8, marginEnd: -8 }}
        />
      }
    >
      {children}
    </Section>
  );
}

type FieldsProps = Pick<VariantCardProps, 'variant' | 'problem' | 'onChange'>;

/** What a variant costs, and how many are left. */
export function PriceAndStock({ variant, problem, onChange }: FieldsProps) {
  const text = useText();
  // Both are text as typed, not numbers, so a half-written amount such as "12." isn't altered
  // under the cursor. The keyboard type is only a hint: pasted text can still hold letters.
  const { client_id, price, stock } = variant;
  return (
    <Row gap={12} align="flex-start">
      <View style={styles.half}>
        <Field
          latin
          label={text('menuManagement.variantPrice')}
          placeholder="15000"
          keyboardType="decimal-pad"
          value={price}
          onChangeText={(value) => onChange(client_id, { price: value })}
          error={problem?.part === 'price' ? text(problem.text) : undefined}
        />
      </View>
      <View style={styles.half}>
        <Field
          latin
          label={text('menuManagement.variantStock')}
          placeholder="10"
          keyboardType="number-pad"
          value={stock}
          onChangeText={(value) => onChange(client_id, { stock: value })}
          error={problem?.part === 'stock' ? text(problem.text) : undefined}
        />
      </View>
    </Row>
  );
}

const styles = StyleSheet.create({ half: { flex: 1 } });
