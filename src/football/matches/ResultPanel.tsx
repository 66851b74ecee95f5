/*
 * Draws the panel of a decided match: the result with its flag, and below it the counts of
 * predictions. The user's pick affects only the tone, which sets the ground, the border and the
 * text colours together. The counts are gathered as lines of parts first and joined into one text
 * at the end.
 */
import { StyleSheet, View } from 'react-native';

import { formatNumber } from '@/i18n/numbers';
import { useText } from '@/i18n/LocaleProvider';
import { Row } from '@/kit/Row';
import { Text } from '@/kit/Text';
import { gradientGround } from '@/platform/gradientGround';

import { CHOICES, type Pick, type PredictionChoice } from '../prediction';
import { FootballFlagBall } from './FootballFlagBall';
import type { FootballMatch } from './matchRecord';
import { predictionLabelForMatch, resultOptionInfo, resultToneForPrediction } from './results';

/**
 * The keys are the values of ResultTone, by which the panel looks its colours up. The neutral
 * ground is light and needs dark texts, while the other two are dark and carry light ones.
 */
const TONES = {
  correct: {
    ground: 'linear-gradient(#352364, #6252A3)',
    border: '#86EFAC',
    strong: '#FFFFFF',
    soft: '#F3F0FB',
    stats: 'rgba(255, 255, 255, 0.14)',
  },
  incorrect: {
    ground: 'linear-gradient(#7F1D1D, #C81E1E)',
    border: '#FCA5A5',
    strong: '#FFFFFF',
    soft: '#FEE2E2',
    stats: 'rgba(255, 255, 255, 0.14)',
  },
  neutral: {
    ground: 'linear-gradient(#E2E8F0, #CBD5E1)',
    border: '#94A3B8',
    strong: '#0F172A',
    soft: '#1E293B',
    stats: '#F1F5F9',
  },
};

/** The result in the colours of what the user had predicted, and how everybody had. */
export function ResultPanel({ match, pick }: { match: FootballMatch; pick: Pick | null }) {
  const text = useText();
  // Neutral without a pick. With isCorrect null, a choice of "draw" and a result of "draw" give
  // the correct tone; an isCorrect of false would outweigh that match.
  const tone = TONES[resultToneForPrediction(match, pick)];
  // A match can be finished by its status and have no result yet. The label is then "-" with the
  // flag 🏁.
  const { label, flag } = resultOptionInfo(match);
  const { predictions, matchDrawEntries } = match;
  // The choices double as keys of predictions, so each label stands beside its own count. The
  // helper counted is a const further down, which works because it is called only at rendering,
  // after the module has run.
  const share = (choice: PredictionChoice) =>
    counted(predictionLabelForMatch(match, choice, text), predictions[choice]);

  // Each inner array becomes one line, its parts joined by " · ": the total, then the three
  // choices, then the correct predictions and the draw entries.
  const lines = [
    [counted(text('footballChallenge.totalPredictions'), predictions.all)],
    CHOICES.map(share),
    [
      counted(text('footballChallenge.correctPredictions'), predictions.correct),
      counted(text('footballChallenge.matchDrawEntries'), matchDrawEntries),
    ],
  ];

  return (
    <View style={[styles.panel, gradientGround(tone.ground), { borderColor: tone.border }]}>
      <Row gap={12}>
        <FootballFlagBall value={flag} fallback="🏁" style={{ borderColor: tone.border }} />
        <View style={{ flex: 1 }}>
          <Text size={12} weight="semiBold" color={tone.soft}>
            {text('footballChallenge.matchResult')}
          </Text>
          <Text anyLanguage size={17} weight="bold" color={tone.strong}>
            {label}
          </Text>
        </View>
      </Row>
      <View style={[styles.stats, { backgroundColor: tone.stats }]}>
        <Text size={12} color={tone.soft}>
          {lines.map((counts) => counts.join(' · ')).join('\n')}
        </Text>
      </View>
    </View>
  );
}

/** The number stays on the line of its word. */
const counted = (label: string, count: number) => `${label}:\u00A0${formatNumber(count)}`;

const styles = StyleSheet.create({
  panel: { gap: 12, padding: 14, borderRadius: 20, borderWidth: 1 },
  stats: { padding: 10, borderRadius: 14 },
});
