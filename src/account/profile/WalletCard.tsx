/*
 * Draws a tappable card that leads to the 'Wallet' screen, fed by the points context through
 * useZezPoints. WalletCard shows the tier badge and the rounded-off amount, then hands the lower
 * part to WayToNextTier, which reads the same context itself instead of taking props. A balance of
 * 'missing' drops the badge and the way to the next tier, while the amount stays and is left to
 * WhenKnown.
 */
import { useNavigation } from '@react-navigation/native';
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';

import { formatPoints } from '@/account/points/formatPoints';
import { WhenKnown } from '@/account/points/WhenKnown';
import { useZezPoints } from '@/account/points/ZezPointsProvider';
import { useText } from '@/i18n/LocaleProvider';
import { Icon } from '@/kit/Icon';
import { Row } from '@/kit/Row';
import { Text } from '@/kit/Text';
import { circle, config, ZEZ_COLORS } from '@/kit/theme';
import { Touchable } from '@/kit/Touchable';

/**
 * Looked up by the tier from the points context, so a new tier needs an entry here: without one,
 * reading badge.background throws while the card is drawn.
 */
const TIER_BADGES = {
  basic: { background: config.colors.grey, color: '#4B5563' },
  silver: { background: config.colors.silver, color: config.colors.slateInk },
  gold: { background: config.colors.amberSoft, color: '#B45309' },
};

/** The points balance, and how far the next tier is. */
export function WalletCard() {
  const navigation = useNavigation();
  const text = useText();
  const { balance, points, tier, tierInfo } = useZezPoints();
  // The badge's elements are built here before WhenKnown decides what to show. Tier and tierInfo
  // therefore have to be usable as soon as the balance isn't 'missing', even if the points are
  // still loading.
  const badge = TIER_BADGES[tier];
  return (
    <Touchable onPress={() => navigation.navigate('Wallet')} style={styles.card}>
      <LinearGradient colors={[ZEZ_COLORS.card, ZEZ_COLORS.softPurple]} style={styles.content}>
        <Row gap={12}>
          <View style={styles.circle}>
            <Icon icon="solar:wallet-money-linear" width={24} color={ZEZ_COLORS.purple} />
          </View>
          <View style={styles.balance}>
            <Row justify="space-between">
              <Text preset="caption" style={styles.label}>
                {text('wallet.totalPoints')}
              </Text>
              {balance === 'missing' ? null : (
                <WhenKnown width={104} height={24}>
                  <Row gap={4} style={[styles.badge, { backgroundColor: badge.background }]}>
                    <Icon icon={tierInfo.icon} width={14} color={badge.color} />
                    <Text size={11} weight="semiBold" color={badge.color}>
                      {text(`wallet.${tier}Member`)}
                    </Text>
                  </Row>
                </WhenKnown>
              )}
            </Row>
            <WhenKnown width={120} height={36}>
              <Row gap={6} style={styles.amount}>
                <Text latin size={24} weight="bold" color={ZEZ_COLORS.purple}>
                  {formatPoints(points)}
                </Text>
                <Text preset="caption">
                  {text('wallet.points', undefined, { count: Math.round(points) })}
                </Text>
              </Row>
            </WhenKnown>
          </View>
        </Row>
        {balance === 'missing' ? null : <WayToNextTier />}
      </LinearGradient>
    </Touchable>
  );
}

function WayToNextTier() {
  const { nextTier, progress, pointsToNext } = useZezPoints();
  const text = useText();
  // Progress is a fraction of one: 0.456 gives 46, used for both the label and the bar's width.
  // Rounding can show 100% early, as 0.996 does, while points are still to be earned.
  const percent = Math.round(progress * 100);
  // Both conditions count. Without a next tier, or with no points left to it, the text about
  // unlocked rewards replaces the number and the percentage is hidden, but the bar is still drawn
  // from the progress.
  const climbing = !!nextTier && pointsToNext > 0;
  return (
    <View style={styles.progress}>
      <WhenKnown width={160} height={18}>
        <Row justify="space-between">
          <Text preset="caption">
            {climbing
              ? `${pointsToNext} ${text('wallet.pointsToNext', undefined, { count: pointsToNext })}`
              : text('wallet.goldRewardsUnlocked')}
          </Text>
          {climbing ? (
            <Text latin size={12} weight="semiBold" color={ZEZ_COLORS.purple}>
              {percent}%
            </Text>
          ) : null}
        </Row>
      </WhenKnown>
      <View style={styles.track}>
        <View style={[styles.fill, { width: `${percent}%` }]} />
      </View>
    </View>
  );
}

/**
 * The label may shrink so that a long translation gives way to the badge beside it. The track
 * clips its fill, which keeps the bar inside its rounded ends.
 */
const styles = StyleSheet.create({
  card: { borderRadius: config.radius.large, ...config.shadow.soft },
  content: { gap: 16, padding: 16, borderRadius: config.radius.large },
  circle: { ...circle(48), backgroundColor: ZEZ_COLORS.softPurple },
  balance: { flex: 1 },
  label: { flexShrink: 1 },
  amount: { alignItems: 'baseline' },
  badge: { paddingHorizontal: 10, paddingVertical: 4, borderRadius: config.radius.round },
  progress: { gap: 8 },
  track: { height: 8, borderRadius: 4, backgroundColor: ZEZ_COLORS.border, overflow: 'hidden' },
  fill: { height: 8, borderRadius: 4, backgroundColor: ZEZ_COLORS.yellow },
});
