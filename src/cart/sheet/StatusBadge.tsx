/*
 * Turns an order status into a coloured pill with a dot and a translated word, all looked up in
 * one table.
 */
import { StyleSheet, View } from 'react-native';

import { useText } from '@/i18n/LocaleProvider';
import { Row } from '@/kit/Row';
import { Text } from '@/kit/Text';
import { config, ZEZ_COLORS } from '@/kit/theme';

/** How far an order is, in a word. */
export function StatusBadge({ status }: { status: string }) {
  const text = useText();
  // Looks only at the table's own keys, so a status such as "constructor" can't reach an inherited
  // property. Unknown statuses appear as pending. The table is declared further down, which works
  // because it is read at render, after the module has loaded.
  const [label, background, color, dot] = Object.hasOwn(STATUSES, status)
    ? STATUSES[status as keyof typeof STATUSES]
    : STATUSES.pending;
  return (
    <Row aria-live="polite" style={[styles.badge, { backgroundColor: background }]}>
      <View style={[styles.dot, { backgroundColor: dot }]} />
      <Text size={13} weight="semiBold" color={color}>
        {text(`menuPage.${label}`)}
      </Text>
    </Row>
  );
}

/**
 * Must stay above the table, which reads these colours as soon as the module loads.
 */
const { purple, softPurple, danger } = ZEZ_COLORS;

/** Its text, and the colours of the ground, the words and the dot. */
const STATUSES = {
  pending: ['statusPending', '#FFFBEB', config.colors.warning, '#F59E0B'],
  admin_confirmed: ['statusConfirmed', softPurple, purple, purple],
  business_confirmed: ['statusPreparing', '#EEF2FF', '#4338CA', '#6366F1'],
  confirmed: ['statusConfirmed', softPurple, purple, purple],
  delivery_accepted: ['statusOnTheWay', '#F5F3FF', '#7C3AED', '#8B5CF6'],
  delivery_picked: ['statusPickedUp', '#FFF7ED', '#C2410C', '#F97316'],
  delivered: ['statusDelivered', softPurple, purple, purple],
  completed: ['statusCompleted', softPurple, purple, purple],
  rejected: ['statusRejected', config.colors.dangerSoft, danger, '#EF4444'],
} as const;

/**
 * A radius of 4 on an 8 by 8 box makes the dot round.
 */
const styles = StyleSheet.create({
  badge: { paddingHorizontal: 14, paddingVertical: 5, borderRadius: config.radius.round },
  dot: { width: 8, height: 8, borderRadius: 4 },
});
