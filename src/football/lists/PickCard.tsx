/*
 * Shows one prediction as a card: the match and the choice beside a pill for the result, then the
 * time of submission, then a line about the draw ticket. Pill and ticket line are decided
 * separately. The pill follows isCorrect alone, while the ticket line also weighs hasDrawEntry and
 * the cancellation passed in by the parent. The card holds no state, and memo skips a render while
 * both props stay the same.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { useText } from '@/i18n/LocaleProvider';
import { Card } from '@/kit/Card';
import { Pill } from '@/kit/Pill';
import { Row } from '@/kit/Row';
import { Text } from '@/kit/Text';
import { ZEZ_COLORS } from '@/kit/theme';

import { formatDate } from '../challengeTime';
import { labelize } from '../matches/results';
import type { FootballPrediction } from '../prediction';
import { keepInOrder } from '../wording';

interface Props {
  prediction: FootballPrediction;
  /** Its match won't be played, so nothing comes of it any more. */
  isCancelled: boolean;
}

/** One of the user's own predictions, and what has become of it. */
export const PickCard = memo(function PickCard({ prediction, isCancelled }: Props) {
  const text = useText();
  // isCorrect has three states: null while the result is open, then true or false. Test for null
  // first, since a plain falsy check would show an open prediction as incorrect.
  const { matchLabel, choice, isCorrect, submittedAt, hasDrawEntry } = prediction;
  // Null passes here on purpose, as an open prediction can still earn a ticket. With isCorrect
  // null and isCancelled true this is false: the pill still says pending, but no ticket is
  // promised. An entry that exists already is checked before this and shows even for a cancelled
  // match.
  const mayGetEntry = isCorrect !== false && !isCancelled;
  return (
    <Card style={styles.card}>
      <Row gap={12} align="flex-start">
        <View style={{ flex: 1 }}>
          <Text anyLanguage size={15} weight="bold">
            {matchLabel}
          </Text>
          <Text size={12} color={ZEZ_COLORS.muted}>
            {`${text('footballChallenge.prediction')}: ${labelize(choice)}`}
          </Text>
        </View>
        {isCorrect === null ? (
          <Pill tone="neutral" text={text('footballChallenge.pending')} />
        ) : isCorrect ? (
          <Pill text={text('footballChallenge.correct')} />
        ) : (
          <Pill tone="danger" text={text('footballChallenge.incorrect')} />
        )}
      </Row>
      <Text size={12} color={ZEZ_COLORS.muted}>
        {`${text('footballChallenge.submittedAt')}: ${keepInOrder(formatDate(submittedAt))}`}
      </Text>
      {hasDrawEntry ? (
        <Text size={12} weight="semiBold" color={ZEZ_COLORS.purple}>
          {text('footballChallenge.ticketEarned')}
        </Text>
      ) : mayGetEntry ? (
        <Text size={12} weight="semiBold" color={ZEZ_COLORS.muted}>
          {text('footballChallenge.ticketPending')}
        </Text>
      ) : null}
    </Card>
  );
});

const styles = StyleSheet.create({ card: { gap: 6 } });
