/*
 * Draws a strip of two translated texts on the purple gradient, a heading and a hint. It takes no
 * props and keeps no state.
 */
import { StyleSheet } from 'react-native';

import { useText } from '@/i18n/LocaleProvider';
import { Row } from '@/kit/Row';
import { Text } from '@/kit/Text';
import { gradientGround } from '@/platform/gradientGround';

import { ARENA, PURPLE_GRADIENT } from '../look';

/** Stands above the matches, and says what to do with them. */
export function MatchdayBanner() {
  const text = useText();
  // Both texts have one line. Only the hint is given flexShrink, so on a narrow screen it is the
  // one that gives way to the heading.
  return (
    <Row gap={12} justify="space-between" style={styles.banner}>
      <Text size={12} weight="bold" color={ARENA.amber} numberOfLines={1}>
        {text('footballChallenge.matchdayFixtures')}
      </Text>
      <Text
        size={12}
        weight="semiBold"
        color={ARENA.lilac}
        numberOfLines={1}
        style={{ flexShrink: 1 }}
      >
        {text('footballChallenge.choosePrediction')}
      </Text>
    </Row>
  );
}

const styles = StyleSheet.create({
  banner: {
    paddingHorizontal: 16,
    paddingVertical: 10,
    borderRadius: 18,
    ...gradientGround(PURPLE_GRADIENT),
  },
});
