/*
 * Draws the parts of a countdown as four equal cells. It keeps no time itself: whoever renders it
 * must pass new parts for the figures to move.
 */
import { StyleSheet, View } from 'react-native';

import { Row } from '@/kit/Row';
import { Text } from '@/kit/Text';
import { DirectedView } from '@/platform/DirectedView';

import { padTime, type CountdownParts } from './challengeTime';
import { ARENA } from './look';

/** Days, hours, minutes and seconds, which run from left to right in every language. */
export function CountdownCells({ parts }: { parts: CountdownParts | null }) {
  // Without parts each figure falls back to 0, so the cells keep their place.
  const { days = 0, hours = 0, minutes = 0, seconds = 0 } = parts ?? {};
  return (
    <DirectedView direction="ltr">
      <Row gap={6}>
        <Cell value={String(days)} label="DAYS" />
        <Cell value={padTime(hours)} label="HOURS" />
        <Cell value={padTime(minutes)} label="MINUTES" />
        <Cell value={padTime(seconds)} label="SECONDS" />
      </Row>
    </DirectedView>
  );
}

/**
 * Takes a finished string, since days are written as they are and the other three go through
 * padTime.
 */
const Cell = ({ value, label }: { value: string; label: string }) => (
  <View style={styles.cell}>
    <Text latin size={20} weight="bold" color={ARENA.white} align="center" style={styles.value}>
      {value}
    </Text>
    <Text latin size={9} weight="semiBold" color={ARENA.paleGold} align="center">
      {label}
    </Text>
  </View>
);

/**
 * Figures of equal width keep a number from shifting sideways as its digits change each second.
 */
const styles = StyleSheet.create({
  cell: {
    flex: 1,
    minHeight: 58,
    justifyContent: 'center',
    paddingVertical: 6,
    borderRadius: 14,
    borderWidth: 1,
    borderColor: 'rgba(253, 230, 138, 0.45)',
    backgroundColor: ARENA.glass,
  },
  value: { fontVariant: ['tabular-nums'] },
});
