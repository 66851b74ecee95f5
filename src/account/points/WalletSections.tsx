import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { useText } from '@/i18n/LocaleProvider';
import { Card } from '@/kit/Card';
import { Gradient } from '@/kit/Gradient';
import { Icon } from '@/kit/Icon';
import { IconTile } from '@/kit/IconTile';
import { Row } from '@/kit/Row';
import { SectionHead } from '@/kit/SectionHead';
import { Text } from '@/kit/Text';
import { config, ZEZ_COLORS } from '@/kit/theme';

import { formatPoints } from './formatPoints';
import type { PointsTier, TierKey } from './tiers';
import { WhenKnown } from './WhenKnown';
import { useZezPoints } from './ZezPointsProvider';

/**
 * There is no entry for basic, so a lookup must come after that tier is ruled out. `as const`
 * keeps the gradients as fixed pairs and the text keys as exact strings.
 */
const RAFFLES = {
  silver: {
    gradient: [config.colors.silver, '#CBD5E1'],
    icon: 'solar:tablet-linear',
    color: config.colors.slate,
    prize: 'wallet.silverPrize',
  },
  gold: {
    gradient: [config.colors.amberSoft, '#FDE68A'],
    icon: 'solar:smartphone-2-linear',
    color: config.colors.amber,
    prize: 'wallet.goldPrize',
  },
} as const;

/** The monthly draw of the silver and the gold tier. */
export function RaffleBanner() {
  const { tier } = useZezPoints();
  const text = useText();
  // Basic has no raffle. As the tier is also basic while the balance is unknown, the banner stays
  // away during a load and needs no placeholder. The check also narrows `tier` to the two keys
  // that `RAFFLES` has.
  if (tier === 'basic') return null;
  const { gradient, icon, color, prize } = RAFFLES[tier];
  return (
    <Gradient level colors={gradient} style={styles.raffle}>
      <IconTile icon={icon} color={color} />
      <View style={styles.fill}>
        <Text preset="label">🎉 {text('wallet.monthlyRaffle')}</Text>
        <Text size={13}>{text(prize)}</Text>
      </View>
      <Icon icon="solar:gift-bold" width={28} color={color} />
    </Gradient>
  );
}

/**
 * Shown in this order. `step` is both the text key and the React key, so it must stay unique.
 */
const STEPS = [
  { icon: 'solar:cart-3-linear', color: ZEZ_COLORS.purple, step: 'wallet.step1' },
  { icon: 'solar:star-shine-linear', color: ZEZ_COLORS.purple, step: 'wallet.step2' },
  { icon: 'solar:ranking-linear', color: config.colors.amber, step: 'wallet.step3' },
  { icon: 'solar:gift-linear', color: config.colors.red, step: 'wallet.step4' },
] as const;

/**
 * Needs nothing from the points context, so it looks the same while loading, after a failure and
 * when signed out.
 */
export function HowItWorks() {
  const text = useText();
  return (
    <Section title={text('wallet.howItWorks')}>
      {STEPS.map(({ icon, color, step }) => (
        <Card key={step} style={styles.row}>
          <IconTile icon={icon} color={color} />
          <Text size={14} style={styles.fill}>
            {text(step)}
          </Text>
        </Card>
      ))}
    </Section>
  );
}

export function MonthlyStatus() {
  const { walletSummary, balance } = useZezPoints();
  const text = useText();
  // A missing summary gives false here, just like a user who isn't eligible. That is why the line
  // about the lottery is drawn only for a known balance: otherwise a failed load would tell an
  // eligible user "not yet".
  const eligible = !!walletSummary?.eligible_for_lottery;
  return (
    <Section title={text('wallet.monthlyStatus')}>
      <Card style={styles.month}>
        <Row align="stretch" gap={12}>
          <Figure
            value={walletSummary?.current_month_points}
            label={text('wallet.currentMonthPoints')}
          />
          <Figure
            value={walletSummary?.current_month_successful_orders}
            label={text('wallet.currentMonthOrders')}
          />
        </Row>
        {balance === 'known' ? (
          <Row style={[styles.lottery, eligible && styles.eligible]}>
            <Icon
              icon="solar:gift-linear"
              width={20}
              color={eligible ? ZEZ_COLORS.purple : ZEZ_COLORS.muted}
            />
            <Text
              size={13}
              weight="semiBold"
              color={eligible ? ZEZ_COLORS.purple : ZEZ_COLORS.muted}
              style={styles.fill}
            >
              {text(eligible ? 'wallet.eligibleForLottery' : 'wallet.notEligibleYet')}
            </Text>
          </Row>
        ) : null}
      </Card>
    </Section>
  );
}

