/*
 * Lays out the final draw from a single record: banner, countdown, figures, the user's own chances
 * or a card to sign in, the result, and the rules. The result has three states: nothing while
 * there is no winner, a notice of a draw in progress while the user hasn't watched it, and then
 * the winner. Which one applies depends on the draw itself, on the reveals already seen, and on
 * whether the reveal window is open. A replay asked for here goes through the reveal context to
 * the screen, which owns that window.
 */
import { StyleSheet, View } from 'react-native';

import { formatNumber } from '@/i18n/numbers';
import banner from '@/assets/footballChallenge/final-draw-banner.png';
import phone from '@/assets/footballChallenge/final-draw-prize-phone.jpg';
import { useUserKey } from '@/core/session/userKey';
import { useText } from '@/i18n/LocaleProvider';
import { Button } from '@/kit/Button';
import { Card } from '@/kit/Card';
import { Icon } from '@/kit/Icon';
import { Row } from '@/kit/Row';
import { SectionHead } from '@/kit/SectionHead';
import { Text } from '@/kit/Text';
import { ZEZ_COLORS } from '@/kit/theme';
import { DirectedView } from '@/platform/DirectedView';
import { Picture } from '@/platform/Picture';

import { formatDate } from '../challengeTime';
import { CountdownCells } from '../CountdownCells';
import { GuestLoginCard } from '../GuestLoginCard';
import { NumberedRule } from '../lists/Rules';
import { ARENA } from '../look';
import { PictureCard } from '../PictureCard';
import { useCountdown } from '../useCountdown';
import { fillIn, keepInOrder } from '../wording';
import type { FinalDraw } from './finalDraw';
import { canRevealFinalDraw, isFinalDrawDone } from './finalReveal';
import { DrawInProgress } from './MatchDrawArea';
import { FinalDrawStats } from './FinalDrawStats';
import { useOpenReveals } from './RevealContext';
import { useSeenReveals } from './seenReveals';
import { winnerDetails } from './winnerDetails';

/** The draw for the grand prize: when it is, who takes part with how many tickets, and who has won. */
export function FinalDrawPage({ draw }: { draw: FinalDraw }) {
  const text = useText();
  // Without a user key nobody has signed in, so there are no chances of one's own to show.
  const isGuest = !useUserKey();
  // Needed besides `isSeen`: during a replay the draw has been seen already, yet the winner has to
  // disappear from the page again while the window is open.
  const { isFinalOpen, openFinalDrawReveal } = useOpenReveals();
  // Picks out one yes or no for this draw's key, so the page depends on that and not on the whole
  // set of keys.
  const isSeen = useSeenReveals(({ keys }) => keys.has(draw.reveal.key));
  // Both are needed, since a draw that is done without a winner's name leaves nothing to announce.
  // If this is false, neither the notice nor the winner appears.
  const isWon = isFinalDrawDone(draw) && !!draw.winner.name;
  // Whoever still has to watch the draw doesn't read here how it ends.
  const isHidden = isFinalOpen || !isSeen;
  return (
    <View style={{ gap: 16 }}>
      <PictureCard
        picture={banner}
        wash="linear-gradient(rgba(53, 35, 100, 0), rgba(53, 35, 100, 0.2))"
        style={styles.hero}
      />
      <DrawCountdown draw={draw} />
      <FinalDrawStats draw={draw} isGuest={isGuest} />
      {isGuest ? (
        <GuestLoginCard title={text('footballChallenge.loginToSeeTickets')} />
      ) : (
        <Eligibility draw={draw} />
      )}
      {isWon && isHidden ? <DrawInProgress final /> : null}
      {isWon && !isHidden ? (
        <FinalWinner draw={draw} onReplay={() => openFinalDrawReveal(draw)} />
      ) : null}
      <View style={{ gap: 8 }}>
        {[
          text('footballChallenge.finalRuleEveryFour'),
          text('footballChallenge.finalRuleMatchWinners'),
          text('footballChallenge.finalRuleAfterFinal'),
          text('footballChallenge.finalRuleOneWinner'),
        ].map((rule, i) => (
          <NumberedRule key={rule} number={i + 1} text={rule} highlighted />
        ))}
      </View>
    </View>
  );
}

/**
 * The card with the time left until the draw and the date it is set for.
 */
function DrawCountdown({ draw }: { draw: FinalDraw }) {
  const text = useText();
  // The countdown is kept in this component and not in the page, so its updates render this card
  // again without the figures and rules around it.
  const parts = useCountdown(draw.scheduledAt);
  // The title and badges are held from left to right in any language. The cells and the date line
  // stand outside that part and follow the layout around them.
  return (
    <PictureCard
      picture={banner}
      wash="linear-gradient(rgba(2, 20, 18, 0.86), rgba(27, 17, 66, 0.82))"
      style={styles.countdown}
    >
      <DirectedView direction="ltr" style={{ gap: 10 }}>
        <Row>
          <Icon icon="fluent-emoji-flat:stopwatch" width={22} />
          <Text anyLanguage size={15} weight="bold" color={ARENA.white} style={{ flex: 1 }}>
            {text('footballChallenge.finalDrawCountdown')}
          </Text>
          <Icon icon="fluent-emoji-flat:admission-tickets" width={26} />
          <Text latin size={12} weight="bold" color={ARENA.gold}>
            VIP
          </Text>
        </Row>
        <Row gap={6} style={{ flexWrap: 'wrap' }}>
          <GoldBadge text={`${text('footballChallenge.grandFinal')} · VIP`} />
          <GoldBadge text={text('footballChallenge.zaravePrize')} />
        </Row>
      </DirectedView>
      <CountdownCells parts={parts} />
      <Row gap={12} style={{ flexWrap: 'wrap' }}>
        <Row gap={6}>
          <Icon icon="fluent-emoji-flat:spiral-calendar" width={16} />
          <Text size={12} color={ARENA.lilac}>
            {`${text('footballChallenge.drawDate')}: ${keepInOrder(formatDate(draw.scheduledAt, draw.zone))}`}
          </Text>
        </Row>
        <Row gap={6}>
          <Icon icon="fluent-emoji-flat:stopwatch" width={16} />
          <Text size={12} color={ARENA.lilac}>
            {text('footballChallenge.baghdadTime')}
          </Text>
        </Row>
      </Row>
    </PictureCard>
  );
}

