/*
 * Lays out the figures of the final draw as a wrapping row of small cards. FinalDrawStats takes a
 * draw that has already been read, turns its counts into text and gives each card a label, an icon
 * and a colour; Stat only draws what it is handed. The totals are the same for everybody, while
 * the figures under `mine` go through `own`, which withholds them from guests.
 */
import { StyleSheet, View } from 'react-native';

import { formatNumber } from '@/i18n/numbers';
import { useText } from '@/i18n/LocaleProvider';
import { Icon } from '@/kit/Icon';
import { Row } from '@/kit/Row';
import { Text } from '@/kit/Text';
import { circle, ZEZ_COLORS } from '@/kit/theme';

import type { FinalDraw } from './finalDraw';

/** The draw in figures: everybody's, and the user's own. */
export function FinalDrawStats({ draw, isGuest }: { draw: FinalDraw; isGuest: boolean }) {
  const text = useText();
  const { mine } = draw;
  // A guest gets "-" for each personal figure, so that a 0 in the record does not look like a
  // result. For everybody else, a 0 is formatted like other counts.
  const own = (count: number) => (isGuest ? '-' : formatNumber(count));
  return (
    <Row gap={10} align="stretch" style={{ flexWrap: 'wrap' }}>
      <Stat
        icon="fluent-emoji-flat:ticket"
        label={text('footballChallenge.totalFinalTickets')}
        value={formatNumber(draw.finalTickets)}
        accent={ZEZ_COLORS.purple}
      />
      <Stat
        icon="fluent-emoji-flat:busts-in-silhouette"
        label={text('footballChallenge.eligibleUsers')}
        value={formatNumber(draw.eligibleUsers)}
        accent={ZEZ_COLORS.yellow}
      />
      <Stat
        icon="fluent-emoji-flat:check-mark-button"
        label={text('footballChallenge.myCorrectPredictions')}
        value={own(mine.correctPredictions)}
        accent={ZEZ_COLORS.purple}
      />
      <Stat
        icon="fluent-emoji-flat:admission-tickets"
        label={text('footballChallenge.myFinalDrawTickets')}
        value={own(mine.finalTickets)}
        accent="#7C3AED"
      />
      <Stat
        icon="fluent-emoji-flat:stopwatch"
        label={text('footballChallenge.remainingToNextTicket')}
        value={own(mine.remainingToNextTicket)}
        accent="#0EA5E9"
      />
      <Stat
        icon="fluent-emoji-flat:check-mark-button"
        label={text('footballChallenge.totalCorrectPredictions')}
        value={formatNumber(draw.correctPredictions)}
        accent="#D97706"
      />
      <Stat
        icon="fluent-emoji-flat:trophy"
        label={text('footballChallenge.prize')}
        value={draw.prize || text('footballChallenge.zaravePrize')}
        accent="#7C3AED"
      />
    </Row>
  );
}

interface StatProps {
  icon: string;
  label: string;
  value: string;
  /**
   * Has to be a six-digit hex colour, because Stat appends two more digits for the opacity. A
   * colour name or an rgba() text would become invalid.
   */
  accent: string;
}

/**
 * The accent "#7C3AED" becomes "#7C3AED55" for the border, a third opaque (85 of 255), and
 * "#7C3AED18" behind the icon, about 9 percent (24 of 255).
 */
const Stat = ({ icon, label, value, accent }: StatProps) => (
  <Row gap={10} style={[styles.stat, { borderColor: `${accent}55` }]}>
    <View style={[styles.disc, { backgroundColor: `${accent}18` }]}>
      <Icon icon={icon} width={20} />
    </View>
    <View style={{ flex: 1 }}>
      <Text anyLanguage size={16} weight="bold" numberOfLines={1}>
        {value}
      </Text>
      <Text size={11} weight="semiBold" color={ZEZ_COLORS.muted} style={{ lineHeight: 15 }}>
        {label}
      </Text>
    </View>
  </Row>
);

/**
 * Cards start at 135 wide and share what is left. In a row of 300, two cards and the gap take 280,
 * so a third wraps and the two grow to 145 each.
 */
const styles = StyleSheet.create({
  stat: {
    flexGrow: 1,
    flexBasis: 135,
    padding: 12,
    borderRadius: 18,
    borderWidth: 1,
    backgroundColor: ZEZ_COLORS.card,
  },
  disc: circle(36),
});
