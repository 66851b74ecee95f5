/*
 * Chooses the foot of a match card by going from the most specific state to the most general. An
 * open match gets its buttons and nothing else. One that is neither decided nor closed shows the
 * user's locked-in prediction, or nothing. The others show a result or a closed notice, with the
 * prediction in a line below.
 */
import { StyleSheet, View } from 'react-native';

import { useText } from '@/i18n/LocaleProvider';
import { Text } from '@/kit/Text';
import { ZEZ_COLORS } from '@/kit/theme';

import { MatchDrawArea } from '../draws/MatchDrawArea';
import { ARENA } from '../look';
import type { ListedMatch } from './matchStates';
import { isCancelledMatch, isDrawDoneMatch, isResultRegisteredMatch } from './matchStates';
import { PredictionButtons } from './PredictionButtons';
import { ResultPanel } from './ResultPanel';
import { predictionLabelForMatch } from './results';

/** What a match has come to: its result and draw, the user's prediction, or the buttons for one. */
export function MatchOutcome({ match, pick, isOpen, isClosed }: ListedMatch) {
  const text = useText();
  // This return has to stay below useText, since hooks must run in the same order on each render.
  // No prediction is lost here: sortedMatches opens a match only when there is no pick.
  if (isOpen) return <PredictionButtons match={match} />;

  // Null without a pick. A pick whose choice is "" still gives the label "-", so the user sees
  // that a prediction exists.
  const picked = pick && predictionLabelForMatch(match, pick.choice, text);
  const isDecided = isResultRegisteredMatch(match);
  // Both flags are needed, because a match can have a result while its status is still "active"
  // and its lock lies ahead.
  if (!isDecided && !isClosed) return picked ? <LockedIn picked={picked} /> : null;
  // The statuses of a finished draw also count as decided, so the draw area comes with a
  // ResultPanel and not with the closed notice.
  return (
    <>
      {isDecided ? <ResultPanel match={match} pick={pick} /> : null}
      {isDrawDoneMatch(match) ? <MatchDrawArea match={match} /> : null}
      {isDecided ? null : <ClosedPanel waits={!isCancelledMatch(match)} />}
      {picked ? (
        <Text anyLanguage size={12} weight="semiBold" color={ARENA.slate}>
          {`${text('footballChallenge.yourPrediction')}: ${picked}`}
        </Text>
      ) : null}
    </>
  );
}

/**
 * For a prediction made while the match is still ahead of its lock.
 */
function LockedIn({ picked }: { picked: string }) {
  const text = useText();
  return (
    <View style={styles.lockedIn}>
      <Text size={12} weight="semiBold" color={ARENA.amber}>
        {text('footballChallenge.predictionLockedIn')}
      </Text>
      <Text anyLanguage size={15} weight="bold" color={ARENA.white}>
        {`${text('footballChallenge.alreadyPredicted')}: ${picked}`}
      </Text>
    </View>
  );
}

/** For a cancelled match there is nothing to wait for. */
function ClosedPanel({ waits }: { waits: boolean }) {
  const text = useText();
  return (
    <View style={styles.closed}>
      <Text size={13} weight="bold">
        {text('footballChallenge.predictionClosed')}
      </Text>
      {waits ? (
        <Text size={12} color={ARENA.slate}>
          {text('footballChallenge.waitingFinalResult')}
        </Text>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  lockedIn: {
    padding: 14,
    borderRadius: 18,
    borderWidth: 1,
    borderColor: '#86EFAC',
    backgroundColor: ZEZ_COLORS.deepPurple,
  },
  closed: {
    padding: 12,
    borderRadius: 16,
    borderWidth: 1,
    borderColor: '#E2E8F0',
    backgroundColor: '#F8FAFC',
  },
});
