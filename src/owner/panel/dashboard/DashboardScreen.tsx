/*
 * Puts the owner's dashboard together from the four queries of useBusinessDashboard. The
 * businesses, and for an owner without any also the open registration, decide whether the screen
 * shows its content, a failure or a skeleton. Orders and reviews don't hold it back: their parts
 * show their own loading and failure, and retry by themselves. Actions, orders and feedback appear
 * only once the owner has a business in the list.
 */
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { retryFailed } from '@/core/api/queryClient';
import { refusalMessage } from '@/core/api/refusalMessage';
import { useText } from '@/i18n/LocaleProvider';
import { FailureNote } from '@/kit/FailureNote';
import { ScrollView } from '@/kit/scrolling';
import { Skeleton } from '@/kit/Skeleton';
import { config } from '@/kit/theme';

import type { OwnBusiness } from '../../ownBusiness';
import { NoBusiness } from '../NoBusiness';
import { PanelFailure } from '../PanelFailure';
import { PanelHead } from '../PanelHead';
import { ApprovalStateCard } from './ApprovalStateCard';
import { BusinessCounts } from './BusinessCounts';
import { PendingOrdersAlert } from './PendingOrdersAlert';
import { QuickActions } from './QuickActions';
import { RecentFeedback } from './RecentFeedback';
import { RecentOrders } from './RecentOrders';
import { useBusinessDashboard } from './useBusinessDashboard';

/** Tells an owner at a glance what waits for them, and how their businesses stand. */
export function DashboardScreen() {
  const text = useText();
  const { bottom } = useSafeAreaInsets();
  const { businesses, openBusiness, orders, reviews } = useBusinessDashboard();
  const own = businesses.data;
  const reload = () => retryFailed();

  // Whoever has none may still have one that waits: both have to be known before anything is said.
  const known = own && (own.length > 0 || openBusiness.data !== undefined);
  // A failure of the open registration counts only while the screen depends on it. With two
  // businesses loaded it is passed over; with an empty list and no answer about the registration
  // it becomes the error of the whole screen. A failure of the businesses counts in both cases, as
  // a note if there is older data to show.
  const error = businesses.error ?? (known ? null : openBusiness.error);
  const failure = error && (refusalMessage(error) || text('dashboard.dashboardLoadError'));
  // While the businesses are undefined nothing is judged, as findJudged needs the list to tell
  // whether the registration belongs to it.
  const judged = own && findJudged(own, openBusiness.data);

  // An owner with no listed business but a judged registration sees the counts, all at zero, and
  // not NoBusiness, which would contradict the card above them. The alert waits for orders.data,
  // since it can't tell without them whether anything is pending.
  return (
    <>
      <PanelHead title={text('dashboard.title')} subtitle={text('dashboard.businessOverview')} />
      {known ? (
        <ScrollView contentContainerStyle={[styles.content, { paddingBottom: bottom + 24 }]}>
          {failure ? <FailureNote text={failure} onRetry={reload} /> : null}
          {judged ? <ApprovalStateCard business={judged} /> : null}
          {orders.data ? (
            <PendingOrdersAlert businesses={own} waiting={orders.data.waiting} />
          ) : null}
          {own.length || judged ? (
            <BusinessCounts businesses={own} />
          ) : (
            <NoBusiness title={text('dashboard.noBusinessesYet')} />
          )}
          {own.length ? (
            <>
              <QuickActions />
              <RecentOrders
                orders={orders.data?.orders}
                failed={orders.isError}
                onRetry={() => void orders.refetch()}
              />
              <RecentFeedback
                reviews={reviews.data}
                failed={reviews.isError}
                onRetry={() => void reviews.refetch()}
              />
            </>
          ) : null}
        </ScrollView>
      ) : error ? (
        <PanelFailure error={error} title={text('dashboard.dashboardLoadError')} onRetry={reload} />
      ) : (
        <DashboardSkeleton />
      )}
    </>
  );
}

/** The registration that Ziruzi hasn't approved, unless it is none of the owner's finished ones. */
function findJudged(own: OwnBusiness[], open: OwnBusiness | null | undefined) {
  // Covers a registration that is null, still undefined, or neither pending nor rejected.
  if (!open || !(open.is_pending || open.is_rejected)) return null;
  // Ids are compared as strings because they may be numbers or strings: with 3 and 4 in the list,
  // an open '4' belongs and an open 9 doesn't. With an empty list there is nothing to compare, so
  // the registration is accepted.
  const belongs = !own.length || own.some(({ id }) => String(id) === String(open.id));
  return belongs ? open : null;
}

const DashboardSkeleton = () => (
  <ScrollView scrollEnabled={false} contentContainerStyle={styles.content}>
    <Skeleton width="100%" height={190} radius={config.radius.large} />
    <View style={styles.counts}>
      {[0, 1, 2, 3].map((i) => (
        <Skeleton key={i} width="48%" height={80} radius={config.radius.medium} />
      ))}
    </View>
    <Skeleton width="100%" height={270} radius={config.radius.medium} />
    <Skeleton width="100%" height={270} radius={config.radius.medium} />
  </ScrollView>
);

/**
 * Two skeleton tiles of 48% fill a row up to 96%, and space-between puts the other 4% between
 * them.
 */
const styles = StyleSheet.create({
  content: { gap: 16, paddingHorizontal: 16, paddingTop: 4 },
  counts: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', rowGap: 12 },
});