/**
 * Shows its text as given, so that callers can join a translation with a fixed word such as VIP.
 */
const GoldBadge = ({ text }: { text: string }) => (
  <View style={styles.badge}>
    <Text anyLanguage size={12} weight="semiBold" color={ARENA.paleGold}>
      {text}
    </Text>
  </View>
);

/**
 * Rendered for somebody who has signed in; a guest gets `GuestLoginCard` in the same place.
 */
function Eligibility({ draw: { mine } }: { draw: FinalDraw }) {
  const text = useText();
  // The remainder picks the sentence: with 3 the user is told that 3 more are needed, with 0 that
  // the next ticket is ready.
  const { correctPredictions, finalTickets, remainingToNextTicket } = mine;
  return (
    <Card style={{ gap: 8 }}>
      <SectionHead title={text('footballChallenge.myEligibility')} />
      <Line label={text('footballChallenge.myCorrectPredictions')} value={correctPredictions} />
      <Line label={text('footballChallenge.myFinalDrawTickets')} value={finalTickets} />
      <View style={styles.next}>
        <Text size={13} weight="semiBold" color={ARENA.brown}>
          {remainingToNextTicket > 0
            ? fillIn(text('footballChallenge.needMoreCorrect'), formatNumber(remainingToNextTicket))
            : text('footballChallenge.nextTicketReady')}
        </Text>
      </View>
    </Card>
  );
}

/**
 * The label takes up the free width, so a long translation wraps and the number keeps its place at
 * the end of the row.
 */
const Line = ({ label, value }: { label: string; value: number }) => (
  <Row justify="space-between">
    <Text size={14} color={ZEZ_COLORS.muted} style={{ flex: 1 }}>
      {label}
    </Text>
    <Text latin weight="bold">
      {formatNumber(value)}
    </Text>
  </Row>
);

/**
 * The page renders this once the draw has a winner's name and the user may know it, so the name
 * isn't checked again here.
 */
function FinalWinner({ draw, onReplay }: { draw: FinalDraw; onReplay: () => void }) {
  const text = useText();
  const { winner, completedAt } = draw;
  // One line of text for each entry. The ticket is spread in from a list of one or none, so a
  // missing number leaves no empty line. The time of completion is given in any case, as '-' if it
  // isn't known.
  const details = [
    ...winnerDetails(winner, text),
    ...(winner.ticket ? [`${text('footballChallenge.winningTicket')}: ${winner.ticket}`] : []),
    `${text('footballChallenge.completedAt')}: ${keepInOrder(formatDate(completedAt))}`,
  ];
  // The button depends on `canRevealFinalDraw`, so a winner can be shown without an offer to
  // replay the draw.
  return (
    <PictureCard
      picture={banner}
      wash="linear-gradient(rgba(53, 35, 100, 0.82), rgba(27, 17, 66, 0.92))"
      style={styles.winner}
    >
      <Picture source={phone} style={styles.phone} />
      <Text size={13} weight="semiBold" color={ARENA.paleGold} align="center">
        {text('footballChallenge.finalDrawWinner')}
      </Text>
      <Text anyLanguage size={26} weight="bold" color={ARENA.white} align="center">
        {winner.name}
      </Text>
      <Text size={13} color={ARENA.lilac} align="center">
        {details.join('\n')}
      </Text>
      {canRevealFinalDraw(draw) ? (
        <Button
          kind="white"
          text={text('footballChallenge.replayFinalDrawReveal')}
          onPress={onReplay}
        />
      ) : null}
    </PictureCard>
  );
}

/**
 * The hero needs a fixed height because it has no children: the picture and the wash in
 * `PictureCard` are positioned absolutely and give it none. The other two cards grow with their
 * content.
 */
const styles = StyleSheet.create({
  hero: { height: 232 },
  countdown: { gap: 12, padding: 14 },
  badge: {
    paddingHorizontal: 12,
    paddingVertical: 3,
    borderRadius: 14,
    borderWidth: 1,
    borderColor: 'rgba(253, 230, 138, 0.6)',
    backgroundColor: 'rgba(120, 53, 15, 0.55)',
  },
  next: { padding: 10, borderRadius: 14, backgroundColor: ARENA.amber },
  winner: { alignItems: 'center', gap: 10, padding: 20, borderWidth: 1, borderColor: ARENA.gold },
  phone: { width: 160, height: 160, borderRadius: 24 },
});
