/*
 * Decides what the list says about the prize draw of a match: in progress, ended without a winner,
 * or won. MatchDrawArea looks at the match's own record and at the shared reveal context, and
 * tests for a running reveal before it looks at the outcome. From the winner's panel the reveal
 * can be opened again through that context, and as long as the context names this match, the panel
 * in progress stands in its place.
 */
import { StyleSheet, View } from 'react-native';

import { useText } from '@/i18n/LocaleProvider';
import { Button } from '@/kit/Button';
import { Text } from '@/kit/Text';

import { ARENA } from '../look';
import type { FootballMatch } from '../matches/matchRecord';
import { PictureCard } from '../PictureCard';
import { canRevealDraw } from './matchReveal';
import { useOpenReveals } from './RevealContext';
import { nameOfWinner, rewardDetails, winnerDetails } from './winnerDetails';

/** The prize draw of a match. While it is being revealed, nobody reads here who has won. */
export function MatchDrawArea({ match }: { match: FootballMatch }) {
  // Needs a provider of RevealContext above it. The context starts as null, and taking fields out
  // of null throws.
  const { matchId, openMatchReveal } = useOpenReveals();
  const { reveal, hasNoWinner } = match.draw;
  // Has to come first, or the outcome would be told during the show, even the one that nobody won.
  // The record's `isActive` covers a reveal that is under way; the id covers one opened on this
  // device, such as a replay. A null id means that no match is being shown.
  if (reveal.isActive || (matchId !== null && matchId === match.id)) return <DrawInProgress />;
  if (hasNoWinner) return <NoWinner />;
  return <Winner match={match} onReplay={() => openMatchReveal(match)} />;
}

/**
 * `final` changes only the first line, to the words for the grand prize; the other two lines serve
 * both kinds of draw.
 */
export function DrawInProgress({ final }: { final?: boolean }) {
  const text = useText();
  return (
    <PictureCard
      opacity={0.9}
      wash="linear-gradient(150deg, rgba(4, 47, 46, 0.82), rgba(53, 35, 100, 0.72))"
      style={styles.panel}
    >
      <Text size={12} weight="semiBold" color={ARENA.lilac}>
        {text(final ? 'footballChallenge.finalDrawInProgress' : 'footballChallenge.drawInProgress')}
      </Text>
      <Text size={16} weight="bold" color={ARENA.white}>
        {text('footballChallenge.winnerRevealSoon')}
      </Text>
      <Text size={12} color={ARENA.amber}>
        {text('footballChallenge.watchRevealFirst')}
      </Text>
    </PictureCard>
  );
}

function NoWinner() {
  const text = useText();
  return (
    <PictureCard
      wash="linear-gradient(150deg, rgba(15, 23, 42, 0.88), rgba(51, 65, 85, 0.82))"
      style={styles.panel}
    >
      <Text size={12} weight="semiBold" color={ARENA.amber}>
        {text('footballChallenge.drawCompleted')}
      </Text>
      <Text size={17} weight="bold" color={ARENA.white}>
        {text('footballChallenge.noEligibleWinner')}
      </Text>
    </PictureCard>
  );
}

/**
 * The button for a replay appears only if canRevealDraw accepts the match. Pressing it just runs
 * `onReplay`; nothing is kept here.
 */
function Winner({ match, onReplay }: { match: FootballMatch; onReplay: () => void }) {
  const text = useText();
  const { winner } = match.draw;
  // May be empty, and then a single line saying that the winner is private takes its place. The
  // reward lines follow either way: two details and one reward give three lines, no details and
  // one reward give two.
  const details = winnerDetails(winner, text);

  return (
    <PictureCard
      wash="linear-gradient(150deg, rgba(120, 53, 15, 0.9), rgba(133, 77, 14, 0.84) 45%, rgba(6, 78, 59, 0.9))"
      style={styles.panel}
    >
      <Text size={12} weight="semiBold" color={ARENA.amber}>
        {text('footballChallenge.drawWinner')}
      </Text>
      <View>
        <Text size={11} color={ARENA.amber}>
          {text('footballChallenge.winnerName')}
        </Text>
        <Text anyLanguage size={20} weight="bold" color={ARENA.white}>
          {nameOfWinner(winner, text)}
        </Text>
      </View>
      <Text size={12} color={ARENA.amber}>
        {[
          ...(details.length ? details : [text('footballChallenge.winnerPrivate')]),
          ...rewardDetails(winner, text),
        ].join('\n')}
      </Text>
      {canRevealDraw(match) ? (
        <Button
          kind="white"
          text={text('footballChallenge.replayDrawReveal')}
          onPress={onReplay}
          style={{ alignSelf: 'flex-start', minHeight: 44 }}
        />
      ) : null}
    </PictureCard>
  );
}

/**
 * Shared by all three panels, so the frame stays the same when one replaces another.
 */
const styles = StyleSheet.create({
  panel: {
    gap: 6,
    padding: 14,
    borderRadius: 20,
    borderWidth: 1,
    borderColor: 'rgba(253, 230, 138, 0.7)',
  },
});
