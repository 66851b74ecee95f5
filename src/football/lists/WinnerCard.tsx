/*
 * Draws a winner as a row of three parts: a trophy, the name with match and date, and a box with
 * the prize. The points appear twice in that box, once as a formatted number and once through
 * rewardIqdText, both taken from winner.points so that they can't disagree. Nothing is fetched or
 * kept here.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { formatNumber } from '@/i18n/numbers';
import { useText } from '@/i18n/LocaleProvider';
import { Icon } from '@/kit/Icon';
import { Row } from '@/kit/Row';
import { Text } from '@/kit/Text';
import { square, ZEZ_COLORS } from '@/kit/theme';
import { gradientGround } from '@/platform/gradientGround';

import { formatDate } from '../challengeTime';
import { ARENA } from '../look';
import { rewardIqdText } from '../rewards';
import type { FootballWinner } from '../winners';

/** Somebody who has won the prize of a match. */
export const WinnerCard = memo(function WinnerCard({ winner }: { winner: FootballWinner }) {
  // memo compares the winner by reference: a record changed in place would leave the old card on
  // screen, so updates need a new object.
  const text = useText();
  return (
    <Row gap={12} align="flex-start" style={styles.card}>
      <View style={styles.trophy}>
        <Icon icon="fluent-emoji-flat:trophy" width={28} />
      </View>
      <View style={{ flex: 1 }}>
        <Text anyLanguage size={16} weight="bold">
          {winner.name}
        </Text>
        <Text anyLanguage size={12} color={ZEZ_COLORS.muted}>
          {winner.matchLabel}
        </Text>
        <Text anyLanguage size={12} color={ZEZ_COLORS.muted}>
          {formatDate(winner.awardedAt)}
        </Text>
      </View>
      <View style={styles.reward}>
        <Text latin size={13} weight="bold" color={ARENA.brown} align="center">
          {formatNumber(winner.points)}
        </Text>
        <Text size={10} color={ARENA.brown} align="center">
          {text('footballChallenge.zezPoints')}
        </Text>
        <Text size={10} color={ARENA.brown} align="center" numberOfLines={1}>
          {rewardIqdText(text, winner.points)}
        </Text>
      </View>
    </Row>
  );
});

/**
 * The middle column flexes into whatever width the trophy and the prize box leave. The box has a
 * minimum width rather than a fixed one, so short amounts still line up at 84 from card to card,
 * while longer ones can widen it.
 */
const styles = StyleSheet.create({
  card: {
    padding: 14,
    borderRadius: 22,
    borderWidth: 1,
    borderColor: ARENA.gold,
    ...gradientGround('linear-gradient(#FFF8DB, #FFFFFF)'),
  },
  trophy: {
    ...square(48),
    borderRadius: 16,
    borderWidth: 1,
    borderColor: ARENA.gold,
    backgroundColor: ARENA.amber,
  },
  reward: {
    minWidth: 84,
    paddingHorizontal: 8,
    paddingVertical: 6,
    borderRadius: 14,
    backgroundColor: ARENA.amber,
  },
});
