/*
 * Lays out the foot of a bill as a column of rows, with the label at one end and an amount,
 * already formatted by the caller, at the other.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Row } from '@/kit/Row';
import { Text } from '@/kit/Text';

import { parted } from './parted';

/** The foot of a bill. */
export function Amounts({ children }: { children: ReactNode }) {
  return <View style={styles.amounts}>{children}</View>;
}

interface Props {
  label: string;
  amount: string;
  color?: string;
  bold?: boolean;
  size?: number;
}

export function Amount({ label, amount, color, bold, size = 14 }: Props) {
  return (
    <Row justify="space-between">
      <Text size={size} weight={bold ? 'bold' : 'regular'} color={color} style={styles.label}>
        {label}
      </Text>
      <Text
        anyLanguage
        size={size}
        weight={bold ? 'bold' : 'semiBold'}
        color={color}
        style={styles.amount}
      >
        {amount}
      </Text>
    </Row>
  );
}

/**
 * A long label gives way and wraps, while the figure keeps its full width and can't be squeezed or
 * broken.
 */
const styles = StyleSheet.create({
  amounts: {
    gap: 6,
    ...parted,
  },
  label: { flexShrink: 1 },
  amount: { flexShrink: 0 },
});
