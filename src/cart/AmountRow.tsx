/*
 * Sets a label and its amount at the two ends of a row, styled by kind.
 */
import { StyleSheet } from 'react-native';

import { Row } from '@/kit/Row';
import { Text } from '@/kit/Text';
import { config, ZEZ_COLORS } from '@/kit/theme';

interface Props {
  label: string;
  amount: string;
  /** A sum stands out; a saving is green. */
  kind?: 'sum' | 'saving';
}

/** One line of what an order costs. */
export function AmountRow({ label, amount, kind }: Props) {
  const sum = kind === 'sum';
  // A saving colours label and amount alike. Without a kind only the label is muted; the amount
  // keeps the text colour.
  const color = sum ? ZEZ_COLORS.text : kind ? config.colors.success : ZEZ_COLORS.muted;
  const size = sum ? 17 : 14;
  const weight = sum ? 'bold' : 'medium';
  return (
    <Row justify="space-between">
      <Text size={size} weight={sum ? weight : 'regular'} color={color} style={styles.label}>
        {label}
      </Text>
      <Text
        anyLanguage
        size={size}
        weight={weight}
        color={kind ? color : ZEZ_COLORS.text}
        style={styles.amount}
      >
        {amount}
      </Text>
    </Row>
  );
}

/**
 * A long label gives way, so that the amount is never squeezed.
 */
const styles = StyleSheet.create({ label: { flexShrink: 1 }, amount: { flexShrink: 0 } });
