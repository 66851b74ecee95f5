import { StyleSheet, View } from 'react-native';

import { useText } from '@/i18n/LocaleProvider';
import { FailureNote } from '@/kit/FailureNote';
import { LoadFailure } from '@/kit/LoadFailure';
import { Notice } from '@/kit/Notice';
import { SectionHead } from '@/kit/SectionHead';
import { Spinner } from '@/kit/Spinner';
import { useFrameSize } from '@/platform/useFrameSize';

import { getCardSize } from './cards/cardSize';
import { CountPill } from './cards/CountPill';
import { ProductGridSkeleton } from './cards/ProductGridSkeleton';
import type { MenuFeed } from './useMenuFeed';

/** What the list shows, and how much of it there is. */
export const FeedHeading = ({ title, total }: { title: string; total: number }) => (
  <SectionHead title={title} style={styles.heading}>
    {total > 0 ? <CountPill count={total} /> : null}
  </SectionHead>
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
    <LoadFailure title={text('menuPage.couldNotLoadItems')} onRetry={feed.loadMore} />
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
      <FailureNote text={text('menuPage.couldNotLoadItems')} onRetry={onRetry} />
    </View>
  );
}

const styles = StyleSheet.create({
  inset: { paddingHorizontal: 16 },
  heading: { paddingTop: 20, paddingBottom: 12, paddingHorizontal: 16 },
  end: { paddingVertical: 20 },
  failure: { paddingHorizontal: 16, paddingVertical: 12 },
});
