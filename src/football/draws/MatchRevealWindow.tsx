/*
 * Dresses the shared RevealWindow for the draw of a single match. RevealWindow chooses between
 * `rolling` and `winner` by the clock; this component supplies their content, the reward under the
 * heading and the match's label as the subject. While names roll, a ball stands on the wheel, and
 * a trophy replaces it for the last seconds, when FinalCountdown takes the place of the names.
 * Name draws the rolling names and the winner in the same way, so the last step changes the words
 * but not their form.
 */
import { StyleSheet, View } from 'react-native';

import { useText } from '@/i18n/LocaleProvider';
import { Icon } from '@/kit/Icon';
import { Row } from '@/kit/Row';
import { Text } from '@/kit/Text';
import { Pulse } from '@/platform/Pulse';

import { ARENA } from '../look';
import { rewardIqdText, rewardPointsText } from '../rewards';
import { revealParticipantsForMatch, type MatchRevealRecord } from './matchReveal';
import { FinalCountdown, NamePanel, Stage } from './RevealStage';
import { RevealWindow } from './RevealWindow';
import { RollingEntry } from './RollingEntry';
import { nameOfWinner, rewardDetails, winnerDetails } from './winnerDetails';
import { WinnerRain } from './WinnerRain';

/** How long each name stays. */
const STEP_MS = 180;

interface Props {
  reveal: MatchRevealRecord;
  onClose: () => void;
}

/** The prize draw of a match, as an event. */
export function MatchRevealWindow({ reveal, onClose }: Props) {
  const text = useText();
  // `draw.winner` is read before anybody is exposed, because the reward made from its points
  // stands under the heading all the time.
  const { label, draw } = reveal.match;
  // This flag, and not the presence of a name, decides whether the winner may be shown. While it
  // is false, the winner's view says that the name is pending and leaves out the personal details,
  // but still lists the reward. It also goes to RevealWindow as `isWinnerKnown`, which ends the
  // asking and lets the closing time begin.
  const { winner, isWinnerExposed } = draw;
  // The `winner` element is created on each render but mounted only when RevealWindow shows it, so
  // the rain starts at that moment and not while names roll.
  return (
    <RevealWindow
      reveal={reveal}
      title={text('footballChallenge.drawRevealTitle')}
      subject={label}
      wash="linear-gradient(rgba(27, 17, 66, 0.86), rgba(27, 17, 66, 0.5) 45%, rgba(4, 47, 46, 0.86))"
      step={STEP_MS}
      isWinnerKnown={isWinnerExposed}
      onClose={onClose}
      prize={
        <View style={styles.reward}>
          <Text size={15} weight="bold" color={ARENA.brown} align="center">
            {rewardPointsText(text, winner.points)}
          </Text>
          <Text size={12} weight="semiBold" color={ARENA.brown} align="center">
            {rewardIqdText(text, winner.points)}
          </Text>
        </View>
      }
      rolling={(seconds) => (
        <>
          <Wheel icon={seconds ? 'fluent-emoji-flat:trophy' : 'fluent-emoji-flat:soccer-ball'} />
          {seconds ? (
            <FinalCountdown seconds={seconds} />
          ) : (
            <NamePanel>
              <Text size={13} weight="semiBold" color={ARENA.paleGold} align="center">
                {text('footballChallenge.drawingWinner')}
              </Text>
              <RollingEntry
                reveal={reveal}
                step={STEP_MS}
                entries={revealParticipantsForMatch(reveal.match)}
              >
                {(name) => <Name name={name} />}
              </RollingEntry>
            </NamePanel>
          )}
        </>
      )}
      winner={
        <>
          <WinnerRain />
          <Wheel icon="fluent-emoji-flat:trophy" />
          <NamePanel>
            <Text size={13} weight="semiBold" color={ARENA.paleGold} align="center">
              {text('footballChallenge.drawWinner')}
            </Text>
            <Name
              name={
                isWinnerExposed
                  ? nameOfWinner(winner, text)
                  : text('footballChallenge.winnerPending')
              }
            />
            <Text size={13} color={ARENA.lilac} align="center">
              {[
                ...(isWinnerExposed ? winnerDetails(winner, text) : []),
                ...rewardDetails(winner, text),
              ].join('\n')}
            </Text>
          </NamePanel>
        </>
      }
    />
  );
}

/**
 * Six percent below and above the icon's own size. Made once outside the component, they stay the
 * same objects through all renders of Wheel.
 */
const SMALL = { scale: 0.94 };
const LARGE = { scale: 1.06 };

/**
 * The icon takes half of the size that Stage passes in, which leaves room for the pulse: at 168 it
 * is 84 wide and grows to about 89 at its largest.
 */
const Wheel = ({ icon }: { icon: string }) => (
  <Stage radius={120}>
    {(size) => (
      <View style={[styles.wheel, { width: size, height: size }]}>
        <Pulse from={SMALL} to={LARGE} duration={700} running>
          <Icon icon={icon} width={size / 2} />
        </Pulse>
      </View>
    )}
  </Stage>
);

/**
 * The name may shrink and wrap to two lines, so a long one stays between the two signs instead of
 * pushing them out. The minimum height keeps the star below from moving between short names.
 */
const Name = ({ name }: { name: string }) => (
  <View>
    <Row gap={10} justify="center" style={{ minHeight: 78 }}>
      <Mark sign="‹" />
      <Text
        anyLanguage
        size={26}
        weight="bold"
        color={ARENA.white}
        align="center"
        numberOfLines={2}
        style={{ flexShrink: 1 }}
      >
        {name}
      </Text>
      <Mark sign="›" />
    </Row>
    <Mark sign="★" size={14} />
  </View>
);

/**
 * Decoration only. It is hidden from screen readers, which would otherwise read the signs out
 * along with the name.
 */
const Mark = ({ sign, size = 28 }: { sign: string; size?: number }) => (
  <Text latin aria-hidden size={size} color={ARENA.gold} align="center">
    {sign}
  </Text>
);

/**
 * The wheel's radius of 100 is more than half of its largest size, 168, so it stays a circle at
 * each size that Stage can pass.
 */
const styles = StyleSheet.create({
  reward: {
    paddingHorizontal: 20,
    paddingVertical: 6,
    borderRadius: 18,
    backgroundColor: ARENA.paleGold,
  },
  wheel: {
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 100,
    borderWidth: 2,
    borderColor: ARENA.gold,
    backgroundColor: 'rgba(27, 17, 66, 0.6)',
  },
});
