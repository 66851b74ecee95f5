import { StyleSheet, View } from 'react-native';

import { useText } from '@/i18n/LocaleProvider';
import { Row } from '@/kit/Row';
import { Text } from '@/kit/Text';
import { config } from '@/kit/theme';

import { getOrderStatusBadge } from './orderStatus';

/** The stage of an order on a pill of its colour, in its usual words or in others. */
export function StatusBadge({ status, words }: { status: string; words?: string }) {
  const text = useText();
  const { label, background, color, dot } = getOrderStatusBadge(status);
  return (
    <Row gap={6} style={[styles.pill, { backgroundColor: background }]}>
      <View style={[styles.dot, { backgroundColor: dot }]} />
      <Text size={12} weight="semiBold" color={color}>
        {words ?? text(label)}
      </Text>
    </Row>
  );
}

const styles = StyleSheet.create({
  pill: { paddingHorizontal: 10, paddingVertical: 2, borderRadius: config.radius.round },
  dot: { width: 6, height: 6, borderRadius: 3 },
});
