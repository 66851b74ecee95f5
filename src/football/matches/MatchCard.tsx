/*
 * Draws one match of the list as a card: heading and status on top, then the two teams, the two
 * times, the reward if there is one, and at the foot whatever MatchOutcome picks. Which parts
 * appear follows from the row that sortedMatches made. The card reads no clock itself, and takes
 * isOpen and isClosed as already decided. memo compares the four props by identity, so a changed
 * match or pick has to arrive as a new object; one altered in place would leave the old card
 * standing.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { useText } from '@/i18n/LocaleProvider';
import { Card } from '@/kit/Card';
import { Icon } from '@/kit/Icon';
import { Pill } from '@/kit/Pill';
import { Row } from '@/kit/Row';
import { Text } from '@/kit/Text';
import { circle, ZEZ_COLORS } from '@/kit/theme';

import { formatDate } from '../challengeTime';
import { ARENA } from '../look';
import { rewardFullText } from '../rewards';
import { teamInitials } from '../teams';
import { FootballFlagBall } from './FootballFlagBall';
import { LockCountdown } from './LockCountdown';
import { MatchOutcome } from './MatchOutcome';
import type { FootballMatch, Team } from './matchRecord';
import type { ListedMatch } from './matchStates';
import { labelize, teamName } from './results';

/** It is drawn anew when something of the match changes. What runs in it runs by itself. */
export const MatchCard = memo(function MatchCard({ match, pick, isOpen, isClosed }: ListedMatch) {
  const text = useText();
  const { team_a, team_b } = match.teams;
  return (
    <Card style={styles.card}>
      <Row gap={12} align="flex-start" justify="space-between">
        <View style={{ flex: 1 }}>
          <Text anyLanguage size={12} weight="semiBold" color={ZEZ_COLORS.muted}>
            {match.title}
          </Text>
          <Text anyLanguage size={15} weight="bold" role="heading">
            {headingOf(match)}
          </Text>
        </View>
        <Pill text={labelize(match.status)} {...statusTone(match.status)} />
      </Row>

      <Row gap={8} align="flex-start">
        <Side team={team_a} initials="A" name={teamName(match, 'team_a', text)} />
        <View style={styles.versus}>
          <Text latin size={13} weight="bold" color={ARENA.white}>
            VS
          </Text>
        </View>
        <Side team={team_b} initials="B" name={teamName(match, 'team_b', text)} />
      </Row>

      <View>
        <Row gap={8} align="stretch">
          <Time label={text('footballChallenge.startsAt')} instant={match.startsAt} />
          <Time label={text('footballChallenge.locksAt')} instant={match.locksAt} closing />
        </Row>
        <Text size={11} color={ARENA.slate} style={{ marginTop: 4 }}>
          {text('footballChallenge.baghdadTime')}
        </Text>
      </View>

      {isOpen ? <LockCountdown locksAt={match.locksAt} /> : null}
      {match.reward === null ? null : (
        <Row gap={6} style={styles.reward}>
          <Icon icon="fluent-emoji-flat:star" width={16} />
          <Text size={12} weight="semiBold" color={ARENA.brown} style={{ flexShrink: 1 }}>
            {text('footballChallenge.reward')}: {rewardFullText(text, match.reward)}
          </Text>
        </Row>
      )}
      <MatchOutcome match={match} pick={pick} isOpen={isOpen} isClosed={isClosed} />
    </Card>
  );
});

/** In the words of the tournament, which are the same in every language. */
function headingOf({ group, number, id }: FootballMatch) {
  // A missing group is "" and a missing number is null, and the filter drops both before the join.
  // Group "A" with number 12 gives "Group A · Match 12", and number 104 alone gives "Match 104".
  const parts = [group && `Group ${group}`, number && `Match ${number}`].filter(Boolean);
  // With neither part the join gives "", so the id steps in: "Fixture #7", or "Fixture #-" when
  // the id is null too.
  return parts.join(' · ') || `Fixture #${id ?? '-'}`;
}

/**
 * Both spellings of cancelled are listed because matchStates accepts both. A status without an
 * entry, such as "scheduled", gets the neutral tone from statusTone.
 */
const STATUS_TONES: Record<string, { color: string; background: string } | undefined> = {
  active: { color: '#065F46', background: '#DDF7EA' },
  locked: { color: '#92400E', background: '#FEF3C7' },
  finished: { color: '#92400E', background: '#FEF3C7' },
  draw_done: { color: '#1D4ED8', background: '#EAF1FE' },
  draw_done_no_winner: { color: '#6D28D9', background: '#F3E8FF' },
  cancelled: { color: '#991B1B', background: '#FEE2E2' },
  canceled: { color: '#991B1B', background: '#FEE2E2' },
};

/**
 * The status comes from the server, so hasOwn keeps a word like "constructor" from finding
 * something on the object's prototype. The result is spread into Pill, which gets either a pair of
 * colours or a tone, not both.
 */
const statusTone = (status: string) =>
  (Object.hasOwn(STATUS_TONES, status) && STATUS_TONES[status]) || ({ tone: 'neutral' } as const);

const Side = ({ team, name, initials }: { team: Team; name: string; initials: string }) => (
  <View style={styles.side}>
    <FootballFlagBall value={team.flag} fallback={teamInitials(team.name, initials)} />
    <Text anyLanguage size={14} weight="bold" align="center" numberOfLines={2}>
      {name}
    </Text>
  </View>
);

interface TimeProps {
  label: string;
  /**
   * In milliseconds since the epoch; null when the match has no such time, and formatDate then
   * gets the null.
   */
  instant: number | null;
  /**
   * Marks the time at which predictions end, which has warmer colours than the start.
   */
  closing?: boolean;
}

const Time = ({ label, instant, closing }: TimeProps) => (
  <View style={[styles.time, closing && styles.closing]}>
    <Text size={11} weight="semiBold" color={closing ? '#9A3412' : ZEZ_COLORS.purple}>
      {label}
    </Text>
    <Text anyLanguage size={12} weight="semiBold">
      {formatDate(instant)}
    </Text>
  </View>
);

/**
 * The closing style holds a background only. It comes after time in the style array, so it
 * replaces that one colour and keeps the rest of the box.
 */
const styles = StyleSheet.create({
  card: { gap: 14, borderRadius: 24, borderWidth: 1, borderColor: ZEZ_COLORS.border },
  side: { flex: 1, alignItems: 'center', gap: 6 },
  versus: { ...circle(44), marginTop: 6, backgroundColor: ZEZ_COLORS.deepPurple },
  time: {
    flex: 1,
    paddingHorizontal: 10,
    paddingVertical: 8,
    borderRadius: 14,
    backgroundColor: ZEZ_COLORS.softPurple,
  },
  closing: { backgroundColor: '#FFF3E8' },
  reward: {
    alignSelf: 'flex-start',
    paddingHorizontal: 12,
    paddingVertical: 5,
    borderRadius: 16,
    backgroundColor: ARENA.amber,
  },
});
