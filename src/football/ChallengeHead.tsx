/*
 * Draws what stays above the challenge's tabs and holds no state of its own: the chosen tab comes
 * in, and a tap goes out through onTab. One challenge feeds the hero, the notice of the campaign's
 * end and the dashboard, and each of them copes with its absence.
 */
import { StyleSheet, View } from 'react-native';

import { useText } from '@/i18n/LocaleProvider';
import { Text } from '@/kit/Text';

import { CampaignDashboard } from './CampaignDashboard';
import type { Challenge } from './challenge';
import { ChallengeHero } from './ChallengeHero';
import { ChallengeTabs, type ChallengeTab } from './ChallengeTabs';
import { ARENA } from './look';
import type { FootballPrediction } from './prediction';

interface Props {
  /**
   * Missing until it has arrived. The hero then gets undefined for the final's start, which it
   * tells apart from null.
   */
  challenge?: Challenge;
  predictions?: FootballPrediction[];
  tab: ChallengeTab;
  onTab: (tab: ChallengeTab) => void;
}

/** What stands above every tab: the stage, the campaign in figures, and the tabs. */
export function ChallengeHead({ challenge, predictions = [], tab, onTab }: Props) {
  const text = useText();
  const stats = challenge?.stats;
  // Used only where the stats carry no myTickets: of three predictions, two with hasDrawEntry give
  // 2, while a 0 in the stats stays 0.
  const ownTickets = predictions.filter((prediction) => prediction.hasDrawEntry).length;
  return (
    <View style={styles.head}>
      <ChallengeHero
        finalStartsAt={challenge ? challenge.finalStartsAt : undefined}
        campaignEnded={!!challenge?.campaignEnded}
      />
      {challenge?.campaignEnded ? (
        <View style={styles.ended}>
          <Text size={14} weight="bold" color={ARENA.brown}>
            {text('footballChallenge.campaignEnded')}
          </Text>
          <Text size={12} color={ARENA.brown}>
            {text('footballChallenge.campaignEndedBody')}
          </Text>
        </View>
      ) : null}
      <CampaignDashboard stats={stats && { ...stats, myTickets: stats.myTickets ?? ownTickets }} />
      <ChallengeTabs active={tab} onChange={onTab} />
    </View>
  );
}

const styles = StyleSheet.create({
  head: { gap: 16 },
  ended: {
    padding: 14,
    borderRadius: 18,
    borderWidth: 1,
    borderColor: ARENA.gold,
    backgroundColor: ARENA.amber,
  },
});
