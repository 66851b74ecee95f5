/*
 * Draws the top of the wallet page from the points provider and the signed-in user. The tier picks
 * a set of colours from one table, which the header and its progress part both read. Until the
 * balance is known, a neutral icon and title stand in for those of the tier, the figures are left
 * to `WhenKnown`, and the way to the next tier is left out.
 */
import { StyleSheet, View } from 'react-native';

import { BackButton } from '@/core/navigation/BackButton';
import { useAuth } from '@/core/session/AuthProvider';
import { useText } from '@/i18n/LocaleProvider';
import { Gradient } from '@/kit/Gradient';
import { Icon } from '@/kit/Icon';
import { Row } from '@/kit/Row';
import { Text } from '@/kit/Text';
import { circle, config, ZEZ_COLORS } from '@/kit/theme';

import { formatPoints } from './formatPoints';
import { EARN_RATES, TIERS } from './tiers';
import { WhenKnown } from './WhenKnown';
import { useZezPoints } from './ZezPointsProvider';

/**
 * One look per tier. `gradient` and `stops` go together by position, so they need the same length:
 * two for basic, three for silver and gold. `ink` colours the main words, `quietInk` the lesser
 * ones and `bar` the filled part of the progress track. A new tier needs an entry here, or taking
 * its look apart would throw.
 */
const LOOKS = {
  basic: {
    gradient: [ZEZ_COLORS.purple, ZEZ_COLORS.deepPurple],
    stops: [0, 1],
    ink: ZEZ_COLORS.card,
    quietInk: config.colors.quietOnDark,
    bar: ZEZ_COLORS.card,
    message: 'wallet.earnWithOrders',
  },
  silver: {
    gradient: ['#F8FAFC', config.colors.silver, config.colors.slate],
    stops: [0, 0.5, 1],
    ink: '#1F2937',
    quietInk: config.colors.slateInk,
    bar: config.colors.slateInk,
    message: 'wallet.silverRewardsUnlocked',
  },
  gold: {
    gradient: [config.colors.warningBorder, TIERS.gold.gradient[0], config.colors.amber],
    stops: [0, 0.5, 1],
    ink: TIERS.gold.ink,
    quietInk: TIERS.gold.ink,
    bar: TIERS.gold.ink,
    message: 'wallet.goldRewardsUnlocked',
  },
} as const;

/** The tier, the balance and the way to the next tier. */
export function WalletHeader() {
  // `tier` is used for the colours even before the balance is known, so the provider has to give a
  // valid one from the start.
  const { balance, points, tier, tierInfo, nextTier } = useZezPoints();
  const { user } = useAuth();
  const text = useText();
  const { gradient, stops, ink, quietInk, message } = LOOKS[tier];
  // Takes the year straight from the text, so no time zone can shift it: `2024-01-01T00:00:00Z`
  // gives `2024`. Without a user or a date nothing matches, and the line about membership is left
  // out.
  const joined = /^\d{4}/.exec(user?.created_at ?? '')?.[0];

  return (
    <Gradient colors={gradient} locations={stops} style={styles.header}>
      <BackButton style={styles.back} />
      <View style={styles.member}>
        <View style={styles.circle}>
          <Icon
            icon={balance === 'known' ? tierInfo.icon : 'solar:wallet-2-linear'}
            width={44}
            color={ink}
          />
        </View>
        <Text preset="title" color={ink} role="heading">
          {text(balance === 'known' ? `wallet.${tier}Member` : 'wallet.title')}
        </Text>
        {joined ? (
          <Text size={13} color={quietInk}>
            {text('wallet.memberSince')} {joined}
          </Text>
        ) : null}
        {balance === 'known' ? (
          <Text size={14} weight="medium" color={quietInk} align="center">
            {text(nextTier ? message : 'wallet.highestLevelReached')}
          </Text>
        ) : null}
      </View>
      <Row align="stretch" gap={12} style={[styles.panel, styles.figures]}>
        <View style={styles.total}>
          <Text size={12} color={quietInk}>
            {text('wallet.totalPoints')}
          </Text>
          <WhenKnown width={120} height={45} ink={ink}>
            <Text latin size={30} weight="bold" color={ink}>
              {formatPoints(points)}
            </Text>
          </WhenKnown>
        </View>
        <View style={styles.rate}>
          <Text size={12} color={quietInk}>
            {text('wallet.earnRate')}
          </Text>
          <WhenKnown width={120} height={21} ink={ink}>
            <Text latin size={14} weight="semiBold" color={ink}>
              {EARN_RATES[tier]} pts / 1,000 IQD
            </Text>
          </WhenKnown>
        </View>
      </Row>
      {balance === 'known' ? <WayToNextTier /> : null}
    </Gradient>
  );
}

