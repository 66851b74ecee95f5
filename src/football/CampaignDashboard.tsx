/*
 * Shows a campaign's figures on one board: four gradient tiles in a row, and below them three pale
 * ones for winners, tickets and the prize of a match. CampaignDashboard hands each tile its words
 * and its figure. The labels are there from the start; as long as `stats` is undefined the figures
 * are too, and StatValue draws a skeleton in place of each. A figure of 0 is an answer like any
 * other and is drawn.
 */
import { StyleSheet, View } from 'react-native';

import { formatNumber } from '@/i18n/numbers';
import { useText } from '@/i18n/LocaleProvider';
import { Icon } from '@/kit/Icon';
import { Row } from '@/kit/Row';
import { SectionHead } from '@/kit/SectionHead';
import { Skeleton } from '@/kit/Skeleton';
import { Text } from '@/kit/Text';
import { circle, ZEZ_COLORS } from '@/kit/theme';
import { gradientGround } from '@/platform/gradientGround';
import { useFrameSize } from '@/platform/useFrameSize';

import type { CampaignStats } from './challenge';
import { ARENA } from './look';
import { PictureCard } from './PictureCard';
import { rewardSubtitleText } from './rewards';

/** Below this width of the window, four cards in a row have to be smaller. */
const COMPACT_BELOW = 374;

/** The campaign in figures; they are on their way while there are none. */
export function CampaignDashboard({ stats }: { stats?: CampaignStats }) {
  const text = useText();
  return (
    <PictureCard
      opacity={0.34}
      ground="linear-gradient(#FFFFFF, #F3F0FB)"
      wash="linear-gradient(rgba(255, 255, 255, 0.94), rgba(238, 248, 243, 0.9), rgba(255, 250, 232, 0.9))"
      style={styles.board}
    >
      <SectionHead
        title={text('footballChallenge.campaignStats')}
        subtitle={text('footballChallenge.campaignStatsSubtitle')}
      >
        <Icon icon="fluent-emoji-flat:soccer-ball" width={28} />
      </SectionHead>
      <Row gap={6} align="stretch">
        {PRIMARY.map(({ of, label, subtitle, ...look }) => (
          <PrimaryStat
            key={of}
            label={text(label)}
            value={stats?.[of]}
            subtitle={text(subtitle)}
            {...look}
          />
        ))}
      </Row>
      <Row gap={8} align="stretch">
        <SecondaryStat
          icon="fluent-emoji-flat:trophy"
          label={text('footballChallenge.winners')}
          value={stats?.winnersCount}
          subtitle={text('footballChallenge.announced')}
          accent="#D97706"
        />
        <SecondaryStat
          icon="fluent-emoji-flat:admission-tickets"
          label={text('footballChallenge.myTickets')}
          value={stats && (stats.myTickets ?? 0)}
          subtitle={text('footballChallenge.finalDraw')}
          accent="#7C3AED"
        />
        <SecondaryStat
          icon="fluent-emoji-flat:star"
          label={text('footballChallenge.prizePerMatch')}
          value={stats?.prizePerMatch}
          subtitle={stats && rewardSubtitleText(text, stats.prizePerMatch)}
          accent={ZEZ_COLORS.purple}
        />
      </Row>
    </PictureCard>
  );
}

/**
 * Each `of` names a field of CampaignStats and is the tile's key as well. `as const` keeps these
 * names as literals, so that `stats?.[of]` is checked against the type; plain strings couldn't
 * index it. What isn't picked out by name, `icon` and `colors`, goes on to PrimaryStat as its
 * look. The list can stand below the component because it is read only when that renders, after
 * the module has run.
 */
const PRIMARY = [
  {
    of: 'activeMatches',
    icon: 'fluent-emoji-flat:soccer-ball',
    label: 'footballChallenge.activeMatches',
    subtitle: 'footballChallenge.openNow',
    colors: '#352364, #6252A3',
  },
  {
    of: 'finishedMatches',
    icon: 'fluent-emoji-flat:chequered-flag',
    label: 'footballChallenge.finishedMatches',
    subtitle: 'footballChallenge.resultsIn',
    colors: '#0F172A, #6252A3',
  },
  {
    of: 'upcomingMatches',
    icon: 'fluent-emoji-flat:calendar',
    label: 'footballChallenge.upcomingFixtures',
    subtitle: 'footballChallenge.scheduled',
    colors: '#78350F, #B45309',
  },
  {
    of: 'totalMatches',
    icon: 'fluent-emoji-flat:stadium',
    label: 'footballChallenge.totalFixtures',
    subtitle: 'footballChallenge.fixtures',
    colors: '#1E1B4B, #7C3AED',
  },
] as const;

