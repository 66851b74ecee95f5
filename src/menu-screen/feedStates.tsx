import { StyleSheet, View } from 'react-native';

import { useText } from '@/i18n/LocaleProvider';
import { FailureNote } from '@/kit/FailureNote';
import { Notice } from '@/kit/Notice';
import { Row } from '@/kit/Row';
import { Spinner } from '@/kit/Spinner';
import { Text } from '@/kit/Text';
import { useFrameSize } from '@/platform/useFrameSize';

import { getCardSize } from './cards/cardSize';
import { CountPill } from './cards/CountPill';
import { ProductGridSkeleton } from './cards/ProductGridSkeleton';
import type { MenuFeed } from './useMenuFeed';

/** What the list shows, and how much of it there is. */
export const FeedHeading = ({ title, total }: { title: string; total: number }) => (
  <Row style={styles.heading}>
    <Text preset="heading" role="heading" numberOfLines={1} style={styles.title}>
      {title}
    </Text>
    {total > 0 ? <CountPill count={total} /> : null}
  </Row>
);

interface WithoutProductsProps {
  feed: MenuFeed;
  /** What keeps products out, and how to lift it. */
  narrowed?: { text?: string; button: { text: string; onPress: () => void } };
}

/** In the place of the products: while they are loading, when they can't be, and when none are left. */
export function WithoutProducts({ feed, narrowed }: WithoutProductsProps) {
  const text = useText();
  const { width } = useFrameSize();
  if (feed.isPending) {
    return (
      <View style={styles.inset}>
        <ProductGridSkeleton {...getCardSize(width, 16)} />
      </View>
    );
  }
  return feed.isError ? (
    <Notice
      icon="solar:cloud-cross-linear"
      title={text('menuPage.couldNotLoadItems')}
      text={text('menuPage.checkConnection')}
      button={{ text: text('common.retry'), onPress: feed.loadMore }}
    />
  ) : (
    <Notice
      icon="solar:bag-4-linear"
      title={narrowed?.text ?? text('menuPage.noItemsFound')}
      button={narrowed?.button}
    />
  );
}

/** Below the products: whether more are coming. */
export function FeedEnd({ feed }: { feed: MenuFeed }) {
  if (feed.isPending) {
    return (
      <View style={styles.end}>
        <Spinner />
      </View>
    );
  }
  return feed.isError ? <FeedFailure onRetry={feed.loadMore} /> : null;
}

export function FeedFailure({ onRetry }: { onRetry: () => void }) {
  const text = useText();
  return (
    <View style={styles.failure}>
      <FailureNote
        text={text('menuPage.couldNotLoadItems')}
        button={{ text: text('common.retry'), onPress: onRetry }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  inset: { paddingHorizontal: 16 },
  heading: { paddingTop: 20, paddingBottom: 12, paddingHorizontal: 16 },
  title: { flexShrink: 1 },
  end: { paddingVertical: 20 },
  failure: { paddingHorizontal: 16, paddingVertical: 12 },
});
