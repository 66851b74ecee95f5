/*
 * Draws the challenge's title card and, at its foot, the time left until the final. The card
 * passes both of its props unchanged to FinalCountdown, which chooses between a placeholder, a
 * note that the campaign has ended and the running cells. The countdown hook lives in that inner
 * component, so its ticks need not draw the title and the pills again.
 */
import { StyleSheet, View } from 'react-native';

import { useLocale, useText } from '@/i18n/LocaleProvider';
import { Icon } from '@/kit/Icon';
import { Row } from '@/kit/Row';
import { Skeleton } from '@/kit/Skeleton';
import { Text } from '@/kit/Text';
import { config, square } from '@/kit/theme';

import { CountdownCells } from './CountdownCells';
import { ARENA } from './look';
import { PictureCard } from './PictureCard';
import { useCountdown } from './useCountdown';

/**
 * Shared by the card and by FinalCountdown.
 */
interface Props {
  /** Left out while nobody knows yet. */
  finalStartsAt?: number | null;
  /**
   * Wins over the clock: once it is true, the ended note shows even if the final's start still
   * lies ahead.
   */
  campaignEnded: boolean;
}

/** The size of the title and of its lines: the last one would cut the dots below Arabic letters. */
const TITLE = { en: [28, 34], ar: [28, 42], ku: [24, 36] } as const;

export function ChallengeHero({ finalStartsAt, campaignEnded }: Props) {
  const text = useText();
  const { locale } = useLocale();
  // Each locale needs a row in TITLE, or this line throws. Kurdish gets 24 over 36 and Arabic 28
  // over 42, both one and a half times the size, while English makes do with 28 over 34.
  const [size, lineHeight] = TITLE[locale];
  return (
    <PictureCard
      wash="linear-gradient(150deg, rgba(2, 6, 23, 0.74), rgba(45, 28, 92, 0.78) 55%, rgba(27, 18, 53, 0.72))"
      style={styles.hero}
    >
      <Row gap={12} align="flex-start">
        <View style={styles.words}>
          <View style={styles.badge}>
            <Text size={12} weight="semiBold" color={ARENA.amber}>
              {text('footballChallenge.campaignBadge')}
            </Text>
          </View>
          <Text
            role="heading"
            size={size}
            weight="bold"
            color={ARENA.white}
            numberOfLines={3}
            style={{ lineHeight }}
          >
            {text('footballChallenge.title')}
          </Text>
        </View>
        <View style={styles.ball}>
          <Icon icon="fluent-emoji-flat:soccer-ball" width={44} />
        </View>
      </Row>
      <Text size={13} color={ARENA.lilac}>
        {text('footballChallenge.subtitle')}
      </Text>
      <Row gap={6} style={{ flexWrap: 'wrap' }}>
        <HeroPill text={text('footballChallenge.heroPillMatchday')} />
        <HeroPill text={text('footballChallenge.heroPillPredictWin')} />
        <HeroPill text={text('footballChallenge.heroPillFinalDraw')} />
      </Row>
      <FinalCountdown finalStartsAt={finalStartsAt} campaignEnded={campaignEnded} />
    </PictureCard>
  );
}

const HeroPill = ({ text }: { text: string }) => (
  <View style={styles.pill}>
    <Text size={11} weight="semiBold" color={ARENA.white}>
      {text}
    </Text>
  </View>
);

/** To the tournament's last match. Nothing can be predicted after it. */
function FinalCountdown({ finalStartsAt, campaignEnded }: Props) {
  const text = useText();
  // Called before the returns below, since a hook must run in each render. The hook is given null
  // for a start that is unknown as well as for one that is absent, so the two are told apart by
  // the prop itself.
  const parts = useCountdown(finalStartsAt ?? null);
  // Has to come before the next check: while the challenge loads, campaignEnded is false and there
  // is no start to count to, which could otherwise read as an ended campaign. A null start passes
  // on.
  if (finalStartsAt === undefined) {
    return <Skeleton width="100%" height={106} radius={18} color={ARENA.glass} />;
  }
  // Past this point parts exist and have not expired, so the cells below never stand at a finished
  // countdown.
  if (campaignEnded || !parts || parts.expired) {
    return (
      <View style={styles.ended}>
        <Text size={13} weight="bold" color={ARENA.white}>
          {text('footballChallenge.campaignEnded')}
        </Text>
      </View>
    );
  }
  return (
    <View style={styles.countdown}>
      <Text size={12} weight="bold" color={ARENA.paleGold} align="center">
        {text('footballChallenge.worldCupFinalCountdown')}
      </Text>
      <CountdownCells parts={parts} />
    </View>
  );
}

/**
 * The words take the width that the ball of 72 leaves, so a long title wraps beside it instead of
 * pushing it out.
 */
const styles = StyleSheet.create({
  hero: { gap: 12, padding: 16, ...config.shadow.raised },
  words: { flex: 1, gap: 8 },
  badge: {
    alignSelf: 'flex-start',
    paddingHorizontal: 12,
    paddingVertical: 4,
    borderRadius: config.radius.round,
    borderWidth: 1,
    borderColor: 'rgba(253, 230, 138, 0.5)',
    backgroundColor: 'rgba(16, 90, 67, 0.75)',
  },
  ball: {
    ...square(72),
    borderRadius: 24,
    borderWidth: 1,
    borderColor: ARENA.glassEdge,
    backgroundColor: ARENA.glass,
  },
  pill: {
    paddingHorizontal: 10,
    paddingVertical: 3,
    borderRadius: config.radius.round,
    borderWidth: 1,
    borderColor: ARENA.glassEdge,
    backgroundColor: ARENA.glass,
  },
  countdown: {
    gap: 8,
    padding: 10,
    borderRadius: 18,
    borderWidth: 1,
    borderColor: 'rgba(253, 230, 138, 0.55)',
    backgroundColor: 'rgba(15, 9, 40, 0.62)',
  },
  ended: {
    padding: 12,
    borderRadius: 16,
    borderWidth: 1,
    borderColor: ARENA.glassEdge,
    backgroundColor: ARENA.glass,
  },
});