interface Stat {
  icon: string;
  label: string;
  /**
   * Left out means not known yet. That is why the tickets of loaded stats are filled up with 0: a
   * missing count would otherwise stay a skeleton.
   */
  value?: number;
  subtitle?: string;
}

/**
 * `colors` is the inside of a CSS gradient, its stops with a comma between them, and is wrapped in
 * `linear-gradient(...)` here.
 */
function PrimaryStat({ icon, label, value, subtitle, colors }: Stat & { colors: string }) {
  // A window 373 wide is compact, one of 374 isn't. Icon, figure and label shrink along with the
  // tile, whose least height goes from 124 to 116. `styles.compact` has to come after
  // `styles.primary`, as the later style wins.
  const compact = useFrameSize().width < COMPACT_BELOW;
  return (
    <View
      style={[
        styles.primary,
        compact && styles.compact,
        gradientGround(`linear-gradient(${colors})`),
      ]}
    >
      <Icon icon={icon} width={compact ? 22 : 26} />
      <StatValue value={value} size={compact ? 18 : 22} color={ARENA.white} />
      <Text
        fixed
        size={compact ? 9.5 : 10.5}
        weight="semiBold"
        color={ARENA.white}
        align="center"
        numberOfLines={2}
        style={[styles.tight, styles.twoLines]}
      >
        {label}
      </Text>
      <Text fixed size={9} color={ARENA.lilac} align="center" numberOfLines={1}>
        {subtitle}
      </Text>
    </View>
  );
}

/**
 * `accent` has to be a colour of six hex digits, since two more are appended as its opacity: `55`
 * is 85 of 255, a third, for the borders, and `22` about 13% for the disc's ground. A colour name
 * or an `rgba()` would no longer be a colour with these digits behind it.
 */
const SecondaryStat = ({ icon, label, value, subtitle, accent }: Stat & { accent: string }) => (
  <View style={[styles.secondary, { borderColor: `${accent}55` }]}>
    <View style={[styles.disc, { backgroundColor: `${accent}22`, borderColor: `${accent}55` }]}>
      <Icon icon={icon} width={18} />
    </View>
    <StatValue value={value} size={16} color={ZEZ_COLORS.text} />
    <Text fixed size={11} weight="semiBold" align="center" numberOfLines={2} style={styles.tight}>
      {label}
    </Text>
    <Text
      fixed
      size={9.5}
      color={ZEZ_COLORS.muted}
      align="center"
      numberOfLines={2}
      style={styles.tight}
    >
      {subtitle}
    </Text>
  </View>
);

/**
 * Compared with undefined and not just tested for truth, or a 0 would look as if it were loading.
 * The skeleton's box is 1.5 times the type size, 33 for a figure of 22, to hold about the room of
 * a line of text until the figure comes. The bar in it has the figure's colour at 20% (`33`), so
 * `color` needs six hex digits too.
 */
const StatValue = ({ value, size, color }: { value?: number; size: number; color: string }) =>
  value === undefined ? (
    <View style={{ height: Math.round(size * 1.5), justifyContent: 'center' }}>
      <Skeleton width={size * 1.6} height={size * 0.8} color={`${color}33`} />
    </View>
  ) : (
    <Text latin fixed size={size} weight="bold" color={color} align="center" numberOfLines={1}>
      {formatNumber(value)}
    </Text>
  );

/**
 * `flex: 1` gives the tiles of a row equal widths. `twoLines` rests on `tight`: its 28 is two
 * lines of 14, so a new line height has to change both.
 */
const styles = StyleSheet.create({
  board: { gap: 12, padding: 14, borderWidth: 1, borderColor: ZEZ_COLORS.border },
  primary: {
    flex: 1,
    minHeight: 124,
    alignItems: 'center',
    justifyContent: 'center',
    paddingVertical: 8,
    paddingHorizontal: 3,
    borderRadius: 20,
  },
  compact: { minHeight: 116, borderRadius: 18 },
  secondary: {
    flex: 1,
    minHeight: 104,
    alignItems: 'center',
    paddingVertical: 10,
    paddingHorizontal: 6,
    borderRadius: 20,
    borderWidth: 1,
    backgroundColor: 'rgba(255, 255, 255, 0.9)',
  },
  disc: { ...circle(32), borderWidth: 1 },
  tight: { lineHeight: 14 },
  /** So that the figures stand on one line, however long the words are. */
  twoLines: { minHeight: 28 },
});
