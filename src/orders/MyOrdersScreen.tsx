/*
 * Lists the user's orders with single orders, grouped orders and section titles in one scrolling
 * list. The hook supplies the data and its loading state, arrangeOrders turns the data into rows,
 * and each row picks its card. A failure is told in the subtitle while there is data, and takes
 * the list's place when there is none.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { serverNow } from '@/core/api/serverClock';
import BottomNavBar from '@/core/chrome/BottomNavBar';
import { ScreenHead } from '@/core/chrome/ScreenHead';
import { openTab } from '@/core/navigation/openTab';
import { useAuth } from '@/core/session/AuthProvider';
import { SignInNotice } from '@/core/session/SignInNotice';
import { useText } from '@/i18n/LocaleProvider';
import { LoadFailure } from '@/kit/LoadFailure';
import { Notice } from '@/kit/Notice';
import { PullToRefresh, ReloadButton } from '@/kit/Refresh';
import { Screen } from '@/kit/Screen';
import { FlatList } from '@/kit/scrolling';
import { SectionHead } from '@/kit/SectionHead';
import { Text } from '@/kit/Text';
import { ZEZ_COLORS } from '@/kit/theme';

import { arrangeOrders, type OrdersRow } from './arrangeOrders';
import { GroupedOrderCard } from './GroupedOrderCard';
import { OrderCard } from './OrderCard';
import { OrdersSkeleton } from './OrdersSkeleton';
import { useMyOrders } from './useMyOrders';

export default function MyOrdersScreen() {
  const text = useText();
  const navigation = useNavigation();
  // Zero until the bar reports its height. It is added below the list so that the last card can be
  // scrolled clear of the bar.
  const [barHeight, setBarHeight] = useState(0);
  // The function itself is passed, so it runs once, on mounting. With this time fixed, the passing
  // of time alone doesn't rearrange the rows under the reader's finger.
  const [openedAt] = useState(serverNow);
  const { data, failed, refreshing, refresh } = useMyOrders();
  const { isGuest } = useAuth();
  // The button, the pull and the retry after a failure share this one handler.
  const reload = { refreshing, onRefresh: () => void refresh() };

  return (
    <Screen>
      <ScreenHead
        icon="solar:bag-4-bold"
        title={text('myOrders.title')}
        subtitle={
          // In the place of the subtitle, so that nothing below moves when the network comes and goes.
          failed && data ? (
            <Text preset="caption" role="alert" color={ZEZ_COLORS.danger}>
              {text('myOrders.errorLoading')}
            </Text>
          ) : (
            text('myOrders.subtitle')
          )
        }
      >
        <ReloadButton {...reload} />
      </ScreenHead>
      <FlatList
        data={data && arrangeOrders(data, openedAt)}
        renderItem={({ item }) => <OrdersListRow row={item} />}
        refreshControl={<PullToRefresh {...reload} />}
        contentContainerStyle={[styles.list, { paddingBottom: barHeight + 16 }]}
        ListEmptyComponent={
          isGuest ? (
            <SignInNotice />
          ) : data ? (
            <Notice
              icon="solar:bag-4-linear"
              title={text('myOrders.noOrders')}
              button={{
                text: text('navigation.menus'),
                onPress: () => openTab(navigation, { screen: 'MenusTab' }),
              }}
            />
          ) : failed ? (
            <LoadFailure title={text('myOrders.errorLoading')} onRetry={reload.onRefresh} />
          ) : (
            <OrdersSkeleton />
          )
        }
      />
      <BottomNavBar navigation={navigation} onHeightChange={setBarHeight} />
    </Screen>
  );
}

/**
 * Checking the kind narrows the row's type: titles leave first, then orders, and what remains is a
 * group.
 */
function OrdersListRow({ row }: { row: OrdersRow }) {
  const text = useText();
  if (row.kind === 'title') {
    return (
      <SectionHead
        title={
          row.of === 'groups'
            ? text('multiBusiness.myGroupedOrders')
            : text('myOrders.earlierOrders')
        }
        style={styles.section}
      />
    );
  }
  // Any age but "earlier" counts as current, which lets the card show its tracking while closed.
  const current = row.age !== 'earlier';
  return row.kind === 'order' ? (
    <OrderCard order={row.order} current={current} />
  ) : (
    <GroupedOrderCard order={row.group} current={current} />
  );
}

const styles = StyleSheet.create({
  list: { gap: 10, padding: 16, paddingTop: 8 },
  section: { marginTop: 8 },
});
