/*
 * Dresses the shared RevealWindow for the grand prize draw. RevealWindow works out the phase from
 * the clock and either calls `rolling`, with the seconds left or null, or shows `winner`; this
 * component supplies both pieces along with the heading, the banner and the badges. The same
 * `reveal` and STEP_MS go to RevealWindow and to RollingEntry, so the phase and the rolling names
 * are worked out from the same times at the same pace. Entry draws the rolling finalists and the
 * winner alike.
 */
import { StyleSheet, View } from 'react-native';

import banner from '@/assets/footballChallenge/final-draw-banner.png';
import phone from '@/assets/footballChallenge/final-draw-prize-phone.jpg';
import { useText } from '@/i18n/LocaleProvider';
import { Row } from '@/kit/Row';
import { Text } from '@/kit/Text';
import { Picture } from '@/platform/Picture';

import { ARENA } from '../look';
import type { FinalDrawParticipant } from './finalDraw';
import type { FinalDrawRevealRecord } from './finalReveal';
import { FinalCountdown, NamePanel, Stage } from './RevealStage';
import { RevealWindow } from './RevealWindow';
import { RollingEntry } from './RollingEntry';
import { winnerDetails } from './winnerDetails';

/** How long each name stays. */
const STEP_MS = 90;

interface Props {
  reveal: FinalDrawRevealRecord;
  /**
   * Called by the close button, by the sheet once the draw is over, and by a timer at closing
   * time, so it can come without a press.
   */
  onClose: () => void;
}

/** The draw for the grand prize, as an event. */
export function FinalRevealWindow({ reveal, onClose }: Props) {
  const text = useText();
  // Both may still be blank while the names roll. `winner.name` decides `isWinnerKnown` below:
  // while it is empty, RevealWindow goes on asking for it from `winnerAt` until the draw is over,
  // and its closing timer does not start.
  const { winner, prize } = reveal.draw;
  // An empty prize takes its name from the dictionaries. The heading and the lines under the
  // winner share this text, so they cannot differ.
  const prizeName = prize || text('footballChallenge.zaravePrize');
  return (
    <RevealWindow
      reveal={reveal}
      title={text('footballChallenge.finalDrawRevealTitle')}
      subject={prizeName}
      picture={banner}
      wash="linear-gradient(rgba(27, 17, 66, 0.88), rgba(53, 35, 100, 0.78) 45%, rgba(15, 9, 40, 0.94))"
      step={STEP_MS}
      isWinnerKnown={!!winner.name}
      onClose={onClose}
      badges={
        <Row gap={8}>
          <Badge text="GRAND FINAL" />
          <Badge text="VIP" />
        </Row>
      }
      prize={
        <Text latin size={12} color={ARENA.lilac} align="center">
          World Football Challenge Grand Prize
        </Text>
      }
      rolling={(seconds) => (
        <>
          <View style={styles.stage}>
            <Prize />
            <Badge text="EXCLUSIVE GRAND PRIZE" />
          </View>
          {seconds ? (
            <FinalCountdown seconds={seconds} />
          ) : (
            <NamePanel>
              <Text latin size={11} weight="bold" color={ARENA.gold} align="center">
                LIVE FINAL TICKET DRAW
              </Text>
              <Text size={13} color={ARENA.lilac} align="center">
                {text('footballChallenge.drawingFinalWinner')}
              </Text>
              <RollingEntry reveal={reveal} step={STEP_MS} entries={reveal.rollingParticipants}>
                {(entry) => <Entry {...entry} />}
              </RollingEntry>
            </NamePanel>
          )}
        </>
      )}
      winner={
        <>
          <Prize />
          <NamePanel>
            <Text size={14} weight="semiBold" color={ARENA.gold} align="center">
              {text('footballChallenge.vipFinalDrawWinner')}
            </Text>
            <Entry
              name={winner.name || text('footballChallenge.winnerPending')}
              ticket={
                winner.ticket && `${text('footballChallenge.winningTicket')}: ${winner.ticket}`
              }
            />
            <Text size={13} color={ARENA.lilac} align="center">
              {[
                `${text('footballChallenge.prize')}: ${prizeName}`,
                ...winnerDetails(winner, text),
              ].join('\n')}
            </Text>
          </NamePanel>
        </>
      }
    />
  );
}

/**
 * Stage passes in the size: a fifth of the window's height, at most 168. That is 160 at a height
 * of 800, and 168 from 840 up. The picture's corners are tighter than the frame's because the
 * frame's padding lies between them.
 */
const Prize = () => (
  <Stage radius={40}>
    {(size) => <Picture source={phone} style={{ width: size, height: size, borderRadius: 30 }} />}
  </Stage>
);

/**
 * Shows its words as they are given, without the dictionaries; the callers pass fixed English.
 */
const Badge = ({ text }: { text: string }) => (
  <View style={styles.badge}>
    <Text latin size={11} weight="bold" color={ARENA.brown}>
      {text}
    </Text>
  </View>
);

/**
 * Has the shape of a participant, so a rolling entry can be spread straight into it. With an empty
 * ticket, as for finalists who came as bare names, the frame is still drawn without words and
 * keeps its place.
 */
const Entry = ({ name, ticket }: FinalDrawParticipant) => (
  <View style={styles.entry}>
    <Text anyLanguage size={26} weight="bold" color={ARENA.white} align="center" numberOfLines={2}>
      {name}
    </Text>
    <View style={styles.ticket}>
      <Text anyLanguage size={13} weight="semiBold" color={ARENA.paleGold} align="center">
        {ticket}
      </Text>
    </View>
  </View>
);

/**
 * The minimum heights hold the place of short names and missing tickets. With a new name every 90
 * ms, a panel that only followed its content would keep jumping. Taller content can still make it
 * grow.
 */
const styles = StyleSheet.create({
  stage: { alignItems: 'center', gap: 12 },
  badge: {
    paddingHorizontal: 12,
    paddingVertical: 3,
    borderRadius: 14,
    backgroundColor: ARENA.paleGold,
  },
  entry: { minHeight: 112, alignItems: 'center', justifyContent: 'center', gap: 8 },
  ticket: {
    minHeight: 30,
    minWidth: 110,
    justifyContent: 'center',
    paddingHorizontal: 16,
    paddingVertical: 3,
    borderRadius: 16,
    borderWidth: 1,
    borderColor: 'rgba(253, 230, 138, 0.6)',
  },
});
