/*
 * Holds the place of the business page with grey blocks while its data loads. The top block has
 * the height of the real photo strip, and the round one the 60 of the avatar, so little moves when
 * the page arrives.
 */
import { StyleSheet, View } from 'react-native';

import { BackButton } from '@/core/navigation/BackButton';
import { Row } from '@/kit/Row';
import { Skeleton } from '@/kit/Skeleton';
import { config } from '@/kit/theme';

import { STRIP_HEIGHT } from './PhotoStrip';

/** A page whose business is still loading. Whoever has seen enough can go back. */
export const BusinessPageSkeleton = () => (
  <View>
    <Skeleton width="100%" height={STRIP_HEIGHT} radius={0} />
    <View style={styles.back}>
      <BackButton />
    </View>
    <View style={styles.content}>
      <Row gap={12}>
        <Skeleton width={60} height={60} radius={30} />
        <View style={{ flex: 1, gap: 8 }}>
          <Skeleton width="70%" height={20} />
          <Skeleton width="45%" height={12} />
        </View>
      </Row>
      <Row gap={12}>
        <Skeleton width="48%" height={48} radius={config.radius.medium} />
        <Skeleton width="48%" height={48} radius={config.radius.medium} />
      </Row>
      <Skeleton width="35%" height={14} />
      <Skeleton width="100%" height={180} radius={config.radius.large} />
      <Skeleton width="100%" height={72} radius={config.radius.large} />
    </View>
  </View>
);

/**
 * Being absolute, the back button lies over the top block and takes no room, so the content starts
 * right beneath that block.
 */
const styles = StyleSheet.create({
  back: { position: 'absolute', top: 12, start: 16 },
  content: { gap: 16, padding: 16 },
});
