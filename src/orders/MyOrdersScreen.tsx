import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';

import BottomNavBar from '@/core/chrome/BottomNavBar';
import { BackButton } from '@/core/navigation/BackButton';
import { openTab } from '@/core/navigation/openTab';
import { useLocale, useText } from '@/i18n/LocaleProvider';
import { Icon } from '@/kit/Icon';
import { Notice } from '@/kit/Notice';
import { PullToRefresh, ReloadButton } from '@/kit/Refresh';
import { Row } from '@/kit/Row';
import { Screen } from '@/kit/Screen';
import { Text } from '@/kit/Text';
import { ZEZ_COLORS } from '@/kit/theme';

import { arrangeOrders, type OrdersRow } from './arrangeOrders';
import { GroupedOrderCard } from './GroupedOrderCard';
import { getMultiBusinessCopy } from './multiBusinessCopy';
import { OrderCard } from './OrderCard';
import { OrdersSkeleton } from './OrdersSkeleton';
import { useMyOrders } from './useMyOrders';

export default function MyOrdersScreen() {
  const text = useText();
  const navigation = useNavigation();
  const [barHeight, setBarHeight] = useState(0);
  const [openedAt] = useState(() => Date.now());
  const { data, failed, refreshing, refresh } = useMyOrders();
  const reload = { refreshing, onRefresh: () => void refresh() };

  return (
    <Screen>
      <Row gap={12} style={styles.head}>
        <BackButton />
        <Icon icon="solar:bag-4-bold" width={24} color={ZEZ_COLORS.purple} />
        <View style={styles.title}>
          <Text preset="heading" role="heading">
            {text('myOrders.title')}
          </Text>
          {/* In the place of the subtitle, so that nothing below moves when the network comes and goes. */}
          {failed && data ? (
            <Text preset="caption" role="alert" color={ZEZ_COLORS.danger}>
              {text('myOrders.errorLoading')}
            </Text>
          ) : (
            <Text preset="caption">{text('myOrders.subtitle')}</Text>
          )}
        </View>
        <ReloadButton label={text('menuManagement.refresh')} {...reload} />
      </Row>
      <FlatList
        data={data && arrangeOrders(data, openedAt)}
        renderItem={({ item }) => <OrdersListRow row={item} />}
        refreshControl={<PullToRefresh {...reload} />}
        contentContainerStyle={[styles.list, { paddingBottom: barHeight + 16 }]}
        ListEmptyComponent={
          data ? (
            <Notice
              icon="solar:bag-4-linear"
              title={text('myOrders.noOrders')}
              button={{
                text: text('navigation.menus'),
                onPress: () => openTab(navigation, { screen: 'MenusTab' }),
              }}
            />
          ) : failed ? (
            <Notice
              icon="solar:cloud-cross-linear"
              title={text('myOrders.errorLoading')}
              button={{ text: text('common.retry'), onPress: reload.onRefresh }}
            />
          ) : (
            <OrdersSkeleton />
          )
        }
      />
      <BottomNavBar navigation={navigation} onHeightChange={setBarHeight} />
    </Screen>
  );
}

function OrdersListRow({ row }: { row: OrdersRow }) {
  const text = useText();
  const { locale } = useLocale();
  if (row.kind === 'title') {
    return (
      <Text preset="label" role="heading" style={styles.section}>
        {row.of === 'groups'
          ? getMultiBusinessCopy(locale).myGroupedOrders
          : text('myOrders.earlierOrders')}
      </Text>
    );
  }
  const current = row.age !== 'earlier';
  return row.kind === 'order' ? (
    <OrderCard order={row.order} current={current} />
  ) : (
    <GroupedOrderCard order={row.group} current={current} />
  );
}

const styles = StyleSheet.create({
  head: { paddingHorizontal: 16, paddingVertical: 8 },
  title: { flex: 1 },
  list: { gap: 10, padding: 16, paddingTop: 8 },
  section: { marginTop: 8 },
});
