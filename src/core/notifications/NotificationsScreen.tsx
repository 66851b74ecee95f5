import { FlatList, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { BackButton } from '@/core/navigation/BackButton';
import { useText } from '@/i18n/LocaleProvider';
import { Badge } from '@/kit/Badge';
import { FailureNote } from '@/kit/FailureNote';
import { Notice } from '@/kit/Notice';
import { PullToRefresh, ReloadButton } from '@/kit/Refresh';
import { Row } from '@/kit/Row';
import { Screen } from '@/kit/Screen';
import { Text } from '@/kit/Text';
import { TextLink } from '@/kit/TextLink';

import { followTap } from './followTap';
import type { InboxNotification } from './inbox';
import { NotificationRow, NotificationRowSkeleton } from './NotificationRow';
import { findInboxTarget } from './tapTarget';
import { useInbox } from './useInbox';

export default function NotificationsScreen() {
  const text = useText();
  const { bottom } = useSafeAreaInsets();
  const { rows, isLoading, isError, isRefetching, reload, markRead, markAllRead } = useInbox();
  const unread = rows.filter(({ read }) => !read).length;
  const retry = { text: text('dashboard.retry'), onPress: reload };

  function open(row: InboxNotification) {
    markRead(row.id);
    followTap(findInboxTarget(row));
  }

  return (
    <Screen>
      <Row justify="space-between" style={styles.head}>
        <Row gap={12} style={styles.title}>
          <BackButton />
          <Text preset="heading" role="heading">
            {text('notifications.title')}
          </Text>
          <Badge count={unread} most={99} />
        </Row>
        <Row style={styles.actions}>
          {unread ? <TextLink text={text('notifications.readAll')} onPress={markAllRead} /> : null}
          <ReloadButton
            label={text('menuManagement.refresh')}
            refreshing={isRefetching}
            onRefresh={reload}
          />
        </Row>
      </Row>
      <FlatList
        data={rows}
        keyExtractor={({ id }) => String(id)}
        renderItem={({ item }) => <NotificationRow row={item} onPress={open} />}
        refreshControl={<PullToRefresh refreshing={isRefetching} onRefresh={reload} />}
        contentContainerStyle={[styles.list, { paddingBottom: bottom + 16 }]}
        ListHeaderComponent={
          isError && rows.length ? (
            <FailureNote text={text('dashboard.partialErrorTitle')} button={retry} />
          ) : null
        }
        ListEmptyComponent={
          isLoading ? (
            <View style={{ gap: 12 }}>
              {[1, 2, 3, 4, 5, 6].map((row) => (
                <NotificationRowSkeleton key={row} />
              ))}
            </View>
          ) : isError ? (
            <Notice
              icon="solar:cloud-cross-linear"
              title={text('dashboard.partialErrorTitle')}
              button={retry}
            />
          ) : (
            <Notice icon="solar:bell-off-linear" title={text('notifications.empty')} />
          )
        }
      />
    </Screen>
  );
}

const styles = StyleSheet.create({
  // In Kurdish the texts are too long for one line, so the actions take the next.
  head: { flexWrap: 'wrap', rowGap: 0, paddingHorizontal: 16, paddingVertical: 4 },
  title: { minHeight: 52 },
  actions: { marginStart: 'auto' },
  list: { gap: 12, paddingHorizontal: 16, paddingTop: 4 },
});