/**
 * Rendered just when the balance is known, so it needs no loading state of its own.
 */
function WayToNextTier() {
  const { tier, nextTier, progress, pointsToNext } = useZezPoints();
  const text = useText();
  const { ink, quietInk, bar } = LOOKS[tier];
  // `progress` is a fraction: 0.456 becomes 46, which serves both as the bar's width and as the
  // value told to screen readers.
  const percent = Math.round(progress * 100);

  // At the highest tier there is nothing to count towards, so a panel with a message replaces the
  // bar.
  if (!nextTier) {
    return (
      <View style={styles.panel}>
        <Text weight="semiBold" color={ink} align="center">
          {text('wallet.highestLevelReached')}
        </Text>
      </View>
    );
  }
  // The number is drawn apart from its words, yet also passed as `count`, so that the words can
  // agree with it.
  return (
    <View style={styles.way}>
      <Row justify="space-between">
        <Text size={12} weight="semiBold" color={ink}>
          {text(`wallet.${tier}Member`)}
        </Text>
        <Text size={12} color={quietInk}>
          {text(`wallet.${nextTier}Member`)}
        </Text>
      </Row>
      <View
        role="progressbar"
        aria-label={text('wallet.pointsToNext')}
        aria-valuenow={percent}
        style={styles.track}
      >
        <View style={[styles.done, { width: `${percent}%`, backgroundColor: bar }]} />
      </View>
      <Text size={13} color={quietInk} align="center">
        {formatPoints(pointsToNext)}{' '}
        {text('wallet.pointsToNext', undefined, { count: pointsToNext })}
      </Text>
    </View>
  );
}

const TRANSLUCENT = config.colors.glass;

/**
 * The back button is positioned absolutely, so it takes no room from the centred member block, and
 * `start` puts it on the right in right-to-left languages. `rate` grows to fill what the total
 * leaves of the row, or a whole line once it wraps. The track hides its overflow, which keeps the
 * bar within the rounded ends.
 */
const styles = StyleSheet.create({
  header: {
    paddingTop: 28,
    paddingHorizontal: 16,
    paddingBottom: 36,
    gap: 16,
    borderBottomLeftRadius: 28,
    borderBottomRightRadius: 28,
  },
  back: { position: 'absolute', top: 12, start: 16, zIndex: 1 },
  member: { alignItems: 'center', gap: 4 },
  circle: { ...circle(80), marginBottom: 8, backgroundColor: TRANSLUCENT },
  panel: {
    padding: 16,
    borderWidth: 1,
    borderColor: config.colors.glassRim,
    borderRadius: config.radius.large,
    backgroundColor: TRANSLUCENT,
  },
  // A long balance, or large type, takes a line of its own.
  figures: { flexWrap: 'wrap' },
  total: { alignItems: 'flex-start' },
  rate: {
    flexGrow: 1,
    alignItems: 'flex-end',
    justifyContent: 'space-between',
    paddingBottom: 8,
  },
  way: { gap: 8 },
  track: { height: 8, borderRadius: 4, overflow: 'hidden', backgroundColor: TRANSLUCENT },
  done: { height: 8, borderRadius: 4 },
});
