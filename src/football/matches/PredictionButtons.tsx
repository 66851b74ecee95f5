/*
 * Draws the row of buttons with which a prediction is made, in the order of CHOICES. A press hands
 * the match and the choice to choose from useChoosing, and the submitting that comes back from
 * there dims the row, disables the buttons and marks the one that was pressed. MatchOutcome shows
 * the row only for an open match.
 */
import { StyleSheet } from 'react-native';

import { useText } from '@/i18n/LocaleProvider';
import { Row } from '@/kit/Row';
import { Text } from '@/kit/Text';
import { Touchable } from '@/kit/Touchable';
import { gradientGround } from '@/platform/gradientGround';
import { useFrameSize } from '@/platform/useFrameSize';

import { ARENA, PURPLE_GRADIENT } from '../look';
import { CHOICES } from '../prediction';
import { useChoosing } from '../usePrediction';
import type { FootballMatch } from './matchRecord';
import { predictionLabelForMatch } from './results';

/** One for each outcome. While a prediction is on its way, none of them reacts, on any match. */
export function PredictionButtons({ match }: { match: FootballMatch }) {
  const text = useText();
  const { choose, submitting } = useChoosing();
  // On a narrow phone "Netherlands" would lose its last letter to the next line.
  const size = Math.min(13, useFrameSize().width / 29);
  // The size reaches its limit of 13 at a frame width of 13 × 29 = 377; a width of 360 gives about
  // 12.4.
  return (
    <Row gap={8} align="stretch" style={submitting && styles.waiting}>
      {CHOICES.map((choice) => {
        // The choice alone isn't enough: a prediction under way for another match would mark the
        // same button here. With nothing under way both comparisons fail and the label stays.
        const isSent = submitting?.match.id === match.id && submitting?.choice === choice;
        return (
          <Touchable
            key={choice}
            disabled={!!submitting}
            aria-busy={isSent}
            onPress={() => choose({ match, choice })}
            style={[styles.button, choice === 'draw' && styles.draw]}
          >
            <Text
              anyLanguage
              size={size}
              weight="bold"
              color={ARENA.white}
              align="center"
              numberOfLines={2}
              style={{ lineHeight: 17 }}
            >
              {isSent ? '...' : predictionLabelForMatch(match, choice, text)}
            </Text>
          </Touchable>
        );
      })}
    </Row>
  );
}

/**
 * The draw style follows button in the style array, so that its blue ground takes the place of the
 * purple one.
 */
const styles = StyleSheet.create({
  waiting: { opacity: 0.58 },
  button: {
    flex: 1,
    minHeight: 52,
    justifyContent: 'center',
    paddingHorizontal: 4,
    paddingVertical: 6,
    borderRadius: 18,
    ...gradientGround(PURPLE_GRADIENT),
  },
  draw: gradientGround('linear-gradient(160deg, #1D4ED8, #2563EB)'),
});