/**
 * The default covers a figure that is undefined, as when there is no summary. `WhenKnown` keeps
 * that 0 hidden until the balance is known. The height of 33 also sets the size of its dash: 33 /
 * 1.5 = 22, the same as the number's.
 */
function Figure({ value = 0, label }: { value?: number; label: string }) {
  return (
    <View style={styles.figure}>
      <WhenKnown width={64} height={33}>
        <Text latin size={22} weight="bold" color={ZEZ_COLORS.purple}>
          {formatPoints(value)}
        </Text>
      </WhenKnown>
      <Text preset="caption" align="center">
        {label}
      </Text>
    </View>
  );
}

export function TierList() {
  // The user's tier is renamed to `current` because the loop below uses `tier` for the tier being
  // drawn. The cards follow the order of the keys in `TIERS`, so reordering that object reorders
  // the list. A match alone doesn't mark a card: with an unknown balance the match would be basic,
  // and a gold customer would see the wrong card marked.
  const { TIERS, tier: current, balance } = useZezPoints();
  const text = useText();
  return (
    <Section title={text('wallet.tiers')}>
      {(Object.entries(TIERS) as [TierKey, PointsTier][]).map(([key, tier]) =>
        key === current && balance === 'known' ? (
          <Gradient key={key} colors={tier.gradient} style={[styles.tier, styles.row]}>
            <TierText tier={tier} name={text(`wallet.${key}`)} ink={tier.ink} />
            <View style={styles.chip}>
              <Text size={12} weight="semiBold" color={tier.ink}>
                {text('wallet.current')}
              </Text>
            </View>
          </Gradient>
        ) : (
          <Card key={key} style={styles.row}>
            <TierText tier={tier} name={text(`wallet.${key}`)} />
          </Card>
        ),
      )}
    </Section>
  );
}

/** In the current tier's card, the ink replaces the colours. */
function TierText({ tier, name, ink }: { tier: PointsTier; name: string; ink?: string }) {
  // Without an ink, the icon takes the tier's own colour and the texts keep their defaults. A tier
  // that begins at 0 gets words instead of a number; silver, with a `min` of 3000, reads "3,000+"
  // and the word for points. The count goes along so that the word can take the form that the
  // number needs.
  const text = useText();
  return (
    <>
      <Icon icon={tier.icon} width={32} color={ink ?? tier.color} />
      <View style={styles.fill}>
        <Text weight="bold" color={ink}>
          {name}
        </Text>
        <Text preset="caption" color={ink}>
          {tier.min === 0
            ? text('wallet.startingTier')
            : `${formatPoints(tier.min)}+ ${text('wallet.points', undefined, { count: tier.min })}`}
        </Text>
      </View>
    </>
  );
}

/**
 * The children are optional because the history uses only the title: its rows belong to the list
 * and can't be placed inside a section.
 */
export function Section({ title, children }: { title: string; children?: ReactNode }) {
  return (
    <View style={styles.section}>
      <SectionHead title={title} />
      {children}
    </View>
  );
}

/**
 * The negative top margin of `raffle` pulls the banner 16 up, over the end of what stands before
 * it. Its own `gap` comes after the spread of `config.row` and so wins over one set there. `flex:
 * 1` on `figure` gives both figures of the month the same width, whatever their numbers.
 * `eligible` changes only the ground and must come after `lottery` in the style array.
 */
const styles = StyleSheet.create({
  fill: { flex: 1 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 12 },
  section: { paddingHorizontal: 16, paddingTop: 24, gap: 12 },
  raffle: {
    ...config.row,
    gap: 12,
    marginTop: -16,
    marginHorizontal: 16,
    padding: 12,
    borderRadius: config.radius.large,
    ...config.shadow.soft,
  },
  month: { gap: 12 },
  figure: {
    flex: 1,
    alignItems: 'center',
    padding: 12,
    borderRadius: config.radius.small,
    backgroundColor: ZEZ_COLORS.background,
  },
  lottery: {
    padding: 12,
    borderRadius: config.radius.small,
    backgroundColor: ZEZ_COLORS.background,
  },
  eligible: { backgroundColor: ZEZ_COLORS.softPurple },
  tier: { borderRadius: config.radius.large },
  chip: {
    paddingHorizontal: 12,
    paddingVertical: 4,
    borderRadius: config.radius.round,
    backgroundColor: config.colors.glassRim,
  },
});
