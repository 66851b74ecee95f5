import { StyleSheet, View } from 'react-native';

import { useText } from '@/i18n/LocaleProvider';
import { Card } from '@/kit/Card';
import { Row } from '@/kit/Row';
import { Skeleton } from '@/kit/Skeleton';

/** Two matches that are still on their way. */
export function ChallengeSkeleton() {
  // The boxes hold no words, so this label on the status role is what a screen reader can tell of
  // the wait.
  const text = useText();
  return (
    <View role="status" aria-label={text('footballChallenge.loading')} style={{ gap: 16 }}>
      <MatchSkeleton />
      <MatchSkeleton />
    </View>
  );
}

/**
 * The two halves in the last row sit in views with flex 1, because a skeleton of full width needs
 * a parent that already has its share of the row.
 */
const MatchSkeleton = () => (
  <Card style={styles.card}>
    <Row justify="space-between" align="flex-start">
      <View style={{ gap: 8 }}>
        <Skeleton width={90} height={12} />
        <Skeleton width={140} height={16} />
      </View>
      <Skeleton width={64} height={22} radius={11} />
    </Row>
    <Row justify="space-between" style={styles.teams}>
      <Team />
      <Team />
    </Row>
    <Row>
      <View style={{ flex: 1 }}>
        <Skeleton width="100%" height={52} radius={14} />
      </View>
      <View style={{ flex: 1 }}>
        <Skeleton width="100%" height={52} radius={14} />
      </View>
    </Row>
    <Skeleton width="100%" height={52} radius={18} />
  </Card>
);

/**
 * A radius of 28 is half of 56, which makes the box a circle.
 */
const Team = () => (
  <View style={styles.team}>
    <Skeleton width={56} height={56} radius={28} />
    <Skeleton width={72} height={14} />
  </View>
);

const styles = StyleSheet.create({
  card: { gap: 16 },
  teams: { paddingHorizontal: 24 },
  team: { alignItems: 'center', gap: 8 },
});
